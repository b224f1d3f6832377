using System.Numerics;
using Platform;

namespace Content;

/// <summary>A sealed pack of foil with the game's emblem, in the metal of its kind, and the back that all cards share.</summary>
public sealed class PackPicture
{
    public const float Width = 240, Height = 340;

    /// <summary>How far the crimped seam reaches in from the top and from the bottom.</summary>
    public const float Seam = 30;

    private const int FirstDivision = 40, LastDivision = 42, PreOrder = 2001;

    private static readonly Shape outline = Outline(), hexagon = Polygon(6, 68), patch = Polygon(5, 15);

    // By the pack's number, from 1. The divisions' packs come again in the first three metals.
    private static readonly (string Light, string Middle, string Dark)[] metals =
    [
        ("#FFD2A8", "#C97C42", "#4F2510"),
        ("#FFFFFF", "#AAB6C9", "#3F4A60"),
        ("#FFF3B8", "#F0B52E", "#7A4604"),
        ("#DDFBFF", "#47BDF0", "#2A1E86"),
        ("#E6D6FF", "#8E62EE", "#25125C"),
    ];

    private readonly Colour light, middle, dark;
    private readonly int stars;
    private readonly bool isDivision;

    public PackPicture(int number)
    {
        isDivision = number is >= FirstDivision and <= LastDivision;
        int metal = isDivision ? number - FirstDivision : number is >= 1 and <= 4 ? number - 1 : metals.Length - 1;
        (light, middle, dark) = (Colour.Hex(metals[metal].Light), Colour.Hex(metals[metal].Middle),
            Colour.Hex(metals[metal].Dark));
        stars = Math.Min(metal + 1, 4);
    }

    public static void Register()
    {
        foreach (int number in Enumerable.Range(0, LastDivision + 1).Append(PreOrder))
            MenuPictures.Add($"CardPackIcons[Pack{number}]", Width, Height, new PackPicture(number).Paint);
        MenuPictures.Add("PlayerCardBack", 216, 304, PaintCardBack);
    }

    public void Paint(Painter painter)
    {
        painter.Save();
        painter.Clip(outline);
        PaintFoil(painter);
        painter.Restore();
    }

    /// <summary>Up to the corners, for a pack that has a shape of its own.</summary>
    public void PaintFoil(Painter painter)
    {
        var area = new Rect(0, 0, Width, Height);
        var centre = new Vector2(Width / 2, 148);
        painter.Box(area, Fill.Slant(middle, dark));
        painter.Box(area, Fill.Glow(light.WithAlpha(0.9f), middle.WithAlpha(0), centre / area.Size, new Vector2(0.75f, 0.5f)));
        PaintRays(painter, centre, Colour.White.WithAlpha(0.05f + 0.03f * stars));
        painter.Draw(Shape.Lines([new(0, 250), new(120, 226), new(240, 250), new(240, 340), new(0, 340)], closed: true),
            Fill.Down(Colour.Lerp(dark, Look.GroundTop, 0.45f), Colour.Lerp(dark, Look.GroundTop, 0.8f)));
        painter.Stroke(Shape.Lines([new(0, 250), new(120, 226), new(240, 250)]), light, 3);
        PaintEmblem(painter, centre, light, Colour.Lerp(dark, Look.GroundTop, 0.55f), isDivision);
        var name = new TextLayout("BRISVALE", new TextStyle(29, FontWeight.Bold, light));
        painter.Text(name, new Vector2((Width - name.Size.X) / 2, 246), light);
        for (int i = 0; i < stars; i++)
            PaintStar(painter, new Vector2(Width / 2 + (i - (stars - 1) / 2f) * 22, 293));
        PaintGloss(painter);
        PaintSeam(painter, 0);
        PaintSeam(painter, Height - Seam);
    }

    private static void PaintCardBack(Painter painter)
    {
        var area = new Rect(0, 0, 216, 304);
        painter.Box(area, Fill.Glow(Colour.Hex("#31497E"), Look.GroundTop, new Vector2(0.5f), new Vector2(0.9f, 0.7f)));
        PaintRays(painter, area.Centre, Colour.White.WithAlpha(0.05f));
        painter.Frame(area.Grow(-12), Look.Quiet.WithAlpha(0.45f), 1.5f, 8);
        PaintEmblem(painter, area.Centre, Colour.Hex("#C9D8F2"), Look.GroundBottom, hasTrophy: false);
    }

