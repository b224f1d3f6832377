/*
 * Turns text into placed glyphs with one typeface. The constructor makes a HarfBuzz font and a
 * Skia font from the same SKTypeface: Has asks the Skia font whether it knows a character, and
 * Shape lets the HarfBuzz font place a stretch of text.
 */
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Desktop;

/// <summary>One weight of a typeface, as the shaper and as the painter know it.</summary>
internal sealed class FontFace
{
    private static readonly Feature[] equalFigures = [Feature.Parse("tnum")];

    private readonly Font shaper;
    private readonly float unit;
    private readonly SKFont letters;

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        using Blob blob = typeface.OpenStream(out int index).ToHarfBuzzBlob();
        var face = new Face(blob, (uint)index) { UnitsPerEm = typeface.UnitsPerEm };
        shaper = new Font(face);
        // HarfBuzz gives places in whole numbers, so its scale is the typeface's own units. With
        // 2048 units to the em, an advance of 1024 becomes 0.5 once multiplied by unit.
        shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        shaper.SetFunctionsOpenType();
        letters = new SKFont(typeface);
        unit = 1f / typeface.UnitsPerEm;
    }

    public SKTypeface Typeface { get; }

    public bool Has(int codePoint) => letters.GetGlyph(codePoint) != 0;

    /// <summary>Adds the glyphs of a stretch of text, at a size of 1, and gives where the pen is after them.</summary>
    public float Shape(string text, int start, int length, bool figures, float pen, List<Glyph> glyphs)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        // The whole text goes in with the stretch marked inside it, so clusters count from the
        // beginning of the text and not from start.
        buffer.AddUtf16(text.AsSpan(), start, length);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, figures ? equalFigures : []);
        ReadOnlySpan<GlyphInfo> infos = buffer.GetGlyphInfoSpan();
        ReadOnlySpan<GlyphPosition> places = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            // HarfBuzz counts upwards and Skia downwards, hence the minus before the Y offset.
            float width = places[i].XAdvance * unit;
            (float x, float y) = (pen + places[i].XOffset * unit, -places[i].YOffset * unit);
            glyphs.Add(new Glyph(this, (ushort)infos[i].Codepoint, (int)infos[i].Cluster, x, y, width));
            pen += width;
        }
        return pen;
    }
}
