using System.Numerics;

namespace Platform;

/// <summary>
/// A text broken into lines. A line breaks at blanks and hyphens, also at soft ones, which show only there, and
/// anywhere inside a word only when the word alone is too long.
/// </summary>
public sealed class TextLayout
{
    public const char Ellipsis = '…';

    /// <summary>From one baseline to the next, in type sizes. Thai has marks above other marks, and more below.</summary>
    private const float LineDistance = 1.35f, ThaiLineDistance = 1.45f;

    /// <summary>Halvings of the room; they leave a sixtieth of it.</summary>
    private const int EvenSteps = 6;

    private const char SoftHyphen = '\u00AD';

    /// <summary>As wide as a letter is high. Typefaces have no sign for a tab.</summary>
    private const char Indent = '\u2003';

    private readonly List<TextLine> lines = [];
    private readonly float[] widths;
    private readonly float hyphen, lineDistance;

    public TextLayout(
        string text, TextStyle style, float room = float.PositiveInfinity, int maxLines = int.MaxValue, bool marks = true)
    {
        text = text.Replace('\t', Indent);
        Text = marks ? MarkedText.Read(text, style.Capitals) : new MarkedText(text, []);
        Style = style;
        lineDistance = Text.Plain.AsSpan().ContainsAnyInRange('\u0E00', '\u0E7F') ? ThaiLineDistance : LineDistance;
        widths = new float[Text.Plain.Length];
        Typeface.Current.Measure(Text.Plain, style.Weight, style.Figures, widths);
        foreach (ref float width in widths.AsSpan())
            width *= style.Size;
        if (Text.Plain.Contains(SoftHyphen))
            hyphen = WidthOf('-');
        // A hair of room, or a text would break in a box of exactly its own width.
        Break(room + 0.01f, Math.Max(1, maxLines));
        TakeSize();
    }

    public MarkedText Text { get; }
    public TextStyle Style { get; }
    public IReadOnlyList<TextLine> Lines => lines;
    public Vector2 Size { get; private set; }

    /// <summary>The least room in which no word is broken.</summary>
    public float WidestWord
    {
        get
        {
            float widest = 0, width = 0;
            for (int i = 0; i < widths.Length; i++)
            {
                width = Text.Plain[i] is ' ' or '\n' ? 0 : width + widths[i];
                widest = MathF.Max(widest, Text.Plain[i] == SoftHyphen ? width + hyphen : width);
                if (IsBreakAfter(i))
                    width = 0;
            }
            return widest;
        }
    }

    public bool IsCut => lines[^1].IsCut;

    /// <summary>Where the lines start in a box wider than they are: 0 at its left, 1 at its right.</summary>
    public float Align { get; set; }

    /// <summary>The width in which <see cref="Align"/> places the lines.</summary>
    public float BoxWidth { get; set; }

    /// <summary>What a painter made of it, kept so that it is made once.</summary>
    public object? Prepared { get; set; }

    /// <summary>What is seen of a line.</summary>
    public string WordsOf(TextLine line) =>
        line.IsCut ? Text.Plain[line.Start..line.End] + Ellipsis
        : EndsInHyphen(line.Start, line.End) ? Text.Plain[line.Start..(line.End - 1)] + '-'
        : Text.Plain[line.Start..line.End];

    public float LeftOf(TextLine line) => MathF.Max(0, BoxWidth - line.Width) * Align;

    /// <summary>Makes all lines about as long, for a last word alone in the middle looks forgotten.</summary>
    public void Even()
    {
        if (lines.Count == 1 || IsCut)
            return;
        int count = lines.Count;
        (float tooNarrow, float enough) = (WidestWord, Size.X + 0.01f);
        for (int i = 0; i < EvenSteps && tooNarrow < enough; i++)
        {
            float middle = (tooNarrow + enough) / 2;
            if (Fits(middle))
                enough = middle;
            else
                tooNarrow = middle;
        }
        Fits(enough);
        TakeSize();

        bool Fits(float room)
        {
            lines.Clear();
            Break(room, count);
            return !IsCut;
        }
    }

    /// <summary>The thin upright box in front of a character.</summary>
    public Rect CaretAt(int index)
    {
        int at = lines.Count - 1;
        while (at > 0 && index < lines[at].Start)
            at--;
        TextLine line = lines[at];
        float x = LeftOf(line) + WidthOf(line.Start, Math.Min(index, Text.Plain.Length));
        return new Rect(
            x, line.Baseline - Typeface.Current.Ascent * Style.Size, 0,
            (Typeface.Current.Ascent + Typeface.Current.Descent) * Style.Size);
    }

