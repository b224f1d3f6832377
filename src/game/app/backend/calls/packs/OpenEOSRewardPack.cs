using System.Net;

namespace Zavo;

/// <summary>Opens what the past season earned. The server sends the whole account anew.</summary>
public sealed class OpenEOSRewardPack() : ServerCall(AjaxRequest.DataTitles.OpenEOSRewardPack)
{
    private const string Event = "endOfSeasonPackRewarded", Reward = "reward";

    public override void ServerCallBack(JObject data, string placement)
    {
        if (data["data"] is not JObject news || !CustomerDataController.JsonDataGetSuccess(data))
            return;
        ZavoAccount account = ZavoController.Zavoaccount;
        AnalyticsEventLogger.LogEvent(Event, Reward, account.endOfSeasonData.packAchieved ?? "", false);
        if (news.TryRead("seasonResetData", out SeasonEndData ended))
            CustomerDataController.Instance.seasonEndData = ended;
        var records = news["updatedPlayers"]!.Read<OrderedDictionary<int, PlayerData>>();
        CustomerDataController.Instance.CustomerDataHolder.Userdata = news["updatedUserData"]!.Read<UserDataContainer>();
        if (news.TryRead(ServerResponse.CurrencyDataKey, out UpdatedCurrency money))
            money.ApplyCash("OpenEOSRewardPack");
        StaticData.AddPlayerData([.. records.Values]);

        var received = new OrderedDictionary<int, Player?>();
        foreach (int id in records.Keys)
            received[id] = account.GetPlayer(id);
        string names = string.Concat(records.Select(static entry => $"Player: {entry.Key} {entry.Value.ShortName} "));
        AnalyticsEventLogger.LogEvent(Event, Reward, names, false);
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new GetSpotlightPlayers(new RefreshSpotlight(true), -1, ""));
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep(received));
    }

    /// <summary>
    /// Refused, it was opened before, and the answer was lost. The pages that ask for it lead nowhere else, but the start does.
    /// </summary>
    public override void OnServerFailureCallback()
    {
        bool wasOpened = ajaxRequest.Status == HttpStatusCode.Conflict;
        base.OnServerFailureCallback();
        if (wasOpened)
            CustomerDataController.Instance.BeginAnew();
    }
}
