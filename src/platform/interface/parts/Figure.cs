namespace Platform;

/// <summary>One number with the word for it below. A new number counts up or down to its place.</summary>
public class Figure : Column
{
    private float shown;

    public Figure(float value, string label, Colour? colour = null)
    {
        Gap = 0;
        ContentAnchor = Anchor.TopLeft;
        AddChild(Number = new Text("", Look.Figure with { Colour = colour ?? Look.Ink }) { Name = "Number" });
        AddChild(Label = new Text(label, Look.Small with { Size = 24 }) { Name = "Label" });
        Value = value;
        Show(value);
    }

    public Text Number { get; }
    public Text Label { get; }

    public float Value
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            float from = shown;
            if (Scene == null)
                Show(value);
            else
                Tween.Run(this, 0.5f, t => Show(MathF.Round(float.Lerp(from, value, t))), purpose: "count");
        }
    }

    private void Show(float value)
    {
        shown = value;
        Number.Value = Writing.Whole(value);
    }
}
