using System.Numerics;
using Platform;

namespace Content;

/// <summary>What lies behind the club's map: the last light of an evening, or stars. It is dark where words stand.</summary>
internal static class TownSky
{
    private const float Width = 1920, Height = 1080;

    public static Material Day() => Sky("DaySky", static painter =>
    {
        painter.Box(All, Fill.Down(Colour.Hex("#14213D"), Colour.Hex("#4A5F8C")));
        Glow(painter, new Vector2(0.56f, 1.02f), new Vector2(0.75f, 0.72f), Colour.Hex("#F2B27A").WithAlpha(0.5f));
        Glow(painter, new Vector2(0.56f, 1.02f), new Vector2(0.36f, 0.4f), Colour.Hex("#FFD9A0").WithAlpha(0.45f));
        var places = new Random(4);
        for (int i = 0; i < 16; i++)
        {
            float low = places.NextSingle(), wide = 260 + 420 * places.NextSingle(), high = 10 + 16 * places.NextSingle();
            var at = new Vector2(Width * places.NextSingle() - wide / 2, Height * (0.18f + 0.6f * low));
            Colour lit = Colour.Lerp(Colour.Hex("#7F93BF"), Colour.Hex("#F6C79B"), low).WithAlpha(0.16f + 0.14f * low);
            painter.Oval(new Rect(at.X, at.Y, wide, high), Fill.Glow(lit, lit.WithAlpha(0), new(0.5f), new(0.5f)));
        }
    });

    public static Material Night() => Sky("NightSky", static painter =>
    {
        painter.Box(All, Fill.Down(Look.GroundTop, Colour.Hex("#1B2A50")));
        var places = new Random(9);
        for (int i = 0; i < 170; i++)
        {
            float size = 1.5f + 2.5f * MathF.Pow(places.NextSingle(), 4);
            var at = new Vector2(Width * places.NextSingle(), Height * places.NextSingle());
            painter.Oval(new Rect(at.X, at.Y, size, size), Look.Ink.WithAlpha(0.25f + 0.6f * places.NextSingle()));
        }

        Glow(painter, new Vector2(0.53f, 0.13f), new Vector2(0.12f, 0.21f), Look.Ink.WithAlpha(0.16f));
        painter.Oval(new Rect(Width * 0.53f - 30, Height * 0.13f - 30, 60, 60), Colour.Hex("#E9EEF9"));
    });

    private static Rect All => new(0, 0, Width, Height);

    private static void Glow(Painter painter, Vector2 at, Vector2 radius, Colour colour) =>
        painter.Box(All, Fill.Glow(colour, colour.WithAlpha(0), at, radius));

    private static Material Sky(string name, Action<Painter> draw) =>
        new Material("Plain", name) { Queue = Material.BackdropQueue, IsTwoSided = true }
            .Set("_BaseMap", new DrawnPicture(Width, Height, draw));
}
