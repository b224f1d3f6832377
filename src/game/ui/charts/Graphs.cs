namespace Zavo;

/// <summary>Fills charts from plain tables, with scales that end at a tidy number.</summary>
public static class Graphs
{
    private const int DaysInWeek = 7;
    private const double Headroom = 1.05;

    /// <summary>A value for each month or week from the start on. A press on a name in the legend hides its line.</summary>
    public static void DrawLineGraph(
        SceneObject graph, OrderedDictionary<string, List<double>> data, DateTime startDate, DateTime endDate, bool isMonth,
        Widget? legend = null)
    {
        if (graph is not LineChart chart || graph.Get<GraphPreset>() is not { } preset)
            return;
        chart.Clear();
        (chart.LineThickness, chart.PointSize) = ((float)preset.l_lineThickness, (float)preset.l_pointSize);
        foreach ((int i, (string name, List<double> values)) in data.Index())
        {
            chart.AddSeries(name, preset.lineGraphColours[i]);
            for (int k = 0; k < values.Count; k++)
            {
                DateTime date = isMonth ? startDate.AddMonths(k) : startDate.AddDays(DaysInWeek * k);
                chart.AddPoint(name, (float)(date - startDate).TotalDays, (float)values[k]);
            }
        }
        AddLegend(legend, data.Keys, preset.lineGraphColours, chart);
        (double origin, double size) = VerticalView(data.Values.SelectMany(static values => values));
        chart.LabelsZero = origin != 0;
        chart.View = new Rect(0, (float)origin, (float)(endDate - startDate).TotalDays, (float)Math.Max(size, 1));
    }

    /// <summary>The first series is an area, the others are lines over it.</summary>
    public static void DrawRadarChart(SceneObject chart, OrderedDictionary<string, List<double>> data, List<string> points)
    {
        if (chart is not RadarChart radar || chart.Get<GraphPreset>() is not { } preset)
            return;
        radar.Clear();
        (radar.LineThickness, radar.PointSize) = (preset.r_lineThickness, preset.r_pointSize);
        radar.Labels = [.. points];
        foreach ((int i, (string name, List<double> values)) in data.Index())
        {
            radar.AddSeries(name, preset.RadarChartColours[i]);
            for (int group = 0; group < points.Count; group++)
                radar.SetValue(name, group, (float)values[group]);
        }
    }

    public static void DrawPieChart(SceneObject chart, OrderedDictionary<string, double> data, Widget? legend = null)
    {
        if (chart is not PieChart pie || chart.Get<GraphPreset>() is not { } preset)
            return;
        pie.Clear();
        AddValues(pie, data, preset.PieChartColours);
        AddLegend(legend, data.Keys, preset.PieChartColours, null);
    }

    /// <summary>Adds to what the chart shows already.</summary>
    public static void DrawBarChart(SceneObject chart, OrderedDictionary<string, double> data)
    {
        if (chart is not BarChart bars || chart.Get<GraphPreset>() is not { } preset)
            return;
        AddValues(bars, data, preset.BarChartColours);
        bars.MaxValue = (float)HighestBar(data.Values);
    }

    /// <summary>Where the scale of a line graph begins, and how much it shows: whole steps, for tidy labels.</summary>
    public static (double Origin, double Size) VerticalView(IEnumerable<double> values)
    {
        (double min, double max) = (0, 0);
        foreach (double value in values)
            (min, max) = (Math.Min(min, value), Math.Max(max, value));
        double origin = min * Headroom;
        double range = Math.Round(max * Headroom - origin);
        return (origin, RoundUp(range));
    }

    public static double HighestBar(IEnumerable<double> values) =>
        RoundUp(Math.Round(Math.Max(0, values.DefaultIfEmpty().Max()) * Headroom));

    /// <summary>To 5, 50, 500 and so on, depending on how many digits the number has.</summary>
    private static double RoundUp(double range)
    {
        int zeros = $"{range:0}".Length - 2;
        double step = zeros <= 0 ? 5 : 5 * Math.Pow(10, zeros);
        return Math.Ceiling(range / step) * step;
    }

    private static void AddValues(Chart chart, OrderedDictionary<string, double> data, Colour[] colours)
    {
        foreach ((int i, (string name, double value)) in data.Index())
        {
            chart.AddSeries(name, colours[i]);
            chart.SetValue(name, 0, (float)value);
        }
    }

    private static void AddLegend(Widget? legend, IEnumerable<string> names, Colour[] colours, Chart? hides)
    {
        foreach ((int i, string name) in names.Index())
        {
            bool isShown = true;
            var item = new Button(name, ButtonKind.Quiet)
            {
                Name = "Item", Style = Look.SmallStrong, Interactable = hides != null,
            };
            item.Label.Colour = colours[i];
            item.Clicked = () => hides?.Show(name, isShown = !isShown);
            legend?.AddChild(item);
        }
    }
}
