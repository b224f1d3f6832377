/*
 * Asks for a spotlight clip over several cards, keeping the caller's own array.
 */
namespace Zavo;

public sealed class SpotlightRefreshAnimationEvent(string animationClip, SceneObject[] playerCards) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly SceneObject[] PlayerCards = playerCards;
}
