using System.Numerics;
using Newtonsoft.Json.Linq;
using Platform;

namespace Content;

/// <summary>
/// A club's badge: a shield, parted in two colours, with the sign that gives the badge its name. The signs lie in
/// badge-signs.json on a field of 24 x 24, in the order of the badges' numbers.
/// </summary>
public sealed class BadgePicture
{
    private const float Width = 180, Height = 200;

    private static readonly Shape[] shields =
    [
        new("M10 12 L170 12 L170 108 Q170 162 90 192 Q10 162 10 108 Z"),
        new("M90 6 Q130 26 170 20 L170 112 Q164 164 90 194 Q16 164 10 112 L10 20 Q50 26 90 6 Z"),
        new("M90 8 A86 92 0 1 1 89.9 8 Z"),
        new("M16 12 Q90 30 164 12 Q180 60 164 116 Q146 168 90 192 Q34 168 16 116 Q0 60 16 12 Z"),
        new("M90 6 L168 50 L168 144 L90 194 L12 144 L12 50 Z"),
    ];

    // Field, second colour, sign. The badges of the clubs that new users can found get those of their kits.
    private static readonly (string Field, string Second, string Sign)[] colours =
    [
        ("#B3202C", "#F3F6FB", "#F3F6FB"), ("#E5E9F0", "#B3202C", "#B3202C"), ("#7B1E3A", "#9BD3F0", "#F3F6FB"),
        ("#14613A", "#F3F6FB", "#F3F6FB"), ("#0EA5E9", "#0B2A4A", "#F3F6FB"), ("#7C3AED", "#F3F6FB", "#F3F6FB"),
        ("#101827", "#F59E0B", "#F59E0B"), ("#0F766E", "#FDE68A", "#FDE68A"), ("#F97316", "#1B1F2A", "#F3F6FB"),
        ("#F2C230", "#14213D", "#14213D"), ("#1D4ED8", "#F3F6FB", "#F3F6FB"),
    ];

    private readonly Shape shield, sign;
    private readonly Colour field, second, ink;
    private readonly int parting;

    private BadgePicture(int number, string sign)
    {
        shield = shields[number % shields.Length];
        this.sign = new Shape(sign);
        (string field, string second, string ink) = colours[number * 7 % colours.Length];
        (this.field, this.second, this.ink) = (Colour.Hex(field), Colour.Hex(second), Colour.Hex(ink));
        parting = number * 3 % 5;
    }

    public static void Register()
    {
        int number = 0;
        foreach (JProperty sign in JObject.Parse(GameData.Read("badge-signs")).Properties())
        {
            number++;
            MenuPictures.Add($"BadgeCosmetics[badge{number}]", Width, Height,
                new BadgePicture(number, (string)sign.Value!).Paint);
        }
    }

    private void Paint(Painter painter)
    {
        painter.Draw(shield, Colour.White);
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(0.93f, 0.93f, new Vector2(Width / 2, Height / 2)));
        painter.Clip(shield);
        painter.Box(
            new Rect(0, 0, Width, Height), Fill.Down(
                Colour.Lerp(field, Colour.White, 0.10f), Colour.Lerp(field, Colour.Black, 0.16f)));
        PaintParting(painter);
        painter.Box(new Rect(0, 0, Width / 2, Height), Colour.White.WithAlpha(0.06f));
        painter.Restore();
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(4.5f) * Matrix3x2.CreateTranslation(Width / 2 - 54, 42));
        painter.Stroke(sign, Colour.Lerp(field, Colour.Black, 0.35f), 1.6f);
        painter.Draw(sign, ink);
        painter.Restore();
    }

    /// <summary>Keeps to the edges, so that the sign stands on the plain field.</summary>
    private void PaintParting(Painter painter)
    {
        switch (parting)
        {
            case 0:
                painter.Box(new Rect(0, 0, Width, 36), second);
                break;
            case 1:
                painter.Box(new Rect(0, 0, 30, Height), second);
                painter.Box(new Rect(Width - 30, 0, 30, Height), second);
                break;
            case 2:
                painter.Draw(new Shape("M0 150 L90 120 L180 150 L180 200 L0 200 Z"), second.WithAlpha(0.9f));
                break;
            case 3:
                painter.Stroke(shield, second, 26);
                break;
        }
    }
}
