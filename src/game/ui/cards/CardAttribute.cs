namespace Zavo;

/// <summary>One figure on a large card with its short name, and what an upgrade added to it.</summary>
public sealed class CardAttribute : Column
{
    public CardAttribute()
    {
        Gap = 0;
        ContentAnchor = Anchor.TopCentre;
        AddChild(Number = new Text("", Look.BodyStrong with { Figures = true }) { Name = "Number" });
        AddChild(Label = new Text("", Look.Small with { Size = 20 }) { Name = "Text" });
        AddChild(Gained = new Text("", Look.SmallStrong with { Colour = Look.Good })
        {
            Name = "Gained", IgnoresLayout = true, Anchor = Anchor.TopRight,
        });
    }

    public Text Number { get; }
    public Text Label { get; }
    public Text Gained { get; }
}
