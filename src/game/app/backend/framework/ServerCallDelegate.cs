namespace Zavo;

/// <summary>Hands its caller what it made of the reply.</summary>
public abstract class ServerCallDelegate(AjaxRequest.DataTitles title = AjaxRequest.DataTitles.None) : ServerCallBase(title)
{
    public Action<object>? updateDataFunc;

    /// <summary>Makes the same call again; there once it has failed.</summary>
    public Action? retryEvent;

    public virtual object ServerCallBack(JObject data) => data;

    public override async Task MakeAjaxRequest()
    {
        Task<object> request = ajaxRequest.PostAsyncZavoDataCallback(postData, dataTitle, ServerCallBack);
        ShowSpinnerFor(request);
        object result = await request;
        if (result is ServerFailObject failure)
        {
            retryEvent ??= () => ZavoController.Instance.ServerCallController.RequestServerCall(this);
            EmitServerErrorDel(failure.ErrorMsg);
            OnServerFailureCallback();
            return;
        }
        updateDataFunc?.Invoke(result);
        OnAnalyticsEvent();
    }
}
