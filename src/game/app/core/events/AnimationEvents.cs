/*
 * Declares the events that ask for a movement on a page, each a sealed class that takes its
 * details through the constructor into readonly fields. EventManager looks up the exact class
 * raised, so a listener has to register for the derived event it wants, not for AnimationEvent.
 */
namespace Zavo;

/// <summary>Asks for a movement on a page; only its derived classes are heard.</summary>
public class AnimationEvent : EventBase
{
    /// <summary>
    /// No constructor here sets it, so it is null unless whoever raises the event fills it in.
    /// </summary>
    public ObjectClipPlayer? Animator { get; set; }
}

public sealed class ClubLevelCompletedAnimationEvent(int newClubLevel) : AnimationEvent
{
    public readonly int newClubLevel = newClubLevel;
}

public sealed class DailyLoginAnimationEvent(int dayIndex, SceneObject dailyRewardParent) : AnimationEvent
{
    public readonly SceneObject dailyRewardParent = dailyRewardParent;
    public readonly int dayIndex = dayIndex;
}

/// <summary>
/// Identifies its object by name, not by a SceneObject reference.
/// </summary>
public sealed class ItemReceivedAnimationEvent(string animationObjName, int amount) : AnimationEvent
{
    public readonly string AnimationObjName = animationObjName;
    public readonly int Amount = amount;
}

public sealed class MatchPackAnimationEvent(string animationClip, int packIndex) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly int packIndex = packIndex;
}

public sealed class PlayerRevealRewardEvent(string animationClip, ObjectClipPlayer animComponent) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    /// <summary>
    /// Separate from the inherited Animator, which stays null when only the constructor is used.
    /// </summary>
    public readonly ObjectClipPlayer animComponent = animComponent;
}

public sealed class SeasonPassRewardAnimationEvent(string animationClip, SceneObject rewardTransform) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly SceneObject RewardTransform = rewardTransform;
}

public sealed class ShopPackFloatAnimationEvent : AnimationEvent;

public sealed class SpotlightRefreshAnimationEvent(string animationClip, SceneObject[] playerCards) : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    /// <summary>
    /// The caller's own array, not a copy: later changes to its elements show here.
    /// </summary>
    public readonly SceneObject[] PlayerCards = playerCards;
}

public sealed class TrainingSlotSelectAnimationEvent(string animationClip, SceneObject slotTransform, int playerID)
    : AnimationEvent
{
    public readonly string AnimationClip = animationClip;
    public readonly int PlayerID = playerID;
    public readonly SceneObject slotTransform = slotTransform;
}
