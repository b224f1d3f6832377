/*
 * Turns a chosen shot into a point on the goal line, with a random error. selectShotAim takes the
 * ideal aim from GetShotAim, turns the line from ball to aim by angles that grow with unrest and
 * poor skill, and carries that line on to the goal line. AccuracyOf supplies the skill part as an
 * Accuracy, whose Spread runs between a worst and a best shooter. selectShotSide stands apart and
 * picks a post or the middle from the players who could block each path.
 */
using static ME.PitchData.Dimensions.Pitch;
using shotTypes = ME.cSoccerEngine.shotTypes;
using specialShotTypes = ME.cSoccerEngine.specialShotTypes;

namespace ME;

/// <summary>Where a shot is meant to go, and where it goes.</summary>
public partial class cPlayer
{
    /// <summary>
    /// Upper limit for each of the two error rotations, so unrest and poor skill can't add up to a
    /// wilder angle.
    /// </summary>
    private const float WidestMiss = 20 * Degree;

    /// <summary>How wide the aim strays, from the worst to the best shooter, and how much of the skill counts.</summary>
    private readonly record struct Accuracy(float Worst, float Best, float Value, float Scale, float Skill)
    {
        /// <summary>
        /// With Scale 1 this runs from Worst at Skill 0 to Best at Skill 1: a penalty without boost
        /// gives 10 * 0.47 = 4.7 and 10 * 0.3 = 3.
        /// </summary>
        public float Spread => Value * (Worst - Scale * (Worst - Best) * Skill);
    }

    /// <summary>The aim of a shot that is taken now, spread by pressure, hurry and skill.</summary>
    /// <param name="shootout">Makes no difference: a penalty is as hard there as in play.</param>
    public cShotAimRes selectShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType,
        specialShotTypes specialType, bool shootout)
    {
        DeterministicRandom rand = soccerEngine.rand;
        cShotAimRes aim = GetShotAim(goalDirection, vToGoal, distToGoal, shotType, 0);
        // A dribble or a controlling touch just before counts as one more second of preparation.
        float sinceState = match.time - match.prevStateTime + (inControl() ? 1 : 0);
        float hurry = cGameutil.limitRange(sinceState, 2, 0, 0, 1);
        bool header = aim.shotType == shotTypes.HEADER;
        float unrest = 2 * hurry + 2 * Math.Clamp(aim.pressure, 0, 1);
        if (!header)
            unrest += 5 * cGameutil.limitRange(aim.speed, 15, 40, 0, 1);
        float maxVertical = cMatchSetup.aiDefines[header ? "maxHeadedShotErrV" : "maxShotErrV"];
        float maxHorizontal = cMatchSetup.aiDefines["maxShotErrH"];
        // A header draws from a smaller range but weighs four times as much: without unrest and at
        // a draw of 1 it gives 0.08, a kick 0.03.
        float spread = (unrest + (header ? 2 : 3) * rand.Float()) * (header ? 0.04f : 0.01f);

        float value = AccuracyOf(specialType, header, distToGoal).Spread;
        // Raised only after unrest has read the speed, so the extra pace of a set piece doesn't
        // widen the error.
        aim.speed *= specialType switch { specialShotTypes.FREE_KICK => 1.1f, specialShotTypes.PEN => 1.2f, _ => 1 };

        // These draws come from the engine's own sequence; changing their order or number changes
        // how the same match plays out.
        float across = rand.Float();
        float up = rand.Float();
        int side = rand.Toss(0.5f);
        v3d ball = match.ball.getPosition(0);
        v3d shot = v3d.rotateXY(aim.aimPos - ball, side * MathF.Min(maxHorizontal * spread * value * across, WidestMiss));
        v3d.rotateXZ(ref shot, MathF.Min(maxVertical * spread * value * up, WidestMiss));
        // The next step divides by vx, so it must point at the goal and not be zero; a negative
        // one would extend the line backwards.
        if (shot.vx * goalDirection < 0.1f)
            shot.vx = 0.1f * goalDirection;
        // Stretches the line to the goal line: with 10 m left to it and a vx of 5, the shot vector
        // is doubled.
        aim.pos = ball + shot * ((HalfLength * goalDirection - ball.vx) / shot.vx);
        // Both errors report the limits for this shooter, without the draws or the unrest of this
        // shot.
        aim.errorH = maxHorizontal * value;
        aim.errorV = maxVertical * value;
        return aim;
    }

    /// <summary>The free side of the goal, and the height and speed that suit the distance.</summary>
    public cShotAimRes GetShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, float interval) =>
        new GoalAim(this, goalDirection, vToGoal, distToGoal, interval).Choose(shotType);

    /// <summary>0 for the left post, 1 for the middle, 2 for the right post.</summary>
    public int selectShotSide(cInterceptors centreBlockers, cInterceptors lPostBlockers, cInterceptors rPostBlockers)
    {
        DeterministicRandom rand = soccerEngine.rand;
        if (centreBlockers.interceptors.Count == 0)
            return 1;
        bool leftFree = lPostBlockers.interceptors.Count == 0;
        bool rightFree = rPostBlockers.interceptors.Count == 0;
        if (leftFree && rightFree)
            return rand.Float() > 0.5f ? 0 : 2;
        if (leftFree)
            return 0;
        if (rightFree)
            return 2;

        // The draw shifts the threshold by up to 0.1 either way. With 0.45 on the left and 0.5 in
        // the centre, the left wins when the draw is above 0.25.
        bool leftBetter = lPostBlockers.bestRatio < centreBlockers.bestRatio - 0.1f + 0.2f * rand.Float();
        float best = leftBetter ? lPostBlockers.bestRatio : centreBlockers.bestRatio;
        if (rPostBlockers.bestRatio < best - 0.1f + 0.2f * rand.Float())
            return 2;
        return leftBetter ? 0 : 1;
    }

    /// <summary>
    /// The first matching case counts, so a set piece goes before a header and a header before a
    /// long shot. The boost of a bot team lowers both ends alike, except at free kicks.
    /// </summary>
    private Accuracy AccuracyOf(specialShotTypes specialType, bool header, float distToGoal)
    {
        float boost = team.isBot ? match.m_botAI.CurrentProfile.ShotTargetBoost : 0;
        float finishing = attributes.finishing.value;
        float composure = attributes.composure.value;
        float weight = cMatchSetup.SHOOT_ACCURACY_WEIGHT.value;
        float scale = cMatchSetup.SHOOT_SKILL_SCALE.value;
        // Lowers the weight of ordinary shots from 15 m or less only; exactly 10 m gives 2 and
        // exactly 6 m gives 2.5.
        float nearness = distToGoal switch { > 10 => 1, > 6 => 2, _ => 2.5f };
        return specialType switch
        {
            specialShotTypes.FREE_KICK => new(1.5f, 0.7f, 10, 1, attributes.freekicks.value),
            specialShotTypes.PEN => new(0.47f - boost, 0.3f - boost, 10, 1, attributes.penalties.value),
            _ when header => new(4.1f - boost, 2 - boost, weight - 2, scale, (finishing + attributes.aerialAbility.value) / 2),
            _ when distToGoal > 15 =>
                new(4.1f - boost, 2 - boost, weight, scale, (finishing + attributes.longshots.value + composure) / 3),
            _ => new(4.1f - boost, 2 - boost, weight - nearness, scale, (finishing + composure) / 2),
        };
    }
}
