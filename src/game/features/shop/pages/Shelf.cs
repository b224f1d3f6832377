namespace Zavo;

/// <summary>A page of the shop that is one row of tiles below a heading.</summary>
public sealed class Shelf : Column
{
    private readonly Text title, words;
    private readonly Widget goods;

    public Shelf()
    {
        Name = "ScreenContainer";
        Content =
        [
            new Column
            {
                Name = "Heading", Gap = 4, Margin = (0, 16, 0, 8), ContentAnchor = Anchor.TopCentre,
                Content =
                [
                    new Text("", Look.Title) { Name = "Title" }.As(out title),
                    new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Words" }.As(out words),
                ],
            },
            new Widget { Name = "Content", Grow = 1 }.As(out goods),
        ];
    }

    /// <param name="key">Of the heading; the line below it has the same key with "-words".</param>
    public void Show(string key, List<Widget> tiles, float height = 664)
    {
        title.Value = Translation.GetText(key);
        words.Value = Translation.GetText(key + "-words");
        goods.Replace(tiles.Count == 0
            ? ShopPage.EmptyShelf()
            : new Grid { Name = "Tiles", Columns = tiles.Count, CellHeight = height, Content = [.. tiles] });
    }
}
