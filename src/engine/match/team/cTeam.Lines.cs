/*
 * Sets the edges of a side's block, along with its squeeze, push and trackback values, and writes
 * them to the shared formationReport. DepthOf turns pitch x into distance from the own goal line.
 * Attack and defence each have a method for back line, front line and width, and many values blend
 * from the previous shape by a weight taken from StateLength. SetPieceLine and PlaceBand override
 * the usual sums at restarts. The front line reads the other team's back line as it stands at the
 * call, so the order of the sides matters. The two Build methods run the off-ball decisions, with
 * pressing and marking in defence.
 */
namespace ME;

/// <summary>
/// Where a side's block begins and ends. The lines move towards their targets at rates tied to the length of the
/// state, so a shape never jumps. Depths count from the side's own goal line.
/// </summary>
public partial class cTeam
{
    private const int ShortKick = 0;
    private const int MidKick = 1;

    /// <summary>
    /// Seconds until the next state. Zero gives a blend weight of zero, so eased values stay put.
    /// </summary>
    private float StateLength => match.nextStateTime - match.time;

    private int SetPieceKickType => match.nextEngineStateInfo?.GetInt("kickType", ShortKick) ?? ShortKick;

    public void AttackingBackline(v3d ballPos, bool showDebug = false)
    {
        cFormation.FormationReport report = formationReport;
        formationBallX = ballPos.vx;
        // A restart depth is taken at once, without easing, and the return leaves squeeze, push
        // and trackback as they were.
        if (SetPieceLine([17f, 25f, 35f], [17f, 30f, 35f]) is { } line)
        {
            report.formationEdges.backline = line;
            return;
        }

        float area = soccerEngine.matchSetup.dimensions.penaltyarea.x;
        float ball = DepthOf(ballPos);
        float interval = StateLength;
        float behindBall = prevFormationFromX + 5f;
        // How far the ball has come into the previous block, from 5 ahead of its back line to 70%
        // of its length. A block from 20 to 50 gives 25 to 41, so a ball at 33 scores 0.5.
        float ballInBlock =
            Share(ball - behindBall, prevFormationToX - behindBall + (prevFormationToX - prevFormationFromX) * -0.3f);
        // This is 0 up to the area's depth, which makes the target the ball's own depth, but at
        // least 5. Beyond it the target climbs to 43; 22.5 past the area gives about 0.41 of the
        // way.
        float forward = Clamp01(Maths.Pow(Clamp01((ball - area) / 45f), 1.3f));
        float start = ball < area ? MathF.Max(ball, 5f) : area;
        float end = ball < area ? area : 43f;
        float target = start + (end - start) * forward;
        // With the ball behind the block the weight is 0 and the line holds. With the ball at 40
        // and fully in the block, 1.5 seconds cover half the way.
        report.formationEdges.backline =
            Lerp(prevFormationFromX, target, ballInBlock * Clamp01(interval / (ball > 30f ? 3f : 6f)));
        if (showDebug)
            ShowBackline(prevFormationFromX, prevFormationToX, ball, target);

        report.defendersSprint = false;
        // Both squeezes blend from their own last value, so each call releases more; the floors
        // keep that going when the ball is behind the block.
        report.defensiveSqueeze = Lerp(report.defensiveSqueeze, 0f, MathF.Max(ballInBlock, 0.5f) * Clamp01(interval / 5f));
        report.midfieldSqueeze = Lerp(report.midfieldSqueeze, 0f, MathF.Max(ballInBlock, 0.3f) * Clamp01(interval * 0.5f));
        (float furthest, float nearest) = StateInstructions.mentality.value switch
        {
            Tactics.MentalityVeryDef => (63.5f, -17.5f),
            Tactics.MentalityDef => (63.5f, -20f),
            Tactics.MentalityAtt => (61f, -25f),
            Tactics.MentalityVeryAtt => (58.5f, -27.5f),
            _ => (63.5f, -22.5f),
        };
        // Places the previous front edge, measured from halfway, between nearest and furthest. By
        // default an edge on halfway gives 22.5 / 86, about 0.26.
        report.forwardPush = Clamp01((prevFormationToX - HalfLength - nearest) / (furthest - nearest));
        report.forwardsTrackback = Lerp(report.forwardsTrackback, 0f, Clamp01(interval / 0.1f));
    }

