using static ME.FormationData.TacticalPos;

namespace ME;

/// <summary>The ball into space: places ahead of a team-mate that he reaches before anybody else.</summary>
public partial class cTeam
{
    private const float LoftedAngle = 0.6283185f;
    private const int TargetsPerMan = 5;

    /// <summary>One decision, shared by the steps of its search.</summary>
    private readonly record struct SpaceBallSearch(
        cPlayer Kicker, cSpaceballConfig.DecisionConfig Config, cSpaceballConfig.ForceOutcome? Forced,
        cPlayer.cControlInfo? ControlInfo,
        float ControlTotal, float InterceptTime, float Interval, cRange Speed, v3d From, float ErrorRadius);

    /// <summary>How the ball leaves the foot: the turn or touch before the kick, where from and when.</summary>
    private readonly record struct SpaceBallStart(v3d Position, float Time, cFootTurnRes? Turn, cActionControl? Control);

    /// <summary>Every kick that beats the ones before it, so the last is the best.</summary>
    public List<cSpaceBallResult> spaceBallScore(
        cPlayer kicker, float threshold, cDecisionData? decisionData, cPlayer.cControlInfo? controlInfo,
        cSpaceballConfig.DecisionConfig config, float interceptTime, float interval,
        cSpaceballConfig.ForceOutcome? forceOutcome = null)
    {
        spaceBallPlayers.Clear();
        cKick speeds = soccerEngine.matchSetup.kick;
        var search = new SpaceBallSearch(
            kicker, config, forceOutcome, controlInfo, kicker.getKickControlTotal(controlInfo, interval), interceptTime, interval,
            soccerEngine.rand.Float() < 0.33f ? speeds.pass : speeds.place,
            v3d.pitchPos(goalDirection, kicker.getPosition(interval), true),
            cPlayer.GetErrorRadius(kicker.attributes.longPassing.value, 1f));

        foreach (var (_, receiver) in teamPos)
        {
            bool behind = receiver.startPosition.vx * goalDirection < kicker.startPosition.vx * goalDirection - 7f;
            if (receiver == kicker || receiver.teamPos == 1 || behind)
                continue;
            v3d meeting = v3d.Lerp(
                receiver.receiveBallPos(kicker.getPosition(interval), search.Speed.min, search.Speed.max, interval),
                receiver.startPosition, 0.8f);
            if (forceOutcome == null && !HasRoomAhead(receiver, meeting, config))
                continue;
            ScoreTargets(search, receiver, v3d.pitchPos(goalDirection, meeting, true), ref threshold);
        }
        return spaceBallPlayers;
    }

    public void SetSpaceBallInterceptSpeeds()
    {
        foreach (var (_, player) in teamPos)
            player.maxInterceptSpeed = player.InterceptMaxSpeed();
    }

    private bool HasRoomAhead(cPlayer receiver, v3d meeting, cSpaceballConfig.DecisionConfig config)
    {
        if (receiver.currentTacticalPos is DM or MC
            && otherTeam.GetPlayersInCircleQuick(meeting, config.midfieldSpaceRequired, -1, true).Count > 0)
            return false;
        var ahead = new v3d(config.spaceSearchAheadDistance * goalDirection, 0f, 0f);
        float room = otherTeam.GetScaledClosePlayerDistanceQuick(
            meeting + ahead, config.spaceSearchAheadDistance, config.multiplePlayerInfluence, -1, true);
        return Clamp01((room - 2f) / (config.spaceSearchAheadDistance - 2f)) >= 0.2f;
    }

