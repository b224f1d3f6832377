namespace Zavo;

/// <summary>
/// Reports a result and takes what it earned. The server books a match once, so without an answer the report is sent again;
/// a refusal is final.
/// </summary>
public sealed class MatchEndServerCall : ServerCallTask
{
    /// <summary>A mistake of the server may pass; one that doesn't must not keep the club from its next match.</summary>
    private const int MistakesForgiven = 3;

    private static readonly TimeSpan shortestPause = TimeSpan.FromSeconds(1), longestPause = TimeSpan.FromSeconds(30);

    private readonly Dictionary<string, object?> homeData, awayData;
    private readonly int seed;
    private readonly string user = SignInService.Instance.CurrentUser!.UserId;
    private readonly string token;
    private readonly PlayerData manOfTheMatchPlayerData;

    public MatchEndServerCall(
        string token, PlayerData manOfTheMatchPlayerData, Dictionary<string, object?> homeData,
        Dictionary<string, object?> awayData,
        int seed) : base(AjaxRequest.DataTitles.fleetEndMatch)
    {
        this.token = token;
        this.manOfTheMatchPlayerData = manOfTheMatchPlayerData;
        this.homeData = homeData;
        this.awayData = awayData;
        this.seed = seed;
        showLoadingSpinner = false;
        // The season may have ended while the match was played.
        allowedInMaintenanceMode = true;
        ZavoController.Instance.Events.Emit(new ShowSpinnerInPostMatch(true));
    }

    /// <summary>The token was too old, so the server has not looked at the result.</summary>
    public bool WasTokenRefused { get; private set; }

    public override void SetupServerCall()
    {
        postData = new()
        {
            ["homeData"] = homeData,
            ["awayData"] = awayData,
            ["isBot"] = true,
            ["seed"] = seed,
            ["matchType"] = (int)ZavoConstants.MatchType.Division,
        };
        base.SetupServerCall();
    }

    public override async Task MakeAjaxRequest()
    {
        var headers = new Dictionary<string, string> { ["Authorization"] = "Bearer " + token };
        failed = true;
        try
        {
            FinishedRequest? failure = null;
            int mistakes = 0;
            for (TimeSpan pause = shortestPause; failed; pause = pause < longestPause ? 2 * pause : pause)
            {
                failed = !await ajaxRequest.PostAsyncServerZavo(
                    headers, postData, dataTitle, (reply, _) => ServerCallBack(reply), request => failure = request);
                WasTokenRefused = failed && failure!.Status == AjaxRequest.TokenRefused;
                if (failed && failure is { WasAnswered: true, IsForLater: false }
                    && (!failure.IsServersMistake || ++mistakes > MistakesForgiven))
                    break;
                if (failed && failure!.IsForLater)
                {
                    string reason = failure.IsOutOfRoom ? "match-result-needs-room" : "match-result-early";
                    ZavoController.Instance.Events.Emit(new ShowSpinnerInPostMatch(true) { reasonToWait = reason });
                }
                if (failed)
                    await Task.Delay(pause);
            }
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
        }
        if (failed)
            ZavoController.Instance.Events.Emit(new ShowSpinnerInPostMatch(false));
    }

    public override object ServerCallBack(JObject data)
    {
        ZavoController.Instance.Events.Emit(new ShowSpinnerInPostMatch(false));
        // Whoever has signed in meanwhile must not get another's reward. That one reports again when he is back.
        if (user == SignInService.Instance.CurrentUser?.UserId)
            OfflineMatchLoader.instance.MatchEnd(Apply(data, manOfTheMatchPlayerData));
        return data;
    }

    /// <summary>What a match does to the squad, and who comes next.</summary>
    internal static void ApplySquad(ZavoAccount account, JToken squad)
    {
        if (squad.TryRead("DeletedPlayerIds", out List<int> gone))
            account.RemovePlayersWithID(gone);
        if (squad.TryRead("nextOpponent", out NextOpponentData next))
            account.nextOpponent = next;
        account.Tactics.lineUp = squad["TacticsLineUp"]!.Read<int[]>();
    }

    /// <summary>Changes the account as the reply says, and gives the result that it holds.</summary>
    public static ResultData Apply(JObject data, PlayerData manOfTheMatchPlayerData)
    {
        JToken resultData = data["resultData"]!;
        var result = resultData["homeRewards"]!.Read<ResultData>();
        ZavoAccount account = ZavoController.Zavoaccount;
        if (resultData.TryRead("UpdatedPlayerData", out List<Player> players))
            account.AddPlayers(players);
        ApplySquad(account, resultData);
        result.momPlayerData = manOfTheMatchPlayerData;
        result.momPlayerID = manOfTheMatchPlayerData.PlayerID;
        return result;
    }
}
