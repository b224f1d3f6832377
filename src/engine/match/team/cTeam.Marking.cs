using static ME.FormationData;

namespace ME;

/// <summary>Who presses the ball and who stays goal-side of whom, in open play.</summary>
public partial class cTeam
{
    private const int MostMarkerSearches = 24;
    private const float PressingRange = 20;
    private const float ThreatNotToLeave = 0.8f;

    /// <summary>Sends one player at the ball. The two first arguments belong to the callers' form and are not read.</summary>
    public cPlayer? PressurePlayerOnball(v2d[]? formationPositions, cFormation.FormationReport? report,
        bool useIntended, cPlayer? currentPresser)
    {
        cPlayer? pressed = match.GetPlayer(match.playerOnBall, match.teamVal);
        if (pressed == null)
            return null;
        if (pressed.closestOpposition != null)
            return pressed.closestOpposition;

        bool ballMovesOn = match.nextTeamInPlay != TeamID.UNDEFINED
            && (match.nextTeamInPlay != match.teamVal || match.nextPlayerOnBall != match.playerOnBall || match.fiftyFiftyState);
        if (ballMovesOn)
        {
            if (!useIntended)
                return null;
            pressed = match.GetPlayer(match.nextPlayerOnBall, match.nextTeamInPlay) ?? pressed;
        }

        if (pressed.team == this || match.playerWithBall is { teamPos: 1 })
            return null;

        v3d pressedEnd = KeptPosition(pressed, false);
        v3d pressedStart = KeptPosition(pressed, true);
        if (!useIntended && currentPresser != null
            && (pressedStart.vx - KeptPosition(currentPresser, true).vx) * goalDirection > 4)
            return null;

        if (ChoosePresser(pressedStart, pressedEnd, useIntended, currentPresser) is not { } best)
            return null;
        best.currentFormationData.formationAction = formationActions.PRESSURE_POB;
        best.currentFormationData.formationActionTargetPlayer = pressed;
        best.playerMoved(true, false);
        return best;
    }

    /// <summary>The nearest free player; who has been passed by counts as further away.</summary>
    private cPlayer? ChoosePresser(v3d pressedStart, v3d pressedEnd, bool useIntended, cPlayer? currentPresser)
    {
        v3d towardsGoal = v3d.normalize(soccerEngine.places.goal[dirIndex] - pressedEnd);
        v3d target = useIntended ? pressedStart : pressedEnd + towardsGoal * 3;
        float upfield = Math.Clamp((pressedEnd.vx * goalDirection + 18.5f) / 30, 0, 1);
        float pressedX = v3d.Lerp(pressedStart, pressedEnd, 0.4f).vx * goalDirection;

        cPlayer? best = null;
        float bestDistance = 0;
        foreach (cPlayer candidate in GetPlayersInCircleQuick(target, PressingRange, 1, true))
        {
            if (candidate.isIndependent(0))
                continue;
            v3d start = KeptPosition(candidate, true);
            v3d end = KeptPosition(candidate, false);
            if (pressedX - v3d.Lerp(start, end, 0.4f).vx * goalDirection > PressingReach(candidate.currentTacticalPos, upfield))
                continue;
            if (!useIntended && (candidate == currentPresser || MarksAThreat(candidate)))
                continue;

            float distance = v3d.dist(useIntended ? start : end, target);
            float beaten = (start.vx - pressedStart.vx) * goalDirection - 1;
            if (beaten > 0)
                distance *= 1 + 1.5f * MathF.Min(beaten / 5, 1);

            if (best != null && bestDistance != 0 && distance >= bestDistance)
                continue;
            best = candidate;
            bestDistance = distance;
        }
        return best;
    }

    private static float PressingReach(TacticalPos position, float upfield) => position switch
    {
        TacticalPos.DC or TacticalPos.DLR => 7 + 5 * upfield,
        TacticalPos.DM => 9 + 3 * upfield,
        TacticalPos.DMLR => 11 + 2 * upfield,
        _ => 14,
    };

    private static bool MarksAThreat(cPlayer player) =>
        player.currentFormationData.formationAction == formationActions.MARKING
        && player.currentFormationData.formationActionTargetPlayer is { threat: >= ThreatNotToLeave };

