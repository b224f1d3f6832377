using System.Net;

namespace Zavo;

public sealed class CreateGroup(Action<object>? updateFunc) : GroupServerCall(ZavoConstants.GroupAPICalls.CREATE, updateFunc)
{
    public override void SetupServerCall()
    {
        AjaxRequest.ShowPrice(
            postData, ZavoMetaData.MetaData.CreateGroupCashCost, ZavoController.PurchaseTypeZavo.FreeCurrency);
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        GroupData group = ReadChanged(data);
        if (data["data"]!.TryRead(ServerResponse.CurrencyDataKey, out UpdatedCurrency money))
            money.ApplyCash("CreateGroup");
        ZavoController.Zavoaccount.GroupID = group.GroupID;
        return group;
    }
}

public sealed class GetGroupByID(string groupID, Action<object>? updateFunc)
    : GroupServerCall(ZavoConstants.GroupAPICalls.GET_GROUP, updateFunc)
{
    public override void SetupServerCall()
    {
        postData["groupId"] = groupID;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data) => Read(data["data"]?["Group"]);

    /// <summary>A group ends with its last member, so whoever still asks for it was removed before.</summary>
    public override void OnServerFailureCallback()
    {
        if (ajaxRequest.Status == HttpStatusCode.NotFound)
            updateDataFunc?.Invoke(new GroupData());
        else
            base.OnServerFailureCallback();
    }
}

/// <summary>The caller takes the group off the account.</summary>
public sealed class LeaveGroup(Action<object>? updateFunc) : GroupServerCall(ZavoConstants.GroupAPICalls.LEAVE, updateFunc);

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
