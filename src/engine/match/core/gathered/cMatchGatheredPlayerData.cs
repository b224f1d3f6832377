/*
 * Stores where one player is at the start, the asked time and the end of a state, and his
 * distances to the others. PopulatePlayerPositionData fills the positions; cMatchGatheredTeamData
 * fills the distances from stateEndPos afterwards, so a run target put there shifts those
 * distances too.
 */
namespace ME;

public class cMatchGatheredPlayerData
{
    public v3d stateStartPos, stateIntervalPos, stateEndPos;
    /// <summary>By quick team position.</summary>
    public readonly float[] distancesToOpposition = new float[11], distancesToTeammates = new float[11];
    public float interval;
    public bool usedOnce;

    internal void PopulatePlayerPositionData(cPlayer player, float interval, float stateLength)
    {
        this.interval = interval;
        usedOnce = true;
        stateStartPos = player.getPosition(0f);
        stateIntervalPos = interval == 0f ? stateStartPos : player.getPosition(interval);
        stateEndPos = player.getPosition(stateLength);

        // A man on a run counts as standing where it leads.
        DecisionLock? decision = player.decisionPersistentData.GetDecisionAtTime(player.match.time + stateLength);
        // Without a lock at the state's end, or with one that is no run, the position from
        // getPosition(stateLength) stands.
        if (decision == null || decision.DecisionSet != eDecisionSet.ATTACKING
            || !IsRun((eAttackingDecisions)decision.DecisionType))
            return;
        var target = new v3d(decision.Positions.runTarget.x, decision.Positions.runTarget.y, 0f);
        // A target not in pitch space is converted by the side's goal direction first, so that it
        // can be measured against the positions of both sides.
        stateEndPos = decision.Positions.pitchSpace ? target : v3d.pitchPos(player.team.goalDirection, target);
    }

    /// <summary>
    /// Kinds left out, such as FOLLOW_FORMATION, OVERLAPPING_RUN and RECEIVE_PASS, keep the
    /// player's own end position.
    /// </summary>
    private static bool IsRun(eAttackingDecisions decision) => decision is eAttackingDecisions.FORWARD_RUN_PEEL_AWAY
        or eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES or eAttackingDecisions.FORWARD_RUN_MIDFIELD
        or eAttackingDecisions.RUN_INTO_BOX or eAttackingDecisions.SHOW_FOR_PASS
        or eAttackingDecisions.LOOK_FOR_SPACE or eAttackingDecisions.SUPPORT_PLAYER_ON_BALL;
}
