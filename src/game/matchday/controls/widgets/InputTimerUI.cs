namespace Zavo;

/// <summary>Counts down while the match waits for somebody's input, in the colour of the side in play.</summary>
public sealed class InputTimerUI : Row
{
    private const float BarWidth = 200, BarHeight = 12;

    private readonly Image timerBarLeft, timerBarRight;
    private readonly Text timerText;
    private int pauseID = -1;
    private float totalTime = 1, currentTime, unpauseEpoch;

    public InputTimerUI()
    {
        (Anchor, Margin, Gap, ContentAnchor, IgnoresPointer) = (Anchor.TopCentre, (0, 170, 0, 0), 16, Anchor.MiddleLeft, true);
        AddChild(timerBarLeft = new Image { Width = BarWidth, Height = BarHeight, Corner = BarHeight / 2, TurnDegrees = 180 });
        AddChild(timerText = new Text("", Look.Section) { Name = "Seconds", Width = 56, Align = 0.5f, Outline = Look.GroundTop });
        AddChild(timerBarRight = new Image { Width = BarWidth, Height = BarHeight, Corner = BarHeight / 2 });
        Add(new EveryFrame(CountDown));
        HideTimer();
    }

    public static Colour HomePrimary { get; private set; } = Colour.White;

    public static Colour AwayPrimary { get; private set; } = Colour.White;

    public static void SetColors(Colour home, Colour away) => (HomePrimary, AwayPrimary) = (home, away);

    public static Colour GetColorForTeamInPlay() => cMatch.instance?.teamVal == TeamID.HOME ? HomePrimary : AwayPrimary;

    /// <param name="unpauseEpoch">The real time at which the wait ends.</param>
    public void ShowTimer(int pauseID, float totalTime, float unpauseEpoch, float currentTime)
    {
        (this.pauseID, this.totalTime, this.unpauseEpoch, this.currentTime) = (pauseID, totalTime, unpauseEpoch, currentTime);
        timerBarLeft.Colour = timerBarRight.Colour = GetColorForTeamInPlay();
        Opacity = 1;
        UpdateTimer();
    }

    public void HideTimer() => (Opacity, currentTime) = (0, 0);

    public void HideTimer(int pauseID)
    {
        if (pauseID == this.pauseID)
            HideTimer();
    }

    public void UpdateTimer()
    {
        timerBarLeft.FillAmount = timerBarRight.FillAmount = currentTime / totalTime;
        timerText.Value = ((int)MathF.Ceiling(currentTime)).ToString();
    }

    private void CountDown()
    {
        if (currentTime <= 0)
            return;
        currentTime = MathF.Max(0, unpauseEpoch - (float)Clock.RealTime);
        UpdateTimer();
    }
}
