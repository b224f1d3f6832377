namespace Zavo;

/// <summary>What the operations on a group have in common: one address, and a method by its name.</summary>
public abstract class GroupServerCall : ServerCallDelegate
{
    private readonly ZavoConstants.GroupAPICalls method;

    protected GroupServerCall(ZavoConstants.GroupAPICalls method, Action<object>? updateFunc)
        : base(AjaxRequest.DataTitles.GroupAPI)
    {
        this.method = method;
        updateDataFunc = updateFunc;
    }

    public override void SetupServerCall()
    {
        postData["method"] = method.ToString();
        base.SetupServerCall();
    }

    /// <summary>Changed groups lie one level deeper in the reply than those that were only asked for.</summary>
    protected static GroupData ReadChanged(JObject data) => Read(data["data"]?["Group"]?["Group"]);

    protected static GroupData Read(JToken? group) =>
        group?.Read<GroupData>() ?? throw new ServerResponseException("The reply holds no group");
}
