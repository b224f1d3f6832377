namespace ME;

/// <summary>Puts the rules of play into their slots before a match and takes them out after it.</summary>
public static class ModularMatchLoader
{
    public static void LoadInMatchDelegates() => LoadQevDelegates();

    public static void LoadQevDelegates()
    {
        cPlayer.Dribble = ModularMatchSections.Dribble_Qev_Unified;
        cPlayer.Shoot = ModularMatchSections.Shoot_Qev;
        cPlayer.KeeperSave = ModularMatchSections.ProcessSave_Qev;
        cPlayer.SelectPlan = ModularMatchSections.SelectPlan_Qev;
        cPlayer.Orchestrate = ModularMatchSections.Orchestrate_Qev;
        cPlayer.Pass = ModularMatchSections.pass_Qev;
        cPlayer.FreeKick = ModularMatchSections.freeKick_Qev;
        cPlayer.FindBestDribbleDel = ModularMatchSections.findBestDribble_Qev;
        cPlayer.CheckBallControlDel = ModularMatchSections.checkBallControl_Qev;
        cPlayer.Cross = ModularMatchSections.crossBall_Qev;
        cPlayer.ResolveFiftyFiftyDel = ModularMatchSections.ResolveFiftyFifty_Qev;
        cPlayer.CalculateChallengeWinner = ModularMatchSections.CalculateWinnerOfChallengeForBall;

        cTeam.FreeKickDelegate = ModularMatchSections.ProcessFreeKick_Qev;
        cTeam.ThrowIn = ModularMatchSections.ProcessThrowIn_Qev;
        cTeam.Penalty = ModularMatchSections.ProcessPenalty_Qev;
        cTeam.GoalKick = ModularMatchSections.ProcessGoalKick_Qev;
        cTeam.Corner = ModularMatchSections.ProcessCornerKick_Qev;
        cTeam.KeeperKick = ModularMatchSections.ProcessKeeperKick_Qev;
        cTeam.ProcessPlayerInControl = ModularMatchSections.ProcessPlayerInControl_Qev;
        cTeam.KickOff = ModularMatchSections.ProcessKickoff_Qev;
    }

    /// <summary>Place of a second rule set; there is none.</summary>
    public static void LoadQuonDelegates()
    {
    }

    public static void CleanupStaticDelegates()
    {
        cPlayer.Dribble = null;
        cPlayer.Shoot = null;
        cPlayer.KeeperSave = null;
        cPlayer.SelectPlan = null;
        cPlayer.Orchestrate = null;
        cPlayer.Pass = null;
        cPlayer.FreeKick = null;
        cPlayer.FindBestDribbleDel = null;
        cPlayer.CheckBallControlDel = null;
        cPlayer.Cross = null;
        cPlayer.ResolveFiftyFiftyDel = null;
        cPlayer.CalculateChallengeWinner = null;

        cTeam.FreeKickDelegate = null;
        cTeam.ThrowIn = null;
        cTeam.Penalty = null;
        cTeam.GoalKick = null;
        cTeam.Corner = null;
        cTeam.KeeperKick = null;
        cTeam.ProcessPlayerInControl = null;
        cTeam.KickOff = null;
    }
}
