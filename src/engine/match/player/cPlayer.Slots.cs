/*
 * Passes the player's main actions on to static delegates, so that the rules behind them can be
 * replaced for all players at once. The instance methods add this player to the arguments and hand
 * back what the delegate returns. Slots called with the null-forgiving operator must be filled
 * before play starts, since calling an empty one throws a NullReferenceException. Among these
 * methods only dribble accepts an empty slot, and then returns null.
 */
namespace ME;

/// <summary>The replaceable rules of the player, and the calls through which the engine reaches them.</summary>
public partial class cPlayer
{
    public delegate bool GetBool();

    public static ModularMatchDelegates.PlanDelegate? SelectPlan;
    public static ModularMatchDelegates.OrchestrateDelegate? Orchestrate;
    public static ModularMatchDelegates.PassDelegate? Pass;
    public static ModularMatchDelegates.CrossDelegate? Cross;
    public static ModularMatchDelegates.FreeKickDelegate? FreeKick;
    public static ModularMatchDelegates.ShootDelegate? Shoot;
    public static ModularMatchDelegates.KeeperSaveDelegate? KeeperSave;
    public static ModularMatchDelegates.FiftyFiftyDelegate? ResolveFiftyFiftyDel;
    public static ModularMatchDelegates.DribbleDelegate? Dribble;
    public static ModularMatchDelegates.GetBestDribbleDelegate? FindBestDribbleDel;
    public static ModularMatchDelegates.CheckBallControlDelegate? CheckBallControlDel;
    public static ModularMatchDelegates.CalculateChallengeWinner? CalculateChallengeWinner;

    /// <summary>Filled by the host game.</summary>
    public static GetBool? IsUserHoldingKeeperCharge;
    /// <summary>Filled by the host game.</summary>
    public static Action? OnUserSlideTackle;
    public static Action<cPlayer>? OnAbilityRefund;

    /// <summary>
    /// Both tackle flags are shared by all players and speak of the latest dribble only, so read
    /// them before the next one starts.
    /// </summary>
    public static bool TackleAttempted;
    public static bool TackleSuccess;

    public cPlan? selectPlan(int specialShotType, float interval, List<int>? ignore) =>
        SelectPlan!(this, specialShotType, interval, ignore);

    public cPlayResult? orchestrate() => Orchestrate!(this);

    public cPlayResult pass(cActionPass action, bool genVisEngineActions) => Pass!(this, action, genVisEngineActions);

    public cPlan? crossBall(v3d offset, cDecisionData? decisionData, float interval) =>
        Cross!(this, offset, decisionData, interval);

    public cPlayResult? freeKick(cTeam.freeKickTypes type, ESI? options) => FreeKick!(this, type, options);

    public cPlayResult shoot(cActionShoot action) => Shoot!(action, this);

    public cPlayResult shoot(cActionShoot action, v3d target)
    {
        // The delegate has no parameter for a target, so the target travels inside the action and
        // must be set before the call.
        action.Target = target;
        return shoot(action);
    }

    public cPlayResult? processKeeperMakingSave(bool shootout, int goalDir) => KeeperSave!(this, shootout, goalDir);

    public cPlan? ResolveFiftyFifty(cDecisionResult decisionResult, float interval) =>
        ResolveFiftyFiftyDel!(this, decisionResult, interval);

    public cPlayResult? dribble(cActionDribble action)
    {
        // Cleared before the delegate runs, so that a tackle from an earlier dribble is not taken
        // for one in this dribble, even if the slot is empty.
        TackleAttempted = false;
        TackleSuccess = false;
        return Dribble?.Invoke(action, this);
    }

    /// <summary>
    /// The score goes by reference, so the delegate can change the caller's value besides returning
    /// a direction.
    /// </summary>
    public v3d findBestDribble(ref float dribbleScore, bool creativity, float interval) =>
        FindBestDribbleDel!(this, ref dribbleScore, creativity, interval);

    public cPlan? checkBallControl(cDecisionResult decisionResult, cControlInfo? info, float interval) =>
        CheckBallControlDel!(this, decisionResult, info, interval);

    /// <summary>
    /// Only the two players given take part; the player it is called on is not passed along and
    /// doesn't affect the result. The optional last four arguments are fixed here at null and
    /// false.
    /// </summary>
    public cTackleRes CalculateWinnerOfChallengeForBall(cPlayer player1, cPlayer player2, v3d tacklePos,
        float timeOffset, bool isDribble) =>
        CalculateChallengeWinner!(player1, player2, tacklePos, timeOffset, isDribble, null, false, false, false);
}
