/*
 * Tags that run and turn sections carry to tell which logic created them and which last changed
 * them. An unset field reads as Unknown, while DefaultInitialisationValue marks the first section
 * that RotationTimeline's constructor adds.
 */
namespace VisualEngine;

/// <summary>Which logic wrote a piece of movement.</summary>
public enum PlayerMovementLogicSourceType
{
    Unknown = 0, RunInterpreter = 1, ApplyRootMotionData = 2, ApplyRootMotionBlendIn = 3, ApplyRootMotionBlendOut = 4,
    ApplyRootMotionMainSection = 5, ApplyRotationOverride = 6, ApplyMovementCatchupMainLogic = 7,
    ApplyMovementCatchupFallbackLogic = 8, KickInterpreter = 9, TackleInterpreter = 10, UnitTest = 11,
    DribbleEventModifier = 12, MakeBallContact = 13, MakeTackleContact = 14, TurnToBallBeforeReceive = 15,
    TurnFromBallBeforeReceiveBackToImpact = 16, ThrowInInterpreter = 17, DefaultInitialisationValue = 18,
    KeeperInterpreter = 19, RefereeInterpreter = 20, Turn = 21, FaceTargetFromStartingRotation = 22,
}
