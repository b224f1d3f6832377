namespace ME;

public class DribbleEvent : MatchEvent
{
    readonly uint start;
    uint finish;

    public float FinishTime { get; private set; }
    public bool Intercepted { get; private set; }
    public int Intercepter { get; private set; } = -1;
    public Vector3 DribbleStartPosition => unpack(start);
    public Vector3 DribbleEndPosition => unpack(finish);
    public float Length => Vector3.Distance(DribbleStartPosition, DribbleEndPosition);

    public DribbleEvent(int player, TeamID team, float time) : base(MatchEventType.Dribble)
    {
        PlayerOnBall = player;
        Team = team;
        Time = time;
        start = pack(GetBallPos(time));
        SetBallPosition(GetBallPos(time));
    }

    public void Finish(float time)
    {
        FinishTime = time;
        finish = pack(GetBallPos(time));
    }

    public void SetDribbleIntercepted(int player)
    {
        Intercepter = player;
        Intercepted = true;
    }
}
