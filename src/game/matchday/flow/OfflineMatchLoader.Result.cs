using ME.MatchdayEvent;

namespace Zavo;

// The result on its way to the server. It is kept on this machine until the server has answered, also when the game ends before.
public sealed partial class OfflineMatchLoader
{
    private const float MatchOverDelaySeconds = 0.5f;

    private static readonly TimeSpan pauseAfterRefusedToken = TimeSpan.FromSeconds(2);

    private bool isReporting;

    /// <summary>The result is booked, but the server has not said what followed from it.</summary>
    private bool isAccountBehind;

    /// <summary>The match has ended and its user has not left it yet.</summary>
    public bool IsResultOnStage { get; private set; }

    public bool WasFirstMatch => ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed() + (isAccountBehind ? 1 : 0) < 2;

    /// <summary>What became of the last result, for the page that shows it.</summary>
    public MatchReportState ReportState { get; private set; }

    public bool IsReporting => isReporting;

    /// <summary>Each user has his own, or another's next match would take its place.</summary>
    private static string KeptResultSetting => "unreportedMatch " + UserID;

    private sealed record FinishedMatch(
        string UserID, Dictionary<string, object?> Home, Dictionary<string, object?> Away, int Seed, PlayerData Best);

    public void ZavoMatchEnd(DelegateStructs.MatchEndData end, MatchDayLoaderZavo loader)
    {
        cMatchStats stats = end.MatchStats;
        CloseMatchStats(stats, TeamID.HOME);
        cTeamStats home = stats.teams[TeamID.HOME];
        var match = new FinishedMatch(
            UserID,
            new()
            {
                ["uid"] = UserID,
                ["name"] = teamData[0].Name,
                ["goals"] = end.HomeScore,
                ["players"] = teamData[0].PlayerData!.Index().ToDictionary(
                    static player => player.Item!.PlayerID,
                    player => UpdatePlayerStats(player.Item!, home.playerStats[player.Index + 1])),
                ["ratings"] = PlayerStatsData.RatingsOf(teamData[0].PlayerData!, home),
                ["disconnected"] = false,
            },
            new() { ["goals"] = end.AwayScore, ["name"] = teamData[1].Name, ["disconnected"] = false },
            end.Seed,
            FindPlayerDataInTeams(manOfMatchPlayerID) ?? new PlayerData());
        Settings.Set(KeptResultSetting, JsonConvert.SerializeObject(match));
        Settings.Save();

        ShowResultPage(loader, teamData[1], stats);
        SendKeptResult();
    }

    private void CloseMatchStats(cMatchStats stats, TeamID ownSide)
    {
        (TeamID side, manOfMatchPlayerID) = MatchdayHelpers.CloseMatchStats(fixInfo, stats);
        IsManOfMatchOwn = side == ownSide;
    }

    private void ShowResultPage(MatchDayLoaderZavo loader, TeamData opponent, cMatchStats stats)
    {
        IsResultOnStage = true;
        SetupPostMatchTeamData(loader, opponent, stats);
        loader.matchdayUI.postMatchScreen?.SetActive(true);
        MatchdayUIBase.matchOverlayObject?.SetActive(false);
    }

    private static void SetupPostMatchTeamData(MatchDayLoaderZavo loader, TeamData opponent, cMatchStats stats)
    {
        loader.SetOppTeamData(opponent);
        loader.SetPostMatchResultData(opponent, stats, MatchdayData.matchFixture!);
    }

