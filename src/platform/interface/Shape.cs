using System.Globalization;
using System.Numerics;
using System.Text;

namespace Platform;

/// <summary>A drawn outline, written as the path data of a vector drawing: "M0 0 L10 0 L10 10 Z".</summary>
public sealed class Shape(string path)
{
    public string Path { get; } = path;

    /// <summary>What a painter made of it, kept so that it is made once.</summary>
    public object? Prepared { get; set; }

    /// <summary>An outline with numbers put in, which are written alike on every system.</summary>
    public static Shape Of(FormattableString path) => new(path.ToString(CultureInfo.InvariantCulture));

    public static Shape Lines(ReadOnlySpan<Vector2> points, bool closed = false)
    {
        var text = new StringBuilder();
        for (int i = 0; i < points.Length; i++)
            text.Append(CultureInfo.InvariantCulture, $"{(i == 0 ? 'M' : 'L')}{points[i].X:0.##} {points[i].Y:0.##}");
        return new Shape(text.Append(closed ? "Z" : "").ToString());
    }
}
