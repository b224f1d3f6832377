/*
 * Turns a laid out text into Skia text blobs once, so that drawing it again needs no shaping. The
 * constructor shapes line after line with the current typeface, which must be an InterTypeface,
 * and AddLine cuts the glyphs into runs. Draw adds the position and the colour, so neither is
 * fixed in a blob.
 */
using System.Numerics;
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>A laid out text as glyphs ready to draw: one run for each line, typeface and colour.</summary>
internal sealed class PreparedText
{
    private readonly List<(SKTextBlob Blob, Colour? Colour, int Line)> runs = [];

    public PreparedText(TextLayout layout)
    {
        List<Glyph> glyphs = [];
        for (int i = 0; i < layout.Lines.Count; i++)
        {
            string shown = layout.WordsOf(layout.Lines[i]);
            glyphs.Clear();
            ((InterTypeface)Typeface.Current).Shape(shown, layout.Style.Weight, layout.Style.Figures, glyphs);
            AddLine(layout, i, glyphs);
        }
    }

    public void Draw(SKCanvas canvas, TextLayout layout, Vector2 at, Colour colour, SKPaint paint, bool ownColours)
    {
        foreach ((SKTextBlob blob, Colour? own, int index) in runs)
        {
            TextLine line = layout.Lines[index];
            // A run's own colour fades along with the text: an alpha of 0.5 in both gives 0.25.
            Colour ink = ownColours && own is { } marked ? marked.WithAlpha(marked.A * colour.A) : colour;
            paint.ColorF = new SKColorF(ink.R, ink.G, ink.B, ink.A);
            canvas.DrawText(blob, at.X + layout.LeftOf(line), at.Y + line.Baseline, paint);
        }
    }

    private void AddLine(TextLayout layout, int index, List<Glyph> glyphs)
    {
        float size = layout.Style.Size;
        int start = layout.Lines[index].Start;
        // A run ends where face or colour changes: two red glyphs and a blue one give 0 to 2 and 2
        // to 3. It holds at least one glyph, so the loop moves on.
        for (int from = 0, to; from < glyphs.Count; from = to)
        {
            FontFace face = glyphs[from].Face;
            Colour? colour = ColourOf(glyphs[from]);
            to = from + 1;
            while (to < glyphs.Count && glyphs[to].Face == face && ColourOf(glyphs[to]) == colour)
                to++;

            var ids = new ushort[to - from];
            var places = new SKPoint[to - from];
            for (int i = from; i < to; i++)
                (ids[i - from], places[i - from]) = (glyphs[i].Id, new SKPoint(glyphs[i].X * size, glyphs[i].Y * size));
            using var font = new SKFont(face.Typeface, size) { Subpixel = true, Hinting = SKFontHinting.None };
            using var builder = new SKTextBlobBuilder();
            // The places count from the left end of the line and its baseline, both of which Draw
            // adds.
            builder.AddPositionedRun(ids, font, places);
            if (builder.Build() is { } blob)
                runs.Add((blob, colour, index));
        }

        // A glyph's Character counts within the line, so the line's start is added to find it in
        // the whole text.
        Colour? ColourOf(Glyph glyph) => layout.Text.ColourAt(start + glyph.Character);
    }
}
