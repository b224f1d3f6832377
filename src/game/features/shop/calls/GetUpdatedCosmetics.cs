namespace Zavo;

/// <summary>Fetches what clubs can wear. A list that the reply leaves out has not changed.</summary>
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
        StaticData.MetaDataCosmeticKitData = ReadOr(StaticData.MetaDataCosmeticKitData, data, "Kit");
        StaticData.MetaDataCosmeticBadgeData = ReadOr(StaticData.MetaDataCosmeticBadgeData, data, "Badge");
        StaticData.MetaDataCosmeticNameplateData = ReadOr(StaticData.MetaDataCosmeticNameplateData, data, "Nameplate");
        StaticData.MetaDataCosmeticBundlesData = ReadOr(StaticData.MetaDataCosmeticBundlesData, data, "CosmeticBundle");
        AnalyticsEventLogger.LogEvent("serverCallCompleteCosmetics", false);
        return true;
    }

    private static List<T> ReadOr<T>(List<T> known, JToken data, string name) =>
        data.TryRead(name, out List<T> sent) ? sent : known;
}
