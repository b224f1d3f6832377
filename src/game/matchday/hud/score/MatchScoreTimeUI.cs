using ME.MatchdayEvent;

namespace Zavo;

/// <summary>The time that is left. It beats once a second towards the end.</summary>
public sealed class MatchScoreTimeUI : HudComponent
{
    private const float AtRest = -1, Swell = 0.2f;

    public static Action<string>? SetMatchTime;
    public static Action<bool>? SetShowPulse;

    private readonly Text timeDisplay = new("", Look.BodyStrong with { Figures = true }) { Name = "Clock", Align = 0.5f };

    public float PulseTimer { get; private set; } = AtRest;

    /// <param name="periods">Its labels take the clock's place in the intervals.</param>
    public Widget Build(MatchdayTimeUI periods)
    {
        timeDisplay.Add(this);
        return periods.Build(timeDisplay);
    }

    public void InitListener()
    {
        SetMatchTime += SetTimeString;
        SetShowPulse += ShowPulse;
        // A clock that was never shown is not told of its end.
        PageSlots.Instance.MatchQuitting += LetGo;
        Hear<TacticsClose>(OnTacticsClose);
        Hear<LiveUpdateTime>(OnLiveUpdateTime);
    }

    public void SetTimeString(string text) => timeDisplay.Value = text;

    public void ShowPulse(bool enable)
    {
        if (enable)
            PulseTimer = MathF.Max(PulseTimer, 0);
        else
            (PulseTimer, timeDisplay.Scale) = (AtRest, 1);
    }

    protected override void OnUpdate()
    {
        if (PulseTimer < 0)
            return;
        PulseTimer = (PulseTimer + Clock.Delta) % 1;
        timeDisplay.Scale = 1 + Swell * MathF.Sin(MathF.PI * PulseTimer);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        LetGo();
    }

    private void LetGo()
    {
        SetMatchTime -= SetTimeString;
        SetShowPulse -= ShowPulse;
    }

    private void OnTacticsClose(TacticsClose e)
    {
        if (e.halfTimeTacticsShown || e.extraTimeTacticsShown || e.extraHalfTimeTacticsShown)
            timeDisplay.SetActive(true);
    }

    private void OnLiveUpdateTime(LiveUpdateTime e)
    {
        if (e.matchFinished)
            timeDisplay.SetActive(false);
    }
}
