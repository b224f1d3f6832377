using static ME.cPlayer;
using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Running with the ball, as one of the things to do next: what he has in mind, and what it is worth.</summary>
internal sealed class DribbleOption
{
    private const float CrowdRange = 8, SixtyDegrees = 60 * (MathF.PI / 180);

    private readonly cPlayer player;
    private readonly cTeam team;
    private readonly v3d place;
    private readonly int forward;

    private readonly int opponents;
    private readonly cPlayer? closest;
    private readonly float distance = CrowdRange;

    /// <summary>To the nearest opponent from probes on his four sides.</summary>
    private readonly float ahead = CrowdRange, behind = CrowdRange, sideA = CrowdRange, sideB = CrowdRange;

    /// <summary>From 0 where somebody stands in his way to 1.</summary>
    private readonly float openAngle = 1;

    public DribbleOption(cPlayer player)
    {
        (this.player, team, place, forward) = (player, player.team, player.getPosition(0), player.team.goalDirection);
        v3d aheadProbe = place + new v3d(5 * forward, 0, 0);
        v3d behindProbe = place - new v3d(2.5f * forward, 0, 0);
        v3d sideProbeA = place + new v3d(0, 2.5f * forward, 0);
        v3d sideProbeB = place - new v3d(0, 2.5f * forward, 0);
        v3d target = new v3d(35 * forward, 0, 0) - place;
        foreach (cPlayer opponent in team.otherTeam.GetPlayersInCircle(place, CrowdRange, 0))
        {
            v3d there = opponent.getPosition(0);
            float away = v3d.dist(place, there);
            opponents++;
            if (away < distance)
                (distance, closest) = (away, opponent);
            ahead = MathF.Min(ahead, v3d.dist(aheadProbe, there));
            behind = MathF.Min(behind, v3d.dist(behindProbe, there));
            sideA = MathF.Min(sideA, v3d.dist(sideProbeA, there));
            sideB = MathF.Min(sideB, v3d.dist(sideProbeB, there));
            openAngle = MathF.Min(openAngle, Math.Clamp(v3d.angleTo(target, there - place) / SixtyDegrees, 0, 1));
            bool leavesRoom = opponent.teamPos == 1 || (place.vx * forward < 0 && there.vx * forward >= place.vx * forward);
            HasFreeRun &= leavesRoom;
        }
    }

    /// <summary>What a role likes to do with the ball at his feet.</summary>
    /// <param name="RampStart">Metres from the own goal line where forward progress begins to count.</param>
    private readonly record struct Style(float KnockAndRun, float TakeOn, float Drive, float Wide,
        float RampStart, bool IsWide = false, bool IsDefault = false);

    public bool IsAlone => opponents == 0;

    public bool HasFreeRun { get; } = true;

    private float FromOwnLine => place.vx * forward + HalfLength;

