using static ME.cFormationConstants;
using static ME.FormationData;

namespace ME;

/// <summary>The runs that a player may make for his side, each with a target and a score.</summary>
public partial class cPlayer
{
    // Metres ahead and to the outside.
    private static readonly v3d[] peelRunOffsets = Offsets(0, 0, -1, 5, 3, 4, 2, 6, 2, 8, 1.5f, 10);
    private static readonly v3d[] forwardRunOffsets = Offsets(0, 0, 7, 2.5f, 9, 1, 10, 3, 12, 2, 12, 4);
    private static readonly v3d[] midfieldForwardRunOffsets = Offsets(6, 0, 4, 6, 4, -6, 8, 4, 8, -4);
    private static readonly v3d[] midfieldBackwardRunOffsets = Offsets(-5, 0, -3, 3, -3, -3, -6, 4, -6, -4);
    private static readonly v3d[] showForBallOffsets = Offsets(0, 0, 3, -3, 3, 0, 3, 3, 0, -4, 0, 4, -3, -3, -3, 0, -3, 3, -6, 0);
    private static readonly v3d[] supportPlayerOffsets =
        Offsets(0, 0, 2.5f, -2.5f, 3, 0, 2.5f, 2.5f, 0, -3, 0, 3, -2.5f, -2.5f, -3, 0, -2.5f, 2.5f);

