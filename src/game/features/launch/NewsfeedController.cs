namespace Zavo;

/// <summary>The news that came with the account.</summary>
public sealed class NewsfeedController(List<NewsfeedData> newsfeed)
{
    public const string ViewedSetting = "ViewedNewsFeedItems";

    private const int Popup = 2, Promo = 3;

    public IReadOnlyList<NewsfeedData> Newsfeed { get; } = newsfeed;

    /// <summary>The first promotion, or else the first item that opens by itself.</summary>
    public NewsfeedData? GetPriorityNewsfeedItem() =>
        Newsfeed.FirstOrDefault(static item => item.DisplaySetting == Promo)
        ?? Newsfeed.FirstOrDefault(static item => item.DisplaySetting == Popup);

    /// <summary>That item has not been seen on this machine.</summary>
    public bool HasNewsfeedUpdate() =>
        GetPriorityNewsfeedItem()?.ItemID is { } id && !Settings.GetText(ViewedSetting).Contains($"\"{id}\"");
}
