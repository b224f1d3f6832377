using System.Globalization;

namespace Assets.Character;

public static class ColorExtensions
{
    /// <summary>
    /// Reads digits without a number sign. No text is black, and a channel that the text is too short for is grey.
    /// </summary>
    public static Colour HexToColour(string? text)
    {
        if (text is null or "null")
            return Colour.Black;
        return new Colour(Channel(0), Channel(2), Channel(4), text.Length == 8 ? Channel(6) : 1);

        float Channel(int at) => byte.Parse(text.Length < at + 2 ? "aa" : text.AsSpan(at, 2), NumberStyles.HexNumber) / 255f;
    }
}
