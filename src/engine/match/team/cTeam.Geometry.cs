using static ME.FormationData;
using static ME.cFormationConstants;

namespace ME;

/// <summary>
/// The formation as a template of eleven spots, and the block into which a ball position presses it. In the own frame
/// a side attacks +x; depths count from the own goal line, 0 to 90, and lateral metres from 0 to 64.
/// </summary>
public partial class cTeam
{
    internal const float HalfLength = PitchData.Dimensions.Pitch.HalfLength;
    internal const float HalfWidth = PitchData.Dimensions.Pitch.HalfWidth;

    private const float Unset = -1f;

    private static readonly float[] MentalityPush = [-8f, -4f, 0f, 4f, 8f];
    private static readonly float[] MarginByWidth = [16f, 8f, 4f];

    /// <summary>Turns the catalogue's grid into percentages of depth and width.</summary>
    public void formationGridToPercentage(FormationDataFor2DPitch grid)
    {
        formation = new v2d[numStarting];
        float deepest = float.MaxValue;
        float highest = float.MinValue;
        for (int i = 0; i < numStarting; i++)
        {
            int[] cell = grid.positions[i].pos;
            float across = MathF.Round(100f / grid.numcols * (cell[0] + 0.5f));
            float depth = MathF.Max(MathF.Round(100f / grid.numrows * (cell[1] + 0.5f)) - 28f, 0f);
            formation[i] = new v2d(depth, 100f - across);
            deepest = MathF.Min(deepest, depth);
            highest = MathF.Max(highest, depth);
        }
        foreach (v2d spot in formation)
            spot.x = MathF.Round(100f / (highest - deepest) * spot.x);
    }

    public v2d[] formationToMetres(v2d[] formation)
    {
        return Array.ConvertAll(formation, spot => convertCoord(spot, "percent", "metres")!);
    }

    /// <summary>None for units that it does not know.</summary>
    public static v2d? convertCoord(v2d coord, string from, string to) =>
        (from, to) == ("percent", "metres") ? new v2d(coord.x / 100f * 90f, coord.y / 100f * 64f) : null;

    /// <summary>The template turned for a side that attacks the other way.</summary>
    public v2d[] formationFlip(v2d[] formation)
    {
        return goalDirection >= 0 ? formation : Array.ConvertAll(formation, spot => new v2d(-spot.x, -spot.y));
    }

    /// <summary>Back line, front line, lateral band and curve bias for a ball in the own frame.</summary>
    public float[] getFormationEdges(v3d ballPos, TeamID teamInPlay, float biasMod = 0f)
    {
        cTactics.Instructions tactics = InstructionsInPossession;
        float area = soccerEngine.matchSetup.dimensions.penaltyarea.x;
        float ball = ballPos.vx + HalfLength;
        float beyondArea = (ball - 3f - area) / (60f - area);
        float fromX = 0.7f * ball;
        float curve = 0f;
        if (beyondArea >= 0f)
        {
            beyondArea = MathF.Min(beyondArea, 1f);
            curve = beyondArea * beyondArea;
            fromX = area + (HalfLength - area) * curve;
        }

        float retreat = teamInPlay != homeAway && ball < 55f ? 1f - MathF.Max((ball - 20f) / 45f, 0f) : 0f;
        float depth = 50f - 25f * retreat;
        float push = MentalityPush[Math.Clamp(tactics.mentality.value - 1, 0, 4)];
        float margin = MarginByWidth[Math.Clamp(tactics.width.value - 1, 0, 2)];
        float slide = Math.Clamp(ballPos.vy, -margin, margin);
        return
        [
            fromX,
            fromX + (depth + curve * (push + 37f - depth)),
            slide + margin,
            slide + 64f - margin,
            (tactics.mentality.value - 3) * 0.05f + 0.6f + biasMod,
        ];
    }

    /// <summary>Presses a template in metres between the edges. Answers the own frame.</summary>
    public v2d[] formationCompress(v2d[] formation, float fromX, float toX, float fromY, float toY, float verticalBias)
    {
        var shape = new v2d[formation.Length];
        shape[0] = new v2d(formation[0].x - HalfLength, formation[0].y - HalfWidth);
        float middle = fromX + (toX - fromX) * verticalBias;
        for (int i = 1; i < formation.Length; i++)
        {
            shape[i] = new v2d(
                AlongCurve(formation[i].x / 90f, fromX, middle, toX) - HalfLength,
                (toY - fromY) / 64f * formation[i].y + fromY - HalfWidth);
        }
        return shape;
    }

    /// <summary>The side's shape for a ball, both in the own frame.</summary>
    public v2d[] formationToPos(v3d ballPos, TeamID teamInPlay = TeamID.UNDEFINED, float biasMod = 0f)
    {
        float[] edges = getFormationEdges(ballPos, teamInPlay == TeamID.UNDEFINED ? match.teamVal : teamInPlay, biasMod);
        return formationCompress(formationMetres!, edges[0], edges[1], edges[2], edges[3], edges[4]);
    }

