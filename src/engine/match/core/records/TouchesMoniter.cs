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
    private readonly Dictionary<TeamID, MatchTouches> sortedTouches =
        KEY.teams.ToDictionary(team => team, team => new MatchTouches(team));
    private cState? lastTouch;

    public void KickBall(cState state)
    {
        if (!CanRecordTouches || state.playerWithBall == null || !IsNewTouch(state))
            return;
        var touch = new BallTouch(state.prevBallPos, state.teamInPlay, state.playerOnBall, state.time,
            Tell(state.actionInfo), Tell(state.actionInfo == null ? null : state.engineStateInfo));
        ballTouches.Add(touch);
        sortedTouches.GetValueOrDefault(touch.teamTouch)?.AddTouch(touch);
        lastTouch = state;
    }

    private static IReadOnlyList<string> Tell(ESI? info) =>
        info == null ? [] : [.. info.Where(entry => entry.Value != null).Select(entry => $"{entry.Key} | {entry.Value}")];

    public bool IsNewTouch(cState state) => RecordDetailedTouches || lastTouch == null
        || state.teamInPlay != lastTouch.teamInPlay || state.playerOnBall != lastTouch.playerOnBall;

    public IReadOnlyList<BallTouch> GetMatchTouchesSequential() => ballTouches;

    public IReadOnlyDictionary<TeamID, MatchTouches> GetAllMatchTouchesSorted() => sortedTouches;

    public List<BallTouch>? GetAllTouchesForPlayer(TeamID team, int player) =>
        sortedTouches.GetValueOrDefault(team)?.GetPlayersTouches(player);

    /// <summary>Begins anew with the next match.</summary>
    public void ManyMatchesCleanup()
    {
        ballTouches.Clear();
        foreach (MatchTouches side in sortedTouches.Values)
            side.ManyMatchesCleanup();
        lastTouch = null;
    }

    public void Cleanup() => instance = null;
}
