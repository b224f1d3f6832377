using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Shows a kit, badge or nameplate that has come and lets the club put it on. It goes by itself.</summary>
public sealed class ItemReceivedModal : BaseModalUI
{
    private const float SecondsToStay = 3, SecondsToChoose = 10;

    private readonly RewardStage stage;
    private readonly Button wearButton;
    private double secondsLeft = SecondsToStay;

    private ItemReceivedModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(720)
            {
                Content =
                [
                    new RewardStage(Look.Information, height: 480).As(out stage),
                    new QuonButton(Translation.GetText("received-wear"), ButtonKind.Main)
                    {
                        Name = "WearButton", IsFirstFocus = true,
                    }.As(out wearButton).Hidden(),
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
        secondsLeft = SecondsToChoose;
        wearButton.SetActive(true);
        wearButton.Clicked = () =>
        {
            CloseModalSafely();
            _ = ClubLook.Wear(request.itemType, request.itemID);
        };
    }

    protected override void OnUpdate()
    {
        secondsLeft -= Clock.RealDelta;
        if (secondsLeft <= 0)
            CloseModalSafely();
    }
}