    private const string AtDefaultPoint = "The best index for run was the same as the default point";
    private const string Unlucky = "Failed random chance dice roll";
    private const string Immobile = "Failed a dice roll based on this players movement attribute";
    private const string Tired = "Not enough energy.";
    private const string Unmarked = "No opposition player close enough";
    private const string Offside = "This player would end up too far offside with the selected run";
    private const string FreeBall = "No passing options during a free ball";
    private const string OutOfPosition = "Player is too far out of position to run";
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
            v3d point = markerPlace + new v3d(peelRunOffsets[i].vx * forward, peelRunOffsets[i].vy * side * forward, 0);
            if (MathF.Abs(point.vx) <= WidestRun && MathF.Abs(point.vy) <= 32)
                KeepLeast(Alignment(from, point), i, ref best, ref least);
        }
        CompleteRun(result, best,
            markerPlace + new v3d(peelRunOffsets[best].vx * forward, peelRunOffsets[best].vy * side * forward, 0),
            cDecisionConstants.SCORE_MAX_ATT_PEEL_AWAY, 2.5f);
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
            v3d point = from + new v3d(forwardRunOffsets[i].vx * forward, forwardRunOffsets[i].vy * side * forward, 0);
            if (MathF.Abs(point.vx) <= 45 && MathF.Abs(point.vy) <= 32)
                KeepLeast(v3d.CompareDirection(from, point, data.ballIntervalPos), i, ref best, ref least);
        }
        CompleteRun(result, best,
            from + new v3d(forwardRunOffsets[best].vx * forward, forwardRunOffsets[best].vy * side * forward, 0),
            cDecisionConstants.SCORE_MAX_ATT_BETWEEN_LINES, 1, 5);
    }

    /// <summary>Out of the shadow of an opponent, for the man on the ball to see.</summary>
    public void GetShowForPassScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.SHOW_FOR_PASS);
        if (currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return;
        if (FailsMovementRoll(0.5f, 0.4f))
        {
            result.Reject(Immobile);
            return;
        }
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        if (TeammateOnBall() is not { } onBall)
        {
            result.Reject(FreeBall);
            return;
        }
        cMatchGatheredPlayerData mine = Gathered(data, this);
        float distance = mine.distancesToTeammates[onBall.quickTeamPos];
        if (distance <= 0)
        {
            result.Reject("This player is too close to the ball to make themselves a pass option");
            return;
        }
        if (distance >= 30)
        {
            result.Reject("This player is too far away from the ball to make themselves a pass option");
            return;
        }
        if (v3d.dist(mine.stateStartPos, formationPitchPos) >= 8)
        {
            result.Reject("This player is too far away from formation, they need to get back first");
            return;
        }
        result.SetAsConsidered();
        float nearest = ListNeighbours(data, onBall, 10);
        if (nearest is <= 0 or >= 5)
            return;

        float turn = soccerEngine.rand.Float() * (MathF.PI / 4);
        v3d passer = Gathered(data, onBall).stateStartPos;
        bool mustBeAhead = CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) && passer.vx * team.goalDirection < 23.5f;
        int best = 0;
        float least = 1;
        for (int i = 1; i < showForBallOffsets.Length; i++)
        {
            if (OpenPoint(data, mine.stateStartPos, passer, i, turn, mustBeAhead) is { } point)
                KeepLeast(Alignment(passer, point), i, ref best, ref least);
        }
        float score = cDecisionConstants.SCORE_MAX_ATT_SHOW_FOR_PASS * (1 - MathF.Min(distance / 18 / 12, 1));
        CompleteRun(result, best,
            mine.stateStartPos + new v3d(showForBallOffsets[best].vx * team.goalDirection, showForBallOffsets[best].vy, 0),
            score, 2.5f);
    }

    /// <summary>Away from team-mates inside the box.</summary>
    public void GetLookForSpaceScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.LOOK_FOR_SPACE);
        if (currentTacticalPos is TacticalPos.GK or TacticalPos.DC)
            return;
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        if (!IsPlayerStartingInsideOppositionBox() || match.ball.stateEndPosition.vx * team.goalDirection + 45 <= 58.5f)
        {
            result.Reject("The ball or player aren't in a position to look for space currently");
            return;
        }
        if (TeammateOnBall() is not { } onBall)
        {
            result.Reject(FreeBall);
            return;
        }
        result.SetAsConsidered();

        float turn = soccerEngine.rand.Float() * (MathF.PI / 4);
        v3d from = Gathered(data, this).stateStartPos;
        v3d passer = Gathered(data, onBall).stateStartPos;
        int best = 0;
        float most = 1;
        for (int i = 1; i < showForBallOffsets.Length; i++)
        {
            if (OpenPoint(data, from, passer, i, turn, false) is not { } point)
                continue;
            float room = team.GetScaledClosePlayerDistanceQuick(point, 10, 0.2f, teamPos, false);
            if (room <= most)
                continue;
            most = room;
            best = i;
        }
        CompleteRun(result, best,
            from + new v3d(showForBallOffsets[best].vx * team.goalDirection, showForBallOffsets[best].vy, 0),
            cDecisionConstants.SCORE_MAX_ATT_LOOK_FOR_SPACE, 2.5f);
    }

    /// <summary>Closer to a man on the ball who stands alone.</summary>
    public void GetSupportScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.SUPPORT_PLAYER_ON_BALL);
        if (currentTacticalPos is TacticalPos.GK or TacticalPos.FC or TacticalPos.FLR)
            return;
        if (FailsMovementRoll(0.35f, 0.35f))
        {
            result.Reject(Immobile);
            return;
        }
        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        if (TeammateOnBall() is not { } onBall)
        {
            result.Reject(FreeBall);
            return;
        }
        cMatchGatheredTeamData side = data.GetTeamData(team.homeAway);
        float alone = side.closestTeammateAtInterval;
        if (alone is <= 18 or >= 35)
        {
            result.Reject(alone > 18
                ? "All players are too far from the player with ball"
                : "The player with the ball has neaby support");
            return;
        }
        cPlayer? supporter = side.closestMidfielderToPoB != null && side.closestMidfielderDistanceToPoB < 35
            ? side.closestMidfielderToPoB
            : alone < 25 ? side.closestPlayerToPoB : null;
        if (supporter != this)
        {
            result.Reject("This player is not the best distance or position");
            return;
        }
        result.SetAsConsidered();

        cMatchGatheredPlayerData mine = Gathered(data, this);
        v3d passer = Gathered(data, onBall).stateStartPos;
        v3d middle = mine.stateStartPos
            + v3d.normScale(passer - mine.stateStartPos, mine.distancesToTeammates[onBall.quickTeamPos] / 2);
        ListOpponents(data, 10);
        int best = 0;
        float least = 1;
        bool roomBehind = 45 >= BackLine + 10;
        for (int i = 0; i < supportPlayerOffsets.Length && roomBehind; i++)
            KeepLeast(Alignment(passer, middle + Ahead(supportPlayerOffsets[i])), i, ref best, ref least);
        CompleteRun(result, -1, middle + Ahead(supportPlayerOffsets[best]),
            cDecisionConstants.SCORE_MAX_ATT_SUPPORT_PLAYER, 2.5f);
    }

    /// <summary>Wide players overlap through their formation, not through a run of its own.</summary>
    public void GetOverlappingRunScore(float interval) => Consider(eAttackingDecisions.OVERLAPPING_RUN);

    /// <summary>One man of a flat midfield row steps out of it, forwards or back.</summary>
    public void GetMidfieldRunScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.FORWARD_RUN_MIDFIELD);
        if (!CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR_AM_AMLR))
            return;
        result.SetAsConsidered();
        int forward = team.goalDirection;
        if (startPosition.vx * forward + 45 <= 26.5f)
        {
            result.Reject("The average position of your midfield players is too far away from the intended formation shape");
            return;
        }
        (float mean, float spread) = MidfieldRow();
        if (v3d.dist(startPosition, formationPitchPos) >= 5 || spread >= 6)
        {
            result.Reject(OutOfPosition);
            return;
        }
        if (soccerEngine.rand.Float() >= (1 - spread / 6) * RunChance(currentTacticalRole))
        {
            result.Reject("Failed dice roll for chance to run");
            return;
        }

        cMatchGatheredData data = match.GatherMatchData(match.time + interval);
        float ballAhead = cGameutil.GetScoreBetweenLimits(data.ballStartPos.vx * forward, mean - 30, mean, mean + 1);
        bool backwards = soccerEngine.rand.Float() < (1 - (ballAhead + 1) / 2) * BackwardRunChance(currentTacticalRole);
        v3d[] offsets = backwards ? midfieldBackwardRunOffsets : midfieldForwardRunOffsets;
        v3d from = Gathered(data, this).stateStartPos;
        ListOpponents(data, 20);
        float onside = LastDefenderLine(data) - 1;
        int best = 0;
        float least = 1;
        for (int i = 1; i < offsets.Length; i++)
        {
            v3d point = from + Ahead(offsets[i]);
            float x = point.vx * forward;
            if (MathF.Abs(x) <= 45 && MathF.Abs(point.vy) <= 32 && x + 45 >= BackLine + 10 && x <= onside)
                KeepLeast(Alignment(from, point), i, ref best, ref least);
        }
        CompleteRun(result, best, from + Ahead(offsets[best]), cDecisionConstants.SCORE_MAX_ATT_MIDFIELD_RUN, 2.5f);
    }

    /// <summary>Into the box while the ball is out wide.</summary>
    public void GetRunIntoBoxScore(float interval)
    {
        cDecisionResult result = Consider(eAttackingDecisions.RUN_INTO_BOX);
        result.SetAsConsidered();
        if (!CurrentlyIsOneOfTheseTacticalPos(NOT_GK_CB_DM))
        {
            result.Reject("Only midifield and forward players can make runs into the box");
            return;
        }
        int forward = team.goalDirection;
        v3d ball = match.ball.stateEndPosition;
        float line = ball.vx * forward;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (opponent.teamPos != 1)
                line = MathF.Max(line, opponent.startPosition.vx * forward);
        }
        if (startPosition.vx * forward >= line + 1)
        {
            result.Reject("Player must get onside first before making a run into the box");
            return;
        }
        if (MathF.Abs(ball.vy) <= 10.15f || ball.vx * forward + 45 <= 68.5f)
        {
            result.Reject("The ball is not in a crossing position");
            return;
        }
        if (currentTacticalPos is TacticalPos.DLR or TacticalPos.DMLR or TacticalPos.MC or TacticalPos.MLR && RunnersAhead() > 3)
        {
            result.Reject("Maximum number of players from my formation row are making runs");
            return;
        }

        bool inBox = IsPlayerStartingInsideOppositionBox();
        CompleteRun(result, -1, BoxTarget(), cDecisionConstants.SCORE_MAX_ATT_INTO_BOX + (inBox ? 100 : 0), 0, 0);
        result.duration = 0;
    }

    /// <summary>To the spot where a pass is meant for him.</summary>
    public void GetReceiveBallScore()
    {
        cDecisionResult result = Consider(eAttackingDecisions.RECEIVE_PASS);
        if (!team.hasTargettedPass || team.targettedPassReciever != this)
        {
            result.Reject("No targetted pass found");
            return;
        }
        result.SetAsConsidered();
        if (team.targettedPassPos.vx == v3d.NULL)
        {
            result.Reject("No pass destination provided");
            return;
        }
        SetRunTarget(result, team.targettedPassPos, cDecisionConstants.SCORE_MAX_RECEIVE_PASS);
    }

    public bool IsPlayerStartingInsideOppositionBox() =>
        startPosition.vx * team.goalDirection + 45 > 73.5f && MathF.Abs(startPosition.vy) < 20.15f;

    public bool HasRoleValidForIntoBoxRun() =>
        currentTacticalRole is PlayerRoles.WING_BACK or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.BOX_TO_BOX or PlayerRoles.GENERAL_MID
            or PlayerRoles.PLAYMAKER or PlayerRoles.WIDE_MID or PlayerRoles.WINGER or PlayerRoles.ADV_PLAYMAKER
            or PlayerRoles.SUPPORT_STRIKER or >= PlayerRoles.TARGET_MAN;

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

    private cDecisionResult Consider(eAttackingDecisions decision)
    {
        currentDecisionResult = attackingPlayerDecisions.results[(int)decision];
        return currentDecisionResult;
    }

    private bool FailsMovementRoll(float chance, float span) =>
        soccerEngine.rand.Float() < chance - span * Math.Clamp(attributes.movement.value, 0, 1);

    private cPlayer? TeammateOnBall() =>
        match.currentlyPlayerWithBall && match.playerWithBall?.team == team && match.playerWithBall != this
            ? match.playerWithBall
            : null;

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

    /// <summary>Lists everybody in range but the man on the ball, and tells how near the nearest stands.</summary>
    private float ListNeighbours(cMatchGatheredData data, cPlayer onBall, float range)
    {
        ListOpponents(data, range);
        cMatchGatheredPlayerData mine = Gathered(data, this);
        float nearest = float.MaxValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
            nearest = MathF.Min(nearest, mine.distancesToOpposition[opponent.quickTeamPos]);
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            if (mate == this || mate == onBall)
                continue;
            float distance = mine.distancesToTeammates[mate.quickTeamPos];
            nearest = MathF.Min(nearest, distance);
            if (distance < range)
                inTheWay.Add(Gathered(data, mate).stateStartPos);
        }
        return nearest;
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

    /// <summary>One of the points around the player where the man on the ball could find him, or none.</summary>
    private v3d? OpenPoint(cMatchGatheredData data, v3d from, v3d passer, int index, float turn, bool mustBeAhead)
    {
        int forward = team.goalDirection;
        v3d point = from + v3d.rotateXY(new v3d(showForBallOffsets[index].vx * forward, showForBallOffsets[index].vy, 0), turn);
        float x = point.vx * forward;
        if (MathF.Abs(x) > WidestRun || MathF.Abs(point.vy) > 32 || x + 45 < BackLine + 10)
            return null;
        if (v3d.dist(point, passer) < 8 || x > LastDefenderLine(data) - 1)
            return null;
        return mustBeAhead && x < passer.vx * forward + 2 ? null : point;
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

    private (float mean, float spread) MidfieldRow()
    {
        TacticalPos[] row = currentTacticalPos switch
        {
            TacticalPos.DM or TacticalPos.DMLR => POS_DM_DMLR,
            TacticalPos.AM or TacticalPos.AMLR => POS_AM_AMLR,
            _ => POS_MC_MLR,
        };
        float sum = 0, highest = float.MinValue, lowest = float.MaxValue;
        int count = 0;
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            if (!mate.CurrentlyIsOneOfTheseTacticalPos(row))
                continue;
            float x = mate.startPosition.vx * team.goalDirection;
            sum += x;
            count++;
            highest = MathF.Max(highest, x);
            lowest = MathF.Min(lowest, x);
        }
        return count == 0 ? (startPosition.vx * team.goalDirection, 0) : (sum / count, highest - lowest);
    }

    private static float RunChance(PlayerRoles role) => role switch
    {
        PlayerRoles.BALL_WINNING_MID => 0.6f,
        PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER => 0.3f,
        PlayerRoles.BOX_TO_BOX or PlayerRoles.WINGER => 0.7f,
        PlayerRoles.WIDE_MID => 0.5f,
        _ => 0.4f,
    };

    private static float BackwardRunChance(PlayerRoles role) => role switch
    {
        PlayerRoles.BALL_WINNING_MID => 0.9f,
        PlayerRoles.DEEP_LYING_PLAYMAKER => 0.8f,
        PlayerRoles.GENERAL_MID => 0.7f,
        PlayerRoles.PLAYMAKER or PlayerRoles.WIDE_MID => 0.6f,
        _ => 0.5f,
    };

    private int RunnersAhead()
    {
        int count = 0;
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            bool midfielder = mate.currentTacticalPos is TacticalPos.MC or TacticalPos.MLR;
            bool ahead = (mate.stateEndPosition.vx - stateEndPosition.vx) * team.goalDirection > 0;
            if (mate != this && midfielder && ahead && mate.currentTacticalRole != PlayerRoles.WING_BACK
                && mate.HasRoleValidForIntoBoxRun())
                count++;
        }
        return count;
    }

    private v3d BoxTarget()
    {
        int forward = team.goalDirection;
        float noise = MathF.Max(formationNoiseValues[10], 0);
        float depth = 11 * MathF.Min(noise, 1);
        v3d end = v3d.pitchPos(forward, stateEndPosition);
        v3d zone = new(Math.Clamp(end.vx, 28.5f, 45), Math.Clamp(end.vy, -12.65f, 12.65f), 0);
        v3d target = v3d.pitchPos(forward, zone);
        bool inside = end.vx >= 28.5f && MathF.Abs(end.vy) <= 12.65f;
        if (inside)
        {
            target.vx = (45 - (depth + 5.5f)) * forward;
        }
        else
        {
            v3d outwards = v3d.normalize(end - zone);
            target += new v3d((11 - depth) * forward, outwards.vy * forward, 0);
        }
        v2d stray = RandomPointInCircle(inside ? 3 : 8, 0.1f, 8, 9);
        return new v3d(Math.Clamp((target.vx + stray.x) * forward, 27.5f, 38.5f) * forward, target.vy + stray.y, 0);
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
