using static ME.engineStates;
using static ME.MatchStadiumDelegates;
using CrowdAction = ME.StadiumCrowd.Action;

namespace ME;

/// <summary>When each side's spectators sit, stand, cheer or slump.</summary>
public partial class SeController
{
    /// <summary>Squared metres from the ball to the goal that their side attacks.</summary>
    public float crowdStandRadius = 729, crowdSitRadius = 1024;
    public float ballRelativePosition, ballDistanceToGoal;
    public SceneObject? crowdLookTarget;

    public void UpdateCrowd()
    {
        UpdateCrowdTeam(TeamID.HOME, TeamID.HOME, TeamID.AWAY);
        UpdateCrowdTeam(TeamID.AWAY, TeamID.AWAY, TeamID.HOME);
    }

    public void UpdateCrowdTeam(TeamID crowdTeam, TeamID you, TeamID opp)
    {
        int state = match.engineStateVal;
        if (state is ET_FIRST_HALF_END or ET_SECOND_HALF_END or >= HALF_END_DEPART and <= HALF_TIME or SUB_START or SUB_END
            or >= MATCH_FIRST_STATE and <= KICKOFF_LINEUP_TO_FORMATION or >= SHOOTOUT_PREPARE
                and <= SHOOTOUT_RUN_UP or SHOOTOUT_END)
        {
            SetCrowdStanding?.Invoke(crowdTeam);
            return;
        }
        var action = (CrowdAction?)GetTeamAction?.Invoke(crowdTeam);
        if (action is not (CrowdAction.SITTING or CrowdAction.STANDING))
        {
            if (state != GOAL)
                SetCrowdSitting?.Invoke(crowdTeam);
            return;
        }
        ballRelativePosition = match.ball.currentPos.vx * match.teams[you].goalDirection;
        ballDistanceToGoal = v3d.distSquared(match.ball.currentPos, match.soccerEngine.places.goal[match.teams[opp].dirIndex]);
        if (action == CrowdAction.STANDING && ballDistanceToGoal > crowdSitRadius)
            SetCrowdSitting?.Invoke(crowdTeam);
        if (action == CrowdAction.SITTING && ballDistanceToGoal < crowdStandRadius && !match.IsFreeBall() && match.teamVal == you)
            SetCrowdStanding?.Invoke(crowdTeam);
        // By the side that the goal counts for; and those who sat, as the other end mostly does, see it too.
        if (state == GOAL && match.currentState!.goal is { } goal)
            (goal.side == you ? SetCrowdCheering : SetCrowdDisappointed)?.Invoke(crowdTeam);
    }

    public void SetCrowdLookTargetPosition(Vector3 pos)
    {
        const float spread = 5, height = 3;
        crowdLookTarget ??= Object.Root.AddChild(new SceneObject("CrowdLookTarget"));
        crowdLookTarget.Position = pos + new Vector3(spread * globalRand.NextSingle(), height, spread * globalRand.NextSingle());
    }
}