    /// <summary>The shape of the state in the own frame, by team position less one.</summary>
    public Vector2[] CompressFormation(v2d[] formation, bool thisTeamAttacking)
    {
        cFormation.cFormationEdges edges = formationReport.formationEdges;
        formationToX = edges.frontline;
        formationFromX = edges.backline;
        if (prevFormationToX == Unset)
            prevFormationToX = edges.frontline;
        if (prevFormationFromX == Unset)
            prevFormationFromX = edges.backline;
        return new ShapeCompression(this, formation, thisTeamAttacking).Press();
    }

    /// <summary>Works out the shape of the state.</summary>
    public void BuildDefaultFormation(bool squashDefense, v3d ballPos, TeamID teamInPlay = TeamID.UNDEFINED)
    {
        if (teamInPlay == TeamID.UNDEFINED)
            teamInPlay = match.teamVal;
        formationReport.formationPositions = CompressFormation(formationMetres!, teamInPlay == homeAway);
    }

    /// <summary>Starts the memory of the lines from where the men stand.</summary>
    public void PopulateMissingFormationStateData()
    {
        if (prevFormationBallX == Unset)
            prevFormationBallX = match.ball.getPosition(0f).vx;
        if (prevFormationToX == Unset)
            prevFormationToX = formationToX = HalfLength + MeanStartX(POS_FC_FLR);
        if (prevFormationFromX == Unset)
            prevFormationFromX = formationFromX = HalfLength + MeanStartX(POS_DC_DLR);
    }

    /// <summary>Lays the men on the pitch out in a flat array for the fast queries.</summary>
    public void CreateQuickTeamPos()
    {
        Array.Clear(quickTeamPos);
        quickTeamLength = 0;
        foreach ((_, cPlayer player) in teamPos)
        {
            if (!player.onPitch || quickTeamLength == quickTeamPos.Length)
                continue;
            player.quickTeamPos = quickTeamLength;
            quickTeamPos[quickTeamLength++] = player;
        }
        teamSetupChanged = false;
    }

    public void CreateFormationZoneShapes(bool attacking)
    {
        foreach ((_, cPlayer player) in teamPos)
        {
            player.formationZone = attacking
                ? FormationZoneData.GetAttackingRoleFormationZone(player.currentTacticalRole)
                : FormationZoneData.GetDefendingRoleFormationZone(player.currentTacticalRole);
        }
    }

    /// <summary>A place of a corner routine on the pitch.</summary>
    public v3d getPosFromRel(cCornerPos posDetails, v3d ballPos, int goalDirection)
    {
        cPlaces places = soccerEngine.places;
        int end = goalDirection > 0 ? 1 : 0;
        bool positiveSide = ballPos.vy > 0f;
        v3d reference = posDetails.rel switch
        {
            cRelPos.penaltySpot => places.penaltySpot[end],
            cRelPos.frontPost => positiveSide ? places.backPost[end] : places.frontPost[end],
            cRelPos.backPost => positiveSide ? places.frontPost[end] : places.backPost[end],
            _ => v3d.zero,
        };
        bool negated = posDetails.plusYDir switch
        {
            -1 or 1 => positiveSide,
            3 => !positiveSide,
            0 => this.goalDirection < 0,
            2 => this.goalDirection > 0,
            _ => false,
        };
        float x = goalDirection < 1 ? posDetails.x : -posDetails.x;
        return new v3d(reference.vx + x, reference.vy + (negated ? -posDetails.y : posDetails.y), 0f);
    }

    private cTactics.Instructions InstructionsInPossession
    {
        get
        {
            cTeam side = match.teamVal is TeamID.HOME or TeamID.AWAY ? match.teams[match.teamVal] : this;
            return side.StateInstructions;
        }
    }

    internal cTactics.Instructions StateInstructions => currentStateTactics?.inst ?? inst;

    private float MeanStartX(TacticalPos[] positions)
    {
        float sum = 0f;
        int count = 0;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            if (!IsOneOf(player, positions))
                continue;
            sum += player.startPosition.vx * goalDirection;
            count++;
        }
        return sum / Math.Max(count, 1);
    }

    /// <summary>A depth on the curve from the back line over the middle to the front line.</summary>
    internal static float AlongCurve(float t, float back, float middle, float front)
    {
        float s = 1f - t;
        return t * t * front + s * s * back + 2f * t * s * middle;
    }

    internal static bool IsOneOf(cPlayer player, TacticalPos[] positions) =>
        Array.IndexOf(positions, player.currentTacticalPos) >= 0;

    internal static float Lerp(float a, float b, float t) => a + (b - a) * Math.Clamp(t, 0f, 1f);
}
