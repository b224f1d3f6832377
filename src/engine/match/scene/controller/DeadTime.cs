using static ME.engineStates;

namespace ME;

/// <summary>The stretches in which the ball is out of play and nobody wants to watch.</summary>
internal static class DeadTime
{
    private const int FirstStoppage = 100;
    private const float NearPlaySeconds = 1;

    public static bool Holds(cState state) =>
        !state.IsTakenRestart
        && state.engineStateVal is >= FirstStoppage and <= SHOOTOUT_PREPARE
            and not (KICK_OFF_PREPARE or >= YELLOW_CARD and <= INJURY or SUB_START or SUB_END)
        && state.nextEngineStateInfo is { } next && !next.ContainsKey("endDeadballSpeedUp") && !next.GetBool("fixedRollback");

    /// <summary>Play that has just ended or is about to begin is seen at its own pace.</summary>
    public static bool IsPlayNear(cState state, float time) =>
        state.nextEngineStateVal < FirstStoppage && state.nextStateTime - time <= NearPlaySeconds
        || (state.prevEngineState < FirstStoppage || state.prevAction != 0) && time - state.time <= NearPlaySeconds;

    /// <summary>As far as the engine has simulated.</summary>
    public static float EndAfter(float time, List<cState> states)
    {
        foreach (cState state in states)
        {
            if (state.nextStateTime <= time)
                continue;
            if (!Holds(state))
                return state.time;
            if (state.nextEngineStateVal < FirstStoppage)
                return state.nextStateTime - NearPlaySeconds;
        }
        return states[^1].nextStateTime;
    }
}
