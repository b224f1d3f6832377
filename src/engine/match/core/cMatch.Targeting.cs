/*
 * Groups the rollbacks tied to tackles and input with the lookups that find a player or a place
 * for a pass or cross. Each method throws NotImplementedException when called.
 */
namespace ME;

public partial class cMatch
{
    public float RollbackDueToTacklePress(bool isSlide) => throw new NotImplementedException();
    public void RollbackDueToSuperTackle(bool isSlide) => throw new NotImplementedException();
    public void RollbackDueToTackleRelease() => throw new NotImplementedException();
    public void RollbackDueToSwitchingToPlayerNeededInFuture() => throw new NotImplementedException();
    public void TackleRollbackDueToLiveInput(float time) => throw new NotImplementedException();
    public void CancelRealtimeTackle() => throw new NotImplementedException();
    public bool WillPlayerOnBallStayOnBall() => throw new NotImplementedException();
    public bool IsInSetPieceInputState() => throw new NotImplementedException();
    public void CleanupKeeperCharge() => throw new NotImplementedException();
    public bool NoPlanHappening() => throw new NotImplementedException();
    public bool newPOB() => throw new NotImplementedException();
    /// <summary>
    /// A shirt number alone does not settle the player, so the side goes with it; the overload
    /// below takes one EntityId instead. Both may answer null by their signature, so callers need a
    /// check.
    /// </summary>
    public cPlayer? GetPlayer(int playerNumber, TeamID side) => throw new NotImplementedException();
    public cPlayer? GetPlayer(EntityId id) => throw new NotImplementedException();
    public cPlayer? GetPlayerToTargetWithAimAssist(cPlayer kicker, v3d direction, v3d target) => throw new NotImplementedException();
    public cPlayer? GetPlayerCloseToTarget(v3d target, cPlayer kicker) => throw new NotImplementedException();
    /// <summary>
    /// A null kicker is accepted here and by GetButtonPassSpaceReceiver, while
    /// GetButtonPassSpacePosition and GetButtonCrossPosition ask for a real one.
    /// </summary>
    public v3d GetButtonPassTargetWithAimAssist(cPlayer? kicker, v3d direction, float power) => throw new NotImplementedException();
    public cPlayer? GetButtonPassSpaceReceiver(cPlayer? kicker, v3d direction, float power) => throw new NotImplementedException();
    public v3d GetButtonPassSpacePosition(cPlayer kicker, v3d direction, float power) => throw new NotImplementedException();
    public v3d GetButtonCrossPosition(cPlayer kicker, float power, float interval) => throw new NotImplementedException();
}
