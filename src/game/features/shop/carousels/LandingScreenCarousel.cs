using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The adverts of the landing page, each with the place that it leads to.</summary>
/// <param name="makeAdverts">Spotlight, credits, cash, reward ladder and exchange, in this order.</param>
public sealed class LandingScreenCarousel(Func<IEnumerable<Widget>> makeAdverts) : CarouselBase
{
    private const int LadderAdvert = 3;

    private static readonly Action[] panelOnClickActions =
    [
        static () => UIController.Instance.ChangeScreen(Screen.Spotlight),
        static () => UIController.Instance.ChangeScreen(Screen.Coins),
        static () => UIController.Instance.ChangeScreen(Screen.Cash),
        static () => ZavoController.Instance.Events.Emit(new RewardLadderPurchaseModalOpts()),
        static () => UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions),
    ];

    private bool offersLadder;

    private static bool HasLadder => ZavoController.Zavoaccount.HasRewardLadderStep();

    /// <summary>The last advert is shown only while there is a challenge.</summary>
    public static int AdvertCount =>
        panelOnClickActions.Length - (StaticData.PlayerExchangeChallengeData is { Count: > 0 } ? 0 : 1);

    /// <summary>Of these, the reward ladder's is left out once it has been climbed.</summary>
    public void SetCarouselData(int numberOfItems)
    {
        offersLadder = HasLadder;
        SetAutoScrolling(numberOfItems);
        InitialiseCarousel(
        [
            .. makeAdverts().Take(numberOfItems).Index().Where(advert => advert.Index != LadderAdvert || offersLadder)
                .Select(static advert => new CarouselData(panelOnClickActions.ElementAtOrDefault(advert.Index), advert.Item)),
        ]);
    }

    /// <summary>The last step may be taken in a dialog above the page.</summary>
    protected override void OnUpdate()
    {
        if (offersLadder != HasLadder)
            SetCarouselData(AdvertCount);
    }

    protected override CarouselCellBase MakeCell() => new CarouselCellLanding();
}
