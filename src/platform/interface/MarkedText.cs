using System.Text;

namespace Platform;

/// <summary>
/// Text whose marks <c>&lt;color=#RRGGBBAA&gt;..&lt;/color&gt;</c> were
/// taken out. What is no mark stays as it stands.
/// </summary>
public readonly record struct MarkedText(string Plain, IReadOnlyList<ColourMark> Marks)
{
    private const string Opening = "<color=", Closing = "</color>";

    private static readonly Dictionary<string, Colour> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Colour.White, ["black"] = Colour.Black, ["red"] = Look.Bad, ["green"] = Look.Good,
        ["blue"] = Look.Information, ["yellow"] = Look.Premium, ["grey"] = Look.Quiet,
    };

    public static MarkedText Read(string text, bool inCapitals = false)
    {
        if (!text.Contains(Opening, StringComparison.Ordinal))
            return new MarkedText(Written(text), []);
        var plain = new StringBuilder(text.Length);
        var marks = new List<ColourMark>();
        var open = new Stack<(int Start, Colour Colour)>();
        for (int i = 0; i < text.Length;)
        {
            ReadOnlySpan<char> rest = text.AsSpan(i);
            int end = rest.StartsWith(Opening) ? rest.IndexOf('>') : -1;
            if (end > 0 && ReadColour(rest[Opening.Length..end].Trim('"').ToString()) is { } colour)
            {
                open.Push((plain.Length, colour));
                i += end + 1;
            }
            else if (open.Count > 0 && rest.StartsWith(Closing))
            {
                (int start, Colour inner) = open.Pop();
                marks.Add(new ColourMark(start, plain.Length, inner));
                i += Closing.Length;
            }
            else
            {
                plain.Append(Written(text[i++].ToString()));
            }
        }
        while (open.TryPop(out var left))
            marks.Add(new ColourMark(left.Start, plain.Length, left.Colour));
        return new MarkedText(plain.ToString(), marks);

        string Written(string part) => inCapitals ? Writing.InCapitals(part) : part;
    }

    /// <summary>The innermost mark at a place; inner marks are closed, and so listed, first.</summary>
    public Colour? ColourAt(int index)
    {
        foreach (ColourMark mark in Marks)
        {
            if (index >= mark.Start && index < mark.End)
                return mark.Colour;
        }
        return null;
    }

    private static Colour? ReadColour(string text) =>
        names.TryGetValue(text, out Colour named) ? named : Colour.TryHex(text, out Colour colour) ? colour : null;
}
