/*
 * Asks for a clip on a training slot, with the slot's object and the footballer's number.
 */
namespace Zavo;

public sealed class TrainingSlotSelectAnimationEvent(string animationClip, SceneObject slotTransform, int playerID)
    : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly int PlayerID = playerID;
    public readonly SceneObject slotTransform = slotTransform;
}
