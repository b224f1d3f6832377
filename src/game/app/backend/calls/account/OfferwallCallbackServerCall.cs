namespace Zavo;

/// <summary>
/// What a wall of offers would report when the user has earned something there, for trying out the server's side of it.
/// </summary>
public sealed class OfferwallCallbackServerCall : ServerCallDelegate
{
    private readonly RewardVideoType placementType;

    public OfferwallCallbackServerCall(RewardVideoType placementType, Action<object>? updateFunc)
        : base(AjaxRequest.DataTitles.OfferwallRewardCallback)
    {
        this.placementType = placementType;
        updateDataFunc = updateFunc;
    }

    public override void SetupServerCall()
    {
        postData["dynamicUserId"] = CustomerDataController.Instance.GetCurUserID();
        postData["eventid"] = Settings.GetText("offerwallEventId");
        postData["timestamp"] = Settings.GetText("offerwallTimestamp");
        postData["signature"] = Settings.GetText("offerwallSignature");
        postData["placement"] = placementType.ToString();
        postData["spotlight"] = 1;
        postData["publisherSubId"] = 0;
        postData["type"] = "Offerwall";
        base.SetupServerCall();
    }
}
