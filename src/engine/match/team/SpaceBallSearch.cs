using static ME.FormationData.TacticalPos;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>
/// Looks for the best ball into space: places ahead of each team-mate are weighed, and the promising ones are tried against the
/// whole other side.
/// </summary>
internal sealed class SpaceBallSearch
{
    private const float LoftedAngle = 0.6283185f;
    private const int TargetsPerMan = 5;

    private readonly cTeam team;
    private readonly cMatch match;
    private readonly DeterministicRandom rand;
    private readonly int forward;

    private readonly cPlayer kicker;
    private readonly cPlayer.cControlInfo? controlInfo;
    private readonly cSpaceballConfig.DecisionConfig config;
    private readonly cSpaceballConfig.ForceOutcome? forced;
    private readonly float controlTotal, interceptTime, interval, errorRadius;
    private readonly cRange speed;

    /// <summary>The kicker's place in the attacking frame.</summary>
    private readonly v3d from;

    /// <summary>Only a better kick than the last one counts.</summary>
    private float threshold;

    private cPlayer receiver;

    /// <summary>Found for the first place that is tried, and good for the receiver's others.</summary>
    private List<cPlayer>? rivals;

    /// <summary>How the ball leaves the foot: the turn or touch before the kick, where from and when.</summary>
    private readonly record struct Start(v3d Position, float Time, cFootTurnRes? Turn, cActionControl? Control);

    public SpaceBallSearch(cTeam team, cPlayer kicker, float threshold, cPlayer.cControlInfo? controlInfo,
        cSpaceballConfig.DecisionConfig config, float interceptTime, float interval, cSpaceballConfig.ForceOutcome? forced)
    {
        cSoccerEngine engine = team.soccerEngine;
        (this.team, match, rand, forward) = (team, engine.match, engine.rand, team.goalDirection);
        (this.kicker, this.threshold, this.controlInfo, this.config) = (kicker, threshold, controlInfo, config);
        (this.interceptTime, this.interval, this.forced, receiver) = (interceptTime, interval, forced, kicker);
        controlTotal = kicker.getKickControlTotal(controlInfo, interval);
        cKick speeds = engine.matchSetup.kick;
        speed = rand.Float() < 0.33f ? speeds.pass : speeds.place;
        from = Turned(kicker.getPosition(interval));
        errorRadius = cPlayer.GetErrorRadius(kicker.attributes.longPassing.value, 1f);
    }

