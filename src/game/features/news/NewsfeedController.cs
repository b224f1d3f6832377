/*
 * Holds the account's news and decides which item opens by itself, what its texts are and where it
 * leads. DisplayNewsfeedPopup takes the item from GetPriorityNewsfeedItem, which leaves out those
 * whose IDs are in the ViewedSetting text. The static helpers for times, texts and pages serve the
 * news dialogs and the tab as well.
 */
namespace Zavo;

/// <summary>The news that came with the account, and which of them the user has not seen.</summary>
public sealed class NewsfeedController(List<NewsfeedData> newsfeed)
{
    public enum NewsfeedType { Notify = 1, Popup, Promo }

    public const string ViewedSetting = "ViewedNewsFeedItems";

    public List<NewsfeedData> Newsfeed { get; } = newsfeed;

    private static bool IsEnglish => Translation.GetSavedLanguage() == "en_EN";
    private static EventManager Events => ZavoController.Instance.Events;

    /// <summary>
    /// The list is read from the settings on each call; when nothing can be read from them, no item
    /// counts as seen.
    /// </summary>
    public static List<string> Viewed() => FlowStep.Read<List<string>>(Settings.GetText(ViewedSetting)) ?? [];

    public static bool HasBegun(NewsfeedData item) => CustomerDataController.Instance.TimeUntil(item.StartTime) <= TimeSpan.Zero;

    /// <summary>
    /// An item whose end is exactly now has ended already.
    /// </summary>
    public static bool HasEnded(NewsfeedData item) => CustomerDataController.Instance.TimeUntil(item.EndTime) <= TimeSpan.Zero;

    public static string HeadingOf(NewsfeedData item) =>
        IsEnglish ? item.Heading ?? "" : GetTranslationFrinJsonString(item.HeadingTranslations);

    public static string BodyOf(NewsfeedData item) =>
        IsEnglish ? item.Body ?? "" : GetTranslationFrinJsonString(item.BodyTranslations);

    public static string DateOf(NewsfeedData item) =>
        Helpers.FormatShortDateForVersion(CustomerDataController.ToTime(item.StartTime));

    /// <summary>
    /// Tries the full language code first and then the part before the underscore: for "de_DE" it
    /// looks up "de_DE", then "de". If neither has a text, the result is "translation missing".
    /// HeadingOf and BodyOf come here only for languages other than "en_EN".
    /// </summary>
    public static string GetTranslationFrinJsonString(string? json)
    {
        Dictionary<string, string> texts = FlowStep.Read<Dictionary<string, string>>(json) ?? [];
        string language = Translation.GetSavedLanguage();
        return texts.GetValueOrDefault(language) ?? texts.GetValueOrDefault(language.Split('_')[0]) ?? "translation missing";
    }

    public static void GoTo(int screenID)
    {
        // Closing the last dialog brings back the bar of the page that is current then.
        UIController.Instance.ChangeScreen((UIConstants.Screen)screenID);
        ModalController.Instance.CloseAllModal();
    }

    /// <summary>Of those that run and were not seen: the first promotion, or else the first that opens by itself.</summary>
    public NewsfeedData? GetPriorityNewsfeedItem()
    {
        List<string> viewed = Viewed();
        List<NewsfeedData> fresh = Newsfeed.FindAll(item =>
            item.ItemID != null && !viewed.Contains(item.ItemID) && HasBegun(item) && !HasEnded(item));
        // The kind goes before the place in the list: if a Popup stands before a Promo, the Promo
        // is still chosen. Within a kind the first one wins. Notify items are never returned, so
        // they neither open nor count in HasNewsfeedUpdate.
        return fresh.Find(static item => item.DisplaySetting == (int)NewsfeedType.Promo)
            ?? fresh.Find(static item => item.DisplaySetting == (int)NewsfeedType.Popup);
    }

    public bool HasNewsfeedUpdate() => GetPriorityNewsfeedItem() != null;

    public void DisplayNewsfeedPopup()
    {
        if (GetPriorityNewsfeedItem() is not { } item)
            return;
        Events.Emit(item.DisplaySetting == (int)NewsfeedType.Promo
            ? new NewsfeedPromoModalOpts(item)
            : new NewsfeedPopupModalOpts(item));
        // The item has to be chosen before the news are marked, because the choice skips what was
        // viewed. The notification mark is told last, after the marking.
        ZavoController.Instance.MarkNewsfeedItemsViewed();
        Events.Emit(new UpdateNotificationBlob(ZavoConstants.NotificationBlobType.NewsFeed));
    }

    public void DisplayNewsfeed() => Events.Emit(new NewsfeedModalOpts(Newsfeed));
}
