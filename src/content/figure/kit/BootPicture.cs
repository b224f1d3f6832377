using System.Numerics;
using Platform;

namespace Content;

/// <summary>Boots from the side, in millimetres from behind the heel and down from above the ankle.</summary>
internal static class BootPicture
{
    private const float Width = 320, Height = 128;

    private static readonly Shape flash =
        new("M40 100 Q110 100 176 72 L188 80 Q130 108 40 106 Z M22 44 L52 44 Q62 70 48 92 L22 96 Z");
    private static readonly Shape laces = new("M128 30 L222 76 L236 60 L150 14 Z");
    private static readonly Shape sole = new("M0 112 L90 112 Q135 96 180 112 L260 112 Q290 110 320 100 L320 128 L0 128 Z");

    private static readonly Picture[] designs =
    [
        Make("#1A1C22", "#F2F4F8"), Make("#F2F4F8", "#1B2230"), Make("#FF6A2B", "#F2F4F8"), Make("#1A1C22", "#FFC857"),
        Make("#E6F23A", "#1B2230"), Make("#2FA8F0", "#F2F4F8"), Make("#F2F4F8", "#E8384F"),
    ];

    public static Picture Of(int playerID) => designs[(uint)playerID % designs.Length];

    public static Vector2 On(Vector3 at) => new((at.Z + 0.1f) * 1000 / Width, 1 - at.Y * 1000 / Height);

    public static Picture Make(string upper, string trim) => new DrawnPicture(Width / 2, Height / 2, painter =>
    {
        painter.Transform(Matrix3x2.CreateScale(0.5f));
        painter.Box(new Rect(0, 0, Width, Height), Colour.Hex(upper));
        painter.Draw(flash, Colour.Hex(trim));
        painter.Draw(laces, Colour.Hex(trim).WithAlpha(0.55f));
        painter.Draw(sole, Colour.Lerp(Colour.Hex(trim), Colour.Black, 0.35f));
    });
}
