namespace Zavo;

/// <summary>Can be awaited. It leaves it to its caller to tell the user of a failure.</summary>
public abstract class ServerCallTask(AjaxRequest.DataTitles title = AjaxRequest.DataTitles.None) : ServerCallBase(title)
{
    public Action<object>? OnPostServerCall;

    /// <summary>Whether the user must be signed in; otherwise the fields travel as a query.</summary>
    public bool requiresToken;

    public bool retryOnFail;

    /// <summary>How the last attempt ended.</summary>
    public bool failed;

    public virtual object ServerCallBack(JObject data) => data;

    public override async Task MakeAjaxRequest()
    {
        failed = false;
        object result = requiresToken
            ? await ajaxRequest.PostAsyncZavoDataCallback(postData, dataTitle, ServerCallBack)
            : await ajaxRequest.GetAsyncZavoDataCallback(dataTitle, postData, ServerCallBack);
        if (result is ServerFailObject failure)
        {
            failed = true;
            if (!retryOnFail)
                return;
            ajaxRequest = new AjaxRequest();
            postData = [];
            Debug.LogError("ServerCall Task Failed : " + failure.ErrorMsg);
            return;
        }
        OnPostServerCall?.Invoke(result);
        OnAnalyticsEvent();
    }

    /// <summary>Waits for the call that has been started.</summary>
    public Task InitialiseTask()
    {
        ShowSpinnerFor(Running);
        return Running;
    }
}
