namespace Platform;

/// <summary>The name of a part of a page, with a quiet word or a way on at its right.</summary>
public class SectionTitle : Row
{
    public SectionTitle(string title, string aside = "", Action? seeAll = null)
    {
        ContentAnchor = Anchor.MiddleLeft;
        AddChild(new Text(title, Look.Section) { Name = "Title", Grow = 1 }.As(out Text words));
        Title = words;
        if (seeAll != null)
            AddChild(new Button(aside, ButtonKind.Quiet, clicked: seeAll)
            {
                Name = "See all", Padding = (12, 4), Margin = (0, 0, -12, 0), MinHeight = 48, Corner = Look.SmallCorner,
                Style = Look.BodyStrong with { Size = 24 },
            });
        else if (aside.Length > 0)
            AddChild(new Text(aside, Look.Small with { Size = 24 }) { Name = "Aside" });
    }

    public Text Title { get; }
}
