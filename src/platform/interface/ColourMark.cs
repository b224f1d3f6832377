namespace Platform;

/// <summary>A stretch of text with a colour of its own.</summary>
public readonly record struct ColourMark(int Start, int End, Colour Colour);
