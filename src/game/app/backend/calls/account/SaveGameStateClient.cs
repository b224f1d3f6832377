namespace Zavo;

/// <summary>
/// Tells the server how far the user has been led. When it can't be reached, the place is kept on this machine and counts
/// as saved; the next start takes it up.
/// </summary>
public sealed class SaveGameStateClient : ServerCallDelegate
{
    internal static readonly JsonSerializerSettings WithoutNulls = new()
    {
        Formatting = Formatting.Indented,
        NullValueHandling = NullValueHandling.Ignore,
    };

    private readonly int stage, stageStage;
    private readonly object? dataOBJ;

    public SaveGameStateClient(int stage, int stageStage, object? dataOBJ, Action<object>? updateFunc)
        : base(AjaxRequest.DataTitles.saveGameStageClient)
    {
        this.stage = stage;
        this.stageStage = stageStage;
        this.dataOBJ = dataOBJ;
        updateDataFunc = updateFunc;
        showLoadingSpinner = false;
        AddServerErrorListener(OnServerCallError);
    }

    /// <summary>Ends when the place is saved, on the server or here.</summary>
    public async Task SendOrKeep()
    {
        try
        {
            AddServerErrorListener(OnServerCallError);
            ZavoController.Instance.ServerCallController.RequestServerCall(this);
            await Running;
        }
        catch (ServerCallException)
        {
            SaveLocally();
        }
    }

    public override void SetupServerCall()
    {
        postData = new()
        {
            ["stageNumber"] = stage,
            ["subStageNumber"] = stageStage,
            ["stageObject"] = dataOBJ == null ? null : JsonConvert.SerializeObject(dataOBJ, WithoutNulls),
        };
        base.SetupServerCall();
    }

    public override async Task MakeAjaxRequest()
    {
        object result = await ajaxRequest.PostAsyncZavoDataCallback(postData, dataTitle, ServerCallBack);
        if (result is ServerFailObject)
        {
            // Not by the bus, which a change of scene may have emptied meanwhile.
            SaveLocally();
            return;
        }
        RemoveServerErrorListener();
        updateDataFunc?.Invoke(result);
        OnAnalyticsEvent();
        UnsavedStage.Forget();
    }

    public override object ServerCallBack(JObject data)
    {
        if (data.TryRead("updatedData", out GameStage saved))
            ZavoController.Zavoaccount.GameStage = saved;
        return true;
    }

    private void OnServerCallError(ServerCallError error)
    {
        if (error.ServerCall == this)
            SaveLocally();
    }

    private void SaveLocally()
    {
        RemoveServerErrorListener();
        UnsavedStage.Keep(new GameStage { State = stage, StateStep = stageStage, Data = dataOBJ });
        updateDataFunc?.Invoke(true);
    }
}
