using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Shows a kit, badge or nameplate that has come, and goes by itself.</summary>
public sealed class ItemReceivedModal : BaseModalUI
{
    private readonly RewardStage stage;
    private readonly Text howToWear;
    private double secondsLeft = 3;

    private ItemReceivedModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(720)
            {
                Content =
                [
                    new RewardStage(Look.Information, height: 480).As(out stage),
                    SeasonWidgets.Centred("HowToWear", Translation.GetText("received-item-words"), Look.Body, lines: 3)
                        .As(out howToWear).Hidden(),
                ],
            },
        ],
    };

    public static Widget Create() => new ItemReceivedModal(out Widget page) { ModalID = UIConstants.Modal.ItemReceived }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (ItemReceivedCosmeticModalOpts)opts;
        SetModalTitle(Translation.GetText("received-item"));
        if (request.itemType is not (CosmeticType.Kit or CosmeticType.Badge or CosmeticType.Nameplate))
            return;
        stage.Show(AddressableData.GetSpriteTypeFromCosmetic(request.itemType), request.itemID);
        howToWear.SetActive(true);
    }

    protected override void OnUpdate()
    {
        secondsLeft -= Clock.RealDelta;
        if (secondsLeft <= 0)
            CloseModalSafely();
    }
}