    /// <summary>A host reports this match, so only its page is opened here, with what was seen.</summary>
    public void AwaitHostsResult(OnlineMatchLoader loader)
    {
        ReportState = MatchReportState.Waiting;
        cMatchStats stats = cMatch.instance.matchStats;
        fixInfo = MatchdayData.matchFixture!.CurrentFixture!;
        CloseMatchStats(stats, (TeamID)MatchdayData.instance.GetUserTeamID());
        teamData[0] = new TeamData
        {
            PlayerData = [.. ZavoController.Zavoaccount.GetTacticsLineup().Select(static card => card.PlayerData)],
        };
        teamData[1] = loader.oppTeamData!;
        ShowResultPage(loader, teamData[1], stats);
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
        ForgetKeptResult(IsResultOnStage ? MatchReportState.Waiting : MatchReportState.Booked);
        if (IsResultOnStage)
        {
            matchdayLoader!.SetPostMatchRewards(result);
            MatchdayData.instance.uiEvents.Emit(
                new SetAndShowMatchOver(MatchOverDelaySeconds, false, cMatch.instance.matchStats, MatchdayData.matchFixture!));
            return;
        }
        // Outside the match the account may have been downloaded with the reward in it, so the server is asked for the totals.
        (ZavoController.Instance.PostMatchController ??= new PostMatchController()).SetResultData(result);
        BringAccountUpToDate();
    }

    /// <summary>Without an answer about the account the user may ask again, or see the result alone.</summary>
    public async void FetchAccountAndGoOn()
    {
        isAccountBehind = true;
        var call = new GetMatchReadyData(() => isAccountBehind = false);
        call.SetupServerCall();
        await call.Running;
        if (!isAccountBehind)
            GoOn();
        else if (IsResultOnStage)
            Scenes.Active!.Add(AskAgain());

        void GoOn()
        {
            ReportState = MatchReportState.Booked;
            if (ZavoController.Instance.IsMatchScene())
                ZavoController.Instance.PostMatchScene();
        }

        Dialog AskAgain()
        {
            Action next = GoOn;
            Dialog question = null!;
            question = new Dialog(Translation.GetText("qev-something-went-wrong"))
            {
                Body =
                [
                    new Text(Translation.GetText("match-account-behind"), Look.Body with { Colour = Look.Quiet }) { MaxLines = 3 }
                ],
                Buttons =
                [
                    new Button(Translation.GetText("zavo-continue"), clicked: () => question.Close()) { Name = "GoOn" },
                    new Button(Translation.GetText("match-try-again"), ButtonKind.Main, clicked: () =>
                    {
                        next = FetchAccountAndGoOn;
                        question.Close();
                    }) { Name = "TryAgain" },
                ],
                Closed = () => next(),
            };
            return question;
        }
    }

    private async void Report(FinishedMatch match)
    {
        (isReporting, ReportState) = (true, MatchReportState.Waiting);
        try
        {
            // The server may be away for longer than a token lasts, so each attempt has its own.
            while (match.UserID == UserID && !await TryReport(match))
            {
                // Two windows that signed in before it would keep each other from booking for ever.
                await Task.Delay(pauseAfterRefusedToken);
                await SignInController.Instance.GetNewIdToken();
            }
        }
        finally
        {
            isReporting = false;
            if (match.UserID != UserID)
                SendKeptResult();
            else if (ReadKeptResult() != null)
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
        if (IsResultOnStage)
            matchdayLoader!.matchdayUI.postMatchScreen?.Get<PostMatchScreen>()?.ShowRefusal();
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

    private static FinishedMatch? ReadKeptResult()
    {
        try
        {
            return JsonConvert.DeserializeObject<FinishedMatch>(Settings.GetText(KeptResultSetting));
        }
        catch (JsonException unreadable)
        {
            Debug.LogError($"The last match's result can't be read any more, so it isn't reported: {unreadable.Message}");
            return null;
        }
    }

    private PlayerStatsData UpdatePlayerStats(PlayerData player, cPlayerStats done) =>
        PlayerStatsData.Of(done, isManOfTheMatch: IsManOfMatchOwn && player.PlayerID == manOfMatchPlayerID);

    public PlayerData? FindPlayerDataInTeams(int playerID) =>
        teamData.SelectMany(static team => team.PlayerData ?? []).FirstOrDefault(player => player?.PlayerID == playerID);
}
