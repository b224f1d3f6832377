namespace Zavo;

/// <summary>The gift for those who came early: coins and a pack, claimed once.</summary>
public sealed class FirstLaunchModal : BaseModalUI
{
    private readonly Text cashAmount;
    private readonly Image packImage;

    private FirstLaunchModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_080)
            {
                Content =
                [
                    new Text(Translation.GetText("zavo-pre-order-thanks"), Look.Body with { Colour = Look.Quiet })
                    {
                        Name = "ContentText", MaxLines = 3,
                    },
                    new Row
                    {
                        Name = "Container",
                        Content =
                        [
                            Gift("CashReward", new Coin(Currency.Cash) { Width = 140, Height = 140 }, "", out cashAmount),
                            Gift("PackReward", new Image { WaitsForPicture = true, Height = 200 }.As(out packImage),
                                Translation.GetServerText("PreOrder Pack"), out _),
                        ],
                    },
                    new QuonButton(Translation.GetText("zavo-claim"), ButtonKind.Main, clicked: Claim)
                    {
                        Name = "ConfirmButton", IsFirstFocus = true,
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new FirstLaunchModal(out Widget page) { ModalID = UIConstants.Modal.FirstLaunch }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        SetModalTitle(Translation.GetText("zavo-pre-order-reward"));
        cashAmount.Value = $"{((FirstLaunchModalOpts)opts).cashReward}";
        UIController.Instance.LoadPackImage("Bronze", packImage);
    }

    private static Card Gift(string name, Widget picture, string words, out Text label)
    {
        picture.Anchor = Anchor.Centre;
        return new Card
        {
            Name = name, Grow = 1, Floats = false, Fill = Look.Raised,
            Content =
            [
                new Widget { Height = 200, Content = [picture] },
                new Text(words, Look.Section) { Name = "Amount", Align = 0.5f }.As(out label),
            ],
        };
    }

    private void Claim()
    {
        Request(new OpenPreOrderRewardPack(static _ =>
        {
            CustomerDataController.Instance.CustomerDataHolder.Userdata.PreOrderRewardClaimed = true;
            PackOpeningController.PackUpdateEvents();
            Events.Emit(new CurrencyValueChanged(0, 0));
        }));
        CloseModalSafely();
    }
}
