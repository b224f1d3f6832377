/*
 * Asks for a match pack's clip, telling packs apart by index.
 */
namespace Zavo;

public sealed class MatchPackAnimationEvent(string animationClip, int packIndex) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly int packIndex = packIndex;
}
