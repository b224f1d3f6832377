/*
 * Asks for the daily login animation of one day's reward.
 */
namespace Zavo;

public sealed class DailyLoginAnimationEvent(int dayIndex, SceneObject dailyRewardParent) : AnimationEvent
{
    public readonly SceneObject dailyRewardParent = dailyRewardParent;
    public readonly int dayIndex = dayIndex;
}
