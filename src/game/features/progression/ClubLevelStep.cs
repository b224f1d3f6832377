namespace Zavo;

/// <summary>A club level with an arrow to the next.</summary>
public sealed class ClubLevelStep : Row
{
    private readonly Text current, next;

    public ClubLevelStep(float size = 52)
    {
        (Name, Gap, ContentAnchor) = ("Levels", size / 5, Anchor.MiddleLeft);
        AddChild(Number("Current", Look.Quiet, out current));
        AddChild(new Icon(Icons.Right, Look.Quiet) { Width = size * 0.6f, Height = size * 0.6f });
        AddChild(Number("LevelNew", Look.Accent, out next));

        Widget Number(string name, Colour colour, out Text text) => new()
        {
            Name = name,
            Content = [new Text("", Look.Figure with { Size = size, Colour = colour }) { Name = "Title" }.As(out text)],
        };
    }

    public void Show(int level) => (current.Value, next.Value) = ($"{level}", $"{level + 1}");
}
