using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Which team-mate is worth a pass forward along the ground.</summary>
internal sealed class ForwardPassSearch(cPlayer kicker, cDecisionResult decision, cPlayer.cControlInfo? controlInfo,
    bool allowTurn, int specialType, float interceptTime, float interval)
    : PassSearch(kicker, decision, controlInfo, interceptTime, interval, kicker.getPosition(interval))
{
    private const float LongestPass = 35;

    // Pass length in metres against its worth.
    private static readonly float[] shortStyle = [0, -1, 4, 0, 6, 1, 8, 1, 12, 0.7f, 20, 0.2f, 30, 0, 100, 0];
    private static readonly float[] shortStyleFinalThird = [0, -1, 4, 0, 5, 1, 6, 1, 10, 0.5f, 16, 0, 100, 0];
    private static readonly float[] mixedStyle = [0, -1, 4, 0, 6, 0.2f, 8, 0.7f, 10, 1, 15, 1, 20, 0.6f, 40, 0, 100, 0];
    private static readonly float[] longBallStyle = [0, -1, 4, 0, 15, 1, 40, 1, 100, 0];
    private static readonly float[] longBallStyleFinalThird = [0, -1, 4, 0, 10, 1, 30, 1, 60, 0];
    private static readonly float[] upfield = [0, 2, 0.25f, 1, 1, 1];

    // Place across the pitch, 0 to 1, against its worth.
    private static readonly float[] bothFlanks = [0, 1, 0.25f, 0.5f, 0.35f, 0, 0.65f, 0, 0.75f, 0.5f, 1, 1, 100, 1];
    private static readonly float[] middle = [0, 0, 0.25f, 0, 0.35f, 1, 0.65f, 1, 0.75f, 0, 1, 0, 100, 0];
    private static readonly float[] leftFlank = [0, 1, 0.3f, 1, 0.4f, 0, 1, 0, 100, 0];
    private static readonly float[] rightFlank = [0, 0, 0.6f, 0, 0.7f, 1, 1, 0, 100, 1];

    private sealed class Option(cPlayer receiver, float fastDraw)
    {
        public readonly cPlayer receiver = receiver;

        /// <summary>A low one asks for a hard pass.</summary>
        public readonly float fastDraw = fastDraw;
        public v3d target;
        public cRange range = null!;
        public KickSetup setup;
        public float score;
    }

    /// <summary>The plan of the best one, or none.</summary>
    public cPlan? Run(cPlayer.cPlanData planData)
    {
        List<cPlayer> candidates = team.GetPlayersInCircle(from, LongestPass, interval);
        if (!Begin())
            return null;
        Option? best = null;
        cDecisionData? explained = cDecisionData.Begin(decision);
        cPlayerSpecificDecisionData.AddDistanceCircle(LongestPass, from, "Pass candidates");
        foreach (cPlayer receiver in candidates)
        {
            if (receiver.playerNum == kicker.playerNum)
                continue;
            explained?.Consider(receiver, from);
            var option = new Option(receiver, rand.Float());
            if (!Weigh(option) || option.score < (best?.score ?? 0))
                continue;
            cDebugMatch.breakAt("Pass", receiver.playerNum);
            if (SetUpKick(out option.setup, receiver, option.target, meConst.KickArc, allowTurn) && Try(option)
                && option.score >= (best?.score ?? 0))
                best = option;
        }
        explained?.MarkBest(best?.receiver);
        if (best == null)
            return null;

        cPlan plan = best.setup.Plan(subPlan.PASS);
        plan.actions.Add(new cActionPass(best.receiver, best.target, best.range, best.setup.Foot));
        float score = best.score * cMatchSetup.MODDED_PASS_WEIGHT.value;
        cPlayer.Complete(decision, plan, score);
        planData.Offer(score, cPlayer.cPlanData.eHighestScorer.FORWARD_PASS);
        return plan;
    }

    /// <summary>
    /// The cheap part of the score: distance, side, role and room. False when he is no receiver of a forward pass.
    /// </summary>
    private bool Weigh(Option option)
    {
        cPlayer receiver = option.receiver;
        v3d here = kicker.startPosition;
        float x = from.vx * forward;
        cRange range = PassRange(option.fastDraw, receiver.startPosition, here);
        v3d meeting = receiver.receiveBallPos(from, range.min, range.max, interval);
        if (meeting.vx * forward < here.vx * forward - 7)
            return false;

        float lead = Math.Clamp(v3d.dist(here, receiver.startPosition) / 15, 0.2f, 0.8f);
        v3d target = v3d.Lerp(receiver.startPosition, meeting, lead);
        if (v3d.dist(target, from) < 15)
            target = receiver.receiveBallPos(from, KickSpeeds.shortPass.min, KickSpeeds.shortPass.max, interval);
        float length = v3d.dist(target, from);
        if (cPlayer.passGoesThroughBox(kicker.OwnGoal, from, target))
            return false;
        if (specialType == (int)cSoccerEngine.specialShotTypes.FREE_KICK && length <= 0)
            return false;

        float score = 0;
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Distance Score", 0.5f * DistanceWorth(length, x > 15));
        if (x is > -30 and < 25)
            cPlayerSpecificDecisionData.AddScoreValue(
                ref score, "Attack Style", 6 * SideWorth((v3d.pitchPos(forward, target).vy + 32) / 64));
        if (receiver.GetPlayerRole(false) is PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER)
            cPlayerSpecificDecisionData.AddScoreValue(ref score, "Playmaker Mod", 5);
        if (HoldsInMidfield(x))
            cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Midfield Mod", 0.8f);
        float room = MathF.Min(kicker.NearestOpponentTo(receiver), 10);
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Space score", room * 1.2f);
        if (receiver.teamPos == 1)
            score *= 0.8f;

        option.target = target;
        option.score = score;
        cPlayerSpecificDecisionData.Current?.SetTarget(target, score);
        return true;
    }

    private float DistanceWorth(float length, bool finalThird)
    {
        float[] shortCurve = finalThird ? shortStyleFinalThird : shortStyle;
        if (specialType == (int)cSoccerEngine.specialShotTypes.KICKOFF)
            return cGameutil.scoreFromArray(length, shortCurve);
        int style = (int)kicker.Instructions.passingstyleid;
        float[] curve = style switch
        {
            Tactics.PassingStyleShort => shortCurve,
            Tactics.PassingStyleMixed or Tactics.PassingStyleDirect => mixedStyle,
            _ => finalThird ? longBallStyleFinalThird : longBallStyle,
        };
        float worth = cGameutil.scoreFromArray(length, curve);
        cPlayerSpecificDecisionData.AddScoreArray("Distance Score", curve, worth);
        bool playsLong = style is not (Tactics.PassingStyleShort or Tactics.PassingStyleMixed or Tactics.PassingStyleDirect);
        return worth + (playsLong ? 1 : cGameutil.scoreFromArray(length, upfield));
    }

    private float SideWorth(float across) => kicker.Instructions.attackingstyle.value switch
    {
        Tactics.AttackingStyleBothFlanks => cGameutil.scoreFromArray(across, bothFlanks),
        Tactics.AttackingStyleLeftFlank => cGameutil.scoreFromArray(across, leftFlank),
        Tactics.AttackingStyleRightFlank => cGameutil.scoreFromArray(across, rightFlank),
        Tactics.AttackingStyleMiddle => cGameutil.scoreFromArray(across, middle),
        _ => (cGameutil.scoreFromArray(across, bothFlanks) + cGameutil.scoreFromArray(across, middle)) / 2,
    };

    private bool HoldsInMidfield(float x)
    {
        if (kicker.type != formPlayerTypes.midfield)
            return false;
        int instruction = kicker.Instructions.attmidfielders;
        bool holds = instruction == Tactics.MidfieldersRunAtDefence
            || (instruction == Tactics.MidfieldersMixed && rand.Float() > 0.5f);
        return holds && x < 15;
    }

    /// <summary>The costly part: plays the pass against the whole other side.</summary>
    private bool Try(Option option)
    {
        float at = interval + option.setup.delay;
        cPlayer receiver = option.receiver;
        v3d receiverThen = receiver.getPosition(at);
        if (receiverThen.vx * forward > team.otherTeam.findOffsideLine(at, kicker.getOffsideError()))
            return false;

        Lead(option, receiverThen, at);
        if (Simulate(option.setup, receiver, option.target, option.range, at) is not { } result)
            return false;

        float safety = kicker.GetSafePassMultiplier(result.closestOppositionInterceptTime);
        float fromOwnLine = option.target.vx * forward + HalfLength;
        cPlayerSpecificDecisionData.MultiplyScoreValue(ref option.score, "Safe Pass Mod",
            fromOwnLine < 18.5f || kicker.teamPos == 1 ? safety : 0.25f + 0.75f * safety);
        if (fromOwnLine < 18.5f)
            option.score *= 0.01f;
        if (result.player0 != receiver || result.player1 != null)
        {
            if (from.vx * forward <= 21.5f)
                return false;
            option.score *= 0.3f;
        }
        Meet(option.setup, receiver, result);
        return true;
    }

    private void Lead(Option option, v3d receiverThen, float at)
    {
        v3d passerThen = kicker.getPosition(at), ball = match.ball.getPosition(at);
        option.range = PassRange(option.fastDraw, receiverThen, passerThen);
        option.target = option.receiver.receiveBallPos(ball, option.range.min, option.range.max, at);
        if (v3d.dist(option.target, ball) < 15)
            (option.range, option.target) = ShortPass(option.receiver, ball, passerThen, receiverThen, at);
    }
}