    private void ScoreTargets(SpaceBallSearch search, cPlayer receiver, v3d meeting, ref float threshold)
    {
        if (search.Forced == null)
            ChooseTargetOffsets(search, receiver, meeting);
        else
            ShowForcedRun(search.Forced, receiver.getPosition(search.Interval));
        int targets = search.Forced?.Targets.Count ?? TargetsPerMan;
        List<cPlayer>? rivals = null;
        for (int slot = 0; slot < targets; slot++)
        {
            v3d target = search.Forced == null
                ? v3d.pitchPos(goalDirection, match.clampToPitch(meeting + currentSpaceBallTargets[slot], 5f), true)
                : search.Forced.Targets[slot];
            if (search.Forced != null)
                ShowForcedTarget(target);
            cDecisionData.Current?.ConsiderSpaceBall(search.Kicker.getPosition(search.Interval), receiver, target);
            float? score = ScoreTarget(search, receiver, target,
                search.Forced == null ? spaceBallTargetIDs[slot] : SPACE_BALL_MID_TARGET_ID);
            cSpaceBallResult? found = score > threshold
                ? PlaySpaceBall(search, receiver, target, score.Value, ref rivals)
                : null;
            cDecisionData.Current?.EndSpaceBall(score ?? 0f, found);
            if (found == null)
                continue;
            found.debugSelectedAction = $"Spaceball {receiver.playerNum} {slot}";
            spaceBallPlayers.Add(found);
            threshold = found.score;
        }
    }

    /// <summary>Near, middle and far places by how far up the receiver is; one of each three by chance.</summary>
    private void ChooseTargetOffsets(SpaceBallSearch search, cPlayer receiver, v3d meeting)
    {
        cSpaceballConfig.DecisionConfig config = search.Config;
        DeterministicRandom rand = soccerEngine.rand;
        float along = receiver.getPosition(search.Interval).vx * goalDirection;
        int first = 3 * (int)MathF.Floor(Math.Clamp(cGameutil.scoreFromArray(along, config.offsetBands), 0f, 2f));
        int slot = 0;
        if (meeting.vx > 25f)
        {
            for (int i = 0; i < 3; i++)
                SetTarget(ref slot, config.targetOffsetsClose[first + i], SPACE_BALL_CLOSE_TARGET_ID);
        }
        else if (meeting.vx > 15f)
        {
            SetTarget(ref slot, config.targetOffsetsClose[first], SPACE_BALL_CLOSE_TARGET_ID);
            SetTarget(ref slot, config.targetOffsetsClose[first + 1 + rand.Int(2)], SPACE_BALL_CLOSE_TARGET_ID);
            SetTarget(ref slot, config.targetOffsetsMid[first + rand.Int(3)], SPACE_BALL_MID_TARGET_ID);
        }
        else
        {
            SetTarget(ref slot, config.targetOffsetsClose[first + rand.Int(3)], SPACE_BALL_CLOSE_TARGET_ID);
            SetTarget(ref slot, config.targetOffsetsMid[first + rand.Int(3)], SPACE_BALL_MID_TARGET_ID);
            SetTarget(ref slot, config.targetOffsetsFar[first + rand.Int(3)], SPACE_BALL_FAR_TARGET_ID);
        }
        SetTarget(ref slot, config.targetOffsetsExtraFar[first + rand.Int(3)], SPACE_BALL_EXTRA_FAR_TARGET_ID);
    }

    private void SetTarget(ref int slot, v3d offset, byte id)
    {
        currentSpaceBallTargets[slot] = offset;
        spaceBallTargetIDs[slot++] = id;
    }

    /// <summary>What a place is worth before anybody tries to reach it; none when it is too far, whatever is asked for.</summary>
    private float? ScoreTarget(SpaceBallSearch search, cPlayer receiver, v3d target, byte distanceId)
    {
        cSpaceballConfig.DecisionConfig config = search.Config;
        v3d place = v3d.pitchPos(goalDirection, target, true);
        float distance = v3d.dist(place, search.From);
        if (distance > config.maxDistance)
            return null;

        float threat = receiver.GetThreatLevel(target);
        float goal = v3d.dist(search.From, spaceBallGoalPos) < 45f
            ? cGameutil.scoreFromArray(v3d.dist(place, spaceBallGoalPos), config.goalDist)
            : 0f;
        float kick = cGameutil.scoreFromArray(distance, distanceId switch
        {
            SPACE_BALL_CLOSE_TARGET_ID => config.closeTargetBestDistances,
            SPACE_BALL_MID_TARGET_ID => config.midTargetBestDistances,
            SPACE_BALL_FAR_TARGET_ID => config.farTargetBestDistances,
            _ => config.extraFarTargetBestDistances,
        });
        float turn = v3d.angleTo(receiver.getVelocity(search.Interval), target - receiver.getPosition(search.Interval));
        float average = (Term("Distance Score", config.distWeight, cGameutil.scoreFromArray(distance, config.ballDist))
            + Term("Kick Distance Score", config.kickDistWeight, kick)
            + Term("Distance from goal score", config.goalDistWeight, goal)
            + Term("Threat", config.threatWeight, threat)) * 0.25f;
        float score = 1f;
        cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Average of Factors", average);
        cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Velocity towards goal score",
            cGameutil.scoreFromArray(turn, config.destinationVel), config.velWeight);

