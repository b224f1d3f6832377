namespace Zavo;

/// <summary>Feeds bars with what the viewer sees happen. They count for themselves.</summary>
public abstract class StatBarController : HudComponent
{
    /// <summary>Between all bars, of one controller or of two.</summary>
    public const float BetweenBars = 6;

    private readonly List<MatchdayStatsBar> bars = [];

    public Widget Build() => this.On(new Column { Gap = BetweenBars, Content = [.. bars] });

    public void ResetValues() => bars.ForEach(static bar => bar.IncHomeValue(0));

    public void OnGetTeamVisuals() => bars.ForEach(static bar => bar.SetVisuals(HomeShirt, AwayShirt));

    protected MatchdayStatsBar Bar(string key, bool isPercentage = false)
    {
        var bar = new MatchdayStatsBar { Name = key };
        bar.SetName(Translation.GetText(key));
        bar.SetPecentage(isPercentage);
        bars.Add(bar);
        return bar;
    }

    protected abstract void Listen();

    protected override void OnStart()
    {
        ResetValues();
        Listen();
        OnGetTeamVisuals();
    }
}
