namespace Platform;

/// <summary>
/// How wide letters are. The program puts the real typeface here; without one (tests, servers) all letters are taken
/// as about as wide as the real ones on average.
/// </summary>
public class Typeface
{
    public static Typeface Current { get; set; } = new();

    /// <summary>Fractions of the type size above and below the baseline.</summary>
    public virtual float Ascent => 0.97f;
    public virtual float Descent => 0.24f;

    /// <summary>Whether all of it can be seen, or some of it would be empty boxes.</summary>
    public virtual bool CanDraw(string text) => true;

    /// <summary>Gives each character's width at a size of 1; characters drawn together count at the first of them.</summary>
    public virtual void Measure(string text, FontWeight weight, bool figures, Span<float> widths)
    {
        for (int i = 0; i < text.Length; i++)
            widths[i] = text[i] is '\n' or '\u00AD' ? 0 : text[i] is ' ' or 'i' or 'l' or '.' or ',' ? 0.28f : 0.58f;
    }
}
