/*
 * Asks for a reveal clip, with the player component passed beside the inherited Animator.
 */
namespace Zavo;

public sealed class PlayerRevealRewardEvent(string animationClip, ObjectClipPlayer animComponent) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly ObjectClipPlayer animComponent = animComponent;
}
