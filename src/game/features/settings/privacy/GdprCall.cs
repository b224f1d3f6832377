namespace Zavo;

/// <summary>Makes use of one of the user's rights to his data.</summary>
public abstract class GdprCall : ServerCallDelegate
{
    private readonly GdprServerCalls method;
    private readonly string? emailAddress;

    protected GdprCall(GdprServerCalls method, string? emailAddress, Action postCallBack)
        : base(AjaxRequest.DataTitles.GdprAPI) =>
        (this.method, this.emailAddress, updateDataFunc) = (method, emailAddress, _ => postCallBack());

    public override void SetupServerCall()
    {
        postData["method"] = $"{method}";
        if (emailAddress != null)
            postData["emailAddress"] = emailAddress;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data) =>
        data["data"] is JObject answer && answer["error"] is { } error ? new ServerFailObject($"{error}") : data;
}
