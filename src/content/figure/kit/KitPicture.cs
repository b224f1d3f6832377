using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// The texture of a kit: the shirt as seen from the front, which serves its back too, then the shorts from the side, then the
/// socks. Its shader knows the same measures. Names, numbers and badges are printed over it.
/// </summary>
internal static class KitPicture
{
    private const float Size = 512, MetresAcross = 0.8f;

    /// <summary>A corner beside the shirt that has the colour of the trim.</summary>
    public static readonly Vector2 OnTrim = new(0.06f, 0.46f);

    // In millimetres of the body: x from its middle, y down from the ground. One side is given; the other is its mirror.
    private static readonly Shape sleeve = new("M150 -1560 Q146 -1400 172 -1330 L190 -1180 L400 -1180 L400 -1560 Z");
    private static readonly Shape cuff = new("M225 -1252 L365 -1370 L400 -1330 L260 -1210 Z");
    private static readonly Shape sash = new("M-175 -1500 L-75 -1540 L215 -1020 L130 -950 Z");

    /// <summary>
    /// For kits of plain colours: red is the share of the second colour, green and blue those of the two trims.
    /// </summary>
    public static Picture Cut(KitPattern pattern) => Make(new KitLook
    {
        Shirt = Colour.Black, SecondShirt = new Colour(1, 0, 0), Shorts = Colour.Black, Socks = Colour.Black,
        Trim = new Colour(0, 1, 0),
        Pattern = pattern,
    }, piping: new Colour(0, 0, 1), sockBand: new Colour(0, 0, 1));

    public static Picture Make(KitLook kit) => Make(kit, Against(kit.Shorts, kit), Against(kit.Socks, kit));

    public static Vector2 OnShirt(Vector3 at) => new(0.5f - at.X / MetresAcross, (1.56f - at.Y) / 1.2f);

    public static Vector2 OnShorts(Vector3 at) => new(0.5f + at.Z / MetresAcross, 0.58f + (1.02f - at.Y) * 0.5f);

    public static Vector2 OnSocks(Vector3 at) => new(0.5f, 0.83f + (0.46f - at.Y) * 0.38f);

    /// <summary>Makes what follows be painted in millimetres of the shirt.</summary>
    public static void TurnToShirt(Painter painter, float size) => painter.Transform(
        Matrix3x2.CreateTranslation(0, 1560) * Matrix3x2.CreateScale(size / 800,
            size / 1200) * Matrix3x2.CreateTranslation(size / 2, 0));

    private static Colour Against(Colour ground, KitLook kit) => KitData.ColorDelta(ground, kit.Trim) > 20 ? kit.Trim : kit.Shirt;

    private static DrawnPicture Make(KitLook kit, Colour piping, Colour sockBand) => new(Size, Size, painter =>
    {
        painter.Box(new Rect(0, 0, Size, Size), kit.Shirt);
        painter.Save();
        TurnToShirt(painter, Size);
        PaintShirt(painter, kit);
        painter.Restore();
        painter.Box(new Rect(0, Size * 0.38f, Size * 0.14f, Size * 0.16f), kit.Trim);
        painter.Box(new Rect(0, Size * 0.56f, Size, Size * 0.25f), kit.Shorts);
        painter.Box(new Rect(Size * 0.487f, Size * 0.56f, Size * 0.026f, Size * 0.25f), piping);
        painter.Box(new Rect(0, Size * 0.81f, Size, Size * 0.19f), kit.Socks);
        painter.Box(new Rect(0, Size * 0.839f, Size, Size * 0.011f), sockBand);
    });

    private static void PaintShirt(Painter painter, KitLook kit)
    {
        PaintPattern(painter, kit);
        foreach (int side in (int[])[-1, 1])
        {
            painter.Save();
            painter.Transform(Matrix3x2.CreateScale(side, 1));
            if (kit.Pattern is not (KitPattern.Plain or KitPattern.Halves))
                painter.Draw(sleeve, kit.Pattern == KitPattern.Sleeves ? kit.SecondShirt : kit.Shirt);
            bool isOnSecond = kit.Pattern == KitPattern.Sleeves || kit.Pattern == KitPattern.Halves && side > 0;
            Colour trim = isOnSecond ? Against(kit.SecondShirt, kit) : kit.Trim;
            painter.Draw(cuff, trim);
            painter.Restore();
        }
    }

    private static void PaintPattern(Painter painter, KitLook kit)
    {
        switch (kit.Pattern)
        {
            case KitPattern.Stripes:
                foreach ((float left, float width) in ((float, float)[])[(-127, 38), (-65, 43), (22, 43), (89, 38)])
                    painter.Box(new Rect(left, -1560, width, 660), kit.SecondShirt);
                break;
            case KitPattern.Hoops:
                for (int i = 0; i < 4; i++)
                    painter.Box(new Rect(-400, -1425 + i * 128, 800, 64), kit.SecondShirt);
                break;
            case KitPattern.Halves:
                painter.Box(new Rect(0, -1560, 400, 660), kit.SecondShirt);
                break;
            case KitPattern.Sash:
                painter.Draw(sash, kit.SecondShirt);
                break;
            case KitPattern.Band:
                painter.Box(new Rect(-190, -1305, 380, 105), kit.SecondShirt);
                break;
        }
    }
}
