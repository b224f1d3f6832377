namespace Zavo;

public sealed class CreateGroup(Action<object>? updateFunc) : GroupServerCall(ZavoConstants.GroupAPICalls.CREATE, updateFunc)
{
    public override object ServerCallBack(JObject data)
    {
        GroupData group = ReadChanged(data);
        if (data["data"]!.TryRead(ServerResponse.CurrencyDataKey, out UpdatedCurrency money))
            money.ApplyCash("CreateGroup");
        ZavoController.Zavoaccount.GroupID = group.GroupID;
        return group;
    }
}