    public void StayGoalside()
    {
        foreach ((int position, cPlayer marker) in teamPos)
            if (position >= 2 && marker.currentFormationData.formationAction != formationActions.PRESSURE_POB)
                FindMarkingOptions(marker);

        closestMarkerSearches = 0;
        foreach ((int position, cPlayer opponent) in otherTeam.teamPos)
            if (position > 1)
                FindClosestMarkingPlayer(opponent, true);

        if (!match.EnableMarking)
            return;
        foreach ((int position, cPlayer marker) in teamPos)
            if (position > 1 && marker.currentFormationData.HasTargetPlayer
                && marker.currentFormationData.formationAction != formationActions.PRESSURE_POB)
                StandGoalsideOfTarget(marker, position);
    }

    private void FindMarkingOptions(cPlayer marker)
    {
        (float threshold, float allowance, float radius) = MarkingRange(marker.currentTacticalPos);
        v3d markerStart = KeptPosition(marker, true);
        v3d point = v3d.Lerp(markerStart, marker.formationPosBaseShape, 0.8f);
        foreach (cPlayer opponent in otherTeam.GetPlayersInCircleQuick(point, radius, -1, false))
        {
            if (!IsMarkingOption(opponent, point, threshold, allowance))
                continue;
            v3d opponentEnd = KeptPosition(opponent, false);
            float toRun = v3d.dist(KeptPosition(marker, false), opponentEnd);
            float toFormation = v3d.dist(marker.formationPosBaseShape, opponentEnd);
            float toStart = v3d.dist(markerStart, KeptPosition(opponent, true));
            var priority = (PosPriority)GetMarkingPosPriority((int)marker.currentTacticalPos, (int)opponent.currentTacticalPos);
            marker.currentFormationData.markingOptions.Add(
                new cPlayer.FormationMarking(opponent, toRun, toFormation, toStart, priority));
            opponent.currentFormationData.markingOptions.Add(
                new cPlayer.FormationMarking(marker, toRun, toFormation, toStart, priority));
        }
    }

    /// <summary>
    /// By position and pressing instruction: from which threat on, how far upfield and how far around a player marks.
    /// </summary>
    private (float threshold, float allowance, float radius) MarkingRange(TacticalPos position)
    {
        int pressing = PressingInstruction();
        return position switch
        {
            TacticalPos.DC => (0.9f, 3, 3),
            TacticalPos.DLR => (0.8f, 3, 3),
            TacticalPos.DM => pressing switch { 1 => (0.2f, 3, 10), 3 => (0.1f, 5, 10), _ => (0.15f, 4, 10) },
            TacticalPos.DMLR or TacticalPos.MLR => (0.15f, 4, 10),
            TacticalPos.AM or TacticalPos.AMLR or TacticalPos.FC or TacticalPos.FLR =>
                pressing switch { 1 => (0.2f, 6, 8), 3 => (0, 8, 10), _ => (0.1f, 7, 9) },
            _ => pressing switch { 1 => (0.25f, 6, 10), 3 => (0.1f, 7, 12), _ => (0.175f, 6.5f, 11) },
        };
    }

    private bool IsMarkingOption(cPlayer opponent, v3d markerPoint, float threshold, float allowance)
    {
        float endX = KeptPosition(opponent, false).vx * goalDirection;
        if (opponent.currentTacticalPos is TacticalPos.FC or TacticalPos.FLR
            && otherTeam.formationReport.formationEdges.frontline < 60 && endX < 5)
            return true;

        v3d start = KeptPosition(opponent, true);
        if (opponent.isPOB() || match.playerWithBall == opponent || opponent.threat <= threshold)
            return false;
        if (match.currentSetPiece == eFormationSetPiece.FREE_KICK && v3d.distXY(start, match.ball.getPosition(0)) < 11)
            return false;
        if (45 + start.vx * goalDirection <= formationReport.formationEdges.backline - 3)
            return false;
        if (endX < -28.5f)
            return true;

        float alongX = v3d.Lerp(start, KeptPosition(opponent, false), 0.8f).vx * goalDirection;
        float fromGoalLine = Math.Clamp(cGameutil.GetScoreBetweenLimits(45 + alongX, 16.5f, 45), 0, 1);
        return alongX < markerPoint.vx * goalDirection + allowance + 3 * fromGoalLine;
    }

