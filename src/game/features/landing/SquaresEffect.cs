namespace Zavo;

/// <summary>Squares that rise like dust when the page opens, and go, so that nothing stays behind the words.</summary>
internal sealed class SquaresEffect : Widget
{
    private const int Squares = 16;
    private const float Seconds = 7, SmallestSize = 8, LargestSize = 24;

    private float risen = 1;

    public SquaresEffect() => (Name, IgnoresPointer) = (nameof(SquaresEffect), true);

    public Colour Colour { get; set => Change(ref field, value); }

    protected override void OnOpened() => Tween.Run(this, Seconds, t =>
    {
        risen = t;
        Repaint();
    }, Ease.Line);

    protected override void Paint(Painter painter)
    {
        float light = 0.32f * MathF.Sqrt(1 - risen);
        for (int i = 1; i <= Squares; i++)
        {
            // These steps spread them without a pattern; the large ones are near, and so are faster.
            float near = i * 0.7549f % 1, size = float.Lerp(SmallestSize, LargestSize, near);
            float height = (i * 0.5698f + (0.5f + near) * risen) % 1;
            var place = new Vector2(i * 0.6180f % 1 * Size.X, (1 - height) * (Size.Y + size) - size);
            painter.Box(new Rect(place, new Vector2(size)), Colour.WithAlpha(light * MathF.Sin(MathF.PI * height)), 3);
        }
    }
}
