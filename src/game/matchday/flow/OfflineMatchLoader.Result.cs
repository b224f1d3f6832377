namespace Zavo;

// The result on its way to the server. It is kept on this machine until the server has answered, also when the game ends before.
public sealed partial class OfflineMatchLoader
{
    private const string KeptResultSetting = "unreportedMatch";

    private static readonly TimeSpan pauseAfterRefusedToken = TimeSpan.FromSeconds(2);

    private bool isReporting;

    /// <summary>The result is booked, but the server has not said what followed from it.</summary>
    private bool isAccountBehind;

    /// <summary>The match has ended and its user has not left it yet.</summary>
    private bool isResultOnStage;

    /// <summary>What became of the last result, for the page that shows it.</summary>
    public MatchReportState ReportState { get; private set; }

    public bool IsReporting => isReporting;

    private sealed record FinishedMatch(
        string UserID, Dictionary<string, object?> Home, Dictionary<string, object?> Away, int Seed, PlayerData Best);

    public void ZavoMatchEnd(cMatchStats stats)
    {
        MatchdayHelpers.AddCleanSheets(stats);
        manOfMatchPlayerID = MatchdayHelpers.CalculateMOTD(MatchdayHelpers.ProcessMatchStats(fixInfo, stats));
        (cTeamStats home, cTeamStats away) = (stats.teams[TeamID.HOME], stats.teams[TeamID.AWAY]);
        var match = new FinishedMatch(
            UserID,
            new()
            {
                ["uid"] = UserID,
                ["name"] = teamData[0].Name,
                ["goals"] = home.score,
                ["players"] = teamData[0].PlayerData!.Index().ToDictionary(
                    static player => player.Item!.PlayerID,
                    player => UpdatePlayerStats(player.Item!, home.playerStats[player.Index + 1])),
                ["disconnected"] = false,
            },
            new() { ["goals"] = away.score, ["name"] = teamData[1].Name, ["disconnected"] = false },
            fixInfo.Data.seed,
            FindPlayerDataInTeams(manOfMatchPlayerID) ?? new PlayerData());
        isResultOnStage = true;
        ZavoController.Instance.PostMatchController?.SetPostMatchData(new PostMatchData
        {
            fixtureInfo = fixInfo.Data, homeTeamStats = home, awayTeamStats = away, oppTeamData = teamData[1],
            momPlayerData = match.Best, userAtHome = true, DivisionID = ZavoController.Zavoaccount.Division.DivisionID,
        });
        Settings.Set(KeptResultSetting, JsonConvert.SerializeObject(match));
        Settings.Save();
        SendKeptResult();
    }

    /// <summary>Whether there is a result that the server doesn't know yet. It is sent, unless that is being done.</summary>
    public bool SendKeptResult()
    {
        if (isReporting)
            return true;
        if (ReadKeptResult() is not { } match)
            return false;
        Report(match);
        return true;
    }

    /// <summary>The server has booked the result.</summary>
    public void MatchEnd(ResultData result)
    {
        ForgetKeptResult(isResultOnStage ? MatchReportState.Waiting : MatchReportState.Booked);
        (ZavoController.Instance.PostMatchController ??= new PostMatchController()).SetResultData(result);
        // Outside the match the account may have been downloaded with the reward in it, so the server is asked for the totals.
        if (isResultOnStage)
            ShowResult();
        else
            BringAccountUpToDate();
    }

    /// <summary>Without an answer about the account, the result alone is shown.</summary>
    private async void ShowResult()
    {
        var call = new GetMatchReadyData(null);
        int before = ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed();
        call.SetupServerCall();
        await call.Running;
        ReportState = MatchReportState.Booked;
        isAccountBehind = ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed() == before;
        if (isResultOnStage)
            ZavoController.Instance.PostMatchScene();
    }

    private async void Report(FinishedMatch match)
    {
        (isReporting, ReportState) = (true, MatchReportState.Waiting);
        try
        {
            // The server may be away for longer than a token lasts, so each attempt has its own.
            while (!await TryReport(match))
                await Task.Delay(pauseAfterRefusedToken);
        }
        finally
        {
            isReporting = false;
            if (ReadKeptResult() != null)
                MatchRefused();
        }
    }

    /// <summary>Returns false when the server found the token too old to look at the result.</summary>
    private static async Task<bool> TryReport(FinishedMatch match)
    {
        string token = MatchKey.SignToken(match.UserID, awayUID: "");
        var call = new MatchEndServerCall(token, match.Best, match.Home, match.Away, match.Seed);
        await ZavoController.Instance.ServerCallController.RequestServerCallAsync(call);
        return !call.WasTokenRefused;
    }

    private void MatchRefused()
    {
        ForgetKeptResult(MatchReportState.Refused);
        if (ZavoController.Instance.IsMatchScene())
            return;
        UIController.Instance.ShowToast(Translation.GetText("match-result-refused"));
        BringAccountUpToDate();
    }

    private void ForgetKeptResult(MatchReportState state)
    {
        ReportState = state;
        Settings.Delete(KeptResultSetting);
        Settings.Save();
    }

    /// <summary>Another user's result stays where it is until his next one.</summary>
    private static FinishedMatch? ReadKeptResult()
    {
        try
        {
            var match = JsonConvert.DeserializeObject<FinishedMatch>(Settings.GetText(KeptResultSetting));
            return match?.UserID == UserID ? match : null;
        }
        catch (JsonException unreadable)
        {
            Debug.LogError($"The last match's result can't be read any more, so it isn't reported: {unreadable.Message}");
            return null;
        }
    }

    private PlayerStatsData UpdatePlayerStats(PlayerData player, cPlayerStats done) => new()
    {
        Assists = done.assists,
        ManOfTheMatch = player.PlayerID == manOfMatchPlayerID ? 1 : 0,
        CleanSheets = done.cleanSheets,
        GoalsScored = done.goalsScored,
        RedCards = done.redCards,
        YellowCards = done.yellowCards,
    };

    private PlayerData? FindPlayerDataInTeams(int playerID) =>
        teamData.SelectMany(static team => team.PlayerData!).FirstOrDefault(player => player?.PlayerID == playerID);
}
