namespace ME;

public class InjuryEvent : MatchEvent
{
    public int InjuredBy { get; }
    public TeamID GetTeamOfCausingPlayer => other(Team);

    public InjuryEvent(cState state) : base(MatchEventType.Injury)
    {
        ESI info = state.engineStateInfo;
        Time = state.time;
        PlayerOnBall = info.GetInt("playerNum");
        Team = (TeamID)info.GetInt("team");
        MatchEventManager log = MatchEventManager.Instance;
        // The ratings know the injured by their ids.
        log.ChangeRating(log.ConvertLineupToPlayerID(PlayerOnBall, Team), Team, Time, RatingsEventType.Injury);
        if (info.Get<ESI>("foulEsi") is not { } foul)
            return;
        InjuredBy = foul.GetInt("playerNum");
        if (info.ContainsKey("foulPos"))
            SetBallPosition(GetBallPos(state.time));
        else if (runOf(state, GetTeamOfCausingPlayer, InjuredBy) is { } run)
            SetBallPosition(run.positionAbs(state.nextStateTime).toVector3(true));
        else
            return;
        countThird(GetTeamOfCausingPlayer);
    }
}
