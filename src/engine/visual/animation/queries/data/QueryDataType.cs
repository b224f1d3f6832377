/*
 * Names the kinds of clip data; a new one needs a case in QueryDataStore.GetTypeForQueryData.
 */
namespace VisualEngine;

public enum QueryDataType
{
    Default, Emotion, MovementInitialVelocity, FootUsed, MovementDirection, MiscFlag, KickData, MovementFinalVelocity,
    TackleData, ThrowInData, DistanceToTarget, Celebration, HandUsed,
}
