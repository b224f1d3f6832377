namespace Zavo;

/// <summary>Fetches what clubs can wear.</summary>
public sealed class GetUpdatedCosmetics : ServerCallTask
{
    public GetUpdatedCosmetics() : base(AjaxRequest.DataTitles.GetUpdatedCosmetics) => showLoadingSpinner = false;

    public override void SetupServerCall()
    {
        postData = new() { ["lastUpdated"] = AjaxRequest.GetRequestLastTimeStamp(dataTitle) };
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject reply)
    {
        JToken data = reply["data"]!;
        StaticData.MetaDataCosmeticKitData = data["Kit"]!.Read<List<CosmeticKitData>>();
        StaticData.MetaDataCosmeticBadgeData = data["Badge"]!.Read<List<CosmeticGenericData>>();
        StaticData.MetaDataCosmeticNameplateData = data["Nameplate"]!.Read<List<CosmeticGenericData>>();
        StaticData.MetaDataCosmeticBundlesData = data["CosmeticBundle"]!.Read<List<CosmeticBundleData>>();
        AnalyticsEventLogger.LogEvent("serverCallCompleteCosmetics", false);
        return true;
    }
}
