/*
 * Shows one statistic as two figures and a split bar. Amounts come in through IncHomeValue and
 * IncAwayValue, or through Inc, which picks one of them. They add to running totals, and
 * UpdateBars then rewrites both figures and the share that Bars paints. Values hands out the raw
 * totals, while GetHomeValue and GetAwayValue return the text on display.
 */
namespace Zavo;

/// <summary>One figure of both sides as two bars that meet.</summary>
public sealed class MatchdayStatsBar : Column
{
    /// <summary>
    /// Taken off both bars where they meet, so the gap between them is twice this, 10.
    /// </summary>
    private const float Apart = 5;

    private static readonly TextStyle figures = Look.BodyStrong with { Figures = true };

    private readonly Text HomeText = new("", figures) { Name = "HomeText" }, AwayText = new("", figures) { Name = "AwayText" };
    private readonly Text StatName = new("", Look.Small) { Name = "StatName", Grow = 1, Align = 0.5f };
    private readonly Bars StatBar = new() { Name = "StatBar", Height = 10 };
    private float homeValue, awayValue;
    private bool IsPercentage = true;

    public MatchdayStatsBar()
    {
        (Gap, Content) =
            (4, [new Row { ContentAnchor = Anchor.MiddleAcross, Content = [HomeText, StatName, AwayText] }, StatBar]);
        Opened = UpdateBars;
    }

    public (float Home, float Away) Values => (homeValue, awayValue);

    /// <summary>
    /// When both totals are zero the divisor is 2, so Write shows 0 percent instead of dividing by
    /// zero. With 3 and 1 it is 4, which gives 75 and 25.
    /// </summary>
    private float Total => homeValue + awayValue is var sum and not 0 ? sum : 2;

    public void IncHomeValue(float amount)
    {
        homeValue += amount;
        UpdateBars();
    }

    public void IncAwayValue(float amount)
    {
        awayValue += amount;
        UpdateBars();
    }

    public void SetName(string name) => StatName.Value = name;

    public string GetName() => StatName.Value;

    /// <summary>
    /// Redraws nothing by itself: the figures keep their form until UpdateBars next runs.
    /// </summary>
    public void SetPecentage(bool isPercentage) => IsPercentage = isPercentage;

    public void SetVisuals(Colour homeColour, Colour awayColour)
    {
        SetHomeColour(homeColour);
        SetAwayColour(awayColour);
        UpdateBars();
    }

    public void SetHomeColour(Colour colour) => StatBar.Home = colour;

    public void SetAwayColour(Colour colour) => StatBar.Away = colour;

    public Colour GetHomeColour() => StatBar.Home;

    public Colour GetAwayColour() => StatBar.Away;

    public string GetHomeValue() => HomeText.Value;

    public string GetAwayValue() => AwayText.Value;

    /// <summary>
    /// Halves go away from zero, so 2.5 becomes 3, where the default rounding would give 2.
    /// </summary>
    internal static string Whole(float value) => $"{(int)MathF.Round(value, MidpointRounding.AwayFromZero)}";

    internal void Inc(bool isHome, float amount = 1) => (isHome ? (Action<float>)IncHomeValue : IncAwayValue)(amount);

    private void UpdateBars()
    {
        // With nothing counted yet the bar is split evenly, though both figures read zero.
        StatBar.HomeShare = homeValue + awayValue == 0 ? 0.5f : homeValue / Total;
        (HomeText.Value, AwayText.Value) = (Write(homeValue), Write(awayValue));
    }

    private string Write(float value) => IsPercentage ? Writing.Percent(value / Total * 100) : Whole(value);

    /// <summary>The fine edge keeps a dark kit's bar apart from the dark panel.</summary>
    internal sealed class Bars : Widget
    {
        public float HomeShare { get; set => Change(ref field, value); } = 0.5f;
        public Colour Home { get; set => Change(ref field, value); }
        public Colour Away { get; set => Change(ref field, value); }

        protected override void Paint(Painter painter)
        {
            // At a width of 200 and a share of 0.75, home gets 145 and away 45, starting at 155.
            float home = Size.X * HomeShare - Apart, away = Size.X * (1 - HomeShare) - Apart;
            Bar(new Rect(0, 0, home, Size.Y), Home);
            Bar(new Rect(Size.X - away, 0, away, Size.Y), Away);

            void Bar(Rect area, Colour colour)
            {
                // A share of 1 leaves away a width of -5, which must not be painted.
                if (area.Size.X <= 0)
                    return;
                painter.Box(area, colour, Size.Y / 2);
                painter.Frame(area, Look.Ink.WithAlpha(0.3f), 1, Size.Y / 2);
            }
        }
    }
}