    public eDribbleIntent ChooseIntent()
    {
        Span<float> scores = stackalloc float[TOTAL_DRIBBLE_INTENTS];
        Style style = StyleOf(player.currentTacticalRole);
        ScoreIntents(scores, style);

        if (FromOwnLine > 88)
        {
            scores[(int)eDribbleIntent.ADVANCE] = 0;
            scores[(int)eDribbleIntent.SLOW] = 0;
            scores[(int)eDribbleIntent.BYLINE] = 0;
            scores[(int)eDribbleIntent.KNOCK_AND_RUN] = 0;
            scores[(int)eDribbleIntent.AROUND_KEEPER] = 0;
            scores[(int)eDribbleIntent.TAKE_ON] = 0;
        }
        else if (team == player.match.UserTeam && !team.isBot)
        {
            scores[(int)eDribbleIntent.HOLD..].Clear();
            if (!style.IsDefault)
                scores[(int)eDribbleIntent.SLOW] = 0;
        }

        eDribbleIntent best = player.match.DribbleInfo is { InDribble: true, Speed: > 2 }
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

    /// <param name="factor">What the way itself and his legs make of it.</param>
    public float Worth(DribbleDirection choice, eDribbleIntent intent, float factor)
    {
        float score = (Math.Clamp((distance - 2) * 0.125f, 0, 1) * 0.2f + 0.8f) * factor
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
            * (score - repetition * score * player.dribbleChain * cMatchSetup.DRIBBLE_CHAIN_IMPACT.value);
        bool nearOwnGoal = v3d.dist(place, new v3d(-35 * forward, 0, 0)) < 16.5f;
        if (nearOwnGoal && opponents > 0)
            score /= 10 * opponents;
        score *= 1 + 0.05f * player.attributes.flair.value;
        if (team.getGoalDifference() >= 5)
            score *= 2;
        return score * (MathF.Max(player.threat, 0) * 0.3f + 0.7f);
    }

    private void ScoreIntents(Span<float> scores, Style style)
    {
        cTactics.Instructions instructions = player.Instructions;
        float drive = style.Drive * DriveOf(player.currentTacticalPos);
        float progress = Math.Clamp((FromOwnLine - style.RampStart) / (73.5f - style.RampStart), 0, 1);
        float width = 0.5f + 0.5f * Math.Clamp((MathF.Abs(place.vy) - 15) / 12, 0, 1);
        float nearByline = 1 - Math.Clamp((FromOwnLine - 73.5f) / 15.5f, 0, 1);
        float cutZone = Math.Clamp((FromOwnLine - 43.5f) / 31.5f, 0, 1) * 0.8f + 0.2f;
        float roomAhead = Math.Clamp((ahead - 1) / 7, 0, 1);
        float roomAside = MathF.Max(Math.Clamp((sideB - 1) / 7, 0, 1), Math.Clamp((sideA - 1) / 7, 0, 1)) * 0.6f + 0.4f;
        float roomBehind = Math.Clamp((behind - 1) * 0.25f, 0, 1) * 0.4f + 0.6f;
        float open = openAngle * 0.4f + 0.6f;
        float driveWorth = drive * 0.4f + 0.6f;
        float foot = FootWorth(place.vy * forward) * 0.3f + 0.7f;
        float wingers = instructions.attwingers.value switch
        {
            Tactics.WingersOverlappingRuns => 1.2f,
            Tactics.WingersEarlyCrosses or Tactics.WingersWorkIntoBox => 0.8f,
            _ => 1,
        };
        (float wide, float narrow) = instructions.width.value switch
        {
            Tactics.WidthNarrow => (0.8f, 1.06f),
            Tactics.WidthWide => (1.2f, 0.94f),
            _ => (1f, 1f),
        };
        float edge = TakeOnEdge();
        (float takeOn, float roundKeeper) = DuelChances();
        float slow = roomBehind * ((1 - progress) * 0.6f + 0.4f) * ((1 - drive) * 0.6f + 0.4f) * (team.patience * 0.8f + 0.2f);

        scores[(int)eDribbleIntent.ADVANCE] = cMatchSetup.DRIBBLE_ADVANCE_WEIGHT.value
            * (nearByline * 0.4f + 0.6f) * (roomAhead * 0.6f + 0.4f) * open * (progress * 0.5f + 0.5f)
            * driveWorth * (edge * 0.6f + 0.4f);
        scores[(int)eDribbleIntent.SLOW] = cMatchSetup.DRIBBLE_SLOW_WEIGHT.value * slow;
        scores[(int)eDribbleIntent.HOLD] = cMatchSetup.DRIBBLE_HOLD_WEIGHT.value * slow;
        scores[(int)eDribbleIntent.BYLINE] = style.IsWide
            ? cMatchSetup.DRIBBLE_BYLINE_WEIGHT.value * nearByline * (width * 0.8f + 0.2f) * progress * wingers
            : 0;
        scores[(int)eDribbleIntent.WIDE] = cMatchSetup.DRIBBLE_WIDE_WEIGHT.value
            * roomAside * ((1 - width) * 0.8f + 0.2f) * (style.Wide * 0.7f + 0.3f) * wide;
        scores[(int)eDribbleIntent.INSIDE] = cMatchSetup.DRIBBLE_INSIDE_WEIGHT.value
            * roomAside * (width * 0.8f + 0.2f) * ((1 - style.Wide) * 0.7f + 0.3f) * driveWorth * foot * narrow;
        scores[(int)eDribbleIntent.CUT_INSIDE] =
            cMatchSetup.DRIBBLE_CUT_INSIDE_WEIGHT.value * (width * 0.6f + 0.4f) * cutZone * foot * narrow;
        scores[(int)eDribbleIntent.KNOCK_AND_RUN] = cMatchSetup.DRIBBLE_KNOCK_AND_RUN_WEIGHT.value
            * (roomAhead * 0.8f + 0.2f) * open * style.KnockAndRun * driveWorth * (edge * 0.4f + 0.6f);
        scores[(int)eDribbleIntent.AROUND_KEEPER] =
            cMatchSetup.DRIBBLE_AROUND_KEEPER_WEIGHT.value * (progress * 0.8f + 0.2f) * roundKeeper;
        scores[(int)eDribbleIntent.TAKE_ON] = cMatchSetup.DRIBBLE_TAKE_ON_WEIGHT.value
            * (edge * 0.5f + 0.5f) * style.TakeOn * (progress * 0.8f + 0.2f) * takeOn;
    }

    private static Style StyleOf(PlayerRoles role) => role switch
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

    private float FootWorth(float y) => player.preferredFoot switch
    {
        Foot.RIGHT => y > 0 ? 0.5f : 1,
        Foot.LEFT => y > 0 ? 1 : 0.5f,
        _ => 0.75f,
    };

    /// <summary>1 when he should beat the man in front of him.</summary>
    private float TakeOnEdge()
    {
        if (closest == null || distance >= 4)
            return 1;
        float skill = 0.5f * player.attributes.dribbling.value + 0.5f * player.attributes.pace.value;
        float resistance = 0.5f * closest.attributes.tackling.value + 0.5f * closest.attributes.pace.value;
        return cGameutil.GetScoreBetweenLimits(skill, 0.2f, MathF.Max(resistance, 0.2f));
    }

    private (float takeOn, float roundKeeper) DuelChances()
    {
        if (closest == null)
            return (0, 0);
        float nearness = (distance - 3) / 7;
        nearness = nearness < 0 ? 1 : 0.4f + 0.6f * (1 - MathF.Min(nearness, 1));
        switch (closest.currentTacticalPos)
        {
            case TacticalPos.DM or TacticalPos.MC:
                bool isMidfielder = player.currentTacticalRole is PlayerRoles.BALL_WINNING_MID
                    or PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.BOX_TO_BOX
                    or PlayerRoles.GENERAL_MID or PlayerRoles.PLAYMAKER;
                return (isMidfielder ? nearness * player.attributes.dribbling.value : 0, 0);
            case TacticalPos.GK:
                return (0, nearness * player.currentTacticalPos switch
                {
                    TacticalPos.FC => 1,
                    TacticalPos.AM or TacticalPos.FLR => 0.9f,
                    TacticalPos.AMLR => 0.8f,
                    _ => 0,
                });
            default:
                return (0, 0);
        }
    }
}
