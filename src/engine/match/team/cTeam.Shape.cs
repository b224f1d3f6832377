using static ME.FormationData;
using static ME.FormationData.TacticalPos;

namespace ME;

/// <summary>The whole side takes up its shape for a ball position, when play stops or restarts.</summary>
public partial class cTeam
{
    /// <summary>No place of a shape is nearer to a line: it could be a post's own, or lead its man over the line.</summary>
    public const float OffTheLine = 0.5f;

    private const float Braking = 9f;

    private static readonly cFormation.cFormationOptions DefaultOptions = new();

    /// <summary>Sends every man to his spot and answers the longest run time. Positions are in the pitch frame.</summary>
    public float formationToBallPos(v3d ballPos, TeamID teamInPlay, cFormation.cFormationOptions? options = null)
    {
        options ??= DefaultOptions;
        ballPos = KeepFromDroppingBack(v3d.flattenZ(ballPos, true), ballPos.vx, teamInPlay);
        v3d ball = v3d.pitchPos(goalDirection, ballPos, true);
        v3d push = v3d.vNull;
        if (match.teamVal is TeamID.HOME or TeamID.AWAY
            && match.teams[match.teamVal].GetPlayerWithNumber(match.playerOnBall) is { } onBall)
            push = ball + v3d.pitchPos(goalDirection, onBall.getVelocity(0f), true);
        lastOffsideLine = OpponentsLine(ballPos, teamInPlay, options.destOffside) - 4f;

        v2d[] shape = formationToPos(ball, teamInPlay, options.biasMod);
        float longest = 0.1f;
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player == cDebugMatch.taggedPlayer)
                cDebugMatch.breaky();
            player.formationPosChanged = false;
            player.formationRunSpeed = options.speed;
            if (options.playersToIgnore?.Contains(player.teamPos) == true || player.getIndyType(0f) == indyTypes.FALLING)
                continue;

