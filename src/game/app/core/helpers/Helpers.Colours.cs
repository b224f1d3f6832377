using System.Globalization;

namespace Zavo;

public static partial class Helpers
{
    private const byte MissingPair = 0xAA;

    /// <summary>Reads six or eight digits without a hash. Pairs that are missing count as a light grey.</summary>
    public static Colour HexToColour(string text) =>
        new(Pair(text, 0) / 255f, Pair(text, 1) / 255f, Pair(text, 2) / 255f, text.Length == 8 ? Pair(text, 3) / 255f : 1);

    public static Colour GetColourForPlayerRating(int rating) => rating switch
    {
        <= 40 => new Colour(1, 0, 0),
        < 55 => HexToColour("7D2000"),
        < 65 => new Colour(1, 0.5176471f, 0),
        < 75 => HexToColour("8DD226"),
        < 85 => new Colour(0.08627451f, 0.3529412f, 0),
        <= 100 => Colour.White,
        _ => HexToColour("3C3C3C"),
    };

    public static string GetColourForTextPlayerRating(int rating) => rating > 84 ? "000000" : "FFFFFF";

    /// <summary>Gold around the very best.</summary>
    public static string GetColourForOutterPlayerRating(int rating) => rating > 90 ? "B28104" : "000000";

    public static void SetPlayerRatingColoursZavo(SceneObject ratingObject, int rating)
    {
        if (ratingObject.Find<Text>("InnerContainer/Rating") is { } text)
            (text.Value, text.Colour) = ($"{rating}", HexToColour(GetColourForTextPlayerRating(rating)));
        if (ratingObject.Find<Image>("InnerContainer") is { } inner)
            inner.Colour = GetColourForPlayerRating(rating);
        if (ratingObject is Image outer)
            outer.Colour = HexToColour(GetColourForOutterPlayerRating(rating));
    }

    private static byte Pair(string text, int index) =>
        text.Length >= index * 2 + 2
            ? byte.Parse(text.AsSpan(index * 2, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture)
            : MissingPair;
}