    private void StandGoalsideOfTarget(cPlayer marker, int position)
    {
        cPlayer target = marker.currentFormationData.formationActionTargetPlayer!;
        v3d targetEnd = KeptPosition(target, false);
        v3d towardsGoal = v3d.normalize(soccerEngine.places.GetClosestGoalLinePoint(dirIndex, targetEnd) - targetEnd);
        v3d spot;
        if (target.markingRequirement == MarkingType.TIGHT)
        {
            spot = targetEnd + towardsGoal * cMatchSetup.MARKING_TIGHT_DISTANCE.value;
        }
        else
        {
            float share = cMatchSetup.MARKING_LOOSE_SMOOTHNESS_MIN.value
                + (cMatchSetup.MARKING_LOOSE_SMOOTHNESS_MAX.value - cMatchSetup.MARKING_LOOSE_SMOOTHNESS_MIN.value)
                * Math.Clamp(target.threat, 0, 1);
            spot =
                v3d.Lerp(KeptPosition(marker, true), targetEnd + towardsGoal * cMatchSetup.MARKING_LOOSE_DISTANCE.value, share);
        }

        float x = spot.vx * goalDirection;
        float y = spot.vy * goalDirection;
        float backline = formationReport.formationEdges.backline;
        if (marker.currentTacticalPos is TacticalPos.DC or TacticalPos.DLR or TacticalPos.DM or TacticalPos.DMLR
            && 45 + x < backline - 1)
            x = backline - 46;

        marker.currentFormationData.formationAction = formationActions.MARKING;
        v2d offset = marker.RandomPointInCircle(2.5f, 0.3f, 5, 6);
        float inaccuracy = 1 - marker.attributes.marking.value;
        formationReport.formationPositions[position - 1] =
            new Vector2(Math.Clamp(x + offset.x * inaccuracy, -42, 42), y + offset.y * inaccuracy);
    }

    /// <summary>Gives an opponent the best marker among his options; who loses his marker by it is searched for again.</summary>
    public cPlayer? FindClosestMarkingPlayer(cPlayer playerToMark, bool firstPass)
    {
        closestMarkerSearches++;
        cPlayer.FormationMarking? best = null;
        float bestScore = 0;
        foreach (cPlayer.FormationMarking option in playerToMark.currentFormationData.markingOptions)
        {
            float score = (FormationParameters.marking_dist_run * option.distanceToRun
                + FormationParameters.marking_dist_formation * option.distanceToFormation
                + FormationParameters.marking_dist_start * option.distanceToStart)
                * ConvertPriorityToFactor((int)option.priority);
            if (!IsBetterMarker(option, score, best, bestScore, firstPass))
                continue;

            cPlayer.FormationOffsetData candidate = option.player.currentFormationData;
            bool canBeTaken = !candidate.HasTargetPlayer || (firstPass
                ? bestScore < candidate.markingDistanceScore
                : score < candidate.markingDistanceScore || option.priority > candidate.markingPriority);
            if (!canBeTaken)
                continue;
            best = option;
            bestScore = score;
            option.markingAttempts++;
        }

        if (best == null)
            return null;

        cPlayer.FormationOffsetData marking = best.player.currentFormationData;
        cPlayer? displaced = marking.formationActionTargetPlayer;
        marking.markingDistanceScore = bestScore;
        marking.markingPriority = best.priority;
        marking.formationActionTargetPlayer = playerToMark;
        if (displaced != null && displaced != playerToMark && closestMarkerSearches <= MostMarkerSearches)
            FindClosestMarkingPlayer(displaced, firstPass);
        return best.player;
    }

    private static bool IsBetterMarker(cPlayer.FormationMarking option, float score,
        cPlayer.FormationMarking? best, float bestScore, bool firstPass)
    {
        if (best == null)
            return true;
        if (firstPass)
            return option.priority > best.priority || (option.priority == best.priority && score < bestScore);
        if (score < bestScore && option.priority <= best.priority)
            return true;
        return option.priority > best.priority
            && option.player.currentTacticalPos is TacticalPos.DC or TacticalPos.DLR or TacticalPos.DM or TacticalPos.DMLR
            && option.player.currentFormationData.formationAction != formationActions.MARKING;
    }

    public void UpdatePressurePlayerOnBallPosition(cPlayer playerOnBall, v3d ballPos)
    {
        foreach ((_, cPlayer player) in teamPos)
            if (player.currentFormationData.formationAction == formationActions.PRESSURE_POB
                && !player.moved && !player.IsControlledByUser())
                player.CalculatePositionToPressurePlayerOnBall(playerOnBall, ballPos);
    }
}
