namespace ME;

public readonly record struct BallPosition(uint ballPosition, float Time, TeamID Team, int PlayerOnBall)
{
    public Vector3 Position => StatsPositionConverter.UnconvertPosition(ballPosition);
}
