namespace ME;

/// <summary>Another rule for the slot of the best dribble: into the widest gap between the men ahead.</summary>
public partial class cPlayer
{
    private const float NarrowestGap = MathF.PI / 3;

    // Metres from the goal against how far he looks.
    private static readonly float[] dribbleOpponentDist = [0, 5, 18, 5, 27, 15, 100, 15];

    /// <param name="creativity">Any but 0 looks far; an odd one keeps away from team-mates too.</param>
    public v3d findBestDribbleOld(out float dribbleScore, int creativity, float interval)
    {
        v3d from = getPosition(interval);
        float x = from.vx * team.goalDirection;
        float radius = creativity != 0 ? 20 : x > 27 ? 5
            : cGameutil.scoreFromArray(v3d.dist(from, AttackedGoal), dribbleOpponentDist);
        v3d objective = x > 17 ? v3d.normalize(AttackedGoal - from) : new v3d(team.goalDirection, 0, 0);
        float rightEdge = cRot.GetAngleFromDirection(objective) - MathF.PI / 2;

        List<cPlayer> near = team.otherTeam.GetPlayersInCircle(from, radius, interval);
        if (creativity % 2 != 0)
            near.AddRange(team.GetPlayersInCircle(from, radius, interval).Where(mate => mate != this));
        var obstacles = near.Select(player => player.getPosition(interval) - from)
            .Where(way => way.vx * team.goalDirection >= 0 && v3d.dot(way, objective) >= 0)
            .Select(way => (Angle: MathF.Abs(cRot.clamp(cRot.GetAngleFromDirection(way) - rightEdge)), Distance: v3d.length(way)))
            .Order().ToList();
        dribbleScore = 1;
        if (obstacles.Count == 0)
            return objective;

        float GapAfter(int i) => (i + 1 < obstacles.Count ? obstacles[i + 1].Angle : MathF.PI) - obstacles[i].Angle;
        int widest = Enumerable.Range(0, obstacles.Count).MaxBy(GapAfter);
        float angle = GapAfter(widest) >= NarrowestGap ? obstacles[widest].Angle + GapAfter(widest) / 2
            : GapAfter(obstacles.Count - 1) > obstacles[0].Angle ? MathF.PI : 0;
        dribbleScore = 0.05f + 0.25f * (Math.Clamp(obstacles[widest].Distance, 2.5f, 4.5f) - 2.5f) * 0.5f;
        return cRot.angleToVector(rightEdge + angle);
    }
}
