namespace Zavo;

/// <summary>A way from the landing page: a sign with its name below, or beside it in the wide row of the main pages.</summary>
public sealed class PageTile : QuonButton
{
    private readonly string key;
    private readonly Text title;

    public PageTile(string key, Shape sign, Colour colour, Action open, bool isWide = false) : base(clicked: open)
    {
        this.key = key;
        Padding = 0;
        title = new Text("", isWide ? Look.BodyStrong with { Capitals = true } : Look.SmallStrong)
        {
            Name = isWide ? "Text" : "Title",
        };
        var disc = new Disc(sign, colour, isWide ? 60 : 56) { Name = "Icon" };
        AddChild<Widget>(
            isWide
                ? new Row
                {
                    Margin = (28, 0), Gap = 20, Anchor = Anchor.MiddleLeft, ContentAnchor = Anchor.MiddleLeft,
                    Content = [disc, title],
                }
                : new Column
                {
                    Margin = (12, 0), Gap = 10, Anchor = Anchor.Centre, ContentAnchor = Anchor.TopCentre, Content = [disc, title],
                });
    }

    public void Translate() => title.Value = Translation.GetText(key);
}
