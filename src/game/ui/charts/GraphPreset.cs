namespace Zavo;

/// <summary>The colours of a page's charts: one for each series, in the order in which they are drawn.</summary>
public sealed class GraphPreset : Component
{
    private static readonly Colour[] sixColours =
        [Look.Accent, Look.Information, Look.Premium, Look.Good, Look.Bad, Look.Quiet];

    public double l_lineThickness { get; init; } = 4;
    public double l_pointSize { get; init; } = 14;
    public float r_lineThickness { get; init; } = 3.5f;
    public float r_pointSize { get; init; } = 12;
    public Colour[] lineGraphColours { get; init; } = [Look.Accent, Look.Information, Look.Premium, Look.Good, Look.Bad];
    public Colour[] RadarChartColours { get; init; } = [Look.Accent, Look.Information, Look.Premium];
    public Colour[] PieChartColours { get; init; } = sixColours;
    public Colour[] BarChartColours { get; init; } = sixColours;
}
