namespace ME;

public enum MatchEventType
{
    Goal, Pass, Tackle, Shot, Intercept, Cross, Dribble, Clearance, FailedTackle, Smother, Penalty, Incident, Injury,
    AerialChallenge, KickOff, HalfStart, None,
}
