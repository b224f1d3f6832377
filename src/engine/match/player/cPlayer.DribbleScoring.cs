using static ME.FormationData;

namespace ME;

/// <summary>Whether to run with the ball, and with what in mind.</summary>
public partial class cPlayer
{
    private const float CrowdRange = 8;

    /// <summary>What a role likes to do with the ball at his feet.</summary>
    /// <param name="RampStart">Metres from the own goal line where forward progress begins to count.</param>
    private readonly record struct DribbleStyle(float KnockAndRun, float TakeOn, float Drive, float Wide,
        float RampStart, bool IsWide = false, bool IsDefault = false);

    /// <summary>The room around the player; distances to the nearest opponent from probes on his four sides.</summary>
    private struct Surroundings
    {
        public int opponents;
        public cPlayer? closest;
        public float distance;
        public float ahead;
        public float behind;
        public float sideA;
        public float sideB;
        public float openAngle;
        public bool freeRun;
    }

    /// <summary>Scores a dribble and plans it. True when nobody is near.</summary>
    public bool getDribbleScore(cDecisionResult decisionResult, v3d vToGoal, cPlanData planData,
        cControlInfo? controlInfo, float interval)
    {
        decisionResult.SetAsConsidered();
        if (teamPos == 1)
        {
            decisionResult.Reject("Goalkeeper can't dribble.");
            return false;
        }

        v3d place = getPosition(0);
        Surroundings around = LookAround(place);
        float factor = around.freeRun ? 1.5f : 1;
        eDribbleIntent intent = ChooseIntent(place, around);
        DribbleDirection choice = FindBestDribble(ref factor, intent, interval);

        var plan = new cPlan(subPlan.DRIBBLE);
        handleDribbleControl(decisionResult, plan, choice, controlInfo, interval);
        plan.actions.Add(new cActionDribble(choice.direction) { intent = intent, distance = choice.distance });

        factor *= TiredDribbling();
        float score = choice.valid ? DribbleWorth(place, around, choice, intent, factor) : 1;
        Complete(decisionResult, plan, score);
        planData.Offer(score, cPlanData.eHighestScorer.DRIBBLE);
        return around.opponents == 0;
    }

    /// <summary>Adds the first touch that a ball on its way needs. False when it needs none.</summary>
    public bool handleDribbleControl(cDecisionResult decisionResult, cPlan plan, DribbleDirection dribbleInfo,
        cControlInfo? info, float interval)
    {
        if (info == null)
            return false;
        info.height = ControlHeight.FOOT;
        float speed = info.myGoalDist < 18 ? info.relSpeed * 0.25f : info.relSpeed;
        float need = (1.5f - info.ballTime) * speed / 10 * (info.skillControlAdj * 0.5f + 1) - 0.2f;
        if (need <= 0)
        {
            decisionResult.Reject("No need to control the ball low to the ground");
            return false;
        }

        DeterministicRandom rand = soccerEngine.rand;
        DribbleDirection choice = findBestControl(interval);
        float running = v3d.length(info.myVel);
        float blend = Math.Clamp((running - 0.25f) / 3.75f, 0, 1);
        v3d direction = v3d.Lerp(choice.direction, v3d.normalize(info.myVel), blend);
        float sloppiness = info.restFactor * need * 0.2f;
        float stray = rand.Float();
        int side = rand.Toss(0.5f);
        direction = v3d.rotateXY(direction, Math.Clamp(sloppiness * stray, 0, 1) * (MathF.PI / 2) * side);

        float firm = rand.Float();
        float loose = rand.Float();
        float length = choice.distance + blend * (running - choice.distance);
        float touch = length + (info.ballSpeed * (0.5f + 0.7f * firm) - length) * Math.Clamp(sloppiness * loose, 0, 1);
        plan.actions.Add(new cActionDeflection
        {
            velocity = direction * touch,
            ballPosY = match.ball.getPosition(0).vz,
            height = info.height,
            forceKeepBall = true,
        });
        return true;
    }

    public bool IsInOwnPenaltyArea() =>
        MathF.Abs(startPosition.vy) < 20.15f && startPosition.vx * team.goalDirection + 45 < 16.5f;

