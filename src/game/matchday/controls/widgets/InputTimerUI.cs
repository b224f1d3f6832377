/*
 * Shows a plate with a number between two bars that shrink until a given real time. ShowTimer
 * stores the wait and paints it at once; from then on CountDown works out the seconds left in each
 * frame and has UpdateTimer draw them. Hiding sets the opacity and the remaining time to 0, and it
 * is the latter that keeps CountDown idle.
 */
namespace Zavo;

/// <summary>Counts down while the match waits for the user, in the colour of the side in play.</summary>
public sealed class InputTimerUI : Panel
{
    private const float BarWidth = 140, BarHeight = 10, BelowCommentary = 100, BesideMap = 386, AboveEdge = 72;

    private readonly Image timerBarLeft, timerBarRight;
    private readonly Text timerText;
    /// <summary>
    /// HideTimer() leaves this as it is, so after hiding it still names the last wait shown.
    /// </summary>
    private int pauseID = -1;
    /// <summary>
    /// UpdateTimer divides by totalTime, so it starts at 1 and not at 0.
    /// </summary>
    private float totalTime = 1, currentTime, unpauseEpoch;

    public InputTimerUI() : base(MatchOverlayLayout.Glass)
    {
        LieAbove();
        Padding = (24, 8, 24, 10);
        (Corner, IgnoresPointer) = (Look.SmallCorner, true);
        Content =
        [
            new Column
            {
                Gap = 0, ContentAnchor = Anchor.TopCentre,
                Content =
                [
                    new Text(Translation.GetText("match-restart-your-turn"), Look.SmallStrong),
                    new Row
                    {
                        Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            Bar("BarLeft", out timerBarLeft),
                            new Text("", Look.Section) { Name = "Seconds", Width = 52, Align = 0.5f }.As(out timerText),
                            Bar("BarRight", out timerBarRight),
                        ],
                    },
                ],
            },
        ];
        // Both bars run out towards the number.
        timerBarLeft.TurnDegrees = 180;
        Add(new EveryFrame(CountDown));
        HideTimer();
    }

    public static Colour HomePrimary { get; private set; } = Colour.White;

    public static Colour AwayPrimary { get; private set; } = Colour.White;

    public static void SetColors(Colour home, Colour away) => (HomePrimary, AwayPrimary) = (home, away);

    /// <summary>
    /// Without a match the comparison is null against HOME, which is false, so the away colour
    /// comes back.
    /// </summary>
    public static Colour GetColorForTeamInPlay() => cMatch.instance?.teamVal == TeamID.HOME ? HomePrimary : AwayPrimary;

    /// <param name="unpauseEpoch">The real time at which the wait ends.</param>
    public void ShowTimer(int pauseID, float totalTime, float unpauseEpoch, float currentTime)
    {
        (this.pauseID, this.totalTime, this.unpauseEpoch, this.currentTime) = (pauseID, totalTime, unpauseEpoch, currentTime);
        timerBarLeft.Colour = timerBarRight.Colour = GetColorForTeamInPlay();
        Opacity = 1;
        UpdateTimer();
    }

    internal void LieAbove() => (Anchor, Margin) = (Anchor.TopCentre, (0, BelowCommentary, 0, 0));

    internal void LieBesideMap(bool onTheLeft)
    {
        Anchor = Anchor.BottomCentre;
        // The margin of 2 * 386 = 772 lies on the side of the map: on the right it pushes the
        // centred plate to the left, and the other way round.
        Margin = onTheLeft ? (0, 0, 2 * BesideMap, AboveEdge) : (2 * BesideMap, 0, 0, AboveEdge);
    }

    public void HideTimer() => (Opacity, currentTime) = (0, 0);

    /// <summary>
    /// The end of an older wait must not hide the timer of a newer one, so only the ID last given
    /// to ShowTimer counts.
    /// </summary>
    public void HideTimer(int pauseID)
    {
        if (pauseID == this.pauseID)
            HideTimer();
    }

    public void UpdateTimer()
    {
        // With 3.2 of 8 seconds left both bars fill to 0.4 and the number reads 4. Rounding up
        // keeps a 1 on show until the time has run out entirely.
        timerBarLeft.FillAmount = timerBarRight.FillAmount = currentTime / totalTime;
        timerText.Value = ((int)MathF.Ceiling(currentTime)).ToString();
    }

    /// <summary>The hollow shows how much has run out already, and sets a dark club's bar off from the plate.</summary>
    private static Widget Bar(string name, out Image bar) => new Panel(Look.Ink.WithAlpha(0.22f))
    {
        Width = BarWidth, Height = BarHeight, Corner = BarHeight / 2,
        Content = [new Image { Name = name, Corner = BarHeight / 2 }.As(out bar)],
    };

    private void CountDown()
    {
        if (currentTime <= 0)
            return;
        // Taken from the clock anew and not summed from frame times, so slow frames add no drift.
        // The 0 at the end is still painted once, and the plate stays visible until HideTimer is
        // called.
        currentTime = MathF.Max(0, unpauseEpoch - (float)Clock.RealTime);
        UpdateTimer();
    }
}
