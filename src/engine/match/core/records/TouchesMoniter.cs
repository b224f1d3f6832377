namespace ME;

/// <summary>Remembers every change of the player on the ball.</summary>
public class TouchesMoniter
{
    public static bool CanRecordTouches;

    /// <summary>Every state with a player on the ball counts as a touch.</summary>
    public static bool RecordDetailedTouches;

    static TouchesMoniter? instance;
    public static TouchesMoniter Instance => instance ??= new TouchesMoniter();

    readonly List<BallTouch> ballTouches = new();
    cState? lastTouch;

    public void KickBall(cState state)
    {
        if (!CanRecordTouches || state.playerWithBall == null || !IsNewTouch(state)) return;
        ballTouches.Add(new BallTouch(state.prevBallPos, state.teamInPlay, state.playerOnBall, state.time));
        lastTouch = state;
    }

    public bool IsNewTouch(cState state) => RecordDetailedTouches || lastTouch == null
        || state.teamInPlay != lastTouch.teamInPlay || state.playerOnBall != lastTouch.playerOnBall;

    public IReadOnlyList<BallTouch> GetMatchTouchesSequential() => ballTouches;

    public List<BallTouch> GetAllTouchesForPlayer(TeamID team, int player) =>
        ballTouches.FindAll(touch => touch.teamTouch == team && touch.teamMember == player);

    public void OnRollback(float time)
    {
        ballTouches.RemoveAll(touch => touch.timeOfTouch >= time);
        lastTouch = null;
    }

    public void Cleanup() => instance = null;
}
