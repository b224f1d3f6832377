namespace Platform;

/// <summary>
/// How a text is set. With <paramref name="Figures"/> all digits are equally
/// wide, so that columns and counters stand still.
/// </summary>
public readonly record struct TextStyle(float Size, FontWeight Weight, Colour Colour, bool Figures = false);
