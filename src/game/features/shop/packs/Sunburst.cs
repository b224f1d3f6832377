namespace Zavo;

/// <summary>Rays and a glow behind something new.</summary>
public sealed class Sunburst : Widget
{
    private const int Rays = 14;
    private const float Radius = 680;

    private static readonly Shape rays = Shape.Lines(
        [.. Enumerable.Range(0, Rays).SelectMany(static i => (Vector2[])[Vector2.Zero, Rim(i - 0.2f), Rim(i + 0.2f)])],
        closed: true);

    public Sunburst() => (Name, Width, Height, Anchor, IgnoresPointer) = ("Rays", 2 * Radius, 2 * Radius, Anchor.Centre, true);

    public Colour Colour { get; set => Change(ref field, value); } = Colour.White;

    /// <summary>From 0, dark, to 1.</summary>
    public float Reach { get; set => Change(ref field, value); }

    public float SpinDegrees
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (Reach > 0)
                Repaint();
        }
    }

    protected override void Paint(Painter painter)
    {
        if (Reach <= 0)
            return;

        var light = Fill.Glow(Colour.WithAlpha(0.55f), Colour.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f));
        painter.Save();
        painter.Transform(
            Matrix3x2.CreateScale(Reach) * Matrix3x2.CreateRotation(float.DegreesToRadians(SpinDegrees))
                * Matrix3x2.CreateTranslation(Size / 2));
        painter.Oval(new Rect(-Radius, -Radius, 2 * Radius, 2 * Radius), light);
        painter.Draw(rays, light);
        painter.Restore();
    }

    private static Vector2 Rim(float ray) =>
        new Vector2(MathF.Cos(ray * MathF.Tau / Rays), MathF.Sin(ray * MathF.Tau / Rays)) * Radius;
}
