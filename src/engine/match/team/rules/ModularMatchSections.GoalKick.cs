/*
 * Plays a goal kick with the keeper as taker, over successive calls that pass their progress on in
 * the record. ProcessGoalKick_Qev settles the spot and target, has the ball brought and the run-up
 * walked, then leaves the rest to WaitOrTakeGoalKick. That method waits, runs or kicks according
 * to input and to how near the keeper is to the ball. Formations and the record are updated after
 * the stage, kick or not.
 */
namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>The keeper places the ball, walks to his run-up point, waits, and kicks it long.</summary>
    public static void ProcessGoalKick_Qev(cTeam team)
    {
        SetPieceInputStore.PassData input = Restart.Inputs.GoalKickPassData;
        if (Restart.Begin(team, "goalKick", engineStates.GOAL_KICK_PREPARE, team.goalKickValueStore, input) is not { } goalKick)
            return;
        cMatch match = goalKick.Match;
        cPlayer keeper = KeeperOf(team);
        match.currentSetPiece = eFormationSetPiece.GOAL_KICK;

        // On the first call the old record belongs to something else, so its progress values are
        // ignored below and the spot and target are worked out anew.
        bool isFirst = goalKick.Old.GetText("type") != "goalKick";
        v3d spot = isFirst || !goalKick.Old.ContainsKey("kickPos")
            ? team.getGoalKickPos(goalKick.Old.GetVec("pPos"))
            : goalKick.Old.GetVec("kickPos");
        int kickType = goalKick.Old.GetInt("kickType", (int)cTeam.eGoalKickType.LONG);
        v3d target = goalKick.Old.GetVec("targetPos");
        // Chosen once and then carried in the record, so the target does not wander while the
        // keeper waits.
        if (isFirst || !goalKick.Old.ContainsKey("targetPos"))
            team.getGoalKickTargetPos(spot, out kickType, out target);
        // Input outranks the recorded target, and is recorded in its place further down.
        if (input.IsActive(team.homeAway))
            target = input.PassSettings.target;

        bool ballLay = !isFirst && goalKick.Old.GetBool("doneRunDown");
        float waitStart = isFirst ? -1f : goalKick.Old.GetFloat("waitStart", -1f);
        bool onSpot = team.ballOnSpot(spot);
        bool kicked = false;
        if (!onSpot)
        {
            goalKick.BringBall(keeper, spot, JoggingSpeed, 0.1f, false, holder =>
            {
                goalKick.RaisePlaceBall(holder, spot);
                MEEventHelpers.AddRefSignal(match.time, match.referee.m_Pointer, match.linesmen[0].m_Pointer,
                    match.linesmen[1].m_Pointer, MERefSignal.GoalKick);
            });
            // Clears the wait clock, as the ball has yet to be laid.
            waitStart = -1f;
        }
        else
        {
            keeper.syncToState();
            goalKick.PutBall(spot);
            // The first call with the ball on its spot walks him back; doneRunDown then lets the
            // next one wait or kick.
            if (!ballLay)
                goalKick.WalkToRunUp(keeper, spot);
            else
                kicked = WaitOrTakeGoalKick(goalKick, keeper, spot, target, ref waitStart);
        }

        match.formationParams.Set(
            cFormation.cFormationParams.FormationScenario.GoalKick, match.teams[TeamID.HOME],
            goalKick.Duration, target, match.teamVal, 0f, 0f);
        goalKick.Record.Set("kickType", kicked ? (int)cTeam.eGoalKickType.LONG : kickType);
        goalKick.Record.Set("targetPos", target);
        goalKick.Record.Set("doneRunDown", onSpot);
        goalKick.Record.Set("waitStart", waitStart);
        // Left out after the kick; a call that finds no kickPos works the place out from pPos.
        if (!kicked)
            goalKick.Record.Set("kickPos", spot);
        goalKick.Finish();
    }

    /// <summary>Answers whether the ball was kicked.</summary>
    private static bool WaitOrTakeGoalKick(Restart goalKick, cPlayer keeper, v3d spot, v3d target, ref float waitStart)
    {
        goalKick.Record.Set("endDeadballSpeedUp", true);
        // Comes before the run, so the keeper stays at his run-up until input arrives or the
        // restart stops waiting.
        if (goalKick.IsWaiting && !Restart.Inputs.GoalKickPassData.IsActive(goalKick.Team.homeAway))
        {
            keeper.standStill(PlacedBallWait);
            goalKick.Wait(FixedRollbackType.GoalKick, PlacedBallWait + 0.01f, PlacedBallWait);
            return false;
        }
        // Nearness to the ball, not a recorded flag, tells whether the run is done. Until then he
        // either runs or, if the match is not ready, stands for another moment, and the answer is
        // false.
        if (!Restart.IsNear(keeper.getPosition(0f), spot))
        {
            // Started once; later calls get the same time back through the record.
            if (waitStart < 0f)
                waitStart = goalKick.Match.time;
            if (goalKick.Team.matchReadyForFreeKick(spot, waitStart))
                goalKick.RunToBall(keeper, spot);
            else
            {
                keeper.standStill(0.1f);
                goalKick.Duration = 1f;
            }
            // The mark lies just inside the state: a duration of 1 second puts it at 0.99.
            goalKick.MarkForRollback(FixedRollbackType.GoalKick, goalKick.Duration - 0.01f);
            return false;
        }
        // Reached once he is beside the ball, so the set piece is over before the long kick is
        // made.
        goalKick.Match.currentSetPiece = eFormationSetPiece.NONE;
        bool isAimed = Restart.Inputs.GoalKickPassData.IsActive(goalKick.Team.homeAway);
        goalKick.Take(keeper.longKick(new cPlayer.LongKickConfig
        {
            vTarget = target,
            IsAimed = isAimed,
            ignorePlayers = isAimed ? [keeper] : null,
            IsSetPiece = true,
        }, true));
        return true;
    }
}
