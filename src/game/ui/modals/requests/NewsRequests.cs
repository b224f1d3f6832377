/*
 * Gathers the requests for news, adverts, the first launch and the screenshot tutorial. Most of
 * them store what the caller hands in and leave the showing to the dialog named by their ModalID.
 * ShopSaleModalOpts differs: it builds on the general request, so that it has a confirm action,
 * yet it opens a dialog of its own.
 */
namespace Zavo;

public sealed class FirstLaunchModalOpts : BaseModalEvent
{
    public readonly int cashReward;
    /// <summary>
    /// The array is kept as handed in, not copied.
    /// </summary>
    public readonly int[] rewardPackIDs;

    public FirstLaunchModalOpts(int cashReward, int[] rewardPackIDs)
    {
        ModalID = UIConstants.Modal.FirstLaunch;
        this.cashReward = cashReward;
        this.rewardPackIDs = rewardPackIDs;
    }
}

public sealed class ScreenshotTutorialModalOpts : BaseModalEvent
{
    /// <summary>
    /// Known by the caller and passed on for the dialog to act on.
    /// </summary>
    public readonly bool IsNewUser;

    public ScreenshotTutorialModalOpts(bool isNewUser)
    {
        ModalID = UIConstants.Modal.ScreenshotTutorial;
        IsNewUser = isNewUser;
    }
}

public sealed class NewsfeedModalOpts : BaseModalEvent
{
    /// <summary>
    /// The whole list for the feed; the popup and promo requests below carry a single entry each.
    /// </summary>
    public readonly List<NewsfeedData> newsfeedData;

    public NewsfeedModalOpts(List<NewsfeedData> newsfeedData)
    {
        ModalID = UIConstants.Modal.Newsfeed;
        this.newsfeedData = newsfeedData;
    }
}

public sealed class NewsfeedPopupModalOpts : BaseModalEvent
{
    public readonly NewsfeedData newsfeedData;

    public NewsfeedPopupModalOpts(NewsfeedData newsfeedData)
    {
        ModalID = UIConstants.Modal.NewsFeedPopup;
        this.newsfeedData = newsfeedData;
    }
}

public sealed class NewsfeedPromoModalOpts : BaseModalEvent
{
    /// <summary>
    /// Same data as the popup request; ModalID alone decides that it is shown as a promotion.
    /// </summary>
    public readonly NewsfeedData newsfeedData;

    public NewsfeedPromoModalOpts(NewsfeedData newsfeedData)
    {
        ModalID = UIConstants.Modal.NewsfeedPromo;
        this.newsfeedData = newsfeedData;
    }
}

/// <summary>
/// Brings no advert with it, just the ID of the dialog.
/// </summary>
public sealed class PreMatchAdModalOpts : BaseModalEvent
{
    public PreMatchAdModalOpts() => ModalID = UIConstants.Modal.PreMatchAd;
}

public sealed class ShopProductAdModalOpts : BaseModalEvent
{
    public ShopProductAdModalOpts() => ModalID = UIConstants.Modal.ShopProductAd;
}

/// <summary>Announces a sale; its own dialog shows it and counts down.</summary>
public sealed class ShopSaleModalOpts : GenericModalOpts
{
    /// <summary>Text keys.</summary>
    public string header, description;

    /// <summary>
    /// Stored as given: neither their order nor their time zone is checked here.
    /// </summary>
    public DateTime saleStartTime, saleEndTime;
    public string productImage, backgroundImage;

    public ShopSaleModalOpts(string header, string description, DateTime saleStartTime, DateTime saleEndTime, string productImage,
        string backgroundImage)
    {
        // Replaces Modal.Generic, which the base constructor has set just before.
        ModalID = UIConstants.Modal.ShopSale;
        (this.header, this.description) = (header, description);
        (this.saleStartTime, this.saleEndTime) = (saleStartTime, saleEndTime);
        (this.productImage, this.backgroundImage) = (productImage, backgroundImage);
        OnConfirm = CloseModal;
    }

    /// <summary>
    /// The base demands this method, but there is nothing to write: the sale's texts and pictures
    /// stay in the fields above.
    /// </summary>
    protected override void InitModalData() { }
}