    private Surroundings LookAround(v3d place)
    {
        int forward = team.goalDirection;
        v3d aheadProbe = place + new v3d(5 * forward, 0, 0);
        v3d behindProbe = place - new v3d(2.5f * forward, 0, 0);
        v3d sideProbeA = place + new v3d(0, 2.5f * forward, 0);
        v3d sideProbeB = place - new v3d(0, 2.5f * forward, 0);
        v3d target = new v3d(35 * forward, 0, 0) - place;
        var around = new Surroundings
        {
            distance = CrowdRange, ahead = CrowdRange, behind = CrowdRange, sideA = CrowdRange,
            sideB = CrowdRange, openAngle = 1, freeRun = true,
        };
        foreach (cPlayer opponent in team.otherTeam.GetPlayersInCircle(place, CrowdRange, 0))
        {
            v3d there = opponent.getPosition(0);
            float distance = v3d.dist(place, there);
            around.opponents++;
            if (distance < around.distance)
            {
                around.distance = distance;
                around.closest = opponent;
            }
            around.ahead = MathF.Min(around.ahead, v3d.dist(aheadProbe, there));
            around.behind = MathF.Min(around.behind, v3d.dist(behindProbe, there));
            around.sideA = MathF.Min(around.sideA, v3d.dist(sideProbeA, there));
            around.sideB = MathF.Min(around.sideB, v3d.dist(sideProbeB, there));
            around.openAngle = MathF.Min(around.openAngle, Math.Clamp(v3d.angleTo(target, there - place) / (60 * Degree), 0, 1));
            bool leavesRoom = opponent.teamPos == 1 || (place.vx * forward < 0 && there.vx * forward >= place.vx * forward);
            around.freeRun &= leavesRoom;
        }
        return around;
    }

    private eDribbleIntent ChooseIntent(v3d place, in Surroundings around)
    {
        Span<float> scores = stackalloc float[TOTAL_DRIBBLE_INTENTS];
        DribbleStyle style = StyleOf(currentTacticalRole);
        ScoreIntents(scores, style, place, around);

        if (place.vx * team.goalDirection + 45 > 88)
        {
            scores[(int)eDribbleIntent.ADVANCE] = 0;
            scores[(int)eDribbleIntent.SLOW] = 0;
            scores[(int)eDribbleIntent.BYLINE] = 0;
            scores[(int)eDribbleIntent.KNOCK_AND_RUN] = 0;
            scores[(int)eDribbleIntent.AROUND_KEEPER] = 0;
            scores[(int)eDribbleIntent.TAKE_ON] = 0;
        }
        else if (team == match.UserTeam && !team.isBot)
        {
            scores[(int)eDribbleIntent.HOLD..].Clear();
            if (!style.IsDefault)
                scores[(int)eDribbleIntent.SLOW] = 0;
        }

        eDribbleIntent best = match.DribbleInfo is { InDribble: true, Speed: > 2 }
            ? eDribbleIntent.KNOCK_AND_RUN
            : eDribbleIntent.ADVANCE;
        float highest = 0;
        for (int i = 0; i < scores.Length; i++)
        {
            if (scores[i] <= highest)
                continue;
            highest = scores[i];
            best = (eDribbleIntent)i;
        }
        return best;
    }

