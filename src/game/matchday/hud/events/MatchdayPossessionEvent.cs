namespace Zavo;

public sealed class MatchdayPossessionEvent(float stateLength, TeamID teamInPos, int playerOnBall) : MatchdayUIEventBase
{
    public readonly float StateLength = stateLength;
    public readonly TeamID TeamInPos = teamInPos;
    public readonly int PlayerOnBall = playerOnBall;
}
