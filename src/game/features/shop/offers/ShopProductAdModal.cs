namespace Zavo;

/// <summary>Offers one of the spotlight's better players. With none to offer it closes at once.</summary>
public sealed class ShopProductAdModal : BaseModalUI
{
    private readonly Widget cardContainer;
    private readonly CostButton buyButton;
    private readonly Text name;

    private ShopProductAdModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_040)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Spotlight", Gap = 48,
                        Content =
                        [
                            new Widget { Name = "PlayerCardContainer", Width = 378, Height = 532 }.As(out cardContainer),
                            new Column
                            {
                                Grow = 1, Gather = 0.5f,
                                Content =
                                [
                                    new Text("", Look.Title) { Name = "PlayerName", MaxLines = 2 }.As(out name),
                                    new Text(
                                        Translation.GetText("qev-playerprompt-description"),
                                        Look.Body with { Colour = Look.Quiet }) { Name = "Description", MaxLines = 5 },
                                    new CostButton(ButtonKind.Premium) { Name = "x_Button_Coins", Height = 96 }.As(out buyButton),
                                ],
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new ShopProductAdModal(out Widget page) { ModalID = UIConstants.Modal.ShopProductAd }.On(page);

    /// <summary>The last two of a longer list are never offered.</summary>
    public static SpotlightPlayer? Choose()
    {
        List<SpotlightPlayer> showcasePlayers = Account.SpotlightPlayer.FindAll(static offer => !offer.Purchased
            && offer.PlayerData?.CardType >= (int)CardConstants.PlayerCardType.Purple && !Account.HasPlayer(offer.PlayerID));
        return showcasePlayers.ElementAtOrDefault(Chance.Range(0, showcasePlayers.Count - 2));
    }

    public override void InitModal(BaseModalEvent opts)
    {
        AnalyticsEventLogger.LogEvent("viewPromoModal", "modalType", "Spotlight", false);
        if (Choose() is not { } offer)
        {
            CloseModalSafely();
            return;
        }
        SetModalTitle(Translation.GetText("qev-playerprompt-title"));
        // It opens unasked, so a late Enter must only send it away.
        closeModalBtn!.IsFirstFocus = true;
        name.Value = $"{offer.PlayerData!.Forename} {offer.PlayerData.GetSurname(false)}";
        buyButton.ShowPriceOf(offer);
        buyButton.Clicked = () => PurchaseSpotlightPlayer(offer);
        _ = AddressablesController.Instance.CreatePlayerCard(offer.PlayerData, CardConstants.CardSize.Large, cardContainer);
    }

    private void PurchaseSpotlightPlayer(SpotlightPlayer offer)
    {
        if (!SquadCapState.HasRoomOrSaysSo())
            return;
        AnalyticsEventLogger.LogEvent("promoPurchase", "productID", offer.PlayerID, false);
        // It asks before it takes anything, for the press may have been meant for what lay below.
        if (SpotlightScreen.PurchasePlayer(offer))
            CloseModalSafely();
    }
}
