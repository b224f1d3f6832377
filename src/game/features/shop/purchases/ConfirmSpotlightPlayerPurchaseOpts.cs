namespace Zavo;

public sealed class ConfirmSpotlightPlayerPurchaseOpts(int playerID, int playerCost, bool isCashPlayer) : GenericModalOpts
{
    public int playerID = playerID, playerCost = playerCost;
    public bool isCashPlayer = isCashPlayer;

    protected override void InitModalData()
    {
        PlayerData player = StaticData.PlayerDataDict[playerID];
        string cost = Helpers.FormatNumberString(playerCost);
        TextComponents[0].Value = Translation.GetText("confirm");
        TextComponents[1].Value = Translation.GetText("zavo-product-purchase-confirmation")
            .Replace("{Name}", player.GetSurname(false))
            .Replace("{Cost}", cost)
            .Replace("{PurchaseType}", Helpers.CurrencyInSentence(
                isCashPlayer ? ZavoController.PurchaseTypeZavo.FreeCurrency : ZavoController.PurchaseTypeZavo.premiumCurrency));
        var type = (CardConstants.PlayerCardType)player.CardType;
        if (ZavoController.Zavoaccount.HasPlayer(playerID) && CardData.IsShinyCard(type))
            TextComponents[1].Value += " " + Translation.WithNumber("shiny-more-matches", CardData.GetNumberOfGames(type));
        TextComponents[2].Value = TextComponents[4].Value = cost;
        TextComponents[6].Parent?.SetActive(false);
        OnConfirm = Purchase;
        AssignImageToButton(
            isCashPlayer ? AddressableData.AddressableSpriteType.CashHQ : AddressableData.AddressableSpriteType.Coins, 1);
        ShowAbilities(player, type);
        modalImage.SetActive(false);
        _ = AddressablesController.Instance.CreatePlayerCard(player, CardConstants.CardSize.Large, imageContainer);
    }

    private void Purchase() => ZavoController.Instance.ServerCallController.RequestServerCall(
        new PurchaseSpotlightPlayers(playerCost, playerID, isCashPlayer, new RefreshSpotlight(false)));

    private void ShowAbilities(PlayerData player, CardConstants.PlayerCardType type)
    {
        if (player.GetPermanentAbilities().Count == 0 || contentContainer.Parent is not { } dialog)
            return;
        dialog.Find("PlayerCardInfo")?.SetActive(true);
        if (dialog.Find<AbilityBoxUI>("PlayerCardInfo/AbilityBox") is not { } box)
            return;
        box.SetActive(true);
        box.SetupAbilities(player, CardData.IsShinyCard(type));
    }
}
