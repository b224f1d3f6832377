namespace Zavo;

public sealed class GetLeaderboards : ServerCallEvent
{
    public GetLeaderboards(EventBase? postCallEvent) : base(AjaxRequest.DataTitles.GetLeaderboards) =>
        PostCallbackEvent = postCallEvent;

    public override void ServerCallBack(JObject data, string placement)
    {
        if (data["data"]?.TryRead("leaderboard", out List<LeaderBoardEntry> entries) == true)
            CustomerDataController.Instance.CustomerDataHolder.LeaderBoardsdataList = entries;
    }
}
