/*
 * Tells the kind of an ActionEvent, which the event classes hand to the base constructor. A kind
 * need not mean one class: RunActionEvent and the RunnerEvent classes share Run, and
 * BlockActionEvent takes its kind from the caller. Renumbering would make a kept number mean
 * another kind.
 */
namespace VisualEngine;

/// <summary>Numbered like the engine's event kinds, so that a translator keeps the number.</summary>
public enum ActionEventType
{
    LowLevelAnimation = 0, Idle = 1, Mark = 2, Shot = 3, Pass = 4, PassSpace = 5, Tackle = 6, TackleReaction = 7,
    TackleAvoid = 8, Run = 9, Dribble = 10, Receive = 11, Intercept = 12, Fouled = 13, Injured = 14, SentOff = 15, Sub = 16,
    ThrowIn = 17, Corner = 18, GoalKick = 19, FreeKick = 20, GoalCelebration = 21, Emotion = 22, Control = 23, PlaceBall = 24,
    FallOver = 25, GetUp = 26, WallJump = 27, PickUp = 28, TackleDodge = 29, SpecialAbilityShot = 30, Signal = 31, Block = 32,
    RefereeReaction = 33, LinesmanOffside = 34, BallKicked = 35, Feint = 36, KeeperDeflectBall = 37, KeeperTakeBall = 38,
    KeeperKick = 39, KeeperHoldBall = 40, Deadball = 41, SetupSetPiece = 42, Turn = 43, PositionBall = 44, RefObserve = 45,
    /// <summary>
    /// Injury is the kind of PlayerInjuredActionEvent, while Injured (14) belongs to
    /// InjuredActionEvent.
    /// </summary>
    RefSignal = 46, PhysioInjuryCheck = 47, Injury = 48, MedicInjuryCheck = 49, InjuryOff = 50, TurnAngle = 51,
    KeeperSmotherBall = 52, FiftyFifty = 53, Context = 54,
}
