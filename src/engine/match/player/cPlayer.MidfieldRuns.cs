using static ME.cFormationConstants;
using static ME.FormationData;

namespace ME;

/// <summary>Runs out of midfield, on or into the box.</summary>
public partial class cPlayer
{
    // Metres ahead and to the outside.
    private static readonly v3d[] midfieldForwardRunOffsets = Offsets(6, 0, 4, 6, 4, -6, 8, 4, 8, -4);
    private static readonly v3d[] midfieldBackwardRunOffsets = Offsets(-5, 0, -3, 3, -3, -3, -6, 4, -6, -4);

    private const string OutOfPosition = "Player is too far out of position to run";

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

    public bool IsPlayerStartingInsideOppositionBox() =>
        startPosition.vx * team.goalDirection + 45 > 73.5f && MathF.Abs(startPosition.vy) < 20.15f;

    public bool HasRoleValidForIntoBoxRun() =>
        currentTacticalRole is PlayerRoles.WING_BACK or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.BOX_TO_BOX or PlayerRoles.GENERAL_MID
            or PlayerRoles.PLAYMAKER or PlayerRoles.WIDE_MID or PlayerRoles.WINGER or PlayerRoles.ADV_PLAYMAKER
            or PlayerRoles.SUPPORT_STRIKER or >= PlayerRoles.TARGET_MAN;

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
}