    public void DefendingFrontline(v3d ballPos)
    {
        float ball = DepthOf(ballPos);
        float score = cGameutil.GetScoreBetweenLimits(ball, 26.5f, 30f, 58.5f);
        // A positive score shrinks the gap from 7 to as little as 1, a negative one stretches it
        // to at most 12.
        frontLineDistance = score > 0f ? 7f - 6f * MathF.Min(score, 1f) : 7f + 5f * MathF.Min(-score, 1f);
        formationReport.midfieldPush = Lerp(formationReport.midfieldPush, 0f, Clamp01(StateLength));
        // Subtracting from 90 turns the opponents' back line into this side's depth: theirs at 30
        // is 60 here. The gap is taken from that or from the ball, whichever is further upfield.
        formationReport.formationEdges.frontline = MathF.Max(ball, 90f - otherTeam.formationReport.formationEdges.backline)
            - frontLineDistance;
    }

    public void AttackingFrontline(v3d ballPos)
    {
        float ball = DepthOf(ballPos);
        bool keeperRestart = match.currentSetPiece is eFormationSetPiece.KEEPER_KICK or eFormationSetPiece.GOAL_KICK;
        // The gap starts at 2, or 5 when the keeper restarts. A score of 1 closes it; a negative
        // score adds up to 3.
        frontLineDistance = keeperRestart ? 5f : 2f;
        float score = cGameutil.GetScoreBetweenLimits(ball, 16.5f, 35f, 68.5f);
        if (score > 0f)
            frontLineDistance *= 1f - Clamp01(score);
        else
            frontLineDistance += 3f * MathF.Min(-score, 1f);

        float front = MathF.Max(ball, 90f - otherTeam.formationReport.formationEdges.backline);
        float push = cGameutil.GetScoreBetweenLimits(front, 55f, 75.5f);
        formationReport.midfieldPush = Lerp(formationReport.midfieldPush, push, Clamp01(StateLength / 5f));
        formationReport.formationEdges.frontline = front - frontLineDistance;
    }

    public void DefendingBackline(v3d ballPos, bool showDebug = false)
    {
        cFormation.FormationReport report = formationReport;
        if (SetPieceLine([43f, 33f, 20.5f], [43f, 36f, 28f]) is { } line)
        {
            report.formationEdges.backline = line;
            return;
        }

        float ball = DepthOf(ballPos);
        // The shift counts for target, timing, squeeze and trackback, while the goal-side count
        // keeps the true ball position.
        if (match.currentSetPiece == eFormationSetPiece.THROW_IN)
            ball -= 5f;
        int goalSide = DefendersGoalSideOf(ballPos);
        float target = BacklineTarget(ball, goalSide);
        report.formationEdges.backline = Lerp(prevFormationFromX, target, StateLength / BacklineRate(ball, target));
        if (showDebug)
            ShowBackline(prevFormationFromX, prevFormationToX, ball, target);

        report.defendersSprint = goalSide < 2;
        // Fewer than two defenders goal-side means full squeeze. Otherwise it fades from 1 at ball
        // depth 10 to 0 at 48, with 0.5 at 29.
        report.defensiveSqueeze = goalSide < 2 ? 1f : 1f - Clamp01((ball - 10f) / 38f);
        // Halfway between the new back line and 16.5, so the line must be set first. A line at 30
        // gives limits of 23.25 and 50.75.
        float squeezeStart = MathF.Max(report.formationEdges.backline, 16.5f) * 0.5f + 8.25f;
        float released = cGameutil.GetScoreBetweenLimits(ball, squeezeStart, squeezeStart + 22.5f + 5f);
        report.midfieldSqueeze = (1f - Clamp01(released)) * 0.5f + report.defensiveSqueeze * 0.5f;

        (float range, float start) = StateInstructions.mentality.value switch
        {
            Tactics.MentalityVeryDef => (28.5f, 5f),
            Tactics.MentalityDef => (28.5f, 2.5f),
            Tactics.MentalityAtt => (26f, -2.5f),
            Tactics.MentalityVeryAtt => (23.5f, -5f),
            _ => (28.5f, 0f),
        };
        // By default the push grows from 0 with the previous front edge on halfway to 1 at 28.5
        // past it; attacking mentalities start earlier and fill sooner.
        report.forwardPush = Clamp01((prevFormationToX - HalfLength - start) / range);
        report.forwardsTrackback = Clamp01((HalfLength - ball) / 18.5f);
    }

