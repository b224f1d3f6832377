namespace Zavo;

public sealed class MatchdayScoreEvent(bool wasHome, int playerScored, float time) : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerScored = playerScored;
    public readonly float Time = time;
}
