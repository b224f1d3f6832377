namespace Zavo;

/// <summary>Turns the spotlight's cards over, one shortly after the other.</summary>
public sealed class RefreshSpotlightAnimation : AnimationBase
{
    public const string InitialRefresh = "CardSmallSpotlightRefresh", FlipOver = "SmallCardFlipOver";

    private const float SecondsBetweenCards = 0.02f;

    /// <summary>On the controller, so that it goes on when the page is left.</summary>
    public override void SetData() => AnimationController.Instance.AddAnimationListener<SpotlightRefreshAnimationEvent>(
        static raised => ZavoController.Instance.StartRoutine(Reveal((SpotlightRefreshAnimationEvent)raised)));

    private static IEnumerable<Wait> Reveal(SpotlightRefreshAnimationEvent raised)
    {
        foreach (SceneObject card in raised.PlayerCards)
        {
            card.Get<PlayerCardBase>()?.PlayAnimation(raised.AnimationClip);
            yield return Wait.Seconds(SecondsBetweenCards);
        }
    }
}