    public void AttackingWidth(v3d ballPos)
    {
        float margin = (WidthMargin + 9f) * 0.5f;
        float across = Math.Clamp(ballPos.vy * goalDirection / 27f, -1f, 1f);
        PlaceBand(margin, across, 0.7f, out across);
        formationReport.midfieldSway = across;
    }

    public void DefendingWidth(v3d ballPos)
    {
        float margin = WidthMargin + 8f;
        float across = Math.Clamp(ballPos.vy * goalDirection / 25.15f, -1f, 1f);
        PlaceBand(margin, across, 0.5f, out _);
        formationReport.midfieldSway = Lerp(formationReport.midfieldSway, 0f, Clamp01(StateLength * 0.5f));
    }

    public void GenerateThreatLevels()
    {
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            player.startThreat = player.GetThreatLevel(player.startPosition);
            player.endThreat = player.GetThreatLevel(player.stateEndPosition);
            player.threat = MathF.Max(player.startThreat, player.endThreat);
        }
    }

    public void BuildAttackingPlan(cFormation.cFormationParams formationParams)
    {
        for (int i = 0; i < quickTeamLength; i++)
        {
            if (quickTeamPos[i].makeNewDecision)
                quickTeamPos[i].SelectOffBallDecision(formationParams.time);
        }
        // Runs after the decisions, because StayOnside trims only players whose formationAction is
        // NONE at that moment.
        StayOnside(formationParams.ballPos);
    }

    public void BuildDefensivePlan(cFormation.cFormationParams formationParams)
    {
        for (int i = 0; i < quickTeamLength; i++)
            quickTeamPos[i].SelectOffBallDecision(formationParams.time);
        for (int i = 0; i < otherTeam.quickTeamLength; i++)
            otherTeam.quickTeamPos[i].DetermineMarkingPriority(formationParams.time);

        SeController scene = SeController.instance;
        // The presser is chosen before StayGoalside, which passes over players on PRESSURE_POB. At
        // a set piece pressuringPlayer keeps its earlier value.
        if (scene.debugPressurePOBEnabled && match.currentSetPiece == eFormationSetPiece.NONE)
            pressuringPlayer = PressurePlayerOnball(null, null, true, null);
        if (scene.debugMarkingEnabled)
            StayGoalside();
        if (SwipeKickInputController.Instance.TackleInputs.ShouldWePressureDueToInput(homeAway))
            PressurePlayerOnball(null, null, false, pressuringPlayer);
        KeeperCharge(formationParams.ballPos);
    }

    /// <summary>The line at a keeper's kick or a goal kick, by short, mid and long; none in open play.</summary>
    private float? SetPieceLine(ReadOnlySpan<float> keeperKick, ReadOnlySpan<float> goalKick)
    {
        // Clamping keeps the index inside the three-value spans, whatever number the state info
        // holds.
        int kickType = Math.Clamp(SetPieceKickType, 0, 2);
        return match.currentSetPiece switch
        {
            eFormationSetPiece.KEEPER_KICK => keeperKick[kickType],
            eFormationSetPiece.GOAL_KICK => goalKick[kickType],
            _ => null,
        };
    }

    private float DepthOf(v3d position) => position.vx * goalDirection + HalfLength;

    private int DefendersGoalSideOf(v3d ballPos)
    {
        int count = 0;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            // Judged from where the player starts the state; he must be more than 2 deeper than
            // the ball, so level defenders do not count.
            if (IsOneOf(player, cFormationConstants.POS_DC_DLR_DM_DMLR)
                && player.startPosition.vx * goalDirection + 2f < ballPos.vx * goalDirection)
                count++;
        }
        return count;
    }

    private float BacklineTarget(float ball, int goalSide)
    {
        // Exposed means a ball below 21.5, or below 50 with at most one defender goal-side. The
        // target then builds from 5 behind the ball, with a floor of 5: a ball at 12 gives 7.
        bool exposed = ball - 5f < 16.5f || (ball < 50f && goalSide <= 1);
        float low = exposed ? MathF.Max(ball - 5f, 5f) : 16.5f;
        float high = exposed ? 16.5f : 43f;
        FormationParameters tuning = FormationParameters.instance;
        (float start, float scale) = StateInstructions.backline.value switch
        {
            Tactics.BacklineDeep => (tuning.def_back_start_deep, tuning.def_back_scale_deep),
            Tactics.BacklineVeryHigh => (tuning.def_back_start_high, tuning.def_back_scale_high),
            _ => (tuning.def_back_start, tuning.def_back_scale),
        };
        float forward = Clamp01(Maths.Pow(Clamp01((ball - 16.5f - start) / (30f - scale)), tuning.def_back_pow));
        return low + (high - low) * forward;
    }

    /// <summary>Seconds that the back line takes to its target.</summary>
    private float BacklineRate(float ball, float target)
    {
        FormationParameters tuning = FormationParameters.instance;
        float behindBall = prevFormationFromX + 5f;
        float ballInBlock = MathF.Min(Share(ball - behindBall, prevFormationToX - behindBall), 0.8f);
        // Moving up and dropping back have separate timings. The caller divides by the result, so
        // a larger value means a slower line and zero must not occur.
        if (prevFormationFromX < target)
            return tuning.def_back_smooth_base_push + ballInBlock * tuning.def_back_smooth_relative_push;
        float behind = ball < prevFormationFromX ? MathF.Min((prevFormationFromX - ball) / tuning.def_back_behind_dist, 1f) : 0f;
        return Lerp(tuning.def_back_smooth_base + ballInBlock * tuning.def_back_smooth_relative,
            tuning.def_back_behind_smooth, behind);
    }

    private float WidthMargin => StateInstructions.width.value switch
    {
        Tactics.WidthNarrow => 10f,
        Tactics.WidthWide => 0f,
        _ => 5f,
    };

    private void PlaceBand(float margin, float across, float follow, out float sway)
    {
        switch (match.currentSetPiece)
        {
            case eFormationSetPiece.THROW_IN:
                margin = 0f;
                follow = 0.99f;
                break;
            case eFormationSetPiece.KEEPER_KICK when SetPieceKickType is ShortKick or MidKick:
                margin = SetPieceKickType == ShortKick ? 5f : 12f;
                across = 0f;
                break;
            case eFormationSetPiece.GOAL_KICK when SetPieceKickType == ShortKick:
                margin = 5f;
                across = 0f;
                break;
        }
        // As across stays within 1 and follow below 1, the slide cannot exceed margin and both
        // edges stay between 0 and 64. Margin 13, follow 0.5 and across 1 give 19.5 and 57.5.
        float slide = follow * margin * across;
        formationReport.formationEdges.wideR = margin + slide;
        formationReport.formationEdges.wideL = 64f - margin + slide;
        sway = across;
    }

    /// <summary>
    /// A part of a length between 0 and 1. A block pressed flat has no length: the ball is then before or behind it.
    /// </summary>
    private static float Share(float part, float length)
    {
        // Also catches negative lengths, which AttackingBackline passes for a block shorter than
        // about 7.1.
        if (length <= 0.001f)
            return part > 0f ? 1f : 0f;
        return Clamp01(part / length);
    }

    private static float Clamp01(float value) => Math.Clamp(value, 0f, 1f);
}
