using static ME.cFormationConstants;

namespace ME;

/// <summary>Runs behind the defence, and what all runs of a player for his side share: a target and a score.</summary>
public partial class cPlayer
{
    // Metres ahead and to the outside.
    private static readonly v3d[] peelRunOffsets = Offsets(0, 0, -1, 5, 3, 4, 2, 6, 2, 8, 1.5f, 10);
    private static readonly v3d[] forwardRunOffsets = Offsets(0, 0, 7, 2.5f, 9, 1, 10, 3, 12, 2, 12, 4);

    private const string AtDefaultPoint = "The best index for run was the same as the default point";
    private const string Unlucky = "Failed random chance dice roll";
    private const string Immobile = "Failed a dice roll based on this players movement attribute";
    private const string Tired = "Not enough energy.";
    private const string Unmarked = "No opposition player close enough";
    private const string Offside = "This player would end up too far offside with the selected run";
    private const float WidestRun = 40.5f;

    [OutlivesMatch] private static readonly List<v3d> inTheWay = new(22);

    /// <summary>Handed out again by every call of <see cref="RandomPointInCircle"/>.</summary>
    private readonly v2d randomCirclePoint = new(0, 0);

    /// <summary>Away from the marker, to the side.</summary>
    public void GetPeelAwayScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.FORWARD_RUN_PEEL_AWAY);
        if (!CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR))
            return;
        if (!IsUpToForwardRun(result))
            return;
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        result.SetAsConsidered();
        if (soccerEngine.rand.Float() < 0.3f)
        {
            result.Reject(Unlucky);
            return;
        }
        int forward = team.goalDirection;
        v3d from = Gathered(data, this).stateStartPos;
        if (from.vx * forward > LastDefenderLine(data) - 2)
        {
            result.Reject(Offside);
            return;
        }
        if (Marker(data, 25) is not { } marker)
        {
            result.Reject(Unmarked);
            return;
        }

        v3d markerPlace = Gathered(data, marker).stateStartPos;
        float side = from.vy * forward > 0 ? 1 : -1;
        bool wider = (from.vy - markerPlace.vy) * forward * side > 0;
        if (wider && soccerEngine.rand.Float() > (CurrentlyIsOneOfTheseTacticalPos(POS_AMLR_FLR) ? 0.2f : 0.5f))
            side = -side;

        int best = 0;
        float least = 1;
        for (int i = 1; i < peelRunOffsets.Length; i++)
        {
            v3d point = markerPlace + Ahead(peelRunOffsets[i], side);
            if (MathF.Abs(point.vx) <= WidestRun && MathF.Abs(point.vy) <= 32)
                KeepLeast(Alignment(from, point), i, ref best, ref least);
        }
        CompleteRun(
            result, best, markerPlace + Ahead(peelRunOffsets[best], side), cDecisionConstants.SCORE_MAX_ATT_PEEL_AWAY, 2.5f);
    }

    /// <summary>Into the room behind the defenders.</summary>
    public void GetBetweenLinesScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES);
        if (!CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR))
            return;
        if (soccerEngine.rand.Float() < 0.3f)
        {
            result.Reject(Unlucky);
            return;
        }
        if (!IsUpToForwardRun(result))
            return;
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        result.SetAsConsidered();
        int forward = team.goalDirection;
        v3d from = Gathered(data, this).stateStartPos;
        if (LastDefenderLine(data) < from.vx * forward + 3)
        {
            result.Reject(Offside);
            return;
        }
        if (Marker(data, 25) == null)
        {
            result.Reject(Unmarked);
            return;
        }

        float side = from.vy * forward > 0 ? 1 : -1;
        if (soccerEngine.rand.Float() < 0.5f)
            side = -side;
        int best = 0;
        float least = 1;
        for (int i = 1; i < forwardRunOffsets.Length; i++)
        {
            v3d point = from + Ahead(forwardRunOffsets[i], side);
            if (MathF.Abs(point.vx) <= 45 && MathF.Abs(point.vy) <= 32)
                KeepLeast(v3d.CompareDirection(from, point, data.ballIntervalPos), i, ref best, ref least);
        }
        CompleteRun(
            result, best, from + Ahead(forwardRunOffsets[best], side), cDecisionConstants.SCORE_MAX_ATT_BETWEEN_LINES, 1, 5);
    }

    /// <summary>Wide players overlap through their formation, not through a run of its own.</summary>
    public void GetOverlappingRunScore(float interval) => Consider(eAttackingDecisions.OVERLAPPING_RUN);

    /// <summary>
    /// From the player's fixed noise, or from the match's generator for an index of -1. The answer holds until the next call.
    /// </summary>
    public v2d RandomPointInCircle(float radius, float xSize, int noiseIndex1, int noiseIndex2)
    {
        bool drawn = noiseIndex1 == -1 || noiseIndex2 == -1;
        float angle = 2 * MathF.PI * (drawn ? soccerEngine.rand.Float() : formationNoiseValues[noiseIndex1]);
        float distance = radius * cGameutil.safeSqrt(drawn ? soccerEngine.rand.Float() : formationNoiseValues[noiseIndex2]);
        randomCirclePoint.x = distance * xSize * Maths.Cos(angle);
        randomCirclePoint.y = distance * Maths.Sin(angle);
        return randomCirclePoint;
    }

    private float BackLine => team.formationReport.formationEdges.backline;

    private static v3d[] Offsets(params float[] pairs)
    {
        var offsets = new v3d[pairs.Length / 2];
        for (int i = 0; i < offsets.Length; i++)
            offsets[i] = new v3d(pairs[2 * i], pairs[2 * i + 1], 0);
        return offsets;
    }

    private static cMatchGatheredPlayerData Gathered(cMatchGatheredData data, cPlayer player) =>
        data.GetTeamData(player.team.homeAway).playerData[player.quickTeamPos];

    private v3d Ahead(v3d offset) => new(offset.vx * team.goalDirection, offset.vy, 0);

    private v3d Ahead(v3d offset, float side) =>
        new(offset.vx * team.goalDirection, offset.vy * side * team.goalDirection, 0);

    private cDecisionResult Consider(eAttackingDecisions decision)
    {
        currentDecisionResult = attackingPlayerDecisions.results[(int)decision];
        return currentDecisionResult;
    }

    private bool FailsMovementRoll(float chance, float span) =>
        soccerEngine.rand.Float() < chance - span * Math.Clamp(attributes.movement.value, 0, 1);

    private float LastDefenderLine(cMatchGatheredData data)
    {
        float line = float.MinValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (opponent.teamPos != 1)
                line = MathF.Max(line, Gathered(data, opponent).stateStartPos.vx * team.goalDirection);
        }
        return line;
    }

    /// <summary>Lists the opponents in range and finds the defender who stands closest, if he is close enough to mark.</summary>
    private cPlayer? Marker(cMatchGatheredData data, float range)
    {
        ListOpponents(data, range);
        float[] distances = Gathered(data, this).distancesToOpposition;
        cPlayer? marker = null;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (opponent.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR)
                && (marker == null || distances[opponent.quickTeamPos] < distances[marker.quickTeamPos]))
                marker = opponent;
        }
        return marker != null && distances[marker.quickTeamPos] is > 0 and < 5 ? marker : null;
    }

    private void ListOpponents(cMatchGatheredData data, float range)
    {
        inTheWay.Clear();
        float[] distances = Gathered(data, this).distancesToOpposition;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (distances[opponent.quickTeamPos] < range)
                inTheWay.Add(Gathered(data, opponent).stateStartPos);
        }
    }

    /// <summary>How much somebody stands in the direction of a point: 0 for nobody, 1 for straight in line.</summary>
    private static float Alignment(v3d from, v3d point)
    {
        float worst = 0;
        foreach (v3d other in inTheWay)
            worst = MathF.Max(worst, v3d.CompareDirection(from, point, other));
        return worst;
    }

    private static void KeepLeast(float value, int index, ref int best, ref float least)
    {
        if (value >= least)
            return;
        least = value;
        best = index;
    }

    /// <param name="index">0 is the default point, which is no run; -1 for a target that needs no choice.</param>
    private void CompleteRun(cDecisionResult result, int index, v3d target, float score, float duration, float? cooldown = null)
    {
        if (index == 0)
        {
            result.Reject(AtDefaultPoint);
            return;
        }
        result.duration = duration > 0 ? duration + 1.5f * soccerEngine.rand.Float() : 0;
        if (cooldown != null)
            result.cooldown = cooldown.Value;
        SetRunTarget(result, target, score);
    }

    private static void SetRunTarget(cDecisionResult result, v3d target, float score)
    {
        result.scoreData.score = score;
        result.positionData = new cDecisionPositions { runTarget = new v2d(target.vx, target.vy) };
        result.decisionData = null;
        result.SetAsCompleted();
    }

    private bool IsUpToForwardRun(cDecisionResult result)
    {
        string? hindrance = energy < cDecisionConstants.FORWARD_RUNS_MINIMUM_ENERGY ? Tired
            : FailsMovementRoll(0.3f, 0.3f) ? Immobile
            : null;
        if (hindrance != null)
            result.Reject(hindrance);
        return hindrance == null;
    }
}
