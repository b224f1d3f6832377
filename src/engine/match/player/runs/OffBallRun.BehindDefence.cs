/*
 * Works out two runs for attacking players, PeelAway and BetweenLines. Both gate on position,
 * energy and luck, call Gather before they read Gathered, and reject with a reason when the runner
 * starts too near the last defender's line or has no close marker. They then offer the offsets of
 * a table to KeepLeast and Complete the run with the one at index best. Multiplying a coordinate
 * by forward turns it into the attacking frame, so one comparison serves both directions of play.
 */
using static ME.cFormationConstants;
using static ME.cPlayer;

namespace ME;

/// <summary>Runs behind the defence.</summary>
internal ref partial struct OffBallRun
{
    private const string Tired = "Not enough energy.";
    private const string Unmarked = "No opposition player close enough";
    private const string Offside = "This player would end up too far offside with the selected run";

    /// <summary>Away from the marker, to the side.</summary>
    public void PeelAway()
    {
        // The position test comes first, so a player it rules out makes no movement roll and gets
        // no rejection reason.
        if (!player.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR) || !IsUpToForwardRun())
            return;
        Gather();
        result.SetAsConsidered();
        if (rand.Float() < 0.3f)
        {
            result.Reject(Unlucky);
            return;
        }
        v3d from = Gathered(player).stateStartPos;
        // He has to start at least 2 short of the line: with the line at 30, a start at 28 passes
        // and 28.1 is rejected.
        if (from.vx * forward > LastDefenderLine() - 2)
        {
            result.Reject(Offside);
            return;
        }
        if (Marker(25) is not { } marker)
        {
            result.Reject(Unmarked);
            return;
        }

        v3d markerPlace = Gathered(marker).stateStartPos;
        float side = from.vy * forward > 0 ? 1 : -1;
        // True when he stands further towards his own side than the marker does. He then mostly
        // switches sides: in about 80% of cases for POS_AMLR_FLR and half the time for others.
        bool wider = (from.vy - markerPlace.vy) * forward * side > 0;
        if (wider && rand.Float() > (player.CurrentlyIsOneOfTheseTacticalPos(POS_AMLR_FLR) ? 0.2f : 0.5f))
            side = -side;

        for (int i = 1; i < peelRunOffsets.Length; i++)
        {
            // Offsets count from the marker's place, not the runner's, so the run is shaped around
            // the man he wants to lose.
            v3d point = markerPlace + Ahead(peelRunOffsets[i], side);
            if (MathF.Abs(point.vx) <= WidestRun && MathF.Abs(point.vy) <= HalfWidth)
                KeepLeast(Alignment(from, point), i);
        }
        Complete(markerPlace + Ahead(peelRunOffsets[best], side), cDecisionConstants.SCORE_MAX_ATT_PEEL_AWAY, 2.5f);
    }

    /// <summary>Into the room behind the defenders.</summary>
    public void BetweenLines()
    {
        if (!player.CurrentlyIsOneOfTheseTacticalPos(POS_AM_AMLR_FC_FLR))
            return;
        // Unlike in PeelAway, this roll comes before the energy check and Gather, so an unlucky
        // try ends before either.
        if (rand.Float() < 0.3f)
        {
            result.Reject(Unlucky);
            return;
        }
        if (!IsUpToForwardRun())
            return;
        Gather();
        result.SetAsConsidered();
        v3d from = Gathered(player).stateStartPos;
        // He needs 3 or more of room before the line: with the line at 30, a start at 27 passes
        // and 27.1 is rejected.
        if (LastDefenderLine() < from.vx * forward + 3)
        {
            result.Reject(Offside);
            return;
        }
        // Only the presence of a marker counts here, as the offsets below start from the runner
        // himself.
        if (Marker(25) == null)
        {
            result.Reject(Unmarked);
            return;
        }

        float side = from.vy * forward > 0 ? 1 : -1;
        if (rand.Float() < 0.5f)
            side = -side;
        for (int i = 1; i < forwardRunOffsets.Length; i++)
        {
            v3d point = from + Ahead(forwardRunOffsets[i], side);
            if (MathF.Abs(point.vx) <= HalfLength && MathF.Abs(point.vy) <= HalfWidth)
                KeepLeast(v3d.CompareDirection(from, point, data.ballIntervalPos), i);
        }
        Complete(from + Ahead(forwardRunOffsets[best], side), cDecisionConstants.SCORE_MAX_ATT_BETWEEN_LINES, 1, 5);
    }

    /// <summary>
    /// Records the first hindrance found; the conditional stops there, so a tired player makes no
    /// movement roll.
    /// </summary>
    private readonly bool IsUpToForwardRun()
    {
        string? hindrance = player.energy < cDecisionConstants.FORWARD_RUNS_MINIMUM_ENERGY ? Tired
            : FailsMovementRoll(0.3f, 0.3f) ? Immobile
            : null;
        if (hindrance != null)
            result.Reject(hindrance);
        return hindrance == null;
    }

    /// <summary>Lists the opponents in range and finds the defender who stands closest, if he is close enough to mark.</summary>
    private readonly cPlayer? Marker(float range)
    {
        ListOpponents(range);
        float[] distances = Gathered(player).distancesToOpposition;
        cPlayer? marker = null;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (opponent.CurrentlyIsOneOfTheseTacticalPos(POS_DC_DLR)
                && (marker == null || distances[opponent.quickTeamPos] < distances[marker.quickTeamPos]))
                marker = opponent;
        }
        // The nearest defender counts as a marker at 4.9 but not at 5, whatever range was passed,
        // since range only goes to ListOpponents.
        return marker != null && distances[marker.quickTeamPos] is > 0 and < 5 ? marker : null;
    }
}
