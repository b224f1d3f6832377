/*
 * Holds what the styles of server call share: the request body, the analytics event, the error
 * listener and the steps from start to result. ServerCallController runs Validate and then
 * SetupServerCall, which starts MakeAjaxRequest and keeps its task in Running. Send serves styles
 * that only need to know of success; those that hand on a result await the request themselves and
 * reuse the spinner, failure and analytics methods. OnServerFailureCallback replaces request and
 * body, so another attempt has to fill the body again.
 */
namespace Zavo;

/// <summary>
/// One operation of the server as an object: a page fills it and hands it to the <see cref="ServerCallController"/>. The
/// derived styles differ in how the caller learns of the result.
/// </summary>
public abstract class ServerCallBase(AjaxRequest.DataTitles title)
{
    /// <summary>
    /// Also carries the server's reason for a failure, which FailureWords reads, so it must stay in
    /// place until that text has been taken.
    /// </summary>
    public AjaxRequest ajaxRequest = new();
    /// <summary>
    /// Good for one sending: AjaxRequest adds uid, token and other fields with Add, which throws if
    /// the key is already there.
    /// </summary>
    public OrderedDictionary<string, object?> postData = [];
    public AjaxRequest.DataTitles dataTitle = title;
    public bool showLoadingSpinner = true;

    public string? analyticsEventName, analyticsParameterName, analyticsStringVal;
    public double analyticsDoubleVal;
    public long analyticsLongVal;
    public Dictionary<string, string> analyticsParamsVal = [];
    public int analyticsIntVal;
    public bool analyticsEventParamsSet;
    /// <summary>
    /// Decides which of the value fields above is read; the others are ignored. While it is NONE,
    /// no event is logged.
    /// </summary>
    public AnalyticsParamType analyticsParamType = AnalyticsParamType.NONE;
    public bool attributionEventTrigger;

    /// <summary>Whether the call may run while one season has finished and the next has not begun.</summary>
    public bool allowedInMaintenanceMode;

    /// <summary>What the user reads when it fails and the server gives no reason.</summary>
    public string errorMessage = Translation.GetText("qev-something-went-wrong");

    /// <summary>
    /// Kept so that RemoveServerErrorListener can hand back the same delegate that was added.
    /// </summary>
    public EventManager.EventDelegate<ServerCallError>? ServerErrorDelegate;

    /// <summary>For the user, of a call that has just failed.</summary>
    public string FailureWords => ajaxRequest.ReasonForPlayer is { } reason ? Translation.GetServerText(reason) : errorMessage;

    /// <summary>Ends when the call has dealt with its reply or its failure.</summary>
    public Task Running { get; private set; } = Task.CompletedTask;

    /// <summary>
    /// Runs before SetupServerCall, so a title set only in an override of that method would come
    /// too late. Throwing here means that nothing is sent and Running keeps its former task.
    /// </summary>
    public virtual void Validate()
    {
        CustomerDataController store = CustomerDataController.Instance;
        if (!allowedInMaintenanceMode && (store.HasMinorSeasonFinishedNotEnded() || store.HasMajorSeasonFinishedNotEnded()))
        {
            // The screen changes before the throw, because a refused call never reaches
            // OnServerFailureCallback and the user would otherwise see no reason.
            UIController.Instance.ChangeScreen(UIConstants.Screen.MaintenanceMode, true, null);
            throw new ServerCallException("Server is in maintenence mode.");
        }
        if (ajaxRequest == null || postData == null)
            throw new ServerCallException("Server initialisation objects have not been created.");
        if (dataTitle == AjaxRequest.DataTitles.None)
            throw new ServerCallException("Data title has not been set.");
    }

    /// <summary>Operations fill the body first.</summary>
    public virtual void SetupServerCall() => Running = MakeAjaxRequest();

    /// <summary>
    /// The task must last until the reply or failure has been dealt with, not just until the reply
    /// arrives, because Running exposes it to those who wait.
    /// </summary>
    public abstract Task MakeAjaxRequest();

    /// <summary>Makes the call ready for another attempt and tells the user.</summary>
    public virtual void OnServerFailureCallback()
    {
        // Taken first, because the next line replaces the request that holds the server's reason.
        string message = FailureWords;
        ajaxRequest = new AjaxRequest();
        postData = [];
        // In a match the menus are gone, and the caller must tell the user itself.
        if (!UIController.Instance.Exists())
            return;
        ModalController.Instance.HideSpinnerWithoutTask();
        UIController.Instance.ShowToast(message, false);
    }

    /// <summary>
    /// The handler joins the shared event manager, where other calls emit the same event type; it
    /// can compare ServerCallError.ServerCall with its own call. After a success it stays until
    /// RemoveServerErrorListener is called.
    /// </summary>
    public void AddServerErrorListener(EventManager.EventDelegate<ServerCallError> handler)
    {
        ZavoController.Instance.Events.AddListener(handler);
        ServerErrorDelegate = handler;
    }

    public void RemoveServerErrorListener()
    {
        if (ServerErrorDelegate != null)
            ZavoController.Instance.Events.RemoveListener(ServerErrorDelegate);
    }

