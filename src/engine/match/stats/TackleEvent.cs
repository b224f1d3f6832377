/*
 * Records a won tackle from the engine state: the winner as PlayerOnBall, the loser, and the place
 * in packed form, which Position unpacks on each read.
 */
namespace ME;

public class TackleEvent : MatchEvent
{
    private readonly uint positionOfTackle;

    public int GetPlayerTackled { get; }
    public TeamID GetTackledTeam => other(Team);
    public Vector3 Position => unpack(positionOfTackle);

    public TackleEvent(cState state, int winner, TeamID team) : base(MatchEventType.Tackle)
    {
        // PlayerOnBall and Team come first because GetTackledTeam is worked out from Team in the
        // calls below.
        PlayerOnBall = winner;
        Team = team;
        Time = state.time;
        GetPlayerTackled = state.engineStateInfo.GetInt("TackleLoserNum", state.prevPlayerOnBall);
        // Where no run yields a position, the winner's place comes from the player cache.
        var position = runOf(state, team, winner)?.positionAbs(state.time)
            ?? match.teams[team].playerCache[winner].GetPositionAbs(state.time);
        positionOfTackle = pack(position.toVector3(true));
        AddPlayerToNotRender(Team, PlayerOnBall);
        AddPlayerToNotRender(GetTackledTeam, GetPlayerTackled);
        SetBallPosition(GetBallPos(state.time));
        countThird(Team);
    }
}
