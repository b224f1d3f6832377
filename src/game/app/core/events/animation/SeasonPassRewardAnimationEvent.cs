/*
 * Asks for a season pass reward's clip, together with the reward's scene object.
 */
namespace Zavo;

public sealed class SeasonPassRewardAnimationEvent(string animationClip, SceneObject rewardTransform) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly SceneObject RewardTransform = rewardTransform;
}
