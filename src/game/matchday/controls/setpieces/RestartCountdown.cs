namespace Zavo;

/// <summary>Counts down, on the input timer, to the moment at which a restart is taken without the user.</summary>
public sealed class RestartCountdown : Component
{
    private int pauseID;
    private float totalTime, ends = -1;

    private InputTimerUI Timer => (InputTimerUI)Object;

    protected override void OnUpdate()
    {
        if (SeController.instance is not { completedFirstUpdate: true, matchQuitting: false, match: var match } scene)
            return;
        if (scene.ShouldControlsBeHidden() || match.UserTeam.isBot || match.teamVal != match.managedTeam
            || !match.IsInSetPieceInputState())
        {
            if (ends >= 0)
                Timer.HideTimer(pauseID);
            ends = -1;
            return;
        }
        if (ends < 0)
        {
            pauseID++;
            // Every kind of restart waits for as many states, each in its own step.
            totalTime = match.UserTeam.kickoffValueStore.maxInputStates * (match.nextStateTime - match.time);
            ends = match.time + totalTime;
            PlaceTimer(match.engineStateVal, match.ball.getPosition(0).ToScreen());
        }
        if (scene.matchPaused || AnalogInputController.Instance?.Actions.IsKickAwaited == false)
        {
            Timer.HideTimer(pauseID);
            return;
        }
        float left = MathF.Max(ends - scene.time, 0);
        Timer.ShowTimer(pauseID, totalTime, (float)Clock.RealTime + left, left);
    }

    /// <summary>Above it would lie over the men in front of the goal, or over a taker on the far side.</summary>
    private void PlaceTimer(int state, Vector3 ball)
    {
        if (state == engineStates.CORNER_PREPARE || state == engineStates.THROW_IN_PREPARE && ball.Z > 0)
            Timer.LieBesideMap(onTheLeft: ball.X > 0);
        else
            Timer.LieAbove();
    }
}
