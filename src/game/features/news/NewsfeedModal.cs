/*
 * Fills the tab with a row for each news item that has not ended and a button for each social
 * channel that has an address. UpdateTranslations builds the whole content anew, so texts, dates
 * and addresses are read again on each call. A row that leads somewhere passes its click to
 * HandleOnClick, which prefers a page of the game to a web link.
 */
namespace Zavo;

/// <summary>The settings' tab with all news that have not ended.</summary>
public sealed class NewsfeedModal : TabbedModalPanel
{
    /// <summary>Each has a setting of its name with "Page" behind it; without an address it has no button.</summary>
    private static readonly string[] channels = ["Discord", "Instagram", "X", "Facebook", "YouTube", "TikTok"];

    public override void UpdateTranslations()
    {
        // While there is no news controller the list counts as empty, and the notice below is
        // shown in place of rows.
        Widget[] items = [.. (ZavoController.Instance.NewsfeedController?.Newsfeed ?? []).Where(IsListed).Select(RowOf)];
        Widget[] pages = [.. channels.Where(static name => AddressOf(name) != "").Select(ButtonOf)];
        Options.Gap = 16;
        Options.Replace(
        [
            .. items,
            Notice.Empty(Translation.GetText("news-none"), Translation.GetText("news-none-words"), icon: Icons.Globe)
                .Hidden(items.Length > 0),
            new Text(Translation.GetText("zavo-check-social-channels"), Look.Small with { Capitals = true })
                .Hidden(pages.Length == 0),
            new Grid { Name = "SocialButtons", Columns = 3, Gap = 12, Content = pages },
        ]);
    }

    protected override void InitButtonOnclicks() { }

    /// <summary>
    /// Only the end is tested, so an item whose start still lies ahead is listed too, unlike in
    /// GetPriorityNewsfeedItem.
    /// </summary>
    private static bool IsListed(NewsfeedData item) => !NewsfeedController.HasEnded(item);

    private static string AddressOf(string channel) => Settings.GetText(channel + "Page");

    private static Button ButtonOf(string channel) => new(channel, clicked: () =>
    {
        // Only the first channel is logged, under Discord's name, so Discord has to stay first in
        // the array.
        if (channel == channels[0])
            AnalyticsEventLogger.LogEvent("socialButtonDiscord", false);
        WebPage.Open(AddressOf(channel));
    });

    private static Widget RowOf(NewsfeedData item)
    {
        var picture = new Image { WaitsForPicture = true, Width = 240, Height = 100, Corner = Look.SmallCorner };
        ImageController.Instance.LoadImage(item.ImageAddress ?? "", picture, ImageType.Generic);
        // HandleOnClick relies on this test: a row without calls to action can be clicked only if
        // it has a link, so Link isn't null there.
        bool leadsOn = item.CallToActions.Count > 0 || !string.IsNullOrEmpty(item.Link);
        var row = new ListRow(
            NewsfeedController.HeadingOf(item), $"{NewsfeedController.DateOf(item)}\n{NewsfeedController.BodyOf(item)}",
            picture, leadsOn ? new Icon(Icons.Right, Look.Quiet) : null, leadsOn ? () => HandleOnClick(item) : null)
        {
            Name = item.ItemID ?? "", Padding = 24,
        };
        row.Detail.MaxLines = 5;
        return row;
    }

    private static void HandleOnClick(NewsfeedData item)
    {
        // The first call to action wins, even if the item has a link too. A link is opened only if
        // it begins with https, in capitals or not. The dialogs close only when the page was
        // opened; otherwise they stay and a toast tells of the failure.
        if (item.CallToActions is [var first, ..])
            NewsfeedController.GoTo(first.ScreenID);
        else if (item.Link!.StartsWith("https://", StringComparison.OrdinalIgnoreCase) && WebPage.Open(item.Link))
            ModalController.Instance.CloseAllModal();
        else
            UIController.Instance.ShowToast(Translation.GetText("news-link-failed"));
    }
}
