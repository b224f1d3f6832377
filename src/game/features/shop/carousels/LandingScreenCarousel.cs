using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The adverts of the landing page, each with the place that it leads to.</summary>
/// <param name="makeAdverts">Spotlight, credits, cash, reward ladder and exchange, in this order.</param>
public sealed class LandingScreenCarousel(Func<IEnumerable<Widget>> makeAdverts) : CarouselBase
{
    private const int RewardLadder = 3;

    private static readonly Action[] panelOnClickActions =
    [
        static () => UIController.Instance.ChangeScreen(Screen.Spotlight),
        static () => UIController.Instance.ChangeScreen(Screen.Coins),
        static () => UIController.Instance.ChangeScreen(Screen.Cash),
        static () => ZavoController.Instance.Events.Emit(new RewardLadderPurchaseModalOpts()),
        static () => UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions),
    ];

    private bool offersLadder;

    /// <summary>The last advert is shown only while there is a challenge.</summary>
    public static int AdvertCount =>
        panelOnClickActions.Length - (StaticData.PlayerExchangeChallengeData is { Count: > 0 } ? 0 : 1);

    /// <summary>Without the reward ladder once all its steps are taken.</summary>
    public void SetCarouselData(int numberOfItems)
    {
        offersLadder = ZavoController.Zavoaccount.HasRewardLadderStep();
        SetAutoScrolling(numberOfItems);
        InitialiseCarousel(
        [
            .. makeAdverts().Take(numberOfItems).Index().Where(advert => offersLadder || advert.Index != RewardLadder)
                .Select(static advert => new CarouselData(panelOnClickActions.ElementAtOrDefault(advert.Index), advert.Item)),
        ]);
    }

    /// <summary>Its last step may have been taken while the page was hidden.</summary>
    protected override void OnEnabled()
    {
        if (offersLadder && !ZavoController.Zavoaccount.HasRewardLadderStep())
            SetCarouselData(AdvertCount);
    }

    protected override CarouselCellBase MakeCell() => new CarouselCellLanding();
}
