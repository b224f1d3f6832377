namespace ME;

/// <summary>Counts what a match showed and its statistics leave out: restarts, saves and fouls.</summary>
public sealed class MatchTally(cMatch match)
{
    /// <summary>Most restarts are prepared and taken under one code, some under two.</summary>
    private static readonly (string Name, int Prepared, int Taken)[] Restarts =
    [
        ("Kick-offs", engineStates.KICK_OFF, engineStates.KICK_OFF),
        ("Throw-ins", engineStates.THROW_IN_PREPARE, engineStates.THROW_IN),
        ("Goal kicks", engineStates.GOAL_KICK_PREPARE, engineStates.GOAL_KICK),
        ("Corners taken", engineStates.CORNER_PREPARE, engineStates.CORNER),
        ("Free kicks", engineStates.FREE_KICK_PREPARE, engineStates.FREE_KICK),
        ("Penalties", engineStates.PENALTY_PREPARE, engineStates.PENALTY),
        ("Keeper kicks", engineStates.KEEPER_KICK_PREPARE, engineStates.KEEPER_KICK),
    ];

    private readonly int[] restarts = new int[Restarts.Length];
    private int lastState;
    private float lastFoul;

    public readonly int[] Fouls = new int[2], Saves = new int[2], Offsides = new int[2];

    /// <summary>Every kind of restart with its number, those that never came included.</summary>
    public IEnumerable<(string Name, int Count)> AllRestarts() =>
        Restarts.Select((restart, i) => (restart.Name, restarts[i]));

    /// <summary>Call it once a frame.</summary>
    public void Follow()
    {
        List<cState> history = match.stateHistory;
        int first = history.Count;
        while (first > 0 && history[first - 1].stateCount > lastState)
            first--;
        for (int i = first; i < history.Count && (history[i].liveUpdated || i == 0); i++)
            Count(history[i]);
    }

    private void Count(cState state)
    {
        lastState = state.stateCount;
        CountFoul(state);
        int code = state.engineStateVal;
        if (code == state.prevEngineState)
            return;
        int restart = RestartOf(code);
        if (restart >= 0 && restart != RestartOf(state.prevEngineState))
            restarts[restart]++;
        if (code == engineStates.KEEPER_MAKING_SAVE && state.teamInPlay is TeamID.HOME or TeamID.AWAY)
            Saves[(int)state.teamInPlay]++;
    }

    private static int RestartOf(int code) =>
        Array.FindIndex(Restarts, restart => restart.Prepared == code || restart.Taken == code);

    /// <summary>The note of a foul rides along through the stoppage, so its moment tells whether it is a new one.</summary>
    private void CountFoul(cState state)
    {
        ESI? foul = state.engineStateInfo?.Get<ESI>("foulEsi") ?? state.engineStateInfo;
        if (foul == null || foul.GetText("type") is not ("foul" or "card" or "offside")
            || foul.GetFloat("t") is var moment && moment <= lastFoul)
            return;
        lastFoul = moment;
        bool isOffside = foul.GetText("type") == "offside";
        int offender = isOffside ? (int)state.teamInPlay : foul.GetInt("team");
        if (offender is 0 or 1)
            (isOffside ? Offsides : Fouls)[offender]++;
    }
}
