namespace Zavo;

/// <summary>Raises an event when it is done.</summary>
public abstract class ServerCallEvent(AjaxRequest.DataTitles title = AjaxRequest.DataTitles.None) : ServerCallBase(title)
{
    public EventBase? PostCallbackEvent { get; set; }

    public virtual void ServerCallBack(JObject data, string placement) { }

    public override async Task MakeAjaxRequest()
    {
        Task<DataFromServerOpts> request = ajaxRequest.PostAsyncZavoData(postData, dataTitle, ServerCallBack);
        ShowSpinnerFor(request);
        if (!(await request).Success)
        {
            OnServerFailureCallback();
            return;
        }
        if (PostCallbackEvent != null)
            ZavoController.Instance.Events.Emit(PostCallbackEvent);
        OnAnalyticsEvent();
    }
}
