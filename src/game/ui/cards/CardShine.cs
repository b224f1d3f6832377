namespace Zavo;

/// <summary>A band of light that runs over a precious card when it appears and when the pointer comes.</summary>
public sealed class CardShine : Widget
{
    private const float Seconds = 0.9f;

    /// <summary>0 before the left edge, 1 behind the right one.</summary>
    private float place = 1;

    public CardShine() => IgnoresPointer = true;

    public void Sweep() => Tween.Run(this, Seconds, t =>
    {
        place = t;
        Repaint();
    }, Ease.InOut, purpose: "sweep");

    protected override void OnOpened() => Sweep();

    protected override void Paint(Painter painter)
    {
        if (place is <= 0 or >= 1)
            return;
        float x = float.Lerp(-0.5f, 1.3f, place) * Size.X;
        painter.Line(new Vector2(x, Size.Y), new Vector2(x + Size.X * 0.4f, 0), Colour.White.WithAlpha(0.20f), Size.X * 0.28f);
        painter.Line(new Vector2(x, Size.Y), new Vector2(x + Size.X * 0.4f, 0), Colour.White.WithAlpha(0.25f), Size.X * 0.08f);
    }
}