            v2d template = shape[player.teamPos - 1];
            v3d spot = GetBallFormationPosition(player, new v3d(template.x, template.y, 0f), options, ball, push);
            spot = v3d.pitchPos(goalDirection, spot, true);
            player.lastFormationFromBallPos = spot;
            player.formationPosChanged = true;
            if (KeepsHisRun(player))
            {
                player.makingIndependentRun = true;
                continue;
            }
            if (RunToSpot(player, spot, ballPos, options) is not { } time)
                continue;
            longest = MathF.Max(longest, time);
            player.runFromFormation = true;
            player.makingIndependentRun = false;
        }
        offsideTrapLine = -HalfLength;
        return longest;
    }

    /// <summary>
    /// One man's spot for a ball; all positions in the own frame. Without a man on the ball the push is the null vector.
    /// </summary>
    public v3d GetBallFormationPosition(cPlayer player, v3d formationPos, cFormation.cFormationOptions options,
        v3d ballPos, v3d pushPos)
    {
        isInPossession = match.teamVal == homeAway;
        if (player.teamPos is < 1 or > 11)
            return v3d.vNull;

        v3d spot = player.teamPos == 1
            ? KeeperSpot(player, ballPos)
            : OutfieldSpot(player, formationPos, options, ballPos, pushPos);
        float x = MathF.Max(MathF.Min(spot.vx, lastOffsideLine), OffTheLine - HalfLength);
        return new v3d(x, Math.Clamp(spot.vy, -30f, 30f), 0f);
    }

    public v3d getFormationPos(int teamPos, v2d[] formation)
    {
        v2d spot = formation[teamPos - 1];
        return v3d.pitchPos(goalDirection, new v3d(spot.x, spot.y, 0f), true);
    }

    public List<int> getIndependentPlayers()
    {
        var numbers = new List<int>();
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player.isIndependent(0f))
                numbers.Add(player.playerNum);
        }
        return numbers;
    }

    /// <summary>Sends men, by player number, to their targets at a jog; those who have moved keep their runs.</summary>
    public float moveMulti(SerializableDictionary<int, v3d> positions, bool decelerate = false)
    {
        float longest = 0f;
        foreach ((int number, v3d target) in positions)
        {
            if (!players.TryGetValue(number, out cPlayer? player) || player.moved)
                continue;
            player.syncToState();
            float time = player.moveTo(target, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog));
            player.standStill(0.1f);
            player.runFromFormation = true;
            longest = MathF.Max(longest, time);
        }
        return longest;
    }

    /// <summary>The same, to arrive by a time where that is possible.</summary>
    public float headForMulti(SerializableDictionary<int, v3d> positions, float time, bool syncToState = true)
    {
        float longest = 0f;
        foreach ((int number, v3d target) in positions)
        {
            if (!players.TryGetValue(number, out cPlayer? player) || player.moved)
                continue;
            if (syncToState)
                player.syncToState();
            longest = MathF.Max(longest,
                player.headFor(target, time, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog)));
            player.newRun.slowToStop(Braking, 5f);
            player.runFromFormation = true;
        }
        return longest;
    }

    /// <summary>A ball played back deep in the own half does not draw the shape back with it.</summary>
    private v3d KeepFromDroppingBack(v3d position, float ballX, TeamID teamInPlay)
    {
        float previous = match.prevBallPos.vx * goalDirection;
        bool keeps = teamInPlay == homeAway && match.nextTeamInPlay == homeAway && previous < -15f
            && ballX * goalDirection < previous;
        return keeps ? new v3d(match.prevBallPos.vx, position.vy, position.vz) : position;
    }

    private float OpponentsLine(v3d ballPos, TeamID teamInPlay, bool atTheirSpots)
    {
        if (!atTheirSpots)
            return otherTeam.findOffsideLine(0f, 0f);
        v3d ball = v3d.pitchPos(otherTeam.goalDirection, ballPos, true);
        return otherTeam.findDestOffsideLine(otherTeam.formationToPos(ball, teamInPlay), ball);
    }

    /// <summary>A keeper who has just set off for the ball, as after a long kick-off, goes on.</summary>
    private static bool KeepsHisRun(cPlayer player)
    {
        indyTypes busy = player.getIndyType(0f);
        return player.overrideFormations || (player.moved && busy is indyTypes.NONE or indyTypes.DIVING)
            || busy == indyTypes.OCCUPIED;
    }

    /// <summary>None for a man with business of his own, who need not be in time.</summary>
    private float? RunToSpot(cPlayer player, v3d spot, v3d ballPos, cFormation.cFormationOptions options)
    {
        bool independent = player.isIndependent(0f);
        float speed = RunSpeed(player, spot, ballPos);
        player.syncToState();
        float startStop = player.newRun.stop;
        float time = 0.1f;
        if (options.pause is { } pause)
        {
            player.newRun.slowToStop(Braking, soccerEngine.rand.minMax(pause.min, pause.max));
            player.moveTo(spot, 9f);
            time = player.newRun.stop - startStop;
        }
        else if (independent)
            player.standStill(0.1f);
        else
        {
            time = 0f;
            if (homeAway != match.teamVal && player.reactionTime > 0f)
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

    private static float RunSpeed(cPlayer player, v3d spot, v3d ballPos)
    {
        if (player.formationRunSpeed != 0f)
            return Math.Clamp((v3d.dist(player.getPosition(0f), spot) - 15f) / 50f * 5f + 3f, 3f, 8f);
        float speed = player.maxSpeed();
        v3d toBall = ballPos - spot;
        float farFromBall = v3d.length(new v3d(toBall.vx * 0.5f, toBall.vy, 0f));
        return farFromBall > 25f ? MathF.Max(speed + (speed - 2f) * (farFromBall - 25f) / -15f, 2f) : speed;
    }

    private v3d KeeperSpot(cPlayer player, v3d ballPos)
    {
        bool modern = player.currentTacticalRole == PlayerRoles.MODERN_KEEPER;
        v3d spot = cFormation.KeeperPlace(ballPos, soccerEngine.matchSetup.dimensions, modern, out bool guarding);
        var ownGoal = new v3d(-HalfLength * goalDirection, 0f, 0f);
        if (guarding && v3d.distSquaredXY(player.getPosition(0f), ownGoal) < 49f)
            player.formationRunSpeed = 5f;
        return spot;
    }

    private v3d OutfieldSpot(cPlayer player, v3d spot, cFormation.cFormationOptions options, v3d ballPos, v3d pushPos)
    {
        spot = ShiftForRole(player, ShiftForPosition(player, spot, ballPos));
        if (options.jiggleDist == 0f || v3d.distXY(spot, ballPos) < options.jiggleDist)
        {
            spot.vx += soccerEngine.rand.minMax(-1.25f, 1.25f);
            spot.vy += soccerEngine.rand.minMax(-1.25f, 1.25f);
        }
        spot = options.freeKick ? DrawToGoal(spot) : PullToBall(spot, ballPos, options.pullScale);
        spot.vx = MathF.Max(spot.vx, offsideTrapLine);

        bool makesRoom = isInPossession && pushPos.vx != v3d.NULL && !options.throwin
            && !player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_DC_DLR);
        if (makesRoom)
        {
            v3d away = spot - pushPos;
            spot += v3d.normScale(away, 25f * Maths.Exp(-v3d.lengthSquared(away) * 0.03125f), true);
        }
        return spot;
    }

    public static bool IsBallOnThisPlayersSide(v3d formationPos, v3d ballPos) => formationPos.vy < 0f == ballPos.vy < 0f;

    private v3d ShiftForPosition(cPlayer player, v3d spot, v3d ballPos)
    {
        bool ballOnHisSide = IsBallOnThisPlayersSide(spot, ballPos);
        switch (player.currentTacticalPos)
        {
            case DLR or MLR when MathF.Abs(ballPos.vy) > 10f:
                if (isInPossession)
                    spot.vx += ballOnHisSide ? 30f : 15f;
                else if (ballOnHisSide)
                    spot.vx -= 10f;
                break;
            case DM or DMLR when isInPossession:
                spot.vx += 10f;
                break;
        }
        return spot;
    }

    private v3d ShiftForRole(cPlayer player, v3d spot)
    {
        float outwards = spot.vy < 0f ? -1f : 1f;
        switch (player.currentTacticalRole)
        {
            case PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.DEEP_LYING_FORWARD:
                spot.vx -= 5f;
                break;
            case PlayerRoles.BOX_TO_BOX:
                spot.vx += isInPossession ? 10f : -10f;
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
        return spot + v3d.normScale(toGoal, 4f * Maths.Exp(-off * off), true);
    }

    private v3d PullToBall(v3d spot, v3d ballPos, float pullScale)
    {
        if (ballPos.vx < 0f)
            spot.vy *= (spot.vx + 50f) / 45f;
        v3d fromBall = spot - ballPos;
        float distance = v3d.length(fromBall);
        float pull = (cGameutil.scoreFromArray(distance, pullDist) - 1f) * pullScale + 1f;
        return ballPos + v3d.setLengthXY(ref fromBall, distance * pull);
    }
}
