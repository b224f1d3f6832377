namespace ME;

public class ArialChallengeEvent : MatchEvent
{
    public bool wonChallenge { get; }

    public ArialChallengeEvent(cState state, int challenger, TeamID challengerTeam, bool successful)
        : base(MatchEventType.AerialChallenge)
    {
        Time = state.time;
        SetBallPosition(GetBallPos(state.time));
        PlayerOnBall = challenger;
        Team = challengerTeam;
        wonChallenge = successful;
    }
}
