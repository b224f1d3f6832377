namespace Zavo;

/// <summary>Asks for a page of the catalogue, the best rated first.</summary>
public class GetDataPacks : ServerCallDelegate
{
    private readonly int paginationStart;

    public GetDataPacks(int paginationStart, Action<object> postServerCallBack)
        : base(AjaxRequest.DataTitles.datapacksRetrieve) =>
        (this.paginationStart, updateDataFunc) = (paginationStart, postServerCallBack);

    public override void SetupServerCall()
    {
        postData["limit"] = ZavoConstants.DataPackFetchLimit;
        postData["orderby"] = "desc";
        postData["userid"] = ZavoConstants.DataPackUserId;
        postData["start"] = paginationStart;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        try
        {
            return data.ToObject<DataPackMetaResponse>()!;
        }
        catch (JsonException unreadable)
        {
            return new ServerFailObject(unreadable.Message);
        }
    }
}
