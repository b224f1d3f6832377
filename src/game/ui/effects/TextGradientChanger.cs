namespace Zavo;

/// <summary>Lets a text's colour wander through a gradient and back.</summary>
public sealed class TextGradientChanger : Component
{
    public Colour From { get; init; } = Look.Accent;
    public Colour To { get; init; } = Look.Information;
    public float colourChangeDuration { get; init; } = 5;

    protected override void OnUpdate()
    {
        float turn = (float)(Clock.Time / colourChangeDuration % 2);
        ((Text)Object).Colour = Colour.Lerp(From, To, 1 - MathF.Abs(turn - 1));
    }
}
