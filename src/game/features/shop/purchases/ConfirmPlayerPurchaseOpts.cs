using static Zavo.ZavoController;

namespace Zavo;

public sealed class ConfirmPlayerPurchaseOpts : ConfirmShopPurchaseModalOpts
{
    public ConfirmPlayerPurchaseOpts(Product product, PurchaseTypeZavo purchaseType, SceneObject view)
        : base(product, purchaseType, null, false)
    {
        ButtonContainer = view;
        OnConfirm = PurchasePlayer;
    }

    private int PlayerID => Product.metaData?.PlayerID ?? 0;

    /// <summary>The server knows no data pack, and calls him by his first name.</summary>
    public override string GetProductName() => StaticData.PlayerDataDict.GetValueOrDefault(PlayerID) is { } player
        ? Writing.InCapitals($"{player.Forename} {player.Surname}".Trim())
        : base.GetProductName();

    protected override void InitModalData()
    {
        base.InitModalData();
        modalImage.SetActive(false);
        if (StaticData.PlayerDataDict.TryGetValue(PlayerID, out PlayerData? player))
            _ = AddressablesController.Instance.CreatePlayerCard(player, CardConstants.CardSize.Large, imageContainer);
    }

    private void PurchasePlayer()
    {
        SceneObject? spinner = ResourceController.LoadSpinner(ButtonContainer!);
        Purchase(
            completed: () =>
            {
                spinner?.Destroy();
                Instance.Events.Emit(new RewardedPlayerModalEvent(new PlayerRewardInfo(PlayerID), UIConstants.Screen.ShopHome));
            },
            failed: () => spinner?.Destroy());
        CloseModal();
    }
}
