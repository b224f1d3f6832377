namespace ME;

public class ScoreEvent : MatchEvent
{
    private readonly uint shooterPosition;

    public int Scored => PlayerOnBall;
    public bool OwnGoal { get; }
    public int Assist { get; } = -1;
    public TeamID AssistingTeam { get; } = TeamID.UNDEFINED;
    public Vector3 GetBallNextState => BallPosition;
    public Vector3 GetShotPosition => unpack(shooterPosition);

    public ScoreEvent(v3d shotPos, v3d ballPos, bool ownGoal, TeamID scorerTeam, int scorer, float time,
        int assister, TeamID assisterTeam)
        : base(MatchEventType.Goal)
    {
        PlayerOnBall = scorer;
        Team = scorerTeam;
        Time = time;
        SetBallPosition(ballPos.toVector3(true));
        shooterPosition = pack(shotPos.toVector3(true));
        OwnGoal = ownGoal;
        countThird(Team);
        MatchEventManager log = MatchEventManager.Instance;
        log.ChangeRating(scorer, scorerTeam, time, ownGoal ? RatingsEventType.OwnGoal : RatingsEventType.Goal);
        if (assister <= 0)
            return;
        Assist = assister;
        AssistingTeam = assisterTeam;
        if (assister != scorer && assisterTeam == scorerTeam)
            log.ChangeRating(assister, assisterTeam, time, RatingsEventType.Assist);
    }

    public string AssistDebugText() =>
        Assist == -1 ? "" : $"{MatchEventManager.Instance.IndexToPlayerName(AssistingTeam, Assist)} TEAM {AssistingTeam}";
}
