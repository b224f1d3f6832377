/*
 * Emits PostCallbackEvent on the shared event manager when Send finds the call successful, before
 * analytics are logged. After a failure, or with no event set, it is not raised.
 */
namespace Zavo;

/// <summary>Raises an event when it is done.</summary>
public abstract class ServerCallEvent(AjaxRequest.DataTitles title = AjaxRequest.DataTitles.None) : ServerCallBase(title)
{
    public EventBase? PostCallbackEvent { get; set; }

    public virtual void ServerCallBack(JObject data, string placement) { }

    public override Task MakeAjaxRequest() => Send(ServerCallBack, RaiseEvent);

    private void RaiseEvent()
    {
        if (PostCallbackEvent != null)
            ZavoController.Instance.Events.Emit(PostCallbackEvent);
    }
}
