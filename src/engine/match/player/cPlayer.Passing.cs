using static ME.FormationData;

namespace ME;

/// <summary>Ground passes forward: which team-mate is worth one.</summary>
public partial class cPlayer
{
    // Pass length in metres against its worth.
    private static readonly float[] passDistShort = [0, -1, 4, 0, 6, 1, 8, 1, 12, 0.7f, 20, 0.2f, 30, 0, 100, 0];
    private static readonly float[] passDistShortFinalThird = [0, -1, 4, 0, 5, 1, 6, 1, 10, 0.5f, 16, 0, 100, 0];
    private static readonly float[] passDistMixed = [0, -1, 4, 0, 6, 0.2f, 8, 0.7f, 10, 1, 15, 1, 20, 0.6f, 40, 0, 100, 0];
    private static readonly float[] passDistDirect = [0, -1, 4, 0, 15, 1, 40, 1, 100, 0];
    private static readonly float[] passDistDirectFinalThird = [0, -1, 4, 0, 10, 1, 30, 1, 60, 0];
    private static readonly float[] upfield = [0, 2, 0.25f, 1, 1, 1];

    // Place across the pitch, 0 to 1, against its worth.
    private static readonly float[] passSideBothFlanks = [0, 1, 0.25f, 0.5f, 0.35f, 0, 0.65f, 0, 0.75f, 0.5f, 1, 1, 100, 1];
    private static readonly float[] passSideMiddle = [0, 0, 0.25f, 0, 0.35f, 1, 0.65f, 1, 0.75f, 0, 1, 0, 100, 0];
    private static readonly float[] passSideLeftFlank = [0, 1, 0.3f, 1, 0.4f, 0, 1, 0, 100, 0];
    private static readonly float[] passSideRightFlank = [0, 0, 0.6f, 0, 0.7f, 1, 1, 0, 100, 1];

    private const string KeeperPressed = "There are opposition players too close to the goalkeeper, don't take any risks!";

    private const float LongestPass = 35;

    public v3d passPos;

    private cKick KickSpeeds => soccerEngine.matchSetup.kick;

    private cTactics.Instructions Instructions => team.currentStateTactics?.inst ?? team.inst;

    /// <summary>How a kick begins: after a control touch, after a turn, or as the ball comes.</summary>
    private struct KickSetup
    {
        public cActionControl? control;
        public cFootTurnRes? turn;
        public v3d from;
        public float delay;

        public readonly Foot Foot => turn?.foot ?? Foot.RIGHT;

        public readonly cPlan Plan(subPlan intent)
        {
            var plan = new cPlan(intent);
            if (control != null)
                plan.actions.Add(control);
            if (turn?.turn is { time: >= 0.01f })
                plan.actions.Add(new cActionTurn(turn));
            return plan;
        }
    }

    private class PassOption(cPlayer receiver)
    {
        public readonly cPlayer receiver = receiver;
        public v3d target;
        public cRange range = null!;
        public KickSetup setup;
        public float score;
    }

