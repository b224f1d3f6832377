using static ME.FormationData.TacticalPos;
using static ME.cFormationConstants;
using static ME.cTeam;

namespace ME;

/// <summary>
/// The full compression of a side's template for one state: every squeeze, push and sway of the formation report, man by man.
/// </summary>
internal readonly ref struct ShapeCompression(cTeam team, v2d[] formation, bool isAttacking)
{
    private readonly cFormation.FormationReport report = team.formationReport;
    private readonly cFormation.cFormationEdges edges = team.formationReport.formationEdges;
    private readonly eFormationSetPiece setPiece = cMatch.instance.currentSetPiece;

    /// <summary>Where the ball lies across the pitch, in the own frame.</summary>
    private readonly float ballY = cMatch.instance.ball.startPosition.vy * team.goalDirection;

    private float WidthShare => (edges.wideL - edges.wideR) / 64f;

    /// <summary>How one man's spot is stretched: factors of depth and width, then metres added to each.</summary>
    private struct Stretch
    {
        public float Depth;
        public float Width;
        public float Forward;
        public float Sideways;
    }

    /// <summary>In the own frame, by team position less one.</summary>
    public Vector2[] Press()
    {
        float middle = edges.backline + (edges.frontline - edges.backline) * 0.5f;
        float deepestCentreBack = isAttacking ? float.NaN : DeepestCentreBack();
        var shape = new Vector2[formation.Length];
        shape[0] = new Vector2(formation[0].x - HalfLength, formation[0].y - HalfWidth);
        for (int slot = 1; slot < formation.Length; slot++)
        {
            float depth = formation[slot].x;
            var stretch = new Stretch { Depth = 1f, Width = 1f };
            if (team.teamPos.TryGetValue(slot + 1, out cPlayer? player))
            {
                if (!float.IsNaN(deepestCentreBack) && IsOneOf(player, POS_DC_DLR))
                    depth = Lerp(depth, deepestCentreBack, report.defensiveSqueeze);
                stretch = StretchOf(player, LateralPull(slot));
            }
            shape[slot] = new Vector2(
                stretch.Forward + stretch.Depth * AlongCurve(depth / 90f, edges.backline, middle, edges.frontline) - HalfLength,
                stretch.Sideways + (edges.wideR + WidthShare * formation[slot].y - HalfWidth) * stretch.Width);
        }
        return shape;
    }

    private float DeepestCentreBack()
    {
        float deepest = float.NaN;
        for (int slot = 0; slot < formation.Length; slot++)
        {
            if (team.teamPos.TryGetValue(slot + 1, out cPlayer? player) && player.currentTacticalPos == DC
                && !(formation[slot].x >= deepest))
                deepest = formation[slot].x;
        }
        return deepest;
    }

    /// <summary>How far the ball pulls a slot across: 0 to 1.</summary>
    private float LateralPull(int slot)
    {
        float halfBand = WidthShare * 32f;
        if (halfBand <= 0f)
            return 0f;
        float ball = WidthShare * ballY;
        float side = ball < 0f ? -1f : 1f;
        return Math.Clamp((MathF.Abs(ball) - side * halfBand * (team.formation![slot].y - 50f) / 100f) / halfBand, 0f, 1f);
    }

    private Stretch StretchOf(cPlayer player, float pull)
    {
        var stretch = new Stretch { Depth = 1f, Width = WidthFactor(player, pull) };

        if (IsOneOf(player, POS_DM_MC))
            stretch.Depth *= Lerp(1f, 0.8f, report.midfieldSqueeze);
        if (IsOneOf(player, POS_MLR_DMLR))
            stretch.Depth *= Lerp(1f, 0.9f, report.midfieldSqueeze);
        stretch.Depth *= MidfieldPush(player) * WingPush(player);

        if (IsOneOf(player, POS_MC_MLR_AM_AMLR_FC_FLR))
            stretch.Width = Lerp(1f, SqueezedWidth(player), team.otherTeam.formationReport.defensiveSqueeze);
        if (IsOneOf(player, POS_AM_AMLR_FLR))
        {
            stretch.Depth *= Lerp(1f, 1f + TrackbackByMentality(), WithNoise(player, report.forwardsTrackback, 2));
            stretch.Width *= Lerp(1f, 1.3f, WithNoise(player, report.forwardsTrackback, 3));
        }

        if (isAttacking && setPiece is eFormationSetPiece.KEEPER_KICK or eFormationSetPiece.GOAL_KICK
            && IsOneOf(player, POS_DLR_DMLR_MLR))
            stretch.Forward = -5f;
        stretch.Sideways = setPiece == eFormationSetPiece.THROW_IN
            ? ballY >= 0f ? 5f : -5f
            : Sway(player, pull) * report.midfieldSway;
        return stretch;
    }

    private float WidthFactor(cPlayer player, float pull)
    {
        bool heldWide = IsOneOf(player, POS_DC_DLR)
            || (player.currentTacticalPos == DMLR && team.formationCounts.totalDLR < 2)
            || (player.currentTacticalPos == DM && team.formationCounts.defenders < 4);
        if (!heldWide)
            return setPiece == eFormationSetPiece.KEEPER_KICK ? 0.5f : 1f;
        return setPiece switch
        {
            eFormationSetPiece.THROW_IN => 0.75f,
            eFormationSetPiece.KEEPER_KICK => 1f,
            _ => Lerp(1f, 0.35f + (0.6f - 0.35f) * pull, report.defensiveSqueeze),
        };
    }

    private float MidfieldPush(cPlayer player)
    {
        (float share, float gain) = player.currentTacticalPos switch
        {
            DLR => (0.2f, 0f),
            DM or DMLR => (0.2f, 0.08f),
            MC or MLR => (0.4f, 0.09f),
            AM or AMLR => (0.6f, 0.1f),
            _ => (0f, 0f),
        };
        if (gain == 0f)
            return 1f;
        float push = Lerp(report.midfieldPush, 1f, share * (1f - team.patience));
        return Lerp(1f, 1f + gain, WithNoise(player, push, 0));
    }

    private float WingPush(cPlayer player)
    {
        float gain = player.currentTacticalPos switch
        {
            DLR => 1f,
            DMLR => 0.6f,
            MLR => 0.3f,
            AMLR => 0.1f,
            _ => 0f,
        };
        if (gain == 0f)
            return 1f;
        float influence = player.wideAttackingInfluence * (isAttacking ? 0.9f : 0.3f);
        return Lerp(1f, 1f + gain * influence, WithNoise(player, report.forwardPush, 1));
    }

    /// <summary>The width that the opponents' squeeze leaves an attacking player.</summary>
    private static float SqueezedWidth(cPlayer player) => player.currentTacticalPos switch
    {
        MC => 0.7f,
        MLR => Lerp(0.6f, 0.8f, player.wideAttackingInfluence),
        AMLR => Lerp(0.55f, 0.8f, player.wideAttackingInfluence),
        FC => 0.5f,
        FLR => Lerp(0.5f, 0.8f, player.wideAttackingInfluence),
        _ => 0.6f,
    };

    private float TrackbackByMentality() => team.StateInstructions.mentality.value switch
    {
        Tactics.MentalityVeryDef => -0.45f,
        Tactics.MentalityDef => -0.5f,
        Tactics.MentalityAtt => -0.3f,
        Tactics.MentalityVeryAtt => -0.25f,
        _ => -0.35f,
    };

    private static float Sway(cPlayer player, float pull) => player.currentTacticalPos switch
    {
        DM => pull * 5f + 9f * pull + 1f,
        MC or AM => pull * 5f + 10f * pull + 2f,
        AMLR => pull * 5f + 2.5f * pull + 0.5f,
        MLR => pull * 5f,
        _ => 0f,
    };

    private static float WithNoise(cPlayer player, float value, int noiseIndex) =>
        player.AddAttributeNoise(value, player.attributes.positioning.value, 0.2f, noiseIndex, 0f, 1f);
}
