namespace Zavo;

public sealed class JoinGroup(string groupID, Action<object>? updateFunc)
    : GroupServerCall(ZavoConstants.GroupAPICalls.JOIN, updateFunc)
{
    public override void SetupServerCall()
    {
        postData["groupId"] = groupID;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        GroupData group = ReadChanged(data);
        ZavoController.Zavoaccount.GroupID = group.GroupID;
        return group;
    }

    public override void OnServerFailureCallback()
    {
        errorMessage = Translation.GetText("qev-unable-to-find-group");
        base.OnServerFailureCallback();
    }
}