    /// <summary>The plan of the best pass forward, or none.</summary>
    public cPlan? getBestPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo,
        bool allowTurn, int specialType, float interceptTime, float interval)
    {
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack)
            return null;

        v3d from = getPosition(interval);
        List<cPlayer> candidates = team.GetPlayersInCircle(from, LongestPass, interval);
        decisionResult.SetAsConsidered();
        if (teamPos == 1 && team.otherTeam.GetPlayersInCircle(from, 7, interval).Count > 0)
        {
            decisionResult.Reject(KeeperPressed);
            return null;
        }

        float controlTotal = getKickControlTotal(controlInfo, interval);
        PassOption? best = null;
        cDecisionData? explained = cDecisionData.Begin(decisionResult);
        cPlayerSpecificDecisionData.AddDistanceCircle(LongestPass, from, "Pass candidates");
        foreach (cPlayer receiver in candidates)
        {
            if (receiver.playerNum == playerNum)
                continue;
            explained?.Consider(receiver, from);
            float fastDraw = soccerEngine.rand.Float();
            var option = new PassOption(receiver);
            if (!WeighReceiver(option, from, fastDraw, specialType, interval) || option.score < (best?.score ?? 0))
                continue;
            cDebugMatch.breakAt("Pass", receiver.playerNum);
            if (!SetUpKick(out option.setup, controlInfo, controlTotal, from, option.target, receiver,
                meConst.KickArc, allowTurn, interceptTime, interval))
                continue;
            if (!TryPass(option, fastDraw, interval + option.setup.delay, from))
                continue;
            if (option.score >= (best?.score ?? 0))
                best = option;
        }
        explained?.MarkBest(best?.receiver);
        if (best == null)
            return null;

        cPlan plan = best.setup.Plan(subPlan.PASS);
        plan.actions.Add(new cActionPass(best.receiver, best.target, best.range, best.setup.Foot, true, false, false));
        float score = best.score * cMatchSetup.MODDED_PASS_WEIGHT.value;
        Complete(decisionResult, plan, score);
        planData.Offer(score, cPlanData.eHighestScorer.FORWARD_PASS);
        return plan;
    }

    /// <summary>From 0 for a pass that an opponent reaches in time to 1 for a safe one.</summary>
    public float GetSafePassMultiplier(float closestOppositionInterceptTime)
    {
        if (teamPos == 1)
            return Math.Clamp((closestOppositionInterceptTime - 0.7f) / (1.5f - 0.7f), 0, 1);
        float calm = Math.Clamp(1 - MathF.Max(threat, 0), 0, 1);
        float care = IsInOwnPenaltyArea() ? 1.5f : 1;
        float low = (0.01f + 0.19f * calm) * care;
        float high = (0.2f + 0.5f * calm) * care;
        return Math.Clamp((closestOppositionInterceptTime - low) / (high - low), 0, 1);
    }

    /// <summary>Whether a pass ends in front of the own goal or crosses the space there.</summary>
    public static bool passGoesThroughBox(v3d ourGoal, v3d passStart, v3d passDest)
    {
        v3d toGoal = ourGoal - passDest;
        if (4 * toGoal.vx * toGoal.vx + toGoal.vy * toGoal.vy + toGoal.vz * toGoal.vz < 81)
            return true;
        return cGameutil.pointLinesegDistance(ourGoal, passStart, passDest, out float along) < 7 && along > 0;
    }

    /// <summary>Team-mates inside a rectangle around <paramref name="pos"/>, which is given in the attacking frame.</summary>
    public List<cPlayer> getPlayersInRect(int goalDirection, v3d pos, float lowX, float highX,
        float lowY, float highY, float interval)
    {
        var found = new List<cPlayer>();
        foreach ((_, cPlayer player) in team.players)
        {
            v3d place = v3d.pitchPos(goalDirection, player.getPosition(interval)) - pos;
            if (place.vx > lowX && place.vx < highX && place.vy > lowY && place.vy < highY)
                found.Add(player);
        }
        return found;
    }

    private static void Complete(cDecisionResult decisionResult, cPlan? plan, float score)
    {
        decisionResult.scoreData.score = score;
        decisionResult.plan = plan;
        decisionResult.SetAsCompleted();
    }

    /// <summary>
    /// The cheap part of the score: distance, side, role and room. False when he is no receiver of a forward pass.
    /// </summary>
    private bool WeighReceiver(PassOption option, v3d from, float fastDraw, int specialType, float interval)
    {
        int forward = team.goalDirection;
        cPlayer receiver = option.receiver;
        float x = from.vx * forward;
        cRange range = PassRange(fastDraw, receiver.startPosition, startPosition);
        v3d meeting = receiver.receiveBallPos(from, range.min, range.max, interval);
        if (meeting.vx * forward < startPosition.vx * forward - 7)
            return false;

        float lead = Math.Clamp(v3d.dist(startPosition, receiver.startPosition) / 15, 0.2f, 0.8f);
        v3d target = v3d.Lerp(receiver.startPosition, meeting, lead);
        if (v3d.dist(target, from) < 15)
            target = receiver.receiveBallPos(from, KickSpeeds.shortPass.min, KickSpeeds.shortPass.max, interval);
        float length = v3d.dist(target, from);
        if (passGoesThroughBox(OwnGoal, from, target))
            return false;
        if (specialType == (int)cSoccerEngine.specialShotTypes.FREE_KICK && length <= 0)
            return false;

        float score = 0;
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Distance Score", 0.5f * DistanceWorth(length, x > 15, specialType));
        if (x is > -30 and < 25)
            cPlayerSpecificDecisionData.AddScoreValue(
                ref score, "Attack Style", 6 * SideWorth((v3d.pitchPos(forward, target).vy + 32) / 64));
        if (receiver.GetPlayerRole(false) is PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER)
            cPlayerSpecificDecisionData.AddScoreValue(ref score, "Playmaker Mod", 5);
        if (HoldsInMidfield(x))
            cPlayerSpecificDecisionData.MultiplyScoreValue(ref score, "Midfield Mod", 0.8f);
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Space score", MathF.Min(NearestOpponentTo(receiver), 10) * 1.2f);
        if (receiver.teamPos == 1)
            score *= 0.8f;

        option.target = target;
        option.score = score;
        cPlayerSpecificDecisionData.Current?.SetTarget(target, score);
        return true;
    }

    private float DistanceWorth(float length, bool finalThird, int specialType)
    {
        float[] shortCurve = finalThird ? passDistShortFinalThird : passDistShort;
        if (specialType == (int)cSoccerEngine.specialShotTypes.KICKOFF)
            return cGameutil.scoreFromArray(length, shortCurve);
        int style = (int)Instructions.passingstyleid;
        float[] curve = style switch
        {
            1 => shortCurve,
            2 or 3 => passDistMixed,
            _ => finalThird ? passDistDirectFinalThird : passDistDirect,
        };
        float worth = cGameutil.scoreFromArray(length, curve);
        cPlayerSpecificDecisionData.AddScoreArray("Distance Score", curve, worth);
        return worth + (style is 1 or 2 or 3 ? cGameutil.scoreFromArray(length, upfield) : 1);
    }

    private float SideWorth(float across) => (int)Instructions.attackingstyle switch
    {
        2 => cGameutil.scoreFromArray(across, passSideBothFlanks),
        3 => cGameutil.scoreFromArray(across, passSideLeftFlank),
        4 => cGameutil.scoreFromArray(across, passSideRightFlank),
        5 => cGameutil.scoreFromArray(across, passSideMiddle),
        _ => (cGameutil.scoreFromArray(across, passSideBothFlanks) + cGameutil.scoreFromArray(across, passSideMiddle)) / 2,
    };

    private bool HoldsInMidfield(float x)
    {
        if (type != formPlayerTypes.midfield)
            return false;
        int instruction = Instructions.attmidfielders;
        return (instruction == 3 || (instruction == 1 && soccerEngine.rand.Float() > 0.5f)) && x < 15;
    }

    private float NearestOpponentTo(cPlayer player)
    {
        float nearest = float.MaxValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
            nearest = MathF.Min(nearest, v3d.distSquaredXY(player.startPosition, opponent.startPosition));
        return nearest == float.MaxValue ? 0 : MathF.Sqrt(nearest);
    }

    private cRange PassRange(float fastDraw, v3d receiver, v3d passer) =>
        fastDraw < 0.5f && (receiver.vx - passer.vx) * team.goalDirection > 0 ? KickSpeeds.fastPass : KickSpeeds.pass;

    /// <summary>Finds the touch or the turn before a pass. False when there is no time or no way for it.</summary>
    private bool SetUpKick(out KickSetup setup, cControlInfo? controlInfo, float controlTotal, v3d from,
        v3d target, cPlayer receiver, float[] kickArc, bool allowTurn, float interceptTime, float interval)
    {
        setup = new KickSetup();
        if (controlTotal > 0)
        {
            setup.control = handleKickControl(cAction.Type.PASS, receiver.getPosition(interval),
                controlInfo, controlTotal, interval, Foot.BOTH, null);
            setup.delay = getControlInterceptTime(setup.control, 1f / 30, interval);
            setup.from = setup.control.endPosition;
            return setup.delay >= 0;
        }

        setup.from = match.ball.getPosition(interval);
        setup.turn = chooseFootAndTurnPass(cAction.Type.PASS, from, target, kickArc, interval, false);
        if (setup.turn?.turn is not { } turn)
            return true;
        setup.delay = turn.time;
        if (turn.time >= 0.01f)
            setup.from = setup.turn.playerPos + setup.turn.offsetFromBall;
        return turn.success && turn.time < interceptTime && (turn.time == 0 || allowTurn);
    }

    /// <summary>The costly part: plays the pass against the whole other side.</summary>
    private bool TryPass(PassOption option, float fastDraw, float at, v3d from)
    {
        int forward = team.goalDirection;
        cPlayer receiver = option.receiver;
        v3d receiverThen = receiver.getPosition(at);
        if (receiverThen.vx * forward > team.otherTeam.findOffsideLine(at, getOffsideError()))
            return false;

        v3d passerThen = getPosition(at);
        (option.range, option.target) = LeadPass(receiver, PassRange(fastDraw, receiverThen, passerThen),
            passerThen, receiverThen, at);
        p3d kick = calcKick(option.target, option.range, v3d.zero, option.setup.from, 0, meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION, true, at);
        cInterceptPointGenResult? result = SimulatePass(kick, receiver, option.target, at);
        if (result == null)
            return false;

        float safety = GetSafePassMultiplier(result.closestOppositionInterceptTime);
        float fromOwnLine = option.target.vx * forward + 45;
        cPlayerSpecificDecisionData.MultiplyScoreValue(ref option.score, "Safe Pass Mod",
            fromOwnLine < 18.5f || teamPos == 1 ? safety : 0.25f + 0.75f * safety);
        if (fromOwnLine < 18.5f)
            option.score *= 0.01f;
        if (result.player0 != receiver || result.player1 != null)
        {
            if (from.vx * forward <= 21.5f)
                return false;
            option.score *= 0.3f;
        }
        MeetPass(option.setup, receiver, result);
        return true;
    }

    /// <summary>Plays a near man the ball short, between where he stands and where he would take it.</summary>
    private (cRange range, v3d target) LeadPass(cPlayer receiver, cRange range, v3d passerThen, v3d receiverThen, float at)
    {
        v3d ball = match.ball.getPosition(at);
        v3d target = receiver.receiveBallPos(ball, range.min, range.max, at);
        if (v3d.dist(target, ball) >= 15)
            return (range, target);
        return ShortPass(receiver, ball, passerThen, receiverThen, at);
    }

    private (cRange range, v3d target) ShortPass(cPlayer receiver, v3d ball, v3d passerThen, v3d receiverThen, float at)
    {
        cRange range = KickSpeeds.shortPass;
        v3d meeting = receiver.receiveBallPos(ball, range.min, range.max, at);
        return (range, v3d.Lerp(receiverThen, meeting, Math.Clamp(v3d.dist(passerThen, receiverThen) / 25, 0.3f, 0.8f)));
    }

    private cInterceptPointGenResult? SimulatePass(p3d kick, cPlayer receiver, v3d target, float at)
    {
        var config = new cInterceptPointGenConfig(kick, AgainstOpposition(receiver), 1f / 30, 0,
            BothSidesMayHead, TeamID.UNDEFINED, false, at, 0)
        {
            ballTarget = new InterceptTarget(target, null),
            fullDepth = true,
        };
        return interceptPointGen(config);
    }

    private v3d MeetPass(KickSetup setup, cPlayer receiver, cInterceptPointGenResult result)
    {
        v3d point = getBestInterceptPoint(result.ballPoints, result.index0, result.index1, 1f / 30, out float time);
        if (setup.turn == null)
            return point;
        setup.turn.receiver = receiver;
        setup.turn.receiverPos = point;
        setup.turn.interceptTime = time + setup.delay;
        return point;
    }
}
