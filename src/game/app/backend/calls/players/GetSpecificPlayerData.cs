namespace Zavo;

/// <summary>Fetches what is known of some footballers, owned or not.</summary>
public sealed class GetSpecificPlayerData : ServerCallDelegate
{
    private readonly int[] playerIDs;

    public GetSpecificPlayerData(int[] playerIDs, Action<object>? updateFunc) : base(AjaxRequest.DataTitles.zavo_GetPlayerData)
    {
        this.playerIDs = playerIDs;
        updateDataFunc = updateFunc;
        showLoadingSpinner = false;
    }

    public override void SetupServerCall()
    {
        postData["playerIds"] = playerIDs;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        if (!data.TryRead("playerResults", out List<PlayerData> records))
            throw new ServerResponseException("The reply holds no players");
        StaticData.AddPlayerData(records);
        return records;
    }
}
