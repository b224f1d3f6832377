namespace Platform;

/// <summary>
/// How a text is set. With <paramref name="Figures"/> all digits are equally
/// wide, so that columns and counters stand still. Capitals are drawn only: the
/// text itself keeps its letters.
/// </summary>
public readonly record struct TextStyle(
    float Size, FontWeight Weight, Colour Colour, bool Figures = false, bool Capitals = false);