    /// <summary>The character gap nearest to a point.</summary>
    public int IndexAt(Vector2 point)
    {
        TextLine line = lines[0];
        foreach (TextLine candidate in lines)
        {
            if (point.Y >= candidate.Baseline - Typeface.Current.Ascent * Style.Size)
                line = candidate;
        }
        float x = LeftOf(line);
        for (int i = line.Start; i < line.End; i++)
        {
            // A mark above or below a letter has no width, and the caret doesn't part the two.
            if (widths[i] > 0 && point.X < x + widths[i] / 2)
                return i;
            x += widths[i];
        }
        return line.End;
    }

    private float WidthOf(int from, int to)
    {
        float sum = 0;
        for (int i = from; i < to; i++)
            sum += widths[i];
        return sum;
    }

    private float WidthOf(char sign)
    {
        Span<float> width = stackalloc float[1];
        Typeface.Current.Measure(sign.ToString(), Style.Weight, Style.Figures, width);
        return width[0] * Style.Size;
    }

    private bool EndsInHyphen(int start, int end) => end > start && Text.Plain[end - 1] == SoftHyphen;

    /// <summary>A single letter or figure keeps what is behind its hyphen: e-mail, 3-1.</summary>
    private bool IsBreakAfter(int index) => Text.Plain[index] switch
    {
        ' ' or '–' or '/' or '\u200B' or SoftHyphen => true,
        '-' => index > 1 && char.IsLetterOrDigit(Text.Plain[index - 2]),
        _ => false,
    };

    private void Break(float room, int maxLines)
    {
        string text = Text.Plain;
        int start = 0;
        while (lines.Count < maxLines)
        {
            int end = EndOfLine(start, room, out int next);
            if (lines.Count == maxLines - 1 && next <= text.Length)
            {
                AddCutLine(start, room);
                return;
            }
            Add(start, end, WidthOf(start, end) + (EndsInHyphen(start, end) ? hyphen : 0), isCut: false);
            if (next > text.Length)
                return;
            start = next;
        }
    }

    private void TakeSize()
    {
        float widest = 0;
        foreach (TextLine line in lines)
            widest = MathF.Max(widest, line.Width);
        Size = new Vector2(
            widest, (Typeface.Current.Ascent + Typeface.Current.Descent + (lines.Count - 1) * lineDistance) * Style.Size);
    }

    /// <summary>
    /// Gives the end of the line's visible part; <paramref name="next"/> is past the text's end when it was the last.
    /// </summary>
    private int EndOfLine(int start, float room, out int next)
    {
        string text = Text.Plain;
        float width = 0;
        int breakAt = -1;
        for (int i = start; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                next = i + 1;
                return TrimEnd(start, i);
            }
            width += widths[i];
            if (width > room && text[i] != ' ' && i > start)
            {
                next = breakAt > start ? breakAt : StartOfCluster(start, i);
                return TrimEnd(start, next);
            }
            if (IsBreakAfter(i) && (text[i] != SoftHyphen || width + hyphen <= room))
                breakAt = i + 1;
        }
        next = text.Length + 1;
        return text.Length;
    }

    private int StartOfCluster(int start, int index)
    {
        int at = index;
        while (at > start + 1 && (widths[at] == 0 || char.IsLowSurrogate(Text.Plain[at])))
            at--;
        return at;
    }

    private void AddCutLine(int start, float room)
    {
        string text = Text.Plain;
        float dots = WidthOf(Ellipsis), left = room - dots;
        int end = start;
        float width = 0;
        while (end < text.Length && text[end] != '\n' && width + widths[end] <= left)
            width += widths[end++];
        end = TrimEnd(start, end < text.Length ? StartOfCluster(start, end) : end);
        Add(start, end, WidthOf(start, end) + dots, isCut: true);
    }

    private int TrimEnd(int start, int end)
    {
        while (end > start && Text.Plain[end - 1] == ' ')
            end--;
        return end;
    }

    private void Add(int start, int end, float width, bool isCut) =>
        lines.Add(new TextLine(start, end, (Typeface.Current.Ascent + lines.Count * lineDistance) * Style.Size, width, isCut));
}
