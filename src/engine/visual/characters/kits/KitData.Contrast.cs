/*
 * Measures how far apart colours are and picks the candidate that stands out best from both teams.
 * A candidate is rated by its distance to the nearer of the two team colours, and the highest
 * rating wins. Two measures exist: the colour searches use the distance in Lab space, while the
 * index search behind GetRefereeKit compares hue alone. The Lab distance is taken from hex text,
 * so colours are first cut to whole steps of 255.
 */
using System.Globalization;

namespace Assets.Character;

public sealed partial class KitData
{
    internal static readonly Colour[] HomeKeepers = [new(0.725f, 1, 0), new(0, 0.725f, 1), new(1, 0, 0.725f)];
    internal static readonly Colour[] AwayKeepers = [new(0, 1, 0.776f), new(1, 0.776f, 0), new(0.776f, 0, 1)];

    /// <summary>
    /// The position is the kit number. Numbers 0 to 3 match refereeKitNames in order, and 4 lies
    /// past its end, which selects the black picture.
    /// </summary>
    internal static readonly Colour[] RefereeKits =
        [new(0.05f, 0.37f, 0.018f), new(0.725f, 1, 0), new(0.067f, 0.35f, 0.35f), new(1, 0, 0.725f), Colour.Black];

    /// <summary>
    /// Candidates for the shirt colour in GetColourUsingPlayerType; their positions carry no kit
    /// number.
    /// </summary>
    private static readonly Colour[] RefereeShirts = [Colour.Black, new(0, 1, 0.95f), new(1, 0, 0.68f), new(1, 1, 0)];

    /// <summary>The CIE 1976 colour difference: 100 from black to white.</summary>
    public static float HexColorDelta(string hex1, string hex2)
    {
        ((double l1, double a1, double b1), (double l2, double a2, double b2)) = (ToLab(hex1), ToLab(hex2));
        return (float)Math.Sqrt((l1 - l2) * (l1 - l2) + (a1 - a2) * (a1 - a2) + (b1 - b2) * (b1 - b2));
    }

    public static float ColorDelta(Colour c0, Colour c1) => HexColorDelta(ColorToHex(c0), ColorToHex(c1));

    /// <summary>
    /// Fractions are cut off: 0.725 * 255 is 184.875 and becomes B8. Channels must lie between 0
    /// and 1, since 1.1 would give the three digits 118 and shift those behind it. Alpha is
    /// dropped.
    /// </summary>
    public static string ColorToHex(Colour colour) =>
        $"{(int)(colour.R * 255):X2}{(int)(colour.G * 255):X2}{(int)(colour.B * 255):X2}";

    public static Colour GetHomeKeeperColor(Colour homeColor1, Colour awayColor1) =>
        FindHighestContrastColor(homeColor1, awayColor1, HomeKeepers);

    public static Colour GetAwayKeeperColor(Colour homeColor1, Colour awayColor1) =>
        FindHighestContrastColor(homeColor1, awayColor1, AwayKeepers);

    public static int GetRefereeKit(Colour homeColor1, Colour awayColor1) =>
        FindHighestContrastColorIndex(homeColor1, awayColor1, RefereeKits);

    /// <summary>
    /// Taking the smaller distance keeps a colour from winning that is far from one team but close
    /// to the other. On equal ratings the earlier candidate wins.
    /// </summary>
    public static Colour FindHighestContrastColor(Colour homeColor, Colour awayColor, Colour[] colors) =>
        colors.MaxBy(colour => MathF.Min(ColorDelta(homeColor, colour), ColorDelta(awayColor, colour)));

    /// <summary>By hue alone, in which black, white and grey count as red.</summary>
    public static int FindHighestContrastColorIndex(Colour homeColor, Colour awayColor, Colour[] colors) =>
        colors.Index().MaxBy(entry => MathF.Min(HueDistance(homeColor, entry.Item), HueDistance(awayColor, entry.Item))).Index;

    /// <summary>What can be read on a colour.</summary>
    public static Colour GetBlackOrWhite(Colour kitColor1) => kitColor1.Luma() > 0.85f ? Colour.Black : Colour.White;

    /// <summary>
    /// Hue is a circle from 0 to 1, so the shorter way round counts: 0.95 and 0.05 are 0.1 apart,
    /// not 0.9.
    /// </summary>
    private static float HueDistance(Colour first, Colour second)
    {
        float apart = MathF.Abs(Hue(first) - Hue(second));
        return MathF.Min(apart, 1 - apart);
    }

    private static float Hue(Colour colour)
    {
        (float r, float g, float b, _) = colour;
        float most = MathF.Max(r, MathF.Max(g, b)), spread = most - MathF.Min(r, MathF.Min(g, b));
        // Black, white and grey have no spread, and the division below would fail to give a number
        // for them.
        if (spread == 0)
            return 0;
        // Counts in sixths of the circle from the strongest channel: red starts at 0, green at 2,
        // blue at 4. For (0, 0.725, 1) this is 4 - 0.725 = 3.275, a hue of about 0.546.
        float sixths = most == r ? (g - b) / spread : most == g ? 2 + (b - r) / spread : 4 + (r - g) / spread;
        // Reds that lean to blue come out negative and are moved up by a full turn: (1, 0, 0.725)
        // gives -0.725 sixths, which becomes about 0.879.
        return sixths < 0 ? sixths / 6 + 1 : sixths / 6;
    }

    /// <summary>
    /// Goes from sRGB through linear light and XYZ to Lab. The divisors are the XYZ values of D65
    /// white, so white ends near L 100 with a and b near 0.
    /// </summary>
    private static (double L, double A, double B) ToLab(string hex)
    {
        (double r, double g, double b) = (Linear(0), Linear(2), Linear(4));
        double x = Bend((r * 0.4124 + g * 0.3576 + b * 0.1805) / 95.047);
        double y = Bend((r * 0.2126 + g * 0.7152 + b * 0.0722) / 100);
        double z = Bend((r * 0.0193 + g * 0.1192 + b * 0.9505) / 108.883);
        return (116 * y - 16, 500 * (x - y), 200 * (y - z));

        double Linear(int at)
        {
            // Expects six hex digits without a number sign; shorter text or other characters
            // throw.
            double value = byte.Parse(hex.AsSpan(at, 2), NumberStyles.AllowHexSpecifier) / 255.0;
            // Undoes the sRGB curve, which is a straight line near black and a power above it.
            return 100 * (value > 0.04045 ? Math.Pow((value + 0.055) / 1.055, 2.4) : value / 12.92);
        }

        // The cube root is too steep near zero, so a line replaces it there. At 0 it gives 16/116,
        // which makes L exactly 0 for black.
        static double Bend(double t) => t > 0.008856 ? Math.Cbrt(t) : 7.787 * t + 16.0 / 116;
    }
}
