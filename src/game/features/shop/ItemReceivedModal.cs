using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Shows a kit, badge or nameplate that has come, and goes by itself.</summary>
public sealed class ItemReceivedModal : BaseModalUI
{
    private readonly RewardStage stage;
    private double secondsLeft = 3;

    private ItemReceivedModal(out Widget page) => page = new Widget
    {
        Content = [new ModalFrame(720) { Content = [new RewardStage(Look.Information, height: 480).As(out stage)] }],
    };

    public static Widget Create() => new ItemReceivedModal(out Widget page) { ModalID = UIConstants.Modal.ItemReceived }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (ItemReceivedCosmeticModalOpts)opts;
        SetModalTitle(Translation.GetText("received-item"));
        if (request.itemType is CosmeticType.Kit or CosmeticType.Badge or CosmeticType.Nameplate)
            stage.Show(AddressableData.GetSpriteTypeFromCosmetic(request.itemType), request.itemID);
    }

    protected override void OnUpdate()
    {
        secondsLeft -= Clock.RealDelta;
        if (secondsLeft <= 0)
            CloseModalSafely();
    }
}
