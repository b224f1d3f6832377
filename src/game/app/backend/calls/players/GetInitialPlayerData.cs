namespace Zavo;

/// <summary>Fetches what is known of all the user's players.</summary>
public sealed class GetInitialPlayerData : ServerCallTask
{
    public GetInitialPlayerData(Action<object>? postCall = null) : base(AjaxRequest.DataTitles.zavo_GetPlayerData)
    {
        OnPostServerCall = postCall;
        requiresToken = true;
    }

    public override void SetupServerCall()
    {
        postData = new() { ["playerIds"] = ZavoController.Zavoaccount.Players.Keys };
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        if (!data.TryRead("playerResults", out List<PlayerData> records))
            throw new ServerResponseException("The reply holds no players");
        ZavoController.Instance.UserSetup(records);
        AnalyticsEventLogger.LogEvent("serverCallCompletePlayerData", false);
        return records;
    }
}
