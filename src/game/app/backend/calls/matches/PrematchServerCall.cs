namespace Zavo;

/// <summary>Asks for the two sides of the next match. It proves itself by a token that this machine has signed.</summary>
public sealed class PrematchServerCall : ServerCallDelegate
{
    private readonly string token;
    private readonly bool isBot;
    private bool wasTokenRefused;

    public PrematchServerCall(string token, bool isBot, Action<object>? callback) : base(AjaxRequest.DataTitles.fleetPrematch)
    {
        this.token = token;
        this.isBot = isBot;
        updateDataFunc = callback;
        retryEvent = RetryEventCall;
        AddServerErrorListener(OnServerCallError);
    }

    /// <summary>False once the user has given this match up: neither its reply nor its failure is of interest then.</summary>
    public Func<bool> IsWanted { get; init; } = static () => true;

    public override void SetupServerCall()
    {
        postData = new() { ["isBot"] = isBot, ["matchType"] = (int)ZavoConstants.MatchType.Division };
        base.SetupServerCall();
    }

    public override async Task MakeAjaxRequest()
    {
        bool isReady = false;
        try
        {
            isReady = await Ask(token);
            // After the machine has slept, the game learns only from the refusal how late it is.
            if (wasTokenRefused && await SignInController.Instance.GetNewIdToken() != "")
                isReady = await Ask(MatchKey.SignToken(SignInService.Instance.CurrentUser!.UserId, awayUID: null));
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
        }
        if (isReady || !IsWanted())
            RemoveServerErrorListener();
        else
            EmitServerErrorDel(errorMessage);
    }

    public override object ServerCallBack(JObject data)
    {
        if (!IsWanted())
            return data;
        TeamData home = data["homeData"]!.Read<TeamData>(), away = data["awayData"]!.Read<TeamData>();
        OfflineMatchLoader.instance.teamData[0] = home;
        OfflineMatchLoader.instance.teamData[1] = away;
        if (data["botLogic"] is JObject profile)
            MatchBotAI.SetOverrideProfile(profile);
        updateDataFunc?.Invoke(data);
        return data;
    }

    /// <summary>Back to the page before the match, and the same question again.</summary>
    public void RetryEventCall()
    {
        ModalController.Instance.CloseAllModal();
        MatchDayFlow.SetupPrematchScreenBasedOnType(ZavoConstants.MatchType.Offline);
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new PrematchServerCall(token, isBot, updateDataFunc) { IsWanted = IsWanted });
    }

    public void FailedServerCall()
    {
        UIController.Instance.ChangeScreen(UIConstants.Screen.Landing, true, null);
        OnServerFailureCallback();
    }

    private Task<bool> Ask(string signed) => ajaxRequest.PostAsyncServerZavo(
        new Dictionary<string, string> { ["Authorization"] = "Bearer " + signed }, postData, dataTitle,
        (reply, _) => ServerCallBack(reply), failure => wasTokenRefused = failure.Status == AjaxRequest.TokenRefused);

    private void OnServerCallError(ServerCallError error)
    {
        if (error.ServerCall == this)
            FailedServerCall();
    }
}
