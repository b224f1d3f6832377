/*
 * Fetches the leaderboard and stores it with the user's own score; a reply without entries leaves
 * both as they were.
 */
namespace Zavo;

public sealed class GetLeaderboards : ServerCallEvent
{
    public GetLeaderboards(EventBase? postCallEvent) : base(AjaxRequest.DataTitles.GetLeaderboards) =>
        PostCallbackEvent = postCallEvent;

    public override void ServerCallBack(JObject data, string placement)
    {
        CustomerData store = CustomerDataController.Instance.CustomerDataHolder;
        // Comparing with true covers a missing data object, which gives null, as well as an
        // unreadable leaderboard.
        if (data["data"]?.TryRead("leaderboard", out List<LeaderBoardEntry> entries) != true)
            return;
        store.LeaderBoardsdataList = entries;
        // A missing or null score counts as 0.
        store.OwnScore = (int?)data["data"]!["ownScore"] ?? 0;
    }
}
