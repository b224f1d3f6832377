namespace Zavo;

/// <summary>What the club will wear once its editor is saved.</summary>
public sealed class EditCosmetics(ZavoAccount account)
{
    public BadgeCosmetic NewBadge { get; } = new(account);
    public KitCosmetic NewKit { get; } = new(account);
    public NamePlateCosmetic NewNamePlate { get; } = new(account);

    public void InitKitOnclick() => ModalController.Instance.ShowCosmeticSelectorModal(NewKit);

    public void InitBadgeOnclick() => ModalController.Instance.ShowCosmeticSelectorModal(NewBadge);

    public void InitNameplateOnclick() => ModalController.Instance.ShowCosmeticSelectorModal(NewNamePlate);
}