    private void ScoreIntents(Span<float> scores, DribbleStyle style, v3d place, in Surroundings around)
    {
        cTactics.Instructions instructions = Instructions;
        float fromOwnLine = place.vx * team.goalDirection + 45;
        float drive = style.Drive * DriveOf(currentTacticalPos);
        float progress = Math.Clamp((fromOwnLine - style.RampStart) / (73.5f - style.RampStart), 0, 1);
        float width = 0.5f + 0.5f * Math.Clamp((MathF.Abs(place.vy) - 15) / 12, 0, 1);
        float nearByline = 1 - Math.Clamp((fromOwnLine - 73.5f) / 15.5f, 0, 1);
        float cutZone = Math.Clamp((fromOwnLine - 43.5f) / 31.5f, 0, 1) * 0.8f + 0.2f;
        float ahead = Math.Clamp((around.ahead - 1) / 7, 0, 1);
        float sides = MathF.Max(Math.Clamp((around.sideB - 1) / 7, 0, 1), Math.Clamp((around.sideA - 1) / 7, 0, 1)) * 0.6f + 0.4f;
        float behind = Math.Clamp((around.behind - 1) * 0.25f, 0, 1) * 0.4f + 0.6f;
        float open = around.openAngle * 0.4f + 0.6f;
        float driveWorth = drive * 0.4f + 0.6f;
        float foot = FootWorth(place.vy * team.goalDirection) * 0.3f + 0.7f;
        float wingers = (int)instructions.attwingers switch { 2 => 1.2f, 3 or 4 => 0.8f, _ => 1 };
        float wide = (int)instructions.width switch { 1 => 0.8f, 3 => 1.2f, _ => 1 };
        float narrow = (int)instructions.width switch { 1 => 1.06f, 3 => 0.94f, _ => 1 };
        float edge = TakeOnEdge(around);
        (float takeOn, float roundKeeper) = DuelChances(around);
        float slow = behind * ((1 - progress) * 0.6f + 0.4f) * ((1 - drive) * 0.6f + 0.4f) * (team.patience * 0.8f + 0.2f);

        scores[(int)eDribbleIntent.ADVANCE] = cMatchSetup.DRIBBLE_ADVANCE_WEIGHT.value
            * (nearByline * 0.4f + 0.6f) * (ahead * 0.6f + 0.4f) * open * (progress * 0.5f + 0.5f)
            * driveWorth * (edge * 0.6f + 0.4f);
        scores[(int)eDribbleIntent.SLOW] = cMatchSetup.DRIBBLE_SLOW_WEIGHT.value * slow;
        scores[(int)eDribbleIntent.HOLD] = cMatchSetup.DRIBBLE_HOLD_WEIGHT.value * slow;
        scores[(int)eDribbleIntent.BYLINE] = style.IsWide
            ? cMatchSetup.DRIBBLE_BYLINE_WEIGHT.value * nearByline * (width * 0.8f + 0.2f) * progress * wingers
            : 0;
        scores[(int)eDribbleIntent.WIDE] = cMatchSetup.DRIBBLE_WIDE_WEIGHT.value
            * sides * ((1 - width) * 0.8f + 0.2f) * (style.Wide * 0.7f + 0.3f) * wide;
        scores[(int)eDribbleIntent.INSIDE] = cMatchSetup.DRIBBLE_INSIDE_WEIGHT.value
            * sides * (width * 0.8f + 0.2f) * ((1 - style.Wide) * 0.7f + 0.3f) * driveWorth * foot * narrow;
        scores[(int)eDribbleIntent.CUT_INSIDE] =
            cMatchSetup.DRIBBLE_CUT_INSIDE_WEIGHT.value * (width * 0.6f + 0.4f) * cutZone * foot * narrow;
        scores[(int)eDribbleIntent.KNOCK_AND_RUN] = cMatchSetup.DRIBBLE_KNOCK_AND_RUN_WEIGHT.value
            * (ahead * 0.8f + 0.2f) * open * style.KnockAndRun * driveWorth * (edge * 0.4f + 0.6f);
        scores[(int)eDribbleIntent.AROUND_KEEPER] =
            cMatchSetup.DRIBBLE_AROUND_KEEPER_WEIGHT.value * (progress * 0.8f + 0.2f) * roundKeeper;
        scores[(int)eDribbleIntent.TAKE_ON] = cMatchSetup.DRIBBLE_TAKE_ON_WEIGHT.value
            * (edge * 0.5f + 0.5f) * style.TakeOn * (progress * 0.8f + 0.2f) * takeOn;
    }

    private static DribbleStyle StyleOf(PlayerRoles role) => role switch
    {
        PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.BALL_WINNING_MID => new(0.4f, 0.37f, 0.1f, 0.1f, 16.5f),
        PlayerRoles.FULL_BACK => new(0.58f, 0.44f, 0.6f, 0.85f, 16.5f, IsWide: true),
        PlayerRoles.WING_BACK or PlayerRoles.WIDE_MID or PlayerRoles.WINGER or PlayerRoles.WIDE_FORWARD =>
            new(0.88f, 0.44f, 1, 1, 45, IsWide: true),
        PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.GENERAL_MID or PlayerRoles.PLAYMAKER =>
            new(0.52f, 0.79f, 0.4f, 0.2f, 16.5f),
        PlayerRoles.BOX_TO_BOX or PlayerRoles.ADV_PLAYMAKER => new(0.88f, 1, 0.6f, 0.3f, 16.5f),
        PlayerRoles.SUPPORT_STRIKER or PlayerRoles.TARGET_MAN or PlayerRoles.FINISHER
            or PlayerRoles.DEEP_LYING_FORWARD or PlayerRoles.GENERAL_FORWARD
            => new(0.82f, 0.51f, 0.7f, 0.4f, 45),
        _ => new(0.4f, 0.3f, 0, 0, 16.5f, IsDefault: true),
    };

