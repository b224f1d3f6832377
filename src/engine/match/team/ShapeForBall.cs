namespace ME;

/// <summary>The places that both sides take up after a state, for where the ball will be.</summary>
internal readonly ref struct ShapeForBall(cTeam attackers, cTeam defenders, cFormation.cFormationParams request)
{
    private const float GoalmouthRadius = 22f;

    private readonly cMatch match = cMatch.instance;
    private readonly v3d ball = request.ballPos;
    private readonly cFormation.cFormationOptions options = new()
    {
        destOffside = true,
        maxTime = request.time,
        biasMod = request.attackBias,
    };

    /// <param name="side">Whose formation was asked for.</param>
    public void TakeUp(TeamID side)
    {
        if (IsPlayedOutBeforeGoal())
            StayAtGoalmouth(side);
        else
            TakeUpOpenPlay();
        defenders.updateTravel(request.time);
        attackers.updateTravel(request.time);
        attackers.updateWorkdone(request.time);
        defenders.updateWorkdone(request.time);
    }

    /// <summary>Whether a set piece is still being played out before the goal.</summary>
    private bool IsPlayedOutBeforeGoal()
    {
        if (match.afterGoalmouthDeadball == 0)
            return false;
        var goal = new v3d(match.afterGoalmouthDeadball * cTeam.HalfLength, 0f, 0f);
        if (v3d.dist(ball, goal) <= GoalmouthRadius && match.ball.player == null)
            return true;
        match.afterGoalmouthDeadball = 0;
        match.afterDirectFreekick = false;
        return false;
    }

    private void StayAtGoalmouth(TeamID side)
    {
        attackers.formationToCornerBallPos(ball, side, options);
        defenders.markPlayers(request.time, false);
        options.biasMod = request.defenceBias;
        defenders.formationToCornerBallPos(ball, side, options);
        match.afterDirectFreekick = false;
    }

    private void TakeUpOpenPlay()
    {
        bool attackersAreFree = match.NoPlanHappening();
        if (attackersAreFree)
            attackers.GenerateDecisionSets(true);
        defenders.GenerateDecisionSets(false);
        attackers.GenerateReactionTimes();
        defenders.GenerateReactionTimes();
        attackers.GenerateAdditionalFactors();
        defenders.GenerateAdditionalFactors();

        if (attackersAreFree)
            attackers.PlayersToFormationPositions(ball, true, options);
        defenders.PlayersToFormationPositions(ball, true, options);
        attackers.StoreStateEndPositions(true);
        defenders.StoreStateEndPositions(false);
        attackers.GenerateThreatLevels();
        defenders.GenerateThreatLevels();

        if (attackersAreFree)
        {
            attackers.BuildAttackingPlan(request);
            attackers.RevertFormationRuns();
            defenders.CalculateOffsideLine();
            attackers.PlayersToFormationPositions(ball, true, options);
            attackers.StoreStateEndPositions(false);
        }
        defenders.BuildDefensivePlan(request);
        defenders.RevertFormationRuns();
        if (attackersAreFree)
        {
            attackers.RevertFormationRuns();
            attackers.PlayersToFormationPositions(ball, false, options);
        }
        defenders.PlayersToFormationPositions(ball, false, options);
    }
}
