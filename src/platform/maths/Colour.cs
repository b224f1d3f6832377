using System.Globalization;

namespace Platform;

/// <summary>A colour of four floats, 0 to 1, alpha not multiplied in.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1);
    public static readonly Colour Black = new(0, 0, 0);
    public static readonly Colour Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA", with or without the hash.</summary>
    public static Colour Hex(string text) =>
        TryHex(text, out Colour colour)
            ? colour
            : throw new FormatException($"\"{text}\" is no colour; write it as #RRGGBB or #RRGGBBAA.");

    public static bool TryHex(string? text, out Colour colour)
    {
        colour = Black;
        ReadOnlySpan<char> digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8)
            || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value))
            return false;
        if (digits.Length == 6)
            value = value << 8 | 0xFF;
        colour = new Colour((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public Colour WithAlpha(float alpha) => this with { A = alpha };

    public static Colour Lerp(Colour from, Colour to, float t) => new(
        from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    /// <summary>How light it looks, from 0 to 1.</summary>
    public float Luma() => 0.299f * R + 0.587f * G + 0.114f * B;

    public Colour32 ToBytes() => new(ToByte(R), ToByte(G), ToByte(B), ToByte(A));

    public string ToHex()
    {
        Colour32 bytes = ToBytes();
        return $"#{bytes.R:X2}{bytes.G:X2}{bytes.B:X2}{bytes.A:X2}";
    }

    private static byte ToByte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
