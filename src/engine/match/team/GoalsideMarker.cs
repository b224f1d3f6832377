using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>One man who marks: whom he may take, and where he stands between him and the goal.</summary>
internal readonly struct GoalsideMarker(cTeam team, cPlayer marker)
{
    private readonly cTeam opponents = team.otherTeam;
    private readonly v3d start = team.KeptPosition(marker, true);

    /// <summary>Both men get to know of each pair.</summary>
    public void FindOptions()
    {
        (float threshold, float allowance, float radius) = Range();
        v3d point = v3d.Lerp(start, marker.formationPosBaseShape, 0.8f);
        foreach (cPlayer opponent in opponents.GetPlayersInCircleQuick(point, radius, -1, false))
        {
            if (!MayTake(opponent, point, threshold, allowance))
                continue;
            v3d opponentEnd = team.KeptPosition(opponent, false);
            float toRun = v3d.dist(team.KeptPosition(marker, false), opponentEnd);
            float toFormation = v3d.dist(marker.formationPosBaseShape, opponentEnd);
            float toStart = v3d.dist(start, team.KeptPosition(opponent, true));
            var priority =
                (PosPriority)GetMarkingPosPriority((int)marker.currentTacticalPos, (int)opponent.currentTacticalPos);
            marker.currentFormationData.markingOptions.Add(
                new cPlayer.FormationMarking(opponent, toRun, toFormation, toStart, priority));
            opponent.currentFormationData.markingOptions.Add(
                new cPlayer.FormationMarking(marker, toRun, toFormation, toStart, priority));
        }
    }

    public void StandBy(cPlayer target)
    {
        v3d targetEnd = team.KeptPosition(target, false);
        v3d towardsGoal =
            v3d.normalize(team.soccerEngine.places.GetClosestGoalLinePoint(team.dirIndex, targetEnd) - targetEnd);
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
            spot = v3d.Lerp(start, targetEnd + towardsGoal * cMatchSetup.MARKING_LOOSE_DISTANCE.value, share);
        }

        float x = spot.vx * team.goalDirection;
        float y = spot.vy * team.goalDirection;
        float backline = team.formationReport.formationEdges.backline;
        if (marker.currentTacticalPos is TacticalPos.DC or TacticalPos.DLR or TacticalPos.DM or TacticalPos.DMLR
            && HalfLength + x < backline - 1)
            x = backline - 46;

        marker.currentFormationData.formationAction = formationActions.MARKING;
        v2d offset = marker.RandomPointInCircle(2.5f, 0.3f, 5, 6);
        float inaccuracy = 1 - marker.attributes.marking.value;
        team.formationReport.formationPositions[marker.teamPos - 1] =
            new Vector2(Math.Clamp(x + offset.x * inaccuracy, -42, 42), y + offset.y * inaccuracy);
    }

    /// <summary>From which threat on, how far upfield and how far around he marks.</summary>
    private (float Threshold, float Allowance, float Radius) Range() => marker.currentTacticalPos switch
    {
        TacticalPos.DC => (0.9f, 3, 3),
        TacticalPos.DLR => (0.8f, 3, 3),
        TacticalPos.DM => ByPressing((0.2f, 3, 10), (0.15f, 4, 10), (0.1f, 5, 10)),
        TacticalPos.DMLR or TacticalPos.MLR => (0.15f, 4, 10),
        TacticalPos.AM or TacticalPos.AMLR or TacticalPos.FC or TacticalPos.FLR =>
            ByPressing((0.2f, 6, 8), (0.1f, 7, 9), (0, 8, 10)),
        _ => ByPressing((0.25f, 6, 10), (0.175f, 6.5f, 11), (0.1f, 7, 12)),
    };

    private (float, float, float) ByPressing(
        (float, float, float) ownArea, (float, float, float) ownHalf, (float, float, float) allOver) =>
        team.PressingInstruction() switch
        {
            Tactics.PressingOwnArea => ownArea,
            Tactics.PressingAllOver => allOver,
            _ => ownHalf,
        };

    private bool MayTake(cPlayer opponent, v3d markerPoint, float threshold, float allowance)
    {
        cMatch match = cMatch.instance;
        float endX = team.KeptPosition(opponent, false).vx * team.goalDirection;
        if (opponent.currentTacticalPos is TacticalPos.FC or TacticalPos.FLR
            && opponents.formationReport.formationEdges.frontline < 60 && endX < 5)
            return true;

        v3d opponentStart = team.KeptPosition(opponent, true);
        if (opponent.isPOB() || match.playerWithBall == opponent || opponent.threat <= threshold)
            return false;
        if (match.currentSetPiece == eFormationSetPiece.FREE_KICK
            && v3d.distXY(opponentStart, match.ball.getPosition(0)) < 11)
            return false;
        if (HalfLength + opponentStart.vx * team.goalDirection <= team.formationReport.formationEdges.backline - 3)
            return false;
        if (endX < -28.5f)
            return true;

        float alongX = v3d.Lerp(opponentStart, team.KeptPosition(opponent, false), 0.8f).vx * team.goalDirection;
        float fromGoalLine = Math.Clamp(cGameutil.GetScoreBetweenLimits(HalfLength + alongX, 16.5f, HalfLength), 0, 1);
        return alongX < markerPoint.vx * team.goalDirection + allowance + 3 * fromGoalLine;
    }
}
