/*
 * Turns the reply into a result through ServerCallBack and passes it with ServerCallData to
 * UpdateUICallback, so one handler can tell which request a result belongs to.
 */
namespace Zavo;

/// <summary>Hands its caller the result together with the text that the call was made for.</summary>
public abstract class ServerCallDelegateString(AjaxRequest.DataTitles title = AjaxRequest.DataTitles.None) : ServerCallBase(title)
{
    public Action<object, string>? UpdateUICallback;
    /// <summary>
    /// Read only when the reply arrives, so it must not change while the call runs.
    /// </summary>
    public string ServerCallData = "";

    public virtual object ServerCallBack(JObject data) => data;

    public override async Task MakeAjaxRequest()
    {
        Task<object> request = ajaxRequest.PostAsyncZavoDataCallback(postData, dataTitle, ServerCallBack);
        ShowSpinnerFor(request);
        object result = await request;
        // A failure arrives as a result, not as an exception, and is caught by type before it can
        // reach UpdateUICallback.
        if (result is ServerFailObject)
        {
            OnServerFailureCallback();
            return;
        }
        UpdateUICallback?.Invoke(result, ServerCallData);
        OnAnalyticsEvent();
    }
}
