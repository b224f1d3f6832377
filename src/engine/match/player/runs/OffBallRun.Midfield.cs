/*
 * Works out two runs for players who come from deeper. OutOfRow lets a man leave a flat row: it
 * measures the row, rolls against its flatness and his role, picks the forward or backward offsets
 * by where the ball is, and completes the run with the offset at index best. IntoBox tests
 * position, onside, a wide ball and the runners already ahead, then aims at a scattered point from
 * BoxTarget. Multiplying x by forward gives the attacking frame, and adding HalfLength then
 * measures from the player's own goal line.
 */
using static ME.cFormationConstants;
using static ME.cPlayer;
using static ME.FormationData;

namespace ME;

/// <summary>Runs out of midfield, on or into the box.</summary>
internal ref partial struct OffBallRun
{
    /// <summary>One man of a flat midfield row steps out of it, forwards or back.</summary>
    public void OutOfRow()
    {
        if (!player.CurrentlyIsOneOfTheseTacticalPos(POS_MC_MLR_AM_AMLR))
            return;
        result.SetAsConsidered();
        if (player.startPosition.vx * forward + HalfLength <= 26.5f)
        {
            result.Reject("The average position of your midfield players is too far away from the intended formation shape");
            return;
        }
        (float mean, float spread) = Row();
        // Being 5 away from his formation place is already too far, and so is a spread of 6; the
        // second limit also keeps the factor in the next roll above zero.
        if (v3d.dist(player.startPosition, player.formationPitchPos) >= 5 || spread >= 6)
        {
            result.Reject("Player is too far out of position to run");
            return;
        }
        // The flatter the row, the likelier the run: a WINGER in a row with a spread of 3 runs
        // with a chance of 0.5 * 0.7 = 0.35, and in a flat row with 0.7.
        if (rand.Float() >= (1 - spread / 6) * Chance(player.currentTacticalRole))
        {
            result.Reject("Failed dice roll for chance to run");
            return;
        }

        Gather();
        float ballAhead = cGameutil.GetScoreBetweenLimits(data.ballStartPos.vx * forward, mean - 30, mean, mean + 1);
        // A ballAhead of 1 rules out a backward run and -1 gives the role's full chance; at 0 a
        // BALL_WINNING_MID drops back with a chance of 0.45.
        bool backwards = rand.Float() < (1 - (ballAhead + 1) / 2) * BackwardChance(player.currentTacticalRole);
        v3d[] offsets = backwards ? midfieldBackwardRunOffsets : midfieldForwardRunOffsets;
        v3d from = Gathered(player).stateStartPos;
        ListOpponents(20);
        // Keeps the end of the run at least 1 short of the last defender's line.
        float onside = LastDefenderLine() - 1;
        for (int i = 1; i < offsets.Length; i++)
        {
            v3d point = from + Ahead(offsets[i]);
            float x = point.vx * forward;
            // A point has to be on the pitch, onside and at least 10 in front of BackLine, which
            // is measured from the own goal line and so needs HalfLength added to x.
            if (MathF.Abs(x) <= HalfLength && MathF.Abs(point.vy) <= HalfWidth && x + HalfLength >= BackLine + 10 && x <= onside)
                KeepLeast(Alignment(from, point), i);
        }
        Complete(from + Ahead(offsets[best]), cDecisionConstants.SCORE_MAX_ATT_MIDFIELD_RUN, 2.5f);
    }

    /// <summary>Into the box while the ball is out wide.</summary>
    public void IntoBox()
    {
        result.SetAsConsidered();
        if (!player.CurrentlyIsOneOfTheseTacticalPos(NOT_GK_CB_DM))
        {
            result.Reject("Only midifield and forward players can make runs into the box");
            return;
        }
        v3d ball = match.ball.stateEndPosition;
        // The line starts at the ball and moves up to the foremost opponent other than teamPos 1,
        // so a player behind the ball passes even when he is beyond the defenders.
        float line = ball.vx * forward;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (opponent.teamPos != 1)
                line = MathF.Max(line, opponent.startPosition.vx * forward);
        }
        // Up to 1 past the line is tolerated: with the line at 20, a start at 20.9 passes and 21
        // is rejected.
        if (player.startPosition.vx * forward >= line + 1)
        {
            result.Reject("Player must get onside first before making a run into the box");
            return;
        }
        // A crossing position means more than 10.15 from the middle of the pitch and more than
        // 68.5 from the own goal line.
        if (MathF.Abs(ball.vy) <= 10.15f || ball.vx * forward + HalfLength <= 68.5f)
        {
            result.Reject("The ball is not in a crossing position");
            return;
        }
        // Only these positions are capped. Three runners ahead still let him go and a fourth stops
        // him; for others the count is skipped.
        if (player.currentTacticalPos is TacticalPos.DLR or TacticalPos.DMLR or TacticalPos.MC or TacticalPos.MLR
            && RunnersAhead() > 3)
        {
            result.Reject("Maximum number of players from my formation row are making runs");
            return;
        }

        bool inBox = player.IsPlayerStartingInsideOppositionBox();
        // Starting inside the box adds 100 to the score handed over.
        CompleteAnyhow(BoxTarget(), cDecisionConstants.SCORE_MAX_ATT_INTO_BOX + (inBox ? 100 : 0), 0, 0);
    }

    /// <summary>Where his row stands, and how far it is from flat.</summary>
    private readonly (float Mean, float Spread) Row()
    {
        TacticalPos[] row = player.currentTacticalPos switch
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
            float x = mate.startPosition.vx * forward;
            sum += x;
            count++;
            highest = MathF.Max(highest, x);
            lowest = MathF.Min(lowest, x);
        }
        // Without a man in the row his own place stands in with a spread of 0, which avoids a
        // division by zero and counts as flat.
        return count == 0 ? (player.startPosition.vx * forward, 0) : (sum / count, highest - lowest);
    }

    /// <summary>
    /// Gives the chance of a run from a perfectly flat row, which OutOfRow scales down as the row
    /// spreads.
    /// </summary>
    private static float Chance(PlayerRoles role) => role switch
    {
        PlayerRoles.BALL_WINNING_MID => 0.6f,
        PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER => 0.3f,
        PlayerRoles.BOX_TO_BOX or PlayerRoles.WINGER => 0.7f,
        PlayerRoles.WIDE_MID => 0.5f,
        _ => 0.4f,
    };

    /// <summary>
    /// Gives the upper limit of the chance to drop back, which OutOfRow lowers the better the
    /// ball's score is.
    /// </summary>
    private static float BackwardChance(PlayerRoles role) => role switch
    {
        PlayerRoles.BALL_WINNING_MID => 0.9f,
        PlayerRoles.DEEP_LYING_PLAYMAKER => 0.8f,
        PlayerRoles.GENERAL_MID => 0.7f,
        PlayerRoles.PLAYMAKER or PlayerRoles.WIDE_MID => 0.6f,
        _ => 0.5f,
    };

    /// <summary>
    /// Counts the MC and MLR mates whose state ends further forward than his, leaving out
    /// wing-backs and roles that are not valid for this run. Comparing end positions takes in where
    /// they are heading.
    /// </summary>
    private readonly int RunnersAhead()
    {
        int count = 0;
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            bool midfielder = mate.currentTacticalPos is TacticalPos.MC or TacticalPos.MLR;
            bool ahead = (mate.stateEndPosition.vx - player.stateEndPosition.vx) * forward > 0;
            if (mate != player && midfielder && ahead && mate.currentTacticalRole != PlayerRoles.WING_BACK
                && mate.HasRoleValidForIntoBoxRun())
                count++;
        }
        return count;
    }

    /// <summary>
    /// Finds the point of the box nearest to where his state ends, then moves the target from there
    /// by his own noise value and scatters it.
    /// </summary>
    private readonly v3d BoxTarget()
    {
        float noise = MathF.Max(player.formationNoiseValues[10], 0);
        // Noise is held between 0 and 1, so depth runs from 0 to 11. At 0.5 it is 5.5: a man
        // inside aims 11 short of the goal line, and one outside aims 5.5 further forward than the
        // nearest point of the box.
        float depth = 11 * MathF.Min(noise, 1);
        v3d end = v3d.pitchPos(forward, player.stateEndPosition);
        v3d zone = new(Math.Clamp(end.vx, 28.5f, HalfLength), Math.Clamp(end.vy, -12.65f, 12.65f), 0);
        v3d target = v3d.pitchPos(forward, zone);
        bool inside = end.vx >= 28.5f && MathF.Abs(end.vy) <= 12.65f;
        if (inside)
        {
            target.vx = (HalfLength - (depth + 5.5f)) * forward;
        }
        else
        {
            // Outside the box end and zone differ, so there is a direction to normalize; it moves
            // the target sideways by 1 at most, towards the side he comes from.
            v3d outwards = v3d.normalize(end - zone);
            target += new v3d((11 - depth) * forward, outwards.vy * forward, 0);
        }
        v2d stray = player.RandomPointInCircle(inside ? 3 : 8, 0.1f, 8, 9);
        // The first forward turns x into the attacking frame for the clamp and the second turns it
        // back: with forward at -1, an x of -45 becomes 45, then 38.5, then -38.5. Only x is
        // limited, after the scatter.
        return new v3d(Math.Clamp((target.vx + stray.x) * forward, 27.5f, 38.5f) * forward, target.vy + stray.y, 0);
    }
}
