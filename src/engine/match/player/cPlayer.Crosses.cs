/*
 * Turns crosses, long balls and passes into space into plans, and later plays them. Each of the
 * three score methods takes a candidate from a search, builds a plan in which a touch or turn may
 * come before the kick, completes the decision result with a score and offers that score to the
 * shared plan data. longBall and spaceBall take the finished kick actions, copy them into a
 * LongKickConfig for longKick and pass the outcome to longBallAftermath. The random draws come
 * from the engine's one generator, so adding, removing or reordering a draw changes all that
 * follow.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Crosses, long balls and passes into space: packs what the side's searches find into plans, and plays them.</summary>
public partial class cPlayer
{
    private const float CrossingWidth = 16;
    private const float QuarterLine = 22.5f;
    private const float LongestSearch = 55;

    public void getCrossScore(cDecisionResult decisionResult, int shotType, cPlanData planData,
        cControlInfo? controlInfo, float interceptTime, float interval)
    {
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack)
            return;
        v3d from = getPosition(interval);
        DeterministicRandom rand = soccerEngine.rand;
        cDecisionData? explained = cDecisionData.Begin(decisionResult);
        // Multiplying by the goal direction makes forward positive for both sides: x = -30 with
        // direction -1 counts as 30 and lies beyond a line at 22.5. The width is compared as an
        // absolute value, so both wings count. When the first check fails the second is not run,
        // and so is not added to the decision data.
        if (!cDecisionData.AddPitchPosCheck(from.vx * team.goalDirection, cDecisionOperator.GREATER_THAN, CrossingLine(),
                cDecisionAxis.X, description: "Further up the pitch than this line will count as a cross.",
                decisionData: explained)
            || !cDecisionData.AddPitchPosCheck(from.vy, cDecisionOperator.GREATER_THAN, CrossingWidth,
                cDecisionAxis.Y, absoluteValue: true, "Wider than this line will count as a cross.", explained))
            return;
        v3d aim = match.GetButtonCrossPosition(this, 0.2f + 0.5f * rand.Float(), interval);
        if (crossBall(aim, null, interval) is not { } plan
            || plan.findLastActionOfType(cAction.Type.LONG_BALL) is not cActionLongball cross)
            return;

        // BOTH names no foot to kick with, so one is chosen from where he stands and where the
        // cross is going.
        Foot foot = preferredFoot == Foot.BOTH
            ? chooseFoot(cAction.Type.LONG_BALL, from, cross.passPos, interval)
            : preferredFoot;
        float controlTotal = getKickControlTotal(controlInfo, interval);
        cActionControl? touch = null;
        if (controlTotal > 0)
        {
            // The touch is worked out before it is known whether the cross is shortened, so it is
            // built for the full target.
            touch = handleKickControl(cAction.Type.LONG_BALL, cross.passPos, controlInfo, controlTotal, interval, foot, null);
            // A negative time means that the touch gives no usable meeting with the ball, and the
            // cross is dropped without a score.
            if (getControlInterceptTime(touch, 1f / 15, interval) < 0)
                return;
        }

        plan.debugSelectedAction = "Cross";
        cDebugMatch.breakAt("Cross");
        // About one cross in four with a target nearer than 30 is played low and short: a target
        // 25 away moves to 15 along the same line. The draw stands first in the condition, so it
        // is spent whatever the distance.
        if (rand.Float() < 0.25f && v3d.dist(cross.passPos, from) < 30)
        {
            cross.angle = 10 * Degree;
            cross.passPos = from + (cross.passPos - from) * 0.6f;
        }
        cross.foot = foot;
        // The touch goes to the front because the plan's first action is the one shown and played
        // before the kick.
        if (touch != null)
            plan.actions.Insert(0, touch);
        // The weight that crossBall gave serves as the score, and the same number goes to the
        // result and to the plan data so that both rank the cross alike.
        Complete(decisionResult, plan, cross.crossWeight);
        planData.Offer(cross.crossWeight, cPlanData.eHighestScorer.CROSS);
    }

    public bool getLongBallScore(cDecisionResult decisionResult, int shotType, cPlanData planData,
        cControlInfo? controlInfo, float interceptTime, float interval)
    {
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack)
            return false;
        decisionResult.SetAsConsidered();
        cDecisionData? explained = cDecisionData.Begin(decisionResult);
        ESI? found = team.longBallScore(this, shotType, controlInfo, interceptTime, interval);
        // The search hands its findings back by key. Without a player among them there is no long
        // ball, and the result is rejected with a reason.
        if (found?.Get<cPlayer>("player") is not { } receiver)
        {
            decisionResult.Reject("Long ball has no valid results.");
            return false;
        }
        explained?.MarkBest(receiver);

        // Aims at where the receiver will be 0.6 s after the kick's interval, then moves the point
        // forward if there is room.
        v3d target = LeadIntoSpace(receiver.getPosition(interval + 0.6f));
        cFootTurnRes? turn = found.Get<cFootTurnRes>("footTurn");
        if (turn != null)
        {
            turn.receiver = receiver;
            turn.receiverPos = target;
            // The receiver is met 0.6 s after the turn ends: a turn of 0.5 s gives 1.1, and no
            // turn gives 0.6.
            turn.interceptTime = (turn.turn?.time ?? 0) + 0.6f;
        }
        var setup = new KickSetup { control = found.Get<cActionControl>("actionControl"), turn = turn };
        cPlan plan = setup.Plan(subPlan.LONG_BALL);
        plan.debugSelectedAction = "Longball " + receiver.playerNum;
        // The kick is added after whatever the setup has put into the plan; control looks for the
        // receiver in the last action.
        plan.actions.Add(new cActionLongball(target, found.GetFloat("errorRadius"))
        {
            playerKickPos = KickPosition(turn),
            curl = getCrossCurl(target, interval),
            distLimit = LongestSearch,
            receiver = receiver,
            foot = (Foot)found.GetInt("foot"),
        });
        float score = found.GetFloat("score");
        Complete(decisionResult, plan, score);
        planData.Offer(score, cPlanData.eHighestScorer.LONG_BALL);
        return true;
    }

    /// <summary>The best pass into space, or through ball, by the configuration.</summary>
    public void getSpaceBallScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo,
        cSpaceballConfig.DecisionConfig config,
        float interceptTime, float interval, cSpaceballConfig.ForceOutcome? forceOutcome)
    {
        // A forced outcome overrides the side's restriction to dribbling or attacking; without one
        // the method leaves before the result is marked as considered.
        if (forceOutcome == null && (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack))
            return;
        decisionResult.SetAsConsidered();
        cSpaceBallResult? best = null;
        cDecisionData? explained = cDecisionData.Begin(decisionResult);
        // The search scores places from 0 to 1; the other plans' scores have their weights in them.
        float threshold = planData.MinimumValidScore / MathF.Max(config.weight.value, 1);
        foreach (cSpaceBallResult found in team.spaceBallScore(this, threshold, null, controlInfo,
            config, interceptTime, interval, forceOutcome))
        {
            // Only a strictly higher score replaces the best, so the first of two equal finds is
            // kept.
            if (best == null || found.score > best.score)
                best = found;
        }
        explained?.MarkBest(null, best);
        if (best == null)
        {
            decisionResult.Reject("No valid spaceballs available");
            return;
        }

        var setup = new KickSetup { control = best.actionControl, turn = best.footTurn };
        cPlan plan = setup.Plan(subPlan.SPACE_BALL);
        plan.debugSelectedAction = best.debugSelectedAction ?? "";
        var kick = new cActionSpaceball(best.target, KickPosition(best.footTurn), best.error)
        {
            angle = best.launchAngle,
            curl = best.curl,
            distLimit = LongestSearch,
            alongGround = best.alongGround,
            receiver = best.targetPlayer,
            foot = setup.Foot,
        };
        // A find without a speed range leaves the action's own one in place instead of overwriting
        // it with null.
        if (best.speedRange != null)
            kick.speedRange = best.speedRange;
        plan.actions.Add(kick);

        // The shrinking works on a local copy, so the find keeps its raw score.
        float score = best.score;
        cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Confidence Impact", confidence.get(0),
            config.confidenceInfluence);
        cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Flair Impact", attributes.flair.value, config.flairInfluence);
        // Patience is passed inverted: a patient side is treated here as a player of low
        // confidence or flair is above.
        cPlayerSpecificDecisionData.ShrinkScoreValue(ref score, "Patience Impact", 1 - team.patience, config.patienceInfluence);
        // The weight is applied only now, which brings the score to the scale of the other plans:
        // 0.5 with a weight of 60 becomes 30. The threshold above made the opposite step.
        Complete(decisionResult, plan, score * config.weight.value);
        planData.Offer(score * config.weight.value, cPlanData.eHighestScorer.SPACE_BALL);
    }

    public cPlayResult longBall(cActionLongball action)
    {
        var config = new LongKickConfig
        {
            vTarget = action.passPos,
            angle = action.angle,
            radius = action.errorRadius,
            pruneUp = action.pruneUp,
            curl = action.curl,
            distLimit = action.distLimit,
            IsSetPiece = action.IsSetPiece,
            specialAbilityID = action.SpecialAbilityID,
        };
        // The flag is only ever switched on here; a kick that is no clearance leaves an earlier
        // one standing.
        match.ClearanceFlag |= action.clearance;
        cPlayResult result = longKick(config, true);
        ESI info = result.engineStateInfo ??= new ESI();
        // These three values only fill gaps, so what longKick has already written under the same
        // keys wins.
        info.SetIfMissing("PassTypeVal", 2);
        info.SetIfMissing("PassStart", action.playerKickPos);
        info.SetIfMissing("PassEnd", action.passPos);
        return longBallAftermath(result, action.passPos);
    }

    public cPlayResult spaceBall(cActionSpaceball action)
    {
        // A pass from custom input takes its own way, and none of the steps below apply to it.
        if (action.customInput)
            return spaceBallCustom(action);
        // Must be set before the config copies it, a few lines down.
        action.pruneUp = TeamID.BOTH;
        // The opponents' interception speeds are prepared before longKick works out the kick.
        team.otherTeam.SetSpaceBallInterceptSpeeds();
        var config = new LongKickConfig
        {
            vTarget = action.passPos,
            radius = action.errorRadius,
            angle = action.angle,
            alongGround = action.alongGround,
            speedRange = action.speedRange,
            pruneUp = action.pruneUp,
            curl = action.curl,
            distLimit = action.distLimit,
            IsSetPiece = action.isSetPiece,
            intendedPlayer = action.receiver,
        };
        cPlayResult result = longBallAftermath(longKick(config, true), action.passPos);
        // When the ball runs out of play, the number of the man it was meant for is kept with the
        // result.
        if (result.engineStateVal == engineStates.OUT_OF_PLAY && action.receiver != null)
            (result.engineStateInfo ??= new ESI()).Set("targetedPlayer", action.receiver.playerNum);
        return result;
    }

    /// <summary>Bends the ball with the way he runs.</summary>
    public v3d getCrossCurl(v3d passPos, float interval)
    {
        // The sign is turned round, so the curl is opposite to the side on which the target lies
        // from his run. A target straight along the run gives zero, and then the ball does not
        // bend, though the draw below is still made.
        float side = -MathF.Sign(v3d.xyDirectionTo(getVelocity(interval), passPos - getPosition(interval)));
        return new v3d(7 * soccerEngine.rand.Float() * side, 0, 0);
    }

    /// <summary>Metres by which a kick may stray: 0.1 for a perfect attribute, 3 for none.</summary>
    public static float GetErrorRadius(float attribute, float mod) => ((1 - Math.Clamp(attribute, 0, 1)) * 2.9f + 0.1f) * mod;

    /// <summary>How far up the pitch a ball counts as a cross, by the wingers' instruction.</summary>
    private float CrossingLine()
    {
        DeterministicRandom rand = soccerEngine.rand;
        int wingers = Instructions.attwingers;
        // Mixed instructions are replaced by a drawn one before the line is looked up.
        if (wingers == Tactics.WingersMixed)
            wingers = rand.Int(4) + 1;
        float? line = wingers switch
        {
            Tactics.WingersWorkIntoBox => 45,
            Tactics.WingersEarlyCrosses => 15,
            Tactics.WingersOverlappingRuns => 28.5f,
            _ => null,
        };
        // An instruction with a line of its own is followed in about 8 of 10 draws, otherwise the
        // quarter line holds. Without such a line no number is drawn.
        return line != null && rand.Float() < 0.8f ? line.Value : QuarterLine;
    }

    private v3d LeadIntoSpace(v3d target)
    {
        // Distance still to go to the attacked goal line. At 11 the target moves (11 - 5) * 0.75 =
        // 4.5 forward; at 25 the sum would be 15 and is capped at 10. The target therefore stays
        // more than 5 short of the line, and outside 5 to 50 it does not move at all.
        float toLine = HalfLength - target.vx * team.goalDirection;
        if (toLine is > 5 and < 50)
            target.vx += MathF.Min((toLine - 5) * 0.75f, 10) * team.goalDirection;
        return target;
    }

    /// <summary>
    /// A missing turn, or one shorter than 0.01 s, yields vNull, the mark for a kick without a
    /// position of its own.
    /// </summary>
    internal static v3d KickPosition(cFootTurnRes? turn) => turn?.turn is { time: >= 0.01f } ? turn.playerPos : v3d.vNull;
}
