namespace ME;

/// <summary>Remembers every change of the player on the ball.</summary>
public class TouchesMoniter
{
    public static bool CanRecordTouches;

    /// <summary>Every state with a player on the ball counts as a touch.</summary>
    public static bool RecordDetailedTouches;

    internal static TouchesMoniter? instance;
    public static TouchesMoniter Instance => instance ??= new TouchesMoniter();

    private readonly List<BallTouch> ballTouches = new();
    private cState? lastTouch;

    public void KickBall(cState state)
    {
        if (!CanRecordTouches || state.playerWithBall == null || !IsNewTouch(state))
            return;
        ballTouches.Add(new BallTouch(state.prevBallPos, state.teamInPlay, state.playerOnBall, state.time,
            Tell(state.actionInfo), Tell(state.actionInfo == null ? null : state.engineStateInfo)));
        lastTouch = state;
    }

    private static IReadOnlyList<string> Tell(ESI? info) =>
        info == null ? [] : [.. info.Where(entry => entry.Value != null).Select(entry => $"{entry.Key} | {entry.Value}")];

    public bool IsNewTouch(cState state) => RecordDetailedTouches || lastTouch == null
        || state.teamInPlay != lastTouch.teamInPlay || state.playerOnBall != lastTouch.playerOnBall;

    public IReadOnlyList<BallTouch> GetMatchTouchesSequential() => ballTouches;

    public Dictionary<TeamID, MatchTouches> GetAllMatchTouchesSorted() =>
        KEY.teams.ToDictionary(team => team, team => new MatchTouches(team, ballTouches));

    public List<BallTouch>? GetAllTouchesForPlayer(TeamID team, int player) =>
        new MatchTouches(team, ballTouches).GetPlayersTouches(player);

    /// <summary>Begins anew with the next match.</summary>
    public void ManyMatchesCleanup()
    {
        ballTouches.Clear();
        lastTouch = null;
    }

    public void Cleanup() => instance = null;
}