    private static void PaintRays(Painter painter, Vector2 centre, Colour colour)
    {
        const int Rays = 20;
        for (int i = 0; i < Rays; i++)
            painter.Draw(Shape.Lines([centre, centre + Towards(i, Rays) * 300, centre + Towards(i + 0.5f, Rays) * 300],
                closed: true), colour);
    }

    private static void PaintEmblem(Painter painter, Vector2 centre, Colour ink, Colour ground, bool hasTrophy)
    {
        painter.Save();
        painter.Translate(centre.X, centre.Y);
        painter.Draw(hexagon, Fill.Down(Colour.Lerp(ground, ink, 0.15f), ground));
        painter.Stroke(hexagon, ink, 5);
        if (hasTrophy)
        {
            painter.Transform(Matrix3x2.CreateTranslation(-12, -12) * Matrix3x2.CreateScale(3.3f));
            painter.Stroke(Icons.Trophy, ink, 1.7f);
        }
        else
            PaintBall(painter, ink, ground);
        painter.Restore();
    }

    private static void PaintBall(Painter painter, Colour leather, Colour patches)
    {
        var ball = new Rect(-42, -42, 84, 84);
        painter.Clip(ball, 42);
        painter.Oval(ball, Fill.Glow(Colour.White, leather, new Vector2(0.35f, 0.3f), new Vector2(0.6f)));
        painter.Draw(patch, patches);
        for (int i = 0; i < 5; i++)
        {
            painter.Save();
            painter.Transform(Matrix3x2.CreateRotation(i * MathF.Tau / 5));
            painter.Line(new Vector2(0, -14), new Vector2(0, -30), patches, 2.5f);
            painter.Transform(Matrix3x2.CreateRotation(MathF.PI) * Matrix3x2.CreateTranslation(0, -43));
            painter.Draw(patch, patches);
            painter.Restore();
        }
        painter.Arc(ball, 0, 360, leather, 3);
    }

    private void PaintStar(Painter painter, Vector2 at) => painter.Draw(
        Shape.Lines([.. Enumerable.Range(0, 10).Select(i => at + Towards(i, 10) * (i % 2 == 0 ? 9 : 4))], closed: true),
        Colour.Lerp(middle, light, 0.5f));

    /// <summary>The pack bulges: light lies on its left shoulder and its sides fall into shade.</summary>
    private static void PaintGloss(Painter painter)
    {
        Colour shade = Colour.Black.WithAlpha(0.35f), gloss = Colour.White.WithAlpha(0.28f);
        painter.Line(new Vector2(-20, 150), new Vector2(170, -20), gloss.WithAlpha(0.14f), 46);
        painter.Box(new Rect(8, 0, 16, Height), Fill.Across(shade, shade.WithAlpha(0)));
        painter.Box(new Rect(22, 0, 22, Height), Fill.Across(gloss, gloss.WithAlpha(0)));
        painter.Box(new Rect(Width - 44, 0, 44, Height), Fill.Across(shade.WithAlpha(0), shade));
    }

    private void PaintSeam(Painter painter, float top)
    {
        painter.Box(new Rect(0, top, Width, Seam),
            Fill.Across(Colour.Lerp(middle, light, 0.7f), Colour.Lerp(middle, dark, 0.35f)));
        for (float x = 3; x < Width; x += 6)
            painter.Box(new Rect(x, top, 2, Seam), dark.WithAlpha(0.28f));
        painter.Box(new Rect(0, top == 0 ? Seam - 2 : top, Width, 2), dark.WithAlpha(0.7f));
    }

    /// <summary>Teeth at both ends, and sides that the cards pull in a little.</summary>
    private static Shape Outline()
    {
        const int Teeth = 40, Steps = 12;
        Vector2[] half =
        [
            .. Enumerable.Range(0, Teeth + 1).Select(static i => new Vector2(Width * i / Teeth, i % 2 * 6)),
            .. Enumerable.Range(0, Steps + 1).Select(static i => new Vector2(
                Width - 9 * MathF.Sqrt(MathF.Abs(MathF.Sin(MathF.PI * i / Steps))),
                float.Lerp(Seam, Height - Seam, (float)i / Steps))),
        ];
        return Shape.Lines([.. half, .. half.Select(static point => new Vector2(Width, Height) - point)], closed: true);
    }

    private static Shape Polygon(int corners, float radius) =>
        Shape.Lines([.. Enumerable.Range(0, corners).Select(i => Towards(i, corners) * radius)], closed: true);

    /// <summary>Clockwise from the top.</summary>
    private static Vector2 Towards(float step, int steps) =>
        new(MathF.Sin(step * MathF.Tau / steps), -MathF.Cos(step * MathF.Tau / steps));
}
