using System.Numerics;

namespace Platform;

/// <summary>What all charts share: named series, words along the axis, and one colour for each series.</summary>
public abstract class Chart : Widget
{
    protected static readonly TextStyle StrongLabel = Look.SmallStrong with { Size = 20, Figures = true };

    private static readonly Colour[] colours = [Look.Accent, Look.Information, Look.Premium, Look.Good, Look.Bad, Look.Quiet];

    private readonly Dictionary<(string, TextStyle), TextLayout> words = [];

    private readonly Action<Painter> draw;
    private object? kept;

    protected Chart() => draw = Draw;

    public List<Series> Series { get; } = [];

    /// <summary>Along the axis, around the rim, or beside the slices.</summary>
    public string[] Labels { get; set { field = value; Redraw(); } } = [];

    public Chart With(string name, params float[] values)
    {
        AddSeries(name);
        for (int i = 0; i < values.Length; i++)
            AddPoint(name, i, values[i]);
        return this;
    }

    public Series AddSeries(string name, Colour? colour = null)
    {
        var series = new Series(name, colour ?? colours[Series.Count % colours.Length]);
        Series.Add(series);
        Redraw();
        return series;
    }

    public void AddPoint(string series, float x, float y)
    {
        Named(series).Points.Add(new Vector2(x, y));
        Redraw();
    }

    public void SetValue(string series, int index, float value)
    {
        List<Vector2> points = Named(series).Points;
        while (points.Count <= index)
            points.Add(new Vector2(points.Count, 0));
        points[index] = points[index] with { Y = value };
        Redraw();
    }

    public void Show(string series, bool isShown)
    {
        Named(series).IsShown = isShown;
        Redraw();
    }

    public void Clear()
    {
        Series.Clear();
        Redraw();
    }

    protected IEnumerable<Series> Shown => Series.Where(static series => series.IsShown);

    protected float HighestValue =>
        Series.Where(static s => s.IsShown).SelectMany(static s => s.Points).Select(static p => p.Y).DefaultIfEmpty(1).Max();

    /// <summary>Draws the whole chart; done again only when it changed.</summary>
    protected abstract void Draw(Painter painter);

    protected void Redraw()
    {
        kept = null;
        Repaint();
    }

    protected override void Paint(Painter painter) => painter.Kept(ref kept, new Rect(Vector2.Zero, Size), draw);

    protected override Vector2 MeasureContent(Vector2 room) => new(480, 320);

    /// <summary>Writes a label held at a point of its own box, in fractions.</summary>
    protected void Write(Painter painter, string text, Vector2 at, Vector2 held, TextStyle? style = null)
    {
        TextStyle own = style ?? Look.Small with { Size = 20, Figures = true };
        if (!words.TryGetValue((text, own), out TextLayout? layout))
            words[(text, own)] = layout = new TextLayout(text, own);
        painter.Text(layout, at - layout.Size * held, own.Colour);
    }

    /// <summary>1, 2 or 5 times a power of ten, so that about four steps reach the top.</summary>
    protected static float StepFor(float range)
    {
        float rough = MathF.Max(range, 1e-6f) / 4, power = MathF.Pow(10, MathF.Floor(MathF.Log10(rough)));
        return power * (rough / power) switch { <= 1 => 1, <= 2 => 2, <= 5 => 5, _ => 10 };
    }

    protected static string Number(float value) =>
        value.ToString(
            MathF.Abs(value) >= 10 || value == MathF.Round(value) ? "#,0" : "0.##",
            System.Globalization.CultureInfo.InvariantCulture);

    private Series Named(string name) => Series.Find(series => series.Name == name) ?? AddSeries(name);
}
