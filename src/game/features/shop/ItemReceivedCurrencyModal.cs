namespace Zavo;

/// <summary>Shows an amount of cash or credits that has come, counts it into the balance, and goes by itself.</summary>
public sealed class ItemReceivedCurrencyModal : BaseModalUI
{
    private const float countDuration = 1, LeastPerSecond = 100, SecondsToStay = 1;

    /// <summary>The count begins once the dialog has arrived.</summary>
    private const float SecondsBeforeCount = 0.4f;

    private readonly bool isCash;
    private readonly Text amountText;
    private readonly Platform.Price balance;
    private readonly RewardStage stage;
    private long amount, newUserBalance;
    private float shownSeconds;

    private ItemReceivedCurrencyModal(Currency currency, out Widget page)
    {
        isCash = currency == Currency.Cash;
        page = new Widget
        {
            Content =
            [
                new ModalFrame(720)
                {
                    Content =
                    [
                        new RewardStage(isCash ? Look.Premium : Look.Information, height: 400).As(out stage),
                        new Text("", Look.BigNumber) { Name = "RewardValue", Align = 0.5f }.As(out amountText),
                        new Platform.Price(0, currency, Look.Section with { Figures = true })
                        {
                            Name = isCash ? "Cash" : "Credits", Anchor = Anchor.TopCentre,
                        }.As(out balance),
                    ],
                },
            ],
        };
    }

    public static Widget CreateForCash() => Create(Currency.Cash, UIConstants.Modal.ItemReceivedCash);

    public static Widget CreateForCredits() => Create(Currency.Credits, UIConstants.Modal.ItemReceivedCredits);

    public override void InitModal(BaseModalEvent opts)
    {
        InitValues((ItemReceivedModalOpts)opts);
        SetModalTitle(Translation.GetText(isCash ? "received-cash" : "received-credits"));
        amountText.Value = Helpers.FormatNumberString(amount);
        balance.Amount = newUserBalance - amount;
        stage.Show(isCash ? AddressableData.AddressableSpriteType.Cash : AddressableData.AddressableSpriteType.Coins, 3);
    }

    /// <summary>The account has the amount already.</summary>
    private void InitValues(ItemReceivedModalOpts request)
    {
        amount = request.Amount;
        newUserBalance = isCash ? Account.ZavoCash : Account.ZavoCredits;
    }

    protected override void OnUpdate() => CountToNewBalance();

    private void CountToNewBalance()
    {
        shownSeconds += Clock.Delta;
        float rate = MathF.Max(amount / countDuration, LeastPerSecond);
        float counting = MathF.Max(0, shownSeconds - SecondsBeforeCount);
        balance.Amount = newUserBalance - Math.Max(0, amount - (long)(rate * counting));
        if (counting >= amount / rate + SecondsToStay)
            CloseModalSafely();
    }

    private static Widget Create(Currency currency, UIConstants.Modal id) =>
        new ItemReceivedCurrencyModal(currency, out Widget page) { ModalID = id }.On(page);
}
