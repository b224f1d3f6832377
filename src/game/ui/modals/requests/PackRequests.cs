/*
 * Defines the requests for the dialogs around packs and what comes out of them: weights,
 * confirmation, options, unopened packs, rewards and received items. Each constructor sets the
 * ModalID, which names the dialog, and stores the data for it. Nothing here opens a dialog or
 * calls the server; a request only carries values. Each type has one fixed id, except
 * ItemReceivedModalOpts, which picks its id from the kind of reward.
 */
namespace Zavo;

public sealed class PackWeightModalOpts : BaseModalEvent
{
    public readonly Product PackProduct;

    public PackWeightModalOpts(Product packProduct)
    {
        ModalID = UIConstants.Modal.PackWeight;
        PackProduct = packProduct;
    }
}

public sealed class PackConfirmModalOpts : BaseModalEvent
{
    public readonly Product PackProduct;
    public readonly ZavoController.PurchaseTypeZavo purchaseType;

    public PackConfirmModalOpts(Product packProduct, ZavoController.PurchaseTypeZavo purchaseType)
    {
        // The id doesn't follow the name of this type, so look for OpenMatchPack when tracing
        // which dialog answers.
        ModalID = UIConstants.Modal.OpenMatchPack;
        PackProduct = packProduct;
        this.purchaseType = purchaseType;
    }
}

public sealed class PackOptionsModalOpts : BaseModalEvent
{
    public readonly ZavoConstants.PackGroup PackGroup;

    public PackOptionsModalOpts(ZavoConstants.PackGroup packGroup)
    {
        ModalID = UIConstants.Modal.PackOptions;
        PackGroup = packGroup;
    }
}

public sealed class UnopenedPacksModalOpts : BaseModalEvent
{
    public UnopenedPacksModalOpts() => ModalID = UIConstants.Modal.UnopenedPacks;
}

public sealed class RewardPackModalOpts : BaseModalEvent
{
    public readonly PostMatchRewardsData PostMatchRewards;

    public RewardPackModalOpts(PostMatchRewardsData postMatchRewards)
    {
        ModalID = UIConstants.Modal.RewardPack;
        PostMatchRewards = postMatchRewards;
    }
}

public sealed class RewardPackContentsModalOpts : BaseModalEvent
{
    public readonly RewardData PackContents;
    public readonly string PackType;
    public readonly bool animSkipped;
    /// <summary>
    /// Not derived from animSkipped: by default the animation is to be shown and doesn't count as
    /// skipped.
    /// </summary>
    public readonly bool showPackAnimation;

    /// <summary>From where the pack was opened, for the statistics.</summary>
    public readonly string Placement;

    public RewardPackContentsModalOpts(
        RewardData packContents, string packType, string placement = "", bool showPackAnimation = true, bool animSkipped = false)
    {
        ModalID = UIConstants.Modal.RewardPackContents;
        PackContents = packContents;
        PackType = packType;
        Placement = placement;
        this.showPackAnimation = showPackAnimation;
        this.animSkipped = animSkipped;
    }

    /// <summary>The user has seen it torn open on the stage, so only its burst is shown.</summary>
    public bool IsTorn { get; init; }
}

/// <summary>Turns over the card of a player whom the user just got.</summary>
public sealed class RewardedPlayerModalEvent : BaseModalEvent
{
    public PlayerRewardInfo RewardInfo { get; }
    public UIConstants.Screen ScreenToReturnTo { get; }

    public RewardedPlayerModalEvent(PlayerRewardInfo rewardInfo, UIConstants.Screen screenToReturnTo)
    {
        ModalID = UIConstants.Modal.PlayerReveal;
        RewardInfo = rewardInfo;
        ScreenToReturnTo = screenToReturnTo;
    }
}

public sealed class ItemReceivedModalOpts : BaseModalEvent
{
    public readonly int Amount;

    public ItemReceivedModalOpts(BattlePassConstants.BattlePassRewardType kind, int amount)
    {
        // The kind itself isn't kept, so afterwards only the ModalID tells which currency the
        // amount is in.
        ModalID = GetModalID(kind);
        Amount = amount;
    }

    /// <summary>
    /// Only PremiumCurrency gives ItemReceivedCredits; every other kind, even one added later,
    /// falls through to ItemReceivedCash. Being static, it also gives the id without a request
    /// being built.
    /// </summary>
    public static UIConstants.Modal GetModalID(BattlePassConstants.BattlePassRewardType kind) =>
        kind == BattlePassConstants.BattlePassRewardType.PremiumCurrency
            ? UIConstants.Modal.ItemReceivedCredits
            : UIConstants.Modal.ItemReceivedCash;
}

public sealed class ItemReceivedCosmeticModalOpts : BaseModalEvent
{
    public readonly ZavoConstants.CosmeticType itemType;
    public readonly int itemID;

    public ItemReceivedCosmeticModalOpts(ZavoConstants.CosmeticType itemType, int itemID)
    {
        // One id serves all cosmetic types, so itemType has to travel with itemID.
        ModalID = UIConstants.Modal.ItemReceived;
        this.itemType = itemType;
        this.itemID = itemID;
    }
}
