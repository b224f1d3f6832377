namespace ME;

/// <summary>What the user's controls tell the engine: the defender he steers, his tackles and his kicks at restarts.</summary>
public partial class SwipeKickInputController
{
    /// <summary>Always there, so that a match runs without a window. Begins anew with every match.</summary>
    public static SwipeKickInputController Instance { get; internal set; } = new();

    /// <summary>Raised after every switch of the steered defender.</summary>
    public static Action? OnDefensiveSwitch;

    public readonly SetPieceInputStore SetPieceInputs = new();
    public readonly TackleInputStore TackleInputs = new();

    public static void StartMatch(SeController controller)
    {
        Instance = new SwipeKickInputController();
        Instance.TackleInputs.Follow(controller);
        cMatch.OnSwitchTeamInPlay = Instance.OnSwitchToUserTeam;
    }

    /// <summary>Whom the user sees on the ball now.</summary>
    public cPlayer? GetPlayerInControlOnScreen()
    {
        cMatch match = cMatch.instance;
        if (match.currentState is not { } state || state.teamInPlay == TeamID.NONE || state.playerOnBall < 1)
            return null;
        cPlayer current = match.teams[state.teamInPlay].playerCache[state.playerOnBall];
        if (state.nextTeamVal == state.teamInPlay && state.nextPlayerOnBall == state.playerOnBall)
            return current;
        if (state.nextTeamVal == TeamID.NONE || state.nextPlayerOnBall < 1)
            return current;

        cPlayer next = match.teams[state.nextTeamVal].playerCache[state.nextPlayerOnBall];
        return state.fiftyFiftyState && state.nextTeamVal != match.managedTeam ? ClosestOpponent(next, state) : next;
    }

    private static cPlayer? ClosestOpponent(cPlayer player, cState state)
    {
        float offset = state.nextStateTime - cMatch.instance.time;
        v3d place = player.newRun.position(offset);
        cPlayer? closest = null;
        float shortest = float.PositiveInfinity;
        foreach (cPlayer opponent in player.team.otherTeam.playerCache.Values)
        {
            float distance = v3d.distSquared(opponent.newRun.position(offset), place);
            if (!opponent.onPitch || distance >= shortest)
                continue;
            (closest, shortest) = (opponent, distance);
        }
        return closest;
    }
}
