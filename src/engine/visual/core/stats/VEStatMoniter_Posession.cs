using static VisualEngine.ActionEventType;

namespace VisualEngine;

/// <summary>A side's share of the events that show it on the ball.</summary>
public sealed class VEStatMoniter_Posession : VEStatMoniter
{
    public int homeEventCount;
    public int awayEventCount;

    public int totalEventCount => homeEventCount + awayEventCount;

    public override void CheckForStatChange(ActionEvent e, ActionEvent? nextEvent)
    {
        if (e.Subject == null || !IsEventValidForPosession(e) || !IsEventValidBecauseItsSuccessful(e))
            return;
        bool isHome = e.Subject.Properties.HomeTeam;
        Count(e, one => (isHome ? ref homeEventCount : ref awayEventCount) += one);
    }

    public override float[] GetStatResults() => [GetHomePosession(), GetAwayPosession()];

    public float GetHomePosession() => Share(homeEventCount);

    public float GetAwayPosession() => Share(awayEventCount);

    private float Share(int count) => totalEventCount == 0 ? 0.5f : (float)count / totalEventCount;

    private static bool IsEventValidForPosession(ActionEvent e) => e.EventType
        is LowLevelAnimation or Mark or Shot or Pass or PassSpace or Tackle or TackleAvoid or Run or Dribble or Receive
        or Intercept or ThrowIn or Corner or GoalKick or FreeKick or ActionEventType.Control or FallOver or WallJump or PickUp
        or TackleDodge or SpecialAbilityShot or Signal or Block or BallKicked or Feint or KeeperDeflectBall or KeeperTakeBall
        or KeeperKick or KeeperHoldBall or Turn or PositionBall or TurnAngle or KeeperSmotherBall or FiftyFifty or Context;

    private static bool IsEventValidBecauseItsSuccessful(ActionEvent e) =>
        e is not (KeeperDeflectBallActionEvent { deflectedBall: false } or TackleActionEvent { TackleLoss: true });
}
