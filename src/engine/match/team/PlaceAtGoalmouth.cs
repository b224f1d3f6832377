using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Where a man stays, and how he gets there, while the ball lies loose in front of a goal.</summary>
/// <param name="ball">In the own frame.</param>
internal readonly struct PlaceAtGoalmouth(cTeam team, cPlayer player, v3d ball)
{
    private readonly cMatch match = cMatch.instance;
    private readonly DeterministicRandom rand = team.soccerEngine.rand;

    private bool IsKeeper => player.teamPos == 1;

    /// <summary>Gives the seconds that it takes.</summary>
    public float Run(cFormation.cFormationOptions options)
    {
        v3d spot = IsKeeper ? KeeperSpot() : OutfieldSpot();
        spot = new v3d(Math.Clamp(spot.vx, cTeam.OffTheLine - HalfLength, HalfLength - cTeam.OffTheLine),
            Math.Clamp(spot.vy, -30, 30), 0);
        v3d target = v3d.pitchPos(team.goalDirection, spot);
        float speed = Speed(target, options.speed > 0);

        player.newRun.FinishAtTime(Match.SimTime);
        float before = player.newRun.stop;
        if (options.pause != null)
            player.newRun.slowToStop(8, rand.minMax(options.pause.min, options.pause.max));
        player.appendAvoidGoal(target, cSoccerEngine.runTypes.SPEED, speed, 0, player.maxAccel());
        float time = player.newRun.stop - before;
        player.KeepRun();
        player.newRun.slowToStop(player.maxAccel(), 5);
        player.runFromFormation = true;
        return time;
    }

    private float Speed(v3d target, bool strolls)
    {
        v3d here = player.getPosition(0);
        if (strolls || IsKeeper && v3d.distXY(here, team.soccerEngine.places.goal[team.dirIndex]) < 7)
            return Math.Clamp(3 + 5 * (v3d.distXY(here, target) - 15) / 50, 3, 8);
        float speed = player.maxSpeed(true);
        v3d away = v3d.pitchPos(team.goalDirection, target) - ball;
        float distance = v3d.length(new v3d(away.vx / 2, away.vy, 0));
        return distance > 25 ? MathF.Max(2, speed - (speed - 2) * (distance - 25) / 15) : speed;
    }

    private v3d KeeperSpot()
    {
        cDimensions pitch = team.soccerEngine.matchSetup.dimensions;
        float depth = ball.vx + HalfLength;
        float aside = MathF.Abs(ball.vy);
        if ((depth < 25 && aside < 20) || match.afterGoalmouthDeadball == -team.goalDirection)
        {
            bool sharpAngle = 0.85f * Maths.Atan2(aside, depth) > 55 * meConst.DEG_TO_RAD;
            if (sharpAngle && aside > pitch.goal.vy / 2 && aside < pitch.penaltyarea.y / 2)
                return new v3d(-45.5f, MathF.Sign(ball.vy) * pitch.goal.vy / 2, 0);
            return new v3d(-47, 0, 0) + v3d.normalize(new v3d(depth + 4, ball.vy, 0)) * 1.5f;
        }

        float advance = pitch.penaltyarea.x * depth / 90;
        // In cFormation.KeeperPlace it is the modern one who comes out further. Both are settled so.
        advance = player.currentTacticalRole == FormationData.PlayerRoles.MODERN_KEEPER
            ? MathF.Min(advance, pitch.penaltyspot)
            : MathF.Min(1.05f * advance, pitch.penaltyspot + 5);
        return new v3d(advance - HalfLength, ball.vy / 64 * pitch.goal.vy, 0);
    }

    private v3d OutfieldSpot()
    {
        v3d spot = v3d.pitchPos(team.goalDirection, player.startPosition);
        if (match.afterDirectFreekick)
        {
            v3d towardsGoal = new v3d(match.afterGoalmouthDeadball * HalfLength, 0, 0) - spot;
            spot += v3d.normalize(v3d.flattenZ(towardsGoal)) * (6 * team.goalDirection);
        }

        float alongNoise = rand.minMax(-3, 3);
        float acrossNoise = rand.minMax(-2, 2);
        return new v3d(spot.vx + alongNoise, spot.vy + acrossNoise, 0);
    }
}
