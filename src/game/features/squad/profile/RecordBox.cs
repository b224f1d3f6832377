/*
 * Lays out a raised box with a small heading over a large figure. Title starts empty and Number at
 * "0", and the owner of the box fills both in through the properties.
 */
namespace Zavo;

/// <summary>One figure of a footballer's record, with the word for it above.</summary>
public sealed class RecordBox : Panel
{
    public RecordBox(string name) : base(Look.Raised)
    {
        (Name, Grow, Padding, Corner) = (name, 1, (24, 20), Look.SmallCorner);
        AddChild(new Widget
        {
            Name = "ContentHeader", Anchor = Anchor.TopEdge,
            Content = [new Text("", Look.Small) { Name = "Text" }.As(out Text title)],
        });
        // Bears the same name as the box itself.
        AddChild(new Text("0", Look.Figure with { Figures = true }) { Name = name, Margin = (0, 28, 0, 0) }.As(out Text number));
        (Title, Number) = (title, number);
    }

    public Text Title { get; }
    public Text Number { get; }
}
