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
            Timer.MakeRoom(isTakerFar: match.engineStateVal is engineStates.CORNER_PREPARE or engineStates.THROW_IN_PREPARE
                && match.ball.getPosition(0).ToScreen().Z > 0);
        }
        if (scene.matchPaused || AnalogInputController.Instance?.Actions.IsKickAwaited == false)
        {
            Timer.HideTimer(pauseID);
            return;
        }
        float left = MathF.Max(ends - scene.time, 0);
        Timer.ShowTimer(pauseID, totalTime, (float)Clock.RealTime + left, left);
    }
}
