using static Zavo.SeasonWidgets;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The season's steps, taken one after the other: most are free, some are bought.</summary>
public sealed class RewardLadderPurchaseModal : BaseModalUI
{
    /// <summary>How much higher each step stands than the one before.</summary>
    private const float Rise = 20;

    private readonly List<LadderBox> rewardObjectsList = [];
    private readonly ScrollToComponent scrollToComponent = new();
    private readonly ScrollView list;
    private readonly Text timerText;

    private RewardLadderPurchaseModal(out Widget page)
    {
        page = new Widget { Content = [ModalFrame.Page(new Text("", QuietBody) { Name = "TimerText" }.As(out timerText))] };
        page.Children[0].AddChild(new Floodlit(Look.Accent)
        {
            Name = "Content", Grow = 1, Horizon = 0.5f, ContentAnchor = Anchor.Fill,
            Content =
            [
                Centred("Description", Translation.GetText("qev-reward-ladder-desc"), Look.Body),
                new ScrollView { Name = "ScrollView", IsLevel = true, Grow = 1, Scrolled = new Row { Gap = 8 } }.As(out list),
            ],
        });
        list.Add(scrollToComponent);
    }

    private static List<RewardLadderRewards> Ladder => StaticData.RewardLadderData ?? [];

    public static Widget Create() =>
        new RewardLadderPurchaseModal(out Widget page) { ModalID = UIConstants.Modal.RewardLadderPurchase }.On(page);

    public static RewardItem ConvertProductToReward(Product product) => product.Type switch
    {
        "Badge" or "Kit" or "Nameplate" =>
            new CosmeticReward { CosmeticID = product.CosmeticID, CosmeticType = (int)product.CosmeticType! },
        "Cash" => new FreeCurrencyReward(),
        "Player" => new PlayerReward { PlayerID = product.metaData?.PlayerID ?? -1 },
        "RandomPlayer" => new RandomPlayerReward { packData = product.metaData?.packData ?? [] },
        "SeasonPass" => new BattlePassXPReward(),
        "Pack" => new PackReward { PackID = product.metaData?.PK },
        _ => new PremiumCurrencyReward(),
    };

    /// <summary>A step that was bought has come, whether the ladder is still open or not.</summary>
    public static void Deliver(Product product, JObject reply)
    {
        Account.RewardLadderIndex = (int?)reply["updatedData"]?["RewardLadderIndex"] ?? Account.RewardLadderIndex;
        string pack = product is { Type: "Pack", metaData.PK: { } own } ? own : "Gold";
        PackOpeningController.OpenPackNoAnimation(reply, pack, "Reward Ladder purchase");
    }

    public override void InitModal(BaseModalEvent opts)
    {
        for (int i = 0; i < Ladder.Count; i++)
            CreateRewardObject(i);

        if (rewardObjectsList.ElementAtOrDefault(Math.Max(Account.RewardLadderIndex, 0)) is { } box)
            scrollToComponent.ScrollTo(list, box);
    }

    public void CreateRewardObject(int index)
    {
        var box = new LadderBox(() => Take(index))
        {
            Name = $"LadderReward{index}", Anchor = Anchor.BottomLeft, Margin = (0, 0, 0, 16 + Rise * Math.Min(index, 12)),
        };
        rewardObjectsList.Add(list.Scrolled!.AddChild(box));

        if (Ladder[index].FreeReward is { } reward)
        {
            box.RewardImage.Show(reward);
            box.Description.Value = reward.GetRewardAmount() is >= 0 and var amount ? $"{amount}" : reward.GetName();
            box.ClaimButton.ShowWord(Translation.GetText("zavo-free"));
        }
        else if (ProductOf(index) is { } product)
        {
            box.RewardImage.Show(ConvertProductToReward(product));
            box.Description.Value = product.Quantity < 2
                ? Translation.GetText(product.Name)
                : Helpers.FormatNumberString(product.Quantity);
            box.ClaimButton.ShowCost(SeasonPassRules.CreditsFor(product), PurchaseTypeZavo.premiumCurrency);
        }
        else
        {
            box.ClaimButton.ShowWord(Translation.GetText("ladder-not-on-sale"));
        }

        UpdateRewardState(index);
    }

    public void UpdateRewardState(int index) =>
        rewardObjectsList.ElementAtOrDefault(index)?.Show(index, Account.RewardLadderIndex, Ladder.Count);

    public void RewardClaimed(int index)
    {
        if (!IsAlive)
            return;

        UpdateRewardState(index);
        UpdateRewardState(index + 1);
        if (rewardObjectsList.ElementAtOrDefault(index + 1) is not { } next)
            return;
        scrollToComponent.ScrollTo(list, rewardObjectsList[index]);
        InterfaceHost.GoOnAt(next.ClaimButton);
    }

    protected override void OnCreated()
    {
        TellSeasonEnd(timerText);
        Hear<PurchaseComplete>(Instance.ShopLoader.Events, OnPurchaseComplete);
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-reward-ladder-title"));
    }

    private static Product? ProductOf(int index) =>
        Instance.ShopLoader.Controller.GetProductByExternalID(Ladder[index].PaidReward ?? "");

    private void OnPurchaseComplete(PurchaseComplete _) => RewardClaimed(Account.RewardLadderIndex);

    private void Take(int index)
    {
        if (index != Account.RewardLadderIndex + 1)
            return;

        if (Ladder[index].FreeReward != null)
        {
            Request(new ClaimRewardLadderReward(index, _ => RewardClaimed(index)));
            return;
        }

        if (ProductOf(index) is { } product && Validator.ValidateUserCredits(SeasonPassRules.CreditsFor(product)))
            Events.Emit(new ConfirmShopPurchaseModalOpts(
                product, (rewardObjectsList[index].RewardImage.Find("Image") as Image)?.Picture, false));
    }
}
