namespace Desktop;

/// <summary>A drawn letter with its place on the line at a size of 1, and the character it comes from.</summary>
internal readonly record struct Glyph(FontFace Face, ushort Id, int Character, float X, float Y, float Width);
