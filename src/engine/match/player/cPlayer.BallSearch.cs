using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Who reaches the ball first, and where.</summary>
public partial class cPlayer
{
    // Searches never run inside one another.
    [OutlivesMatch] private static readonly v3d[] pathPiece = new v3d[2];
    [NotCarried] internal static readonly List<cPlayer> contenders = new(22);

    /// <summary>Who reaches a ball first, and where. The answer's points hold only until the next search.</summary>
    public cInterceptPointGenResult? interceptPointGen(cInterceptPointGenConfig config) => new BallRace(this, config).Run();

    /// <summary>The same for this player alone. None when the flight ends without him.</summary>
    public cInterceptPointGenSingleResult? interceptPointGenSingle(p3d projectile, float timeStep,
        float tolerance, bool pruneUp, float interval, float extraTime)
    {
        cBall ball = match.ball;
        v3d[] points = ball.posList;
        var tested = new List<int>(64);
        points[0] = projectile.kickPosition;
        ball.posListLength = 1;
        interceptCachedData.RefreshCache(this, match.time, interval, points[0].vz, this, false);
        float reach = attributes.height + meConst.HEADER_JUMP_DISTANCE;
        bool outside = IsOffPitch(points[0]);

        for (int i = 1; i <= BallRace.LastStep; i++)
        {
            float t = i * timeStep;
            v3d point = projectile.position(t);
            points[i] = point;
            ball.posListLength = i + 1;
            bool rising = pruneUp && projectile.velocity(t).vz > 0;

            if (!IsOffPitch(point))
                outside = false;
            else if (!outside)
                return new cInterceptPointGenSingleResult(false, points, tested);

            if (point.vz < reach && !rising)
            {
                tested.Add(i);
                if (interceptPoint(this, point, t + extraTime, i * tolerance, false, interval).success)
                    return new cInterceptPointGenSingleResult(true, points, tested);
            }
            pruneUp = rising;
        }
        cDebugMatch.breaky();
        return null;
    }

    /// <summary>Lets go of the last match's players.</summary>
    public static void PlayerInterceptCleanup() => contenders.Clear();

    /// <summary>This player and the whole other side. The list holds until the next search.</summary>
    internal List<cPlayer> AgainstOpposition(cPlayer player)
    {
        contenders.Clear();
        contenders.Add(player);
        foreach ((_, cPlayer opponent) in team.otherTeam.players)
            contenders.Add(opponent);
        return contenders;
    }

    internal static void AddAt(List<cPlayer> players, cTeam side, int position)
    {
        if (side.teamPos.TryGetValue(position, out cPlayer? player))
            players.Add(player);
    }

    /// <summary>How high the player gets at the ball; a jump takes its time.</summary>
    internal float Reach(float t, bool mayJump)
    {
        if (!mayJump)
            return attributes.height;
        int frame = Math.Clamp((int)((t + reactionTime) * 30), 0, meConst.HEADER_JUMP_LIST_LAST_INDEX);
        return attributes.height + meConst.JUMP_HEIGHT_LIST[frame];
    }

    internal cCollisionInfo? Crossing(v3d from, v3d to, float time, float timeStep)
    {
        pathPiece[0] = from;
        pathPiece[1] = to;
        return p3d.collidePoints(pathPiece, match.ball, 2, true, timeStep, time);
    }

    internal static bool IsOffPitch(v3d point) => MathF.Abs(point.vx) > HalfLength || MathF.Abs(point.vy) > HalfWidth;
}