    /// <summary>Every kick that beats the ones before it, so the last is the best.</summary>
    public List<cSpaceBallResult> Run()
    {
        team.spaceBallPlayers.Clear();
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            bool behind = mate.startPosition.vx * forward < kicker.startPosition.vx * forward - 7f;
            if (mate == kicker || mate.teamPos == 1 || behind)
                continue;
            (receiver, rivals) = (mate, null);
            v3d meeting = v3d.Lerp(mate.receiveBallPos(kicker.getPosition(interval), speed.min, speed.max, interval),
                mate.startPosition, 0.8f);
            if (forced == null && !HasRoomAhead(meeting))
                continue;
            TryTargets(Turned(meeting));
        }
        return team.spaceBallPlayers;
    }

    private v3d Turned(v3d place) => v3d.pitchPos(forward, place);

    private bool HasRoomAhead(v3d meeting)
    {
        if (receiver.currentTacticalPos is DM or MC
            && team.otherTeam.GetPlayersInCircleQuick(meeting, config.midfieldSpaceRequired, -1, true).Count > 0)
            return false;
        float lookAhead = config.spaceSearchAheadDistance;
        float room = team.otherTeam.GetScaledClosePlayerDistanceQuick(
            meeting + new v3d(lookAhead * forward, 0f, 0f), lookAhead, config.multiplePlayerInfluence, -1, true);
        return Math.Clamp((room - 2f) / (lookAhead - 2f), 0f, 1f) >= 0.2f;
    }

    private void TryTargets(v3d meeting)
    {
        if (forced == null)
            ChooseTargetOffsets(meeting);
        else
            team.ShowForcedRun(forced, receiver.getPosition(interval));
        int targets = forced?.Targets.Count ?? TargetsPerMan;
        for (int slot = 0; slot < targets; slot++)
        {
            v3d target = forced?.Targets[slot] ?? Turned(match.clampToPitch(meeting + team.currentSpaceBallTargets[slot], 5f));
            if (forced != null)
                team.ShowForcedTarget(target);
            cDecisionData.Current?.ConsiderSpaceBall(kicker.getPosition(interval), receiver, target);
            float? score = Weigh(target, forced == null ? team.spaceBallTargetIDs[slot] : cTeam.SPACE_BALL_MID_TARGET_ID);
            cSpaceBallResult? found = score > threshold ? Play(target, score.Value) : null;
            cDecisionData.Current?.EndSpaceBall(score ?? 0f, found);
            if (found == null)
                continue;
            found.debugSelectedAction = $"Spaceball {receiver.playerNum} {slot}";
            team.spaceBallPlayers.Add(found);
            threshold = found.score;
        }
    }

    /// <summary>Near, middle and far places by how far up the receiver is; one of each three by chance.</summary>
    private void ChooseTargetOffsets(v3d meeting)
    {
        float along = receiver.getPosition(interval).vx * forward;
        int first = 3 * (int)MathF.Floor(Math.Clamp(cGameutil.scoreFromArray(along, config.offsetBands), 0f, 2f));
        int slot = 0;
        if (meeting.vx > 25f)
        {
            for (int i = 0; i < 3; i++)
                SetTarget(config.targetOffsetsClose[first + i], cTeam.SPACE_BALL_CLOSE_TARGET_ID);
        }
        else if (meeting.vx > 15f)
        {
            SetTarget(config.targetOffsetsClose[first], cTeam.SPACE_BALL_CLOSE_TARGET_ID);
            SetTarget(config.targetOffsetsClose[first + 1 + rand.Int(2)], cTeam.SPACE_BALL_CLOSE_TARGET_ID);
            SetTarget(config.targetOffsetsMid[first + rand.Int(3)], cTeam.SPACE_BALL_MID_TARGET_ID);
        }
        else
        {
            SetTarget(config.targetOffsetsClose[first + rand.Int(3)], cTeam.SPACE_BALL_CLOSE_TARGET_ID);
            SetTarget(config.targetOffsetsMid[first + rand.Int(3)], cTeam.SPACE_BALL_MID_TARGET_ID);
            SetTarget(config.targetOffsetsFar[first + rand.Int(3)], cTeam.SPACE_BALL_FAR_TARGET_ID);
        }
        SetTarget(config.targetOffsetsExtraFar[first + rand.Int(3)], cTeam.SPACE_BALL_EXTRA_FAR_TARGET_ID);

        void SetTarget(v3d offset, byte id)
        {
            team.currentSpaceBallTargets[slot] = offset;
            team.spaceBallTargetIDs[slot++] = id;
        }
    }

    /// <summary>What a place is worth before anybody tries to reach it; none when it is too far, whatever is asked for.</summary>
    private float? Weigh(v3d target, byte distanceId)
    {
        v3d place = Turned(target);
        float distance = v3d.dist(place, from);
        if (distance > config.maxDistance)
            return null;

        float threat = receiver.GetThreatLevel(target);
        float goal = v3d.dist(from, team.spaceBallGoalPos) < 45f
            ? cGameutil.scoreFromArray(v3d.dist(place, team.spaceBallGoalPos), config.goalDist)
            : 0f;
        float kick = cGameutil.scoreFromArray(distance, distanceId switch
        {
            cTeam.SPACE_BALL_CLOSE_TARGET_ID => config.closeTargetBestDistances,
            cTeam.SPACE_BALL_MID_TARGET_ID => config.midTargetBestDistances,
            cTeam.SPACE_BALL_FAR_TARGET_ID => config.farTargetBestDistances,
            _ => config.extraFarTargetBestDistances,
        });
        float turn = v3d.angleTo(receiver.getVelocity(interval), target - receiver.getPosition(interval));
        float average = (Term("Distance Score", config.distWeight, cGameutil.scoreFromArray(distance, config.ballDist))
            + Term("Kick Distance Score", config.kickDistWeight, kick)
            + Term("Distance from goal score", config.goalDistWeight, goal)
            + Term("Threat", config.threatWeight, threat)) * 0.25f;
        float score = 1f;
        cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Average of Factors", average);
        cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Velocity towards goal score",
            cGameutil.scoreFromArray(turn, config.destinationVel), config.velWeight);

        if (from.vx is > -30f and < 25f)
            cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Attack Style",
                1f - config.sideWeight + StyleScore(place.vy) * config.sideWeight);
        cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Flank Mod",
            1f - config.flankWeight + cGameutil.scoreFromArray(place.vy, config.sideBothFlanks) * config.flankWeight);
        if (from.vx > 15f)
        {
            float[] limits = team.spaceBallAttackLimits;
            float intoBox = cGameutil.GetScoreBetweenLimits(place.vx, 15f, limits[0]);
            float pastBox = cGameutil.GetScoreBetweenLimits(place.vx, limits[1], HalfLength);
            float beside = cGameutil.GetScoreBetweenLimits(MathF.Abs(place.vy), limits[2], 17f);
            cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Box goldilocks zone",
                intoBox * (1f - pastBox) * (1f - beside), config.boxWeight);
        }
        if (score > 0f)
            cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Space score", RoomScore(target, distance));
        return score;

        static float Term(string label, float weight, float value) =>
            cPlayerSpecificDecisionData.AddAverageValue(label, cGameutil.ApplyWeight(weight, value));
    }

    private float StyleScore(float across) => team.StateInstructions.attackingstyle.value switch
    {
        Tactics.AttackingStyleBothFlanks => cGameutil.scoreFromArray(across, config.sideBothFlanks),
        Tactics.AttackingStyleLeftFlank => cGameutil.scoreFromArray(across, config.sideLeftFlank),
        Tactics.AttackingStyleRightFlank => cGameutil.scoreFromArray(across, config.sideRightFlank),
        Tactics.AttackingStyleMiddle => cGameutil.scoreFromArray(across, config.sideMiddle),
        _ => 1f,
    };

    private float RoomScore(v3d target, float distance)
    {
        float scale = Math.Clamp(cGameutil.scoreFromArray(distance, config.radiusDistanceBands), 0.2f, 1f);
        float room = team.otherTeam.GetScaledClosePlayerDistanceQuick(target, config.spaceSearchRadius,
            config.multiplePlayerInfluence, -1, true);
        float exclusion = scale * config.spaceSearchExclusion;
        float share = Math.Clamp((room - exclusion) / (scale * config.spaceSearchRadius - exclusion) * 0.6f + 0.4f, 0.4f, 1f);
        return Maths.Pow(share, cGameutil.scoreFromArray(distance, config.spaceImportance));
    }

    /// <summary>Tries the kick: how it is struck, whether the receiver is onside, and who gets there first.</summary>
    private cSpaceBallResult? Play(v3d target, float score)
    {
        bool alongGround = StaysOnGround(target);
        if (StartOf(target, alongGround) is not { } start)
            return null;
        float arrival = start.Time + interval;
        if (team.IsBeyondOffsideLine(receiver, kicker, arrival))
            return null;

        v3d curl = forced?.Curl ?? kicker.getCrossCurl(target, arrival);
        p3d flight = alongGround
            ? kicker.calcKick(target, speed, curl, start.Position, 0f, meConst.BALL_FRICTION,
                meConst.BALL_AIR_FRICTION, true, arrival)
            : kicker.calcKickFromAngle(LoftedAngle, start.Position, target, curl, meConst.BALL_GRAVITY, arrival);
        rivals ??= [.. team.otherTeam.GetPlayersInCircle(target, 30f, interval), receiver];
        team.interceptConfig = new cPlayer.cInterceptPointGenConfig(flight, rivals, cTeam.spaceBallTimestep, 0f,
            [true, true], TeamID.UNDEFINED, false, arrival, 0f);
        cInterceptPointGenResult? first = team.res = kicker.interceptPointGen(team.interceptConfig);
        if (first == null || first.player0 != receiver || first.player1 != null)
        {
            if (alongGround)
                return null;
            score *= (1f - kicker.attributes.longPassing.value) * 0.25f + (1f - kicker.attributes.creativity.value) * 0.25f;
        }
        if (first != null && start.Turn is { } turn)
        {
            turn.receiver = receiver;
            turn.receiverPos = kicker.getBestInterceptPoint(first.ballPoints, first.index0, first.index1,
                cTeam.spaceBallTimestep, out float meetingTime);
            turn.interceptTime = start.Time + meetingTime;
        }
        return new cSpaceBallResult(
            score, target, alongGround ? 0f : LoftedAngle, curl, errorRadius, alongGround,
            start.Turn, start.Control, null, speed, receiver);
    }

    private bool StaysOnGround(v3d target)
    {
        const float always = cTeam.ALONG_GROUND_MIN_DISTANCE, never = cTeam.ALONG_GROUND_MAX_DISTANCE;
        if (forced != null)
            return forced.AlongGround && !forced.Lofted;
        if (config.type == cSpaceballConfig.eConfigType.THROUGH_BALL)
            return true;
        float distance = v3d.dist(Turned(target), from);
        if (distance <= always)
            return true;
        float draw = rand.Float();
        return distance < never && draw >= (distance - always) / (never - always);
    }

    private Start? StartOf(v3d target, bool alongGround)
    {
        v3d ball = match.ball.getPosition(interval);
        if (controlTotal > 0f)
        {
            v3d receiverPlace = receiver.getPosition(interval);
            cActionControl touch = alongGround
                ? kicker.handleKickControl(cAction.Type.SPACE_BALL, receiverPlace,
                    controlInfo, controlTotal, interval, Foot.BOTH, receiver)
                : kicker.handleKickControl(cAction.Type.LONG_BALL, receiverPlace, controlInfo, controlTotal, interval,
                    kicker.longBallChooseFoot(kicker.getPosition(interval), target, interval), receiver);
            float touchTime = kicker.getControlInterceptTime(touch, alongGround ? 1f / 30f : 1f / 15f, interval);
            return touchTime < 0f ? null : new Start(touch.endPosition, touchTime, null, touch);
        }
        if (!alongGround)
            return new Start(ball, 0f, null, null);

        cFootTurnRes? turn =
            kicker.chooseFootAndTurnPass(cAction.Type.SPACE_BALL, ball, target, meConst.KickArc, interval, false);
        if (turn?.turn == null)
            return new Start(ball, 0f, turn, null);
        if (!turn.turn.success || turn.turn.time >= interceptTime)
            return null;
        return new Start(turn.turn.time >= 0.01f ? turn.playerPos + turn.offsetFromBall : ball, turn.turn.time, turn, null);
    }
}