        if (search.From.vx is > -30f and < 25f)
            cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Attack Style",
                1f - config.sideWeight + StyleScore(config, place.vy) * config.sideWeight);
        cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Flank Mod",
            1f - config.flankWeight + cGameutil.scoreFromArray(place.vy, config.sideBothFlanks) * config.flankWeight);
        if (search.From.vx > 15f)
        {
            float intoBox = cGameutil.GetScoreBetweenLimits(place.vx, 15f, spaceBallAttackLimits[0]);
            float pastBox = cGameutil.GetScoreBetweenLimits(place.vx, spaceBallAttackLimits[1], 45f);
            float beside = cGameutil.GetScoreBetweenLimits(MathF.Abs(place.vy), spaceBallAttackLimits[2], 17f);
            cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Box goldilocks zone",
                intoBox * (1f - pastBox) * (1f - beside), config.boxWeight);
        }
        if (score > 0f)
            cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Space score", RoomScore(config, target, distance));
        return score;

        static float Term(string label, float weight, float value) =>
            cPlayerSpecificDecisionData.AddAverageValue(label, cGameutil.ApplyWeight(weight, value));
    }

    private float StyleScore(cSpaceballConfig.DecisionConfig config, float across) =>
        StateInstructions.attackingstyle.value switch
    {
        2 => cGameutil.scoreFromArray(across, config.sideBothFlanks),
        3 => cGameutil.scoreFromArray(across, config.sideLeftFlank),
        4 => cGameutil.scoreFromArray(across, config.sideRightFlank),
        5 => cGameutil.scoreFromArray(across, config.sideMiddle),
        _ => 1f,
    };

    private float RoomScore(cSpaceballConfig.DecisionConfig config, v3d target, float distance)
    {
        float scale = Math.Clamp(cGameutil.scoreFromArray(distance, config.radiusDistanceBands), 0.2f, 1f);
        float room = otherTeam.GetScaledClosePlayerDistanceQuick(target, config.spaceSearchRadius,
            config.multiplePlayerInfluence, -1, true);
        float exclusion = scale * config.spaceSearchExclusion;
        float share = Math.Clamp((room - exclusion) / (scale * config.spaceSearchRadius - exclusion) * 0.6f + 0.4f, 0.4f, 1f);
        return Maths.Pow(share, cGameutil.scoreFromArray(distance, config.spaceImportance));
    }

    /// <summary>Tries the kick: how it is struck, whether the receiver is onside, and who gets there first.</summary>
    /// <param name="rivals">Found for the first place that is tried, and good for the receiver's others.</param>
    private cSpaceBallResult? PlaySpaceBall(SpaceBallSearch search, cPlayer receiver, v3d target, float score,
        ref List<cPlayer>? rivals)
    {
        cPlayer kicker = search.Kicker;
        bool alongGround = StaysOnGround(search, target);
        if (StartOfSpaceBall(search, receiver, target, alongGround) is not { } start)
            return null;
        float arrival = start.Time + search.Interval;
        if (IsBeyondOffsideLine(receiver, kicker, arrival))
            return null;

        v3d curl = search.Forced?.Curl ?? kicker.getCrossCurl(target, arrival);
        p3d flight = alongGround
            ? kicker.calcKick(target, search.Speed, curl, start.Position, 0f, meConst.BALL_FRICTION,
                meConst.BALL_AIR_FRICTION, true, arrival)
            : kicker.calcKickFromAngle(LoftedAngle, start.Position, target, curl, meConst.BALL_GRAVITY, arrival);
        rivals ??= [.. otherTeam.GetPlayersInCircle(target, 30f, search.Interval), receiver];
        interceptConfig = new cPlayer.cInterceptPointGenConfig(flight, rivals, spaceBallTimestep, 0f,
            [true, true], TeamID.UNDEFINED, false, arrival, 0f);
        res = kicker.interceptPointGen(interceptConfig);
        if (res == null || res.player0 != receiver || res.player1 != null)
        {
            if (alongGround)
                return null;
            score *= (1f - kicker.attributes.longPassing.value) * 0.25f + (1f - kicker.attributes.creativity.value) * 0.25f;
        }
        if (res != null && start.Turn is { } turn)
        {
            turn.receiver = receiver;
            turn.receiverPos = kicker.getBestInterceptPoint(res.ballPoints, res.index0, res.index1,
                spaceBallTimestep, out float meetingTime);
            turn.interceptTime = start.Time + meetingTime;
        }
        return new cSpaceBallResult(
            score, target, alongGround ? 0f : LoftedAngle, curl, search.ErrorRadius, alongGround,
            start.Turn, start.Control, null, search.Speed, receiver);
    }

    private bool StaysOnGround(SpaceBallSearch search, v3d target)
    {
        if (search.Forced != null)
            return search.Forced.AlongGround && !search.Forced.Lofted;
        if (search.Config.type == cSpaceballConfig.eConfigType.THROUGH_BALL)
            return true;
        float distance = v3d.dist(v3d.pitchPos(goalDirection, target, true), search.From);
        if (distance <= ALONG_GROUND_MIN_DISTANCE)
            return true;
        float draw = soccerEngine.rand.Float();
        bool lofted = distance >= ALONG_GROUND_MAX_DISTANCE
            || draw < (distance - ALONG_GROUND_MIN_DISTANCE) / (ALONG_GROUND_MAX_DISTANCE - ALONG_GROUND_MIN_DISTANCE);
        return !lofted;
    }

    private SpaceBallStart? StartOfSpaceBall(SpaceBallSearch search, cPlayer receiver, v3d target, bool alongGround)
    {
        cPlayer kicker = search.Kicker;
        v3d ball = match.ball.getPosition(search.Interval);
        if (search.ControlTotal > 0f)
        {
            cActionControl touch = alongGround
                ? kicker.handleKickControl(cAction.Type.SPACE_BALL, receiver.getPosition(search.Interval),
                    search.ControlInfo, search.ControlTotal, search.Interval, Foot.BOTH, receiver)
                : kicker.handleKickControl(
                    cAction.Type.LONG_BALL, receiver.getPosition(search.Interval), search.ControlInfo,
                    search.ControlTotal, search.Interval,
                    kicker.longBallChooseFoot(kicker.getPosition(search.Interval), target, search.Interval), receiver);
            float touchTime = kicker.getControlInterceptTime(touch, alongGround ? 1f / 30f : 1f / 15f, search.Interval);
            return touchTime < 0f ? null : new SpaceBallStart(touch.endPosition, touchTime, null, touch);
        }
        if (!alongGround)
            return new SpaceBallStart(ball, 0f, null, null);

        cFootTurnRes? turn = kicker.chooseFootAndTurnPass(cAction.Type.SPACE_BALL, ball, target,
            meConst.KickArc, search.Interval, false);
        if (turn?.turn == null)
            return new SpaceBallStart(ball, 0f, turn, null);
        if (!turn.turn.success || turn.turn.time >= search.InterceptTime)
            return null;
        return new SpaceBallStart(turn.turn.time >= 0.01f ? turn.playerPos + turn.offsetFromBall : ball,
            turn.turn.time, turn, null);
    }
}
