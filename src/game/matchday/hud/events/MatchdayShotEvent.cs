namespace Zavo;

public sealed class MatchdayShotEvent(bool wasHome, int playerShooting, float time, bool onTarget, bool blocked, bool leadsToGoal)
    : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerShooting = playerShooting;
    public readonly float Time = time;
    public readonly bool OnTarget = onTarget;
    public readonly bool Blocked = blocked;
    public readonly bool LeadsToGoal = leadsToGoal;
}