    private static float DriveOf(TacticalPos position) => position switch
    {
        TacticalPos.MLR or TacticalPos.AM or TacticalPos.FC => 0.9f,
        TacticalPos.AMLR or TacticalPos.FLR => 1,
        TacticalPos.MC => 0.8f,
        TacticalPos.DLR or TacticalPos.DMLR => 0.7f,
        _ => 0.5f,
    };

    private float FootWorth(float y) => preferredFoot switch
    {
        Foot.RIGHT => y > 0 ? 0.5f : 1,
        Foot.LEFT => y > 0 ? 1 : 0.5f,
        _ => 0.75f,
    };

    /// <summary>1 when he should beat the man in front of him.</summary>
    private float TakeOnEdge(in Surroundings around)
    {
        if (around.closest == null || around.distance >= 4)
            return 1;
        float skill = 0.5f * attributes.dribbling.value + 0.5f * attributes.pace.value;
        float resistance = 0.5f * around.closest.attributes.tackling.value + 0.5f * around.closest.attributes.pace.value;
        return cGameutil.GetScoreBetweenLimits(skill, 0.2f, MathF.Max(resistance, 0.2f));
    }

    private (float takeOn, float roundKeeper) DuelChances(in Surroundings around)
    {
        if (around.closest == null)
            return (0, 0);
        float nearness = (around.distance - 3) / 7;
        nearness = nearness < 0 ? 1 : 0.4f + 0.6f * (1 - MathF.Min(nearness, 1));
        switch (around.closest.currentTacticalPos)
        {
            case TacticalPos.DM or TacticalPos.MC:
                bool midfielder = currentTacticalRole is PlayerRoles.BALL_WINNING_MID
                    or PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.BOX_TO_BOX
                    or PlayerRoles.GENERAL_MID or PlayerRoles.PLAYMAKER;
                return (midfielder ? nearness * attributes.dribbling.value : 0, 0);
            case TacticalPos.GK:
                return (0, nearness * currentTacticalPos switch { TacticalPos.AM => 0.9f, TacticalPos.AMLR =>
                    0.8f, TacticalPos.FC => 1, TacticalPos.FLR => 0.9f, _ => 0 });
            default:
                return (0, 0);
        }
    }

    private float TiredDribbling()
    {
        if (energy >= cMatchSetup.ENERGY_DRIBBLE_THRESHOLD)
            return 1;
        float left = energy / cMatchSetup.ENERGY_DRIBBLE_THRESHOLD;
        if (attributes.movement.value < soccerEngine.rand.Float())
            left = (1 - left) * soccerEngine.rand.Float();
        return cMatchSetup.ENERGY_DRIBBLE_IMPACT + left * cMatchSetup.ENERGY_DRIBBLE_IMPACT;
    }

    private float DribbleWorth(v3d place, in Surroundings around, DribbleDirection choice, eDribbleIntent intent, float factor)
    {
        float score = (Math.Clamp((around.distance - 2) * 0.125f, 0, 1) * 0.2f + 0.8f) * factor
            * (Math.Clamp(choice.kickScore, 0, 1) * 0.6f + 0.4f);
        float clarity = cGameutil.GetScoreBetweenLimits(choice.objectiveClarity, 0.05f, 0.3f);
        score *= clarity * (cMatchSetup.DRIBBLE_THROUGH_ON_GOAL_MULTIPLIER.value - 1) + 1;
        float repetition = intent switch
        {
            eDribbleIntent.ADVANCE or eDribbleIntent.BYLINE or eDribbleIntent.KNOCK_AND_RUN => clarity,
            eDribbleIntent.AROUND_KEEPER => 0.5f,
            _ => 1,
        };
        score = cMatchSetup.MODDED_DRIBBLE_WEIGHT.value
            * (score - repetition * score * dribbleChain * cMatchSetup.DRIBBLE_CHAIN_IMPACT.value);
        bool nearOwnGoal = v3d.dist(place, new v3d(-35 * team.goalDirection, 0, 0)) < 16.5f;
        if (nearOwnGoal && around.opponents > 0)
            score /= 10 * around.opponents;
        score *= 1 + 0.05f * attributes.flair.value;
        if (team.getGoalDifference() >= 5)
            score *= 2;
        return score * (MathF.Max(threat, 0) * 0.3f + 0.7f);
    }
}
