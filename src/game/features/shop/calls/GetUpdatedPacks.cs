namespace Zavo;

/// <summary>Fetches what packs there are and what can be in them.</summary>
public sealed class GetUpdatedPacks : ServerCallTask
{
    public GetUpdatedPacks() : base(AjaxRequest.DataTitles.GetUpdatedPacks) => showLoadingSpinner = false;

    public override void SetupServerCall()
    {
        postData = new() { ["lastUpdated"] = AjaxRequest.GetRequestLastTimeStamp(dataTitle) };
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject reply)
    {
        StaticData.MetaDataPackData = reply["data"]!.Read<PackContainer>();
        AnalyticsEventLogger.LogEvent("serverCallCompletePacks", false);
        return true;
    }
}
