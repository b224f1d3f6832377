using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Shows a kit, badge or nameplate that has come, and goes by itself.</summary>
public sealed class ItemReceivedModal : BaseModalUI
{
    private const float SecondsToStay = 3;

    private readonly RewardStage stage;
    private readonly Text hint;
    private double shownSeconds;

    private ItemReceivedModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(720)
            {
                Content =
                [
                    new RewardStage(Look.Information, height: 480).As(out stage),
                    new Text("", Look.Body with { Colour = Look.Quiet })
                    {
                        Name = "Hint", Align = 0.5f, MaxLines = 2,
                    }.As(out hint),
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
        hint.Value = Translation.GetText("received-item-words");
        stage.Show(AddressableData.GetSpriteTypeFromCosmetic(request.itemType), request.itemID);
    }

    protected override void OnUpdate()
    {
        shownSeconds += Clock.RealDelta;
        if (shownSeconds >= SecondsToStay)
            CloseModalSafely();
    }
}
