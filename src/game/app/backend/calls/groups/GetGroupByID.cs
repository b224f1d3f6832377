namespace Zavo;

public sealed class GetGroupByID(string groupID, Action<object>? updateFunc)
    : GroupServerCall(ZavoConstants.GroupAPICalls.GET_GROUP, updateFunc)
{
    public override void SetupServerCall()
    {
        postData["groupId"] = groupID;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data) => Read(data["data"]?["Group"]);
}
