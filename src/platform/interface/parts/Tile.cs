namespace Platform;

/// <summary>A way to another page: a sign on a coloured disc, a name and a line of news.</summary>
public class Tile : Button
{
    public Tile(string title, string news, Shape icon, Colour colour, Action? clicked = null) : base(clicked: clicked)
    {
        Padding = (24, 20);
        AddChild(new Row
        {
            Name = "Tile", Gap = 20, ContentAnchor = Anchor.MiddleAcross,
            Content =
            [
                new Disc(icon, colour) { Name = "Disc" },
                new Column
                {
                    Name = "Words", Gap = 0, Grow = 1,
                    Content =
                    [
                        new Text(title, Look.BodyStrong) { Name = "Title" },
                        new Text(news, Look.Small) { Name = "News" }.As(out Text newsText),
                    ],
                },
            ],
        });
        News = newsText;
    }

    public Text News { get; }
}
