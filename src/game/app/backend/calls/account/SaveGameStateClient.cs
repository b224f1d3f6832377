namespace Zavo;

/// <summary>
/// Tells the server how far the user has been led. When it can't be reached, the place is kept on this machine and counts
/// as saved; the next start takes it up.
/// </summary>
public sealed class SaveGameStateClient : ServerCallDelegate
{
    private const string Setting = "GameStage";

    private static readonly JsonSerializerSettings withoutNulls = new()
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
        AddServerErrorListener(SaveLocally);
    }

    public override void SetupServerCall()
    {
        postData = new()
        {
            ["stageNumber"] = stage,
            ["subStageNumber"] = stageStage,
            ["stageObject"] = dataOBJ == null ? null : JsonConvert.SerializeObject(dataOBJ, withoutNulls),
        };
        base.SetupServerCall();
    }

    public override async Task MakeAjaxRequest()
    {
        object result = await ajaxRequest.PostAsyncZavoDataCallback(postData, dataTitle, ServerCallBack);
        if (result is ServerFailObject failure)
        {
            EmitServerErrorDel(failure.ErrorMsg);
            return;
        }
        RemoveServerErrorListener();
        updateDataFunc?.Invoke(result);
        OnAnalyticsEvent();
        Settings.Delete(Setting);
    }

    public override object ServerCallBack(JObject data)
    {
        if (data.TryRead("updatedData", out GameStage saved))
            ZavoController.Zavoaccount.GameStage = saved;
        return true;
    }

    private void SaveLocally(ServerCallError error)
    {
        if (error.ServerCall != this)
            return;
        var kept = new GameStage { State = stage, StateStep = stageStage, Data = dataOBJ };
        ZavoController.Zavoaccount.GameStage = kept;
        Settings.Set(Setting, JsonConvert.SerializeObject(kept, withoutNulls));
        Settings.Save();
        updateDataFunc?.Invoke(true);
    }
}
