using static ME.FormationData;
using static ME.FormationData.TacticalPos;

namespace ME;

/// <summary>One man's place in the shape that his side takes up for a ball, and his run there.</summary>
internal readonly struct PlaceInShape(cTeam team, cPlayer player, cFormation.cFormationOptions options)
{
    private readonly DeterministicRandom rand = team.soccerEngine.rand;

    /// <summary>True for who is busy, such as a keeper who has just set off for the ball.</summary>
    public bool KeepsHisRun
    {
        get
        {
            indyTypes busy = player.getIndyType(0f);
            return player.overrideFormations || (player.moved && busy is indyTypes.NONE or indyTypes.DIVING)
                || busy == indyTypes.OCCUPIED;
        }
    }

    /// <summary>All positions are in the own frame. Without a man on the ball the push is the null vector.</summary>
    public v3d Find(v3d template, v3d ball, v3d push) =>
        player.teamPos == 1 ? KeeperSpot(ball) : OutfieldSpot(template, ball, push);

    /// <summary>None for a man with business of his own, who need not be in time.</summary>
    public float? RunTo(v3d spot, v3d ballPos)
    {
        bool independent = player.isIndependent(0f);
        float speed = RunSpeed(spot, ballPos);
        player.syncToState();
        float startStop = player.newRun.stop;
        float time = 0.1f;
        if (options.pause is { } pause)
        {
            player.newRun.slowToStop(cTeam.Braking, rand.minMax(pause.min, pause.max));
            player.moveTo(spot, 9f);
            time = player.newRun.stop - startStop;
        }
        else if (independent)
            player.standStill(0.1f);
        else
        {
            time = 0f;
            if (team.homeAway != cMatch.instance.teamVal && player.reactionTime > 0f)
                time += player.moveToX(player.getPosition(player.reactionTime), speed, speed);
            time += player.moveToX(spot, 0f, speed);
            player.standStill(0.1f);
        }

        bool arrivesEarly = options.maxTime > 0f && time > 0f && time < options.maxTime
            && player.newRun.stop - startStop > 0.0001f;
        if (!arrivesEarly)
            return time;
        if (independent)
            return null;
        player.syncToState();
        return player.moveToTime(spot, options.maxTime);
    }

    private float RunSpeed(v3d spot, v3d ballPos)
    {
        if (player.formationRunSpeed != 0f)
            return Math.Clamp((v3d.dist(player.getPosition(0f), spot) - 15f) / 50f * 5f + 3f, 3f, 8f);
        float speed = player.maxSpeed();
        v3d toBall = ballPos - spot;
        float farFromBall = v3d.length(new v3d(toBall.vx * 0.5f, toBall.vy, 0f));
        return farFromBall > 25f ? MathF.Max(speed + (speed - 2f) * (farFromBall - 25f) / -15f, 2f) : speed;
    }

    private v3d KeeperSpot(v3d ballPos)
    {
        bool modern = player.currentTacticalRole == PlayerRoles.MODERN_KEEPER;
        v3d spot = cFormation.KeeperPlace(ballPos, team.soccerEngine.matchSetup.dimensions, modern, out bool guarding);
        var ownGoal = new v3d(-cTeam.HalfLength * team.goalDirection, 0f, 0f);
        if (guarding && v3d.distSquaredXY(player.getPosition(0f), ownGoal) < 49f)
            player.formationRunSpeed = 5f;
        return spot;
    }

    private v3d OutfieldSpot(v3d spot, v3d ballPos, v3d pushPos)
    {
        spot = ShiftForRole(ShiftForPosition(spot, ballPos));
        if (options.jiggleDist == 0f || v3d.distXY(spot, ballPos) < options.jiggleDist)
        {
            spot.vx += rand.minMax(-1.25f, 1.25f);
            spot.vy += rand.minMax(-1.25f, 1.25f);
        }
        spot = options.freeKick ? DrawToGoal(spot) : PullToBall(spot, ballPos);
        spot.vx = MathF.Max(spot.vx, team.offsideTrapLine);

        bool makesRoom = team.isInPossession && pushPos.vx != v3d.NULL && !options.throwin
            && !player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_DC_DLR);
        if (makesRoom)
        {
            v3d away = spot - pushPos;
            spot += v3d.normScale(away, 25f * Maths.Exp(-v3d.lengthSquared(away) * 0.03125f));
        }
        return spot;
    }

    private v3d ShiftForPosition(v3d spot, v3d ballPos)
    {
        bool ballOnHisSide = cTeam.IsBallOnThisPlayersSide(spot, ballPos);
        switch (player.currentTacticalPos)
        {
            case DLR or MLR when MathF.Abs(ballPos.vy) > 10f:
                if (team.isInPossession)
                    spot.vx += ballOnHisSide ? 30f : 15f;
                else if (ballOnHisSide)
                    spot.vx -= 10f;
                break;
            case DM or DMLR when team.isInPossession:
                spot.vx += 10f;
                break;
        }
        return spot;
    }

    private v3d ShiftForRole(v3d spot)
    {
        float outwards = spot.vy < 0f ? -1f : 1f;
        switch (player.currentTacticalRole)
        {
            case PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.DEEP_LYING_FORWARD:
                spot.vx -= 5f;
                break;
            case PlayerRoles.BOX_TO_BOX:
                spot.vx += team.isInPossession ? 10f : -10f;
                break;
            case PlayerRoles.SUPPORT_STRIKER or PlayerRoles.FINISHER:
                spot.vx += 5f;
                break;
            case PlayerRoles.WIDE_MID:
                spot.vy += 5f * outwards;
                break;
            case PlayerRoles.WIDE_FORWARD:
                spot.vy += 7f * outwards;
                break;
        }
        return spot;
    }

    /// <summary>At a free kick men move up to 4 m towards the goal, most of all those 25 m away from it.</summary>
    private static v3d DrawToGoal(v3d spot)
    {
        v3d toGoal = new v3d(42f, 0f, 0f) - spot;
        float off = (v3d.length(toGoal) - 25f) / 35f;
        return spot + v3d.normScale(toGoal, 4f * Maths.Exp(-off * off));
    }

    private v3d PullToBall(v3d spot, v3d ballPos)
    {
        if (ballPos.vx < 0f)
            spot.vy *= (spot.vx + 50f) / 45f;
        v3d fromBall = spot - ballPos;
        float distance = v3d.length(fromBall);
        float pull = (cGameutil.scoreFromArray(distance, team.pullDist) - 1f) * options.pullScale + 1f;
        return ballPos + v3d.setLengthXY(ref fromBall, distance * pull);
    }
}
