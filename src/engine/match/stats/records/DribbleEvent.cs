namespace ME;

public class DribbleEvent() : MatchEvent(MatchEventType.Dribble)
{
    private uint start, finish;

    public float FinishTime { get; private set; }
    public bool Intercepted { get; private set; }
    public int Intercepter { get; private set; } = -1;
    public Vector3 DribbleStartPosition => unpack(start);
    public Vector3 DribbleEndPosition => unpack(finish);

    /// <summary>Between the packed places, where metres across weigh more than those along. 0 while it goes on.</summary>
    public float Length { get; private set; }

    public void InitEvent(float startTime, int playerOnBall, TeamID team)
    {
        (Time, PlayerOnBall, Team) = (startTime, playerOnBall, team);
        start = pack(GetBallPos(startTime));
        SetBallPosition(GetBallPos(startTime));
    }

    public void OnDribbleFinish(float time)
    {
        FinishTime = time;
        finish = pack(GetBallPos(time));
        Length = Vector3.Distance(DribbleStartPosition, DribbleEndPosition);
    }

    public void SetDribbleIntercepted(int player)
    {
        Intercepter = player;
        Intercepted = true;
    }
}