    /// <summary>
    /// Also used by the controller when there is no connection, so a handler can't assume that
    /// anything was sent. Emitting comes before removing, or the handler would miss the very
    /// failure it waits for.
    /// </summary>
    public void EmitServerErrorDel(string errorMsg)
    {
        ZavoController.Instance.Events.Emit(new ServerCallError(this));
        RemoveServerErrorListener();
    }

    /// <summary>
    /// Leaves analyticsParamType as it is; the SetAnalyticsEventParams overloads set it too, and
    /// without a type nothing is logged.
    /// </summary>
    public void SetupEvent(string name, bool fireAttributionEvent)
    {
        analyticsEventName = name;
        analyticsEventParamsSet = true;
        attributionEventTrigger = fireAttributionEvent;
    }

    public void SetAnalyticsEventParams(string name, bool fireAttributionEvent)
    {
        SetupEvent(name, fireAttributionEvent);
        analyticsParamType = AnalyticsParamType.NOPARAMS;
    }

    public void SetAnalyticsEventParams(string name, string paramName, string value, bool fireAttributionEvent)
    {
        SetupEvent(name, paramName, AnalyticsParamType.STRING, fireAttributionEvent);
        analyticsStringVal = value;
    }

    /// <summary>
    /// The type of the argument picks the overload and with it the field: 3 is logged as INT, 3L as
    /// LONG and 3.0 as DOUBLE.
    /// </summary>
    public void SetAnalyticsEventParams(string name, string paramName, int value, bool fireAttributionEvent)
    {
        SetupEvent(name, paramName, AnalyticsParamType.INT, fireAttributionEvent);
        analyticsIntVal = value;
    }

    public void SetAnalyticsEventParams(string name, string paramName, double value, bool fireAttributionEvent)
    {
        SetupEvent(name, paramName, AnalyticsParamType.DOUBLE, fireAttributionEvent);
        analyticsDoubleVal = value;
    }

    public void SetAnalyticsEventParams(string name, string paramName, long value, bool fireAttributionEvent)
    {
        SetupEvent(name, paramName, AnalyticsParamType.LONG, fireAttributionEvent);
        analyticsLongVal = value;
    }

    /// <summary>
    /// Keeps the dictionary itself, not a copy, so changes made to it before the call succeeds are
    /// logged as well.
    /// </summary>
    public void SetAnalyticsEventParams(string name, string paramName, Dictionary<string, string> values,
        bool fireAttributionEvent)
    {
        SetupEvent(name, paramName, AnalyticsParamType.PARAMS, fireAttributionEvent);
        analyticsParamsVal = values;
    }

    /// <summary>
    /// Called once a call has succeeded and its caller has been told. NONE matches no case and
    /// falls through without logging.
    /// </summary>
    public void OnAnalyticsEvent()
    {
        string name = analyticsEventName ?? "", parameter = analyticsParameterName ?? "";
        switch (analyticsParamType)
        {
            case AnalyticsParamType.NOPARAMS:
                AnalyticsEventLogger.LogEvent(name, attributionEventTrigger);
                break;
            case AnalyticsParamType.STRING:
                AnalyticsEventLogger.LogEvent(name, parameter, analyticsStringVal ?? "", attributionEventTrigger);
                break;
            case AnalyticsParamType.INT:
                AnalyticsEventLogger.LogEvent(name, parameter, analyticsIntVal, attributionEventTrigger);
                break;
            case AnalyticsParamType.DOUBLE:
                AnalyticsEventLogger.LogEvent(name, parameter, analyticsDoubleVal, attributionEventTrigger);
                break;
            case AnalyticsParamType.LONG:
                AnalyticsEventLogger.LogEvent(name, parameter, analyticsLongVal, attributionEventTrigger);
                break;
            case AnalyticsParamType.PARAMS:
                // The dictionary brings its own parameter names, so the single name is not passed.
                AnalyticsEventLogger.LogEvent(name, analyticsParamsVal, attributionEventTrigger);
                break;
        }
    }

    /// <summary>Sends the call and, if the server agreed to it, does what is left to do.</summary>
    protected async Task Send(AjaxRequest.UpdateZavoAccountData update, Action onSuccess)
    {
        Task<DataFromServerOpts> request = ajaxRequest.PostAsyncZavoData(postData, dataTitle, update);
        // The request is started before this and awaited after it, since the spinner needs the
        // running task.
        ShowSpinnerFor(request);
        if (!(await request).Success)
        {
            // Listeners come before OnServerFailureCallback, which swaps the request: they can
            // still read FailureWords from the event's call.
            EmitServerErrorDel(errorMessage);
            OnServerFailureCallback();
            return;
        }
        // Runs before the analytics, so an exception from the caller's action leaves the event
        // unlogged.
        onSuccess();
        OnAnalyticsEvent();
    }

    protected void ShowSpinnerFor(Task request)
    {
        if (showLoadingSpinner)
            ModalController.Instance.ShowSpinnerModalForTask(request);
    }

    private void SetupEvent(string name, string paramName, AnalyticsParamType type, bool fireAttributionEvent)
    {
        SetupEvent(name, fireAttributionEvent);
        analyticsParameterName = paramName;
        analyticsParamType = type;
    }
}
