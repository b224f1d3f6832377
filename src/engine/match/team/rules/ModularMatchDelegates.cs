namespace ME;

/// <summary>The shapes of the replaceable rules.</summary>
public static class ModularMatchDelegates
{
    public delegate cPlan PlanDelegate(cPlayer player, int specialShotType, float interval, List<int>? ignore);
    public delegate cPlayResult OrchestrateDelegate(cPlayer player);
    public delegate cPlayResult PassDelegate(cPlayer player, cActionPass action, bool genVisEngineActions);
    public delegate cPlan? CrossDelegate(cPlayer player, v3d offset, cDecisionData? decisionData, float interval);
    public delegate cPlayResult ShootDelegate(cActionShoot action, cPlayer player);
    public delegate cPlayResult DribbleDelegate(cActionDribble action, cPlayer player);
    public delegate cPlayResult FreeKickDelegate(cPlayer player, cTeam.freeKickTypes type, ESI? options);
    public delegate v3d GetBestDribbleDelegate(cPlayer player, ref float dribbleScore, bool creativity, float interval);
    public delegate cPlan? CheckBallControlDelegate(cPlayer player, cDecisionResult decisionResult,
        cPlayer.cControlInfo? info, float interval);
    public delegate cPlan? FiftyFiftyDelegate(cPlayer player, cDecisionResult decisionResult, float interval);
    public delegate cPlayResult? KeeperSaveDelegate(cPlayer keeper, bool shootout, int goalDir);

    public delegate cPlayer.cTackleRes CalculateChallengeWinner(cPlayer player1, cPlayer player2, v3d tacklePos,
        float timeOffset, bool isDribble, cPlayer? forceWinner, bool isSlideTackle, bool isSuperTackle, bool isSuperSlideTackle);

    public delegate void PerformTeamAction(cTeam teamKicking);
}
