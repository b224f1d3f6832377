using static ME.cTeam;
using static ME.ModularMatchSections;

namespace ME;

/// <summary>One step of a goal kick: the keeper places the ball, walks to his run-up point, waits, and kicks it long.</summary>
internal sealed class GoalKickStep
{
    private readonly Restart restart;
    private readonly cMatch match;
    private readonly cTeam team;
    private readonly cPlayer keeper;
    private readonly bool ballLay;
    private bool kicked;

    // What one step leaves to the next.
    private readonly v3d spot, target;
    private int kickType;
    private float waitStart;

    public GoalKickStep(Restart restart)
    {
        (this.restart, match, team, keeper) = (restart, restart.Match, restart.Team, KeeperOf(restart.Team));
        ESI old = restart.Old;
        bool isFirst = old.GetText("type") != "goalKick";
        spot = isFirst || !old.ContainsKey("kickPos") ? team.getGoalKickPos(old.GetVec("pPos")) : old.GetVec("kickPos");
        kickType = old.GetInt("kickType", (int)eGoalKickType.LONG);
        target = old.GetVec("targetPos");
        if (isFirst || !old.ContainsKey("targetPos"))
            team.getGoalKickTargetPos(spot, out kickType, out target);
        if (restart.IsAimed)
            target = Restart.Inputs.GoalKickPassData.PassSettings.target;
        ballLay = !isFirst && old.GetBool("doneRunDown");
        waitStart = isFirst ? -1f : old.GetFloat("waitStart", -1f);
    }

    public void Take()
    {
        match.currentSetPiece = eFormationSetPiece.GOAL_KICK;
        bool onSpot = team.ballOnSpot(spot);
        if (!onSpot)
            PlaceBall();
        else
        {
            keeper.syncToState();
            restart.PutBall(spot);
            if (ballLay)
                WaitOrKick();
            else
                restart.WalkToRunUp(keeper, spot);
        }

        match.formationParams.Set(cFormation.cFormationParams.FormationScenario.GoalKick, match.teams[TeamID.HOME],
            restart.Duration, target, match.teamVal, 0f, 0f);
        restart.Record.Set("kickType", kickType);
        restart.Record.Set("targetPos", target);
        restart.Record.Set("doneRunDown", onSpot);
        restart.Record.Set("waitStart", waitStart);
        if (!kicked)
            restart.Record.Set("kickPos", spot);
        restart.Finish();
    }

    private void PlaceBall()
    {
        restart.BringBall(keeper, spot, JoggingSpeed, 0.1f, false, holder =>
        {
            restart.RaisePlaceBall(holder, spot);
            MEEventHelpers.AddRefSignal(match.time, match.referee.m_Pointer, match.linesmen[0].m_Pointer,
                match.linesmen[1].m_Pointer, MERefSignal.GoalKick);
        });
        waitStart = -1f;
    }

    private void WaitOrKick()
    {
        restart.Record.Set("endDeadballSpeedUp", true);
        if (restart.WaitsForAim(PlacedBallWait + 0.01f))
            keeper.standStill(PlacedBallWait);
        else if (Restart.IsNear(keeper.getPosition(0f), spot))
            Kick();
        else
            RunUp();
    }

    private void RunUp()
    {
        if (waitStart < 0f)
            waitStart = match.time;
        if (team.matchReadyForFreeKick(spot, waitStart))
            restart.RunToBall(keeper, spot);
        else
        {
            keeper.standStill(0.1f);
            restart.Duration = 1f;
        }
        restart.MarkForRollback(restart.Duration - 0.01f);
    }

    private void Kick()
    {
        match.currentSetPiece = eFormationSetPiece.NONE;
        bool isAimed = restart.IsAimed;
        restart.Take(keeper.longKick(new cPlayer.LongKickConfig
        {
            vTarget = target,
            IsAimed = isAimed,
            ignorePlayers = isAimed ? [keeper] : null,
            IsSetPiece = true,
        }, true));
        (kicked, kickType) = (true, (int)eGoalKickType.LONG);
    }
}
