namespace Zavo;

public enum MiniStatsType
{
    Goal, Pass, Tackle, Intercept, Shot, Dribble, Cross, Possession, FailedTackle, Problem_Intercepted, Problem_Possession, None,
}
