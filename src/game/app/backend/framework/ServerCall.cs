namespace Zavo;

/// <summary>Tells its caller only that it is done.</summary>
public abstract class ServerCall(AjaxRequest.DataTitles title = AjaxRequest.DataTitles.None) : ServerCallBase(title)
{
    public Action? PostSerCallDel;

    public virtual void ServerCallBack(JObject data, string placement) { }

    public override Task MakeAjaxRequest() => Send(ServerCallBack, () => PostSerCallDel?.Invoke());
}
