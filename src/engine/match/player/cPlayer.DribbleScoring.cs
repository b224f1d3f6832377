using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Whether to run with the ball, and with what in mind.</summary>
public partial class cPlayer
{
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

        var option = new DribbleOption(this);
        float factor = option.HasFreeRun ? 1.5f : 1;
        eDribbleIntent intent = option.ChooseIntent();
        DribbleDirection choice = FindBestDribble(ref factor, intent, interval);

        var plan = new cPlan(subPlan.DRIBBLE);
        handleDribbleControl(decisionResult, plan, choice, controlInfo, interval);
        plan.actions.Add(new cActionDribble(choice.direction) { intent = intent, distance = choice.distance });

        factor *= TiredDribbling();
        float score = choice.valid ? option.Worth(choice, intent, factor) : 1;
        Complete(decisionResult, plan, score);
        planData.Offer(score, cPlanData.eHighestScorer.DRIBBLE);
        return option.IsAlone;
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
        MathF.Abs(startPosition.vy) < 20.15f && startPosition.vx * team.goalDirection + HalfLength < 16.5f;

    private float TiredDribbling()
    {
        if (energy >= cMatchSetup.ENERGY_DRIBBLE_THRESHOLD)
            return 1;
        float left = energy / cMatchSetup.ENERGY_DRIBBLE_THRESHOLD;
        if (attributes.movement.value < soccerEngine.rand.Float())
            left = (1 - left) * soccerEngine.rand.Float();
        return cMatchSetup.ENERGY_DRIBBLE_IMPACT + left * cMatchSetup.ENERGY_DRIBBLE_IMPACT;
    }
}
