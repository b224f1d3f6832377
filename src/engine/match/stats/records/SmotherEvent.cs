namespace ME;

/// <summary>A goalkeeper who takes the ball off a player's feet.</summary>
public class SmotherEvent : MatchEvent
{
    private readonly cNewRun? smotheredRun, previousSmotheredRun, keeperRun;

    public int GetPlayerSmotherd { get; }
    public MatchEventType LastEventType { get; }

    public SmotherEvent(cState state) : base(MatchEventType.Smother)
    {
        PlayerOnBall = state.playerOnBall;
        Team = state.teamInPlay;
        Time = state.time;
        GetPlayerSmotherd = state.prevPlayerOnBall;
        LastEventType = MatchEventManager.Instance.GetTypeOfLastEvent();
        smotheredRun = runOf(state, other(Team), GetPlayerSmotherd);
        previousSmotheredRun = runOf(match.stateHistory[match.liveStateIndex - 1], other(Team), GetPlayerSmotherd);
        keeperRun = runOf(state, Team, PlayerOnBall);
        SetBallPosition(smotheredRun?.positionAbs(state.time).toVector3(true) ?? GetBallPos(state.time));
        countThird(Team);
    }

    public static bool IsStateASmother(cState state) => state.teamInPlay != state.prevTeamInPlay;

    public List<Vector3> GetSmotherdRunPoints() => Points(smotheredRun);
    public List<Vector3> GetSmotherdPrevRunPoints() => Points(previousSmotheredRun);
    public List<Vector3> GetKeeperRunPoints() => Points(keeperRun);

    private static List<Vector3> Points(cNewRun? run) =>
        run?.sections.Select(section => section.pos.toVector3(false)).ToList() ?? [];
}
