namespace Platform;

/// <summary>A colour of four bytes.</summary>
public readonly record struct Colour32(byte R, byte G, byte B, byte A = 255)
{
    public Colour ToColour() => new(R / 255f, G / 255f, B / 255f, A / 255f);
}
