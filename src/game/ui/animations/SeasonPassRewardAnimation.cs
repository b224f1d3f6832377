namespace Zavo;

/// <summary>A reward of the season pass that appears or waits to be taken.</summary>
public sealed class SeasonPassRewardAnimation : AnimationBase
{
    public override void SetData() =>
        AnimationController.Instance.AddAnimationListener<SeasonPassRewardAnimationEvent>(static raised =>
    {
        var reward = (SeasonPassRewardAnimationEvent)raised;
        reward.RewardTransform.Get<ObjectClipPlayer>()?.Play(reward.AnimationClip);
    });
}
