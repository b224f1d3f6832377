namespace ME;

public class InjuryEvent : MatchEvent
{
    public int InjuredBy { get; }
    public TeamID GetTeamOfCausingPlayer => other(Team);

    public InjuryEvent(cState state) : base(MatchEventType.Injury)
    {
        var info = state.engineStateInfo;
        Time = state.time;
        PlayerOnBall = info.GetInt("playerNum");
        Team = (TeamID)info.GetInt("team");
        if (info.Get<ESI>("foulEsi") is not { } foul) return;
        InjuredBy = foul.GetInt("playerNum");
        SetBallPosition(GetBallPos(state.time));
        countThird(GetTeamOfCausingPlayer);
    }
}
