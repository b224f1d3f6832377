/*
 * Measures and shapes the interface's text. Shape cuts a text into stretches that one FontFace can
 * set, and carries the pen from one to the next; Measure adds up the widths of the glyphs by
 * character. FaceFor chooses the face, and Borrow finds one in the system and remembers it.
 * Measure, CanDraw and Shape hold one lock, because they share these caches and the list of
 * measured glyphs.
 */
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>The game's typeface. Letters that it lacks come from the system's typefaces.</summary>
public sealed class InterTypeface : Typeface
{
    private readonly Dictionary<FontWeight, FontFace> faces = [];
    /// <summary>
    /// Null is remembered as well, so a character that no typeface has is searched for once and not
    /// at each drawing.
    /// </summary>
    private readonly Dictionary<(int, bool), FontFace?> borrowed = [];
    /// <summary>
    /// Letters borrowed from one family share one face object, so they compare as equal in Shape
    /// and stay in one stretch.
    /// </summary>
    private readonly Dictionary<(string, bool), FontFace> families = [];
    private readonly List<Glyph> measured = [];

    /// <summary>Pictures with words on them are painted on other threads.</summary>
    private readonly Lock shaping = new();

    private InterTypeface()
    {
        Dictionary<string, SKData> files = FontFiles.Read();
        foreach (FontWeight weight in Enum.GetValues<FontWeight>())
            faces[weight] = new FontFace(SKTypeface.FromData(files[$"Inter-{weight}"]));
        // Skia counts the ascent as negative, hence the sign.
        using var font = new SKFont(faces[FontWeight.Regular].Typeface, 1000);
        (Ascent, Descent) = (-font.Metrics.Ascent / 1000, font.Metrics.Descent / 1000);
    }

    public override float Ascent { get; }
    public override float Descent { get; }

    /// <summary>Makes it the typeface of the interface.</summary>
    public static void Install()
    {
        if (Current is not InterTypeface)
            Current = new InterTypeface();
    }

    /// <summary>
    /// The span needs a place for each char of the text. A ligature or a surrogate pair puts its
    /// width on the char where its cluster begins, and its other chars keep 0.
    /// </summary>
    public override void Measure(string text, FontWeight weight, bool figures, Span<float> widths)
    {
        using Lock.Scope alone = shaping.EnterScope();
        widths.Clear();
        measured.Clear();
        // Shape enters the lock a second time, which Lock allows to the thread that holds it.
        Shape(text, weight, figures, measured);
        foreach (Glyph glyph in measured)
            widths[glyph.Character] += glyph.Width;
    }

    public override bool CanDraw(string text)
    {
        using Lock.Scope alone = shaping.EnterScope();
        FontFace main = faces[FontWeight.Regular];
        return text.EnumerateRunes().All(letter => main.Has(letter.Value) || Borrow(letter.Value, bold: false) != null);
    }

    internal void Shape(string text, FontWeight weight, bool figures, List<Glyph> glyphs)
    {
        using Lock.Scope alone = shaping.EnterScope();
        FontFace main = faces[weight];
        float pen = 0;
        for (int start = 0; start < text.Length;)
        {
            // A line break gets no glyph and leaves the pen where it is.
            if (text[start] == '\n')
            {
                start++;
                continue;
            }
            FontFace face = FaceFor(text, start, main);
            int end = start;
            // A surrogate pair is passed over as two chars, so that a stretch never ends in its
            // middle.
            while (end < text.Length && text[end] != '\n' && FaceFor(text, end, main) == face)
                end += char.IsHighSurrogate(text[end]) && end + 1 < text.Length ? 2 : 1;
            pen = face.Shape(text, start, end - start, figures, pen, glyphs);
            start = end;
        }
    }

    private FontFace FaceFor(string text, int index, FontFace main)
    {
        // Words that are read from the right are set as one, with the blanks and hyphens between them, or the last would stand
        // where the first belongs.
        if (char.IsAscii(text[index]) && !char.IsAsciiLetterOrDigit(text[index])
            && IsReadFromRight(text, index - 1) && IsReadFromRight(text, index + 1)
            && FaceFor(text, index + 1, main) is var face && face.Has(text[index]))
            return face;
        // The letters below U+0250 go to the main face without a lookup, even if it lacks one.
        if (text[index] < 0x250)
            return main;
        int codePoint = char.IsHighSurrogate(text[index]) && index + 1 < text.Length && char.IsLowSurrogate(text[index + 1])
            ? char.ConvertToUtf32(text[index], text[index + 1]) : text[index];
        bool bold = main.Typeface.FontWeight >= (int)SKFontStyleWeight.SemiBold;
        // If the system has no match either, the main face draws its sign for a missing glyph.
        return main.Has(codePoint) ? main : Borrow(codePoint, bold) ?? main;
    }

    /// <summary>Hebrew, Arabic and their neighbours.</summary>
    private static bool IsReadFromRight(string text, int index) =>
        index >= 0 && index < text.Length && text[index] is >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFE00'
            or >= '\uFE70' and < '\uFEFF';

    private FontFace? Borrow(int codePoint, bool bold)
    {
        if (borrowed.TryGetValue((codePoint, bold), out FontFace? known))
            return known;
        SKTypeface? match = SKFontManager.Default.MatchCharacter(
            null, bold ? SKFontStyle.Bold : SKFontStyle.Normal, null, codePoint);
        FontFace? face = null;
        if (match != null && !families.TryGetValue((match.FamilyName, bold), out face))
            families[(match.FamilyName, bold)] = face = new FontFace(match);
        return borrowed[(codePoint, bold)] = face;
    }
}
