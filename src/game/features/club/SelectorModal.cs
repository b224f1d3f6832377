using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Lets the user pick one of the club's kits, badges or nameplates, or go to the shop for more.</summary>
public sealed partial class SelectorModal : BaseModalUI
{
    private UserCosmetic cosmetic = null!;

    public override void InitModal(BaseModalEvent opts)
    {
        cosmetic = ((CreationModalOpts)opts).CosmeticType;
        SetModalTitle(cosmetic.Name);
        (options.Columns, options.CellHeight) = cosmetic.cosmeticType == CosmeticType.Nameplate ? (3, 128) : (5, 240);
        cosmetic.InitSelectionList(options, confirmButton);
        moreItems.Value = Translation.GetText(cosmetic.cosmeticType switch
        {
            CosmeticType.Nameplate => "zavo-get-more-nameplates",
            CosmeticType.Badge => "zavo-get-more-badges",
            _ => "zavo-get-more-kits",
        });
        morePicture.Width = cosmetic.cosmeticType == CosmeticType.Nameplate ? 120 : Look.ControlHeight;
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.GetSpriteTypeFromCosmetic(cosmetic.cosmeticType), cosmetic.ItemID, morePicture);
    }

    protected override void OnDestroyed() => cosmetic?.DisableCosmetic();

    private void OnConfirm()
    {
        cosmetic.InitSelectionOnclick(cosmetic.ItemID);
        CloseModalSafely();
    }

    private void HandleOnClick()
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(UIConstants.Screen.ClubItems);
        UIController.Instance.ScreensDict[UIConstants.Screen.ClubItems].Get<ClubItemsScreen>()!
            .ShowFirstShelf(cosmetic.cosmeticType);
    }
}
