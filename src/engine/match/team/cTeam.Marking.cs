/*
 * Gives defenders their duties against the ball and the opponents, recorded in each player's
 * currentFormationData. PressurePlayerOnball picks one presser and sets him to PRESSURE_POB; it
 * belongs before StayGoalside, which passes over pressers. StayGoalside collects marking options,
 * has FindClosestMarkingPlayer seek a marker for each opponent but the keeper, and then calls
 * StandBy for those with a target. Taking a marker from one opponent starts a new search for that
 * opponent, limited through the shared counter closestMarkerSearches.
 */
using static ME.FormationData;

namespace ME;

/// <summary>Who presses the ball and who stays goal-side of whom, in open play.</summary>
public partial class cTeam
{
    /// <summary>
    /// Limits the re-searches for displaced opponents since StayGoalside last reset the counter;
    /// the first search for each opponent still takes place beyond it.
    /// </summary>
    private const int MostMarkerSearches = 24;

    /// <summary>Sends one player at the ball. The two first arguments belong to the callers' form and are not read.</summary>
    public cPlayer? PressurePlayerOnball(v2d[]? formationPositions, cFormation.FormationReport? report,
        bool useIntended, cPlayer? currentPresser)
    {
        cPlayer? pressed = match.GetPlayer(match.playerOnBall, match.teamVal);
        if (pressed == null)
            return null;
        // When the player already has a closest opponent, that one is returned without a search
        // and his action is not changed.
        if (pressed.closestOpposition != null)
            return pressed.closestOpposition;

        // True when the next state has another player or side on the ball, or a fifty-fifty. Then
        // useIntended decides between pressing the next holder and pressing nobody.
        bool ballMovesOn = match.nextTeamInPlay != TeamID.UNDEFINED
            && (match.nextTeamInPlay != match.teamVal || match.nextPlayerOnBall != match.playerOnBall || match.fiftyFiftyState);
        if (ballMovesOn)
        {
            if (!useIntended)
                return null;
            pressed = match.GetPlayer(match.nextPlayerOnBall, match.nextTeamInPlay) ?? pressed;
        }

        // Nobody presses his own side, nor a keeper, position 1, who has the ball.
        if (pressed.team == this || match.playerWithBall is { teamPos: 1 })
            return null;

        var search = new PresserSearch(this, pressed, useIntended, currentPresser);
        if (search.IsTooLate || search.Find() is not { } best)
            return null;
        best.currentFormationData.formationAction = formationActions.PRESSURE_POB;
        best.currentFormationData.formationActionTargetPlayer = pressed;
        best.KeepRun();
        return best;
    }

    public void StayGoalside()
    {
        foreach ((int position, cPlayer marker) in teamPos)
            if (position >= 2 && marker.currentFormationData.formationAction != formationActions.PRESSURE_POB)
                new GoalsideMarker(this, marker).FindOptions();

        closestMarkerSearches = 0;
        foreach ((int position, cPlayer opponent) in otherTeam.teamPos)
            if (position > 1)
                FindClosestMarkingPlayer(opponent, true);

        // With marking off the targets stay assigned, but StandBy is not called.
        if (!match.EnableMarking)
            return;
        // Comes after all searches, because a later search can still take a marker away from his
        // opponent.
        foreach ((int position, cPlayer marker) in teamPos)
            if (position > 1 && marker.currentFormationData.HasTargetPlayer
                && marker.currentFormationData.formationAction != formationActions.PRESSURE_POB)
                new GoalsideMarker(this, marker).StandBy(marker.currentFormationData.formationActionTargetPlayer!);
    }

    /// <summary>Gives an opponent the best marker among his options; who loses his marker by it is searched for again.</summary>
    public cPlayer? FindClosestMarkingPlayer(cPlayer playerToMark, bool firstPass)
    {
        closestMarkerSearches++;
        cPlayer.FormationMarking? best = null;
        float bestScore = 0;
        foreach (cPlayer.FormationMarking option in playerToMark.currentFormationData.markingOptions)
        {
            // A lower score is better: three weighted distances, scaled by a factor for the
            // priority.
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
        // Read before the overwrite below, or the opponent who loses his marker could not be
        // searched for again.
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
        // On the first pass priority decides and the score only breaks ties: a higher priority at
        // score 9 beats a lower one at 3.
        if (firstPass)
            return option.priority > best.priority || (option.priority == best.priority && score < bestScore);
        if (score < bestScore && option.priority <= best.priority)
            return true;
        // On later passes a higher priority wins only for the four listed positions, and only if
        // the player is not already on MARKING.
        return option.priority > best.priority
            && option.player.currentTacticalPos is TacticalPos.DC or TacticalPos.DLR or TacticalPos.DM or TacticalPos.DMLR
            && option.player.currentFormationData.formationAction != formationActions.MARKING;
    }

    public void UpdatePressurePlayerOnBallPosition(cPlayer playerOnBall, v3d ballPos)
    {
        // Pressers who have already moved or are under user control are left as they are.
        foreach ((_, cPlayer player) in teamPos)
            if (player.currentFormationData.formationAction == formationActions.PRESSURE_POB
                && !player.moved && !player.IsControlledByUser())
                player.CalculatePositionToPressurePlayerOnBall(playerOnBall, ballPos);
    }
}
