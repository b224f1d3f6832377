namespace Zavo;

/// <summary>Fetches one part of the account anew.</summary>
public sealed class GetSpecificUserData : ServerCallEvent
{
    private readonly bool getAll;
    private readonly string dataName;

    public GetSpecificUserData(bool getAll, string dataName, EventBase? postCallEvent)
        : base(AjaxRequest.DataTitles.GetSpecificUserData)
    {
        (this.getAll, this.dataName) = (getAll, dataName);
        PostCallbackEvent = postCallEvent;
    }

    public override void SetupServerCall()
    {
        postData["getAll"] = getAll;
        postData["dataName"] = dataName;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement) =>
        ZavoController.Instance.ConfigureServerResponse(new GetSpecificUserDataResponse(data, dataName));
}
