using System.Numerics;

namespace Platform;

/// <summary>The sign of a currency.</summary>
public class Coin(Currency currency) : Widget
{
    public static readonly Colour Gold = Colour.Hex("#FFC33D");
    public static readonly Colour GoldLight = Colour.Hex("#FFF0B3"), GoldDark = Colour.Hex("#A8650A");

    private static readonly Shape star = new(
        "M0 -26 L6.8 -11.4 L22.8 -9.4 L11 1.6 L14.1 17.4 L0 9.6 L-14.1 17.4 L-11 1.6 L-22.8 -9.4 L-6.8 -11.4 Z");

    private static readonly (Shape Facet, Colour Colour)[] gem =
    [
        (new("M-28 -38 L28 -38 L50 -10 L0 46 L-50 -10 Z"), Look.Information),
        (new("M-28 -38 L0 -38 L-20 -10 L-50 -10 Z"), Colour.Hex("#A9DBFF")),
        (new("M0 -38 L20 -10 L-20 -10 Z"), Colour.Hex("#E2F4FF")),
        (new("M-50 -10 L-20 -10 L0 46 Z"), Colour.Hex("#3D8FF0")),
        (new("M-20 -10 L20 -10 L0 46 Z"), Colour.Hex("#7CC4FF")),
        (new("M50 -10 L20 -10 L0 46 Z"), Colour.Hex("#2262C4")),
    ];

    /// <summary>For pictures that hold many of them, too.</summary>
    public static void PaintSign(Painter painter, Currency currency, Vector2 centre, float size, float degrees = 0)
    {
        painter.Save();
        painter.Transform(
            Matrix3x2.CreateScale(size / 100) * Matrix3x2.CreateRotation(float.DegreesToRadians(degrees))
            * Matrix3x2.CreateTranslation(centre));
        if (currency == Currency.Cash)
            PaintCoin(painter);
        else
            PaintGem(painter);
        painter.Restore();
    }

    protected override void Paint(Painter painter) => PaintSign(painter, currency, Size / 2, MathF.Min(Size.X, Size.Y));

    private static void PaintCoin(Painter painter)
    {
        var face = new Rect(-45, -47, 90, 90);
        // Without a dark rim it melts into a bright button.
        painter.Oval(new Rect(-50, -50, 100, 100), Colour.Lerp(GoldDark, Colour.Black, 0.3f));
        painter.Oval(face, Fill.Slant(GoldLight, Colour.Lerp(Gold, GoldDark, 0.2f)));
        painter.Oval(face.Grow(-10), Fill.Slant(Colour.Lerp(Gold, GoldDark, 0.55f), Gold));
        painter.Draw(star, Fill.Down(GoldLight, Colour.Lerp(Gold, GoldLight, 0.3f)));
    }

    private static void PaintGem(Painter painter)
    {
        foreach ((Shape facet, Colour colour) in gem)
            painter.Draw(facet, colour);
    }
}
