/*
 * Plays the claimed clip on the object that the event names, and does nothing if that has no clip
 * player.
 */
namespace Zavo;

/// <summary>A daily reward that was just taken.</summary>
public sealed class DailyLoginClaimedAnimation : AnimationBase
{
    private const string Clip = "DailyDayClaimed";

    public override void SetData() => AnimationController.Instance.AddAnimationListener<DailyLoginAnimationEvent>(
        static raised => ((DailyLoginAnimationEvent)raised).dailyRewardParent.Get<ObjectClipPlayer>()?.Play(Clip));
}
