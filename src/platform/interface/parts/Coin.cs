using System.Numerics;

namespace Platform;

/// <summary>The sign of a currency.</summary>
public class Coin(Currency currency) : Widget
{
    protected override void Paint(Painter painter)
    {
        float size = MathF.Min(Size.X, Size.Y);
        var area = new Rect((Size - new Vector2(size)) / 2, new Vector2(size));
        if (currency == Currency.Coins)
        {
            painter.Oval(area, Fill.Down(Colour.Lerp(Look.Premium, Colour.White, 0.25f), Look.Premium));
            painter.Arc(area.Grow(-size * 0.17f), 0, 360, Colour.Hex("#8A5A12B0"), size * 0.08f);
            return;
        }
        painter.Oval(area, Fill.Down(Colour.Lerp(Look.Information, Colour.White, 0.2f), Look.Information));
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(size / 24) * Matrix3x2.CreateTranslation(area.Position));
        painter.Draw(gem, Colour.Hex("#123A66D8"));
        painter.Restore();
    }

    private static readonly Shape gem = new("M12 5.2 L17.2 12 L12 18.8 L6.8 12 Z");
}
