/*
 * Asks the server for a season reset and takes the new state over from the reply. MakeAjaxRequest
 * hands ServerCallBack to the request, which stores the reply and returns the players it concerns.
 * A ServerFailObject as the result means failure; anything else reports the flow step as
 * completed.
 */
namespace Zavo;

/// <summary>Begins a new season now.</summary>
public sealed class ForceSeasonReset : ServerCallTask
{
    public ForceSeasonReset() : base(AjaxRequest.DataTitles.SeasonResetNuvraTempTest)
    {
        showLoadingSpinner = false;
        requiresToken = true;
    }

    public override async Task MakeAjaxRequest()
    {
        object result = await ajaxRequest.PostAsyncZavoDataCallback(postData, dataTitle, ServerCallBack);
        failed = result is ServerFailObject;
        if (failed)
            Debug.LogError("Failed to force a season reset");
        else
            ZavoController.Instance.Events.Emit(new OnCompletedFlowStep(new FlowStepCompletedDebug()));
    }

    public override object ServerCallBack(JObject data)
    {
        CustomerDataController store = CustomerDataController.Instance;
        store.CustomerDataHolder.Userdata = data.Read<CustomerData>().Userdata;
        store.seasonEndData = data["seasonResetData"]!.Read<SeasonEndData>();
        OrderedDictionary<int, PlayerData> records = store.seasonEndData.PlayerData;
        // Registers the season's player records before the players are looked up by the same keys.
        StaticData.AddPlayerData([.. records.Values]);
        ZavoController.Zavoaccount.Stadium.SetStadiumCapacity();
        // ToList makes the look-ups happen now, not when the result is first walked through.
        return records.Keys.Select(ZavoController.Zavoaccount.GetPlayer).ToList();
    }
}
