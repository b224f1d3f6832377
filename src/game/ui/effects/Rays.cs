using System.Globalization;

namespace Zavo;

/// <summary>Light that fans out behind the winner's badge.</summary>
internal sealed class Rays : Widget
{
    private const int Count = 12;
    private const float Field = 200, Seconds = 1.4f;

    private static readonly Shape fan = new(string.Concat(Enumerable.Range(0, Count).Select(Ray)));

    public void Rise()
    {
        this.SetActive(true);
        Tween.Run(this, Seconds, share => (Opacity, TurnDegrees) = (share, -40 * (1 - share)));
    }

    protected override void Paint(Painter painter)
    {
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(Size / Field));
        painter.Draw(fan, Fill.Glow(
            Look.Premium.WithAlpha(0.5f), Look.Premium.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f)));
        painter.Restore();
    }

    private static string Ray(int index)
    {
        return $"M{Field / 2} {Field / 2}{Rim(index)}{Rim(index + 0.5f)}z";

        static string Rim(float at)
        {
            (float sin, float cos) = MathF.SinCos(at / Count * MathF.Tau);
            return string.Create(CultureInfo.InvariantCulture, $"L{Field / 2 * (1 + sin):0.##} {Field / 2 * (1 + cos):0.##}");
        }
    }
}
