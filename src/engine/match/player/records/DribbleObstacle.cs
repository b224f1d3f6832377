namespace ME;

/// <summary>One opponent in the way of a dribble, in the dribbler's attacking frame.</summary>
public class DribbleObstacle(cPlayer player)
{
    private const float Close = 1;
    private const float Far = 15;

    public cPlayer Player = player;
    public v3d pos;
    public v3d vel;
    public v3d dribblerToObstacleDirection;
    public float dist;
    public float distanceScore;
    public float objectiveAngle;

    public void CompareWithDribbler(DribblerInfo dribbler, int goalDirection, float interval)
    {
        pos = v3d.pitchPos(goalDirection, Player.getPosition(interval));
        vel = v3d.pitchPos(goalDirection, Player.getVelocity(interval));
        dribblerToObstacleDirection = pos - dribbler.pos;
        dist = v3d.length(dribblerToObstacleDirection);
        distanceScore = Maths.Pow(cPlayer.CalculateDistanceScore(dist, Close, Far), 0.4f);
    }

    public void CompareWithObjective(v3d objectiveDirection) =>
        objectiveAngle = v3d.angleTo(objectiveDirection, dribblerToObstacleDirection);

    /// <summary>Lowers the score of a touch that would end near this opponent or off the pitch.</summary>
    public void CalculateKickResult(DribbleKickOption kick)
    {
        float free = cGameutil.ApplyWeight(1, cPlayer.CalculateDistanceScore(v3d.dist(kick.destination, pos), 2, 7));
        float score = kick.baseScore * free;
        // The half-width bounds both axes, so touches stay short of the goal line.
        if (MathF.Abs(kick.destination.vx) > 32)
            score = 0;
        else if (MathF.Abs(kick.destination.vy) + 1 > 32)
            score = -1;
        kick.kickScore = MathF.Min(kick.kickScore, score);
    }
}
