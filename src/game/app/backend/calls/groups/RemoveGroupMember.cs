namespace Zavo;

public sealed class RemoveGroupMember(string memberID, Action<object>? updateFunc)
    : GroupServerCall(ZavoConstants.GroupAPICalls.REMOVE, updateFunc)
{
    public override void SetupServerCall()
    {
        postData["memberUID"] = memberID;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data) => ReadChanged(data);
}
