using ME.MatchdayEvent;

namespace Zavo;

/// <summary>For developers: one match of the user's club without the menus before it, with tactics switched on.</summary>
public sealed class MatchZavoStandalone : Component
{
    private MatchDayLoaderZavoStandalone matchdayLoader = null!;
    private MatchdayEventManager events = null!;
    private TeamData[] teamData = [];

    private static string UserID => CustomerDataController.Instance.GetCurUserID();

    public static void Run() => Scenes.Persistent.Add(new SceneObject(nameof(MatchZavoStandalone))).Add<MatchZavoStandalone>();

    protected override void OnStart()
    {
        MatchStatics.Reset();
        events = MatchdayData.instance.events;
        events.AddListener<SetAndShowMatchOver>(OnShowMatchOverDialog);
        LoadMatchdayData();
    }

    protected override void OnDestroyed() => events?.RemoveListener<SetAndShowMatchOver>(OnShowMatchOverDialog);

    private async void LoadMatchdayData()
    {
        // The sides come first, so that a server that has none leaves the user in the menus.
        teamData = await ServerSide.InitializeOfflineMatch();
        if (!IsAlive)
            return;
        MatchdayConstants.LIVE_SCORES_ENABLED = false;
        var fixture = new FixtureInformation();
        MatchdaySetup.PopulateFixture(fixture, teamData[0], teamData[1], TeamID.HOME, isBotMatch: true);
        fixture.Data.seed = 0;

        matchdayLoader = new MatchDayLoaderZavoStandalone(OfflineMatchLoader.instance.Minutes);
        matchdayLoader.LoadMatchdayData(fixture, DateTime.Now, 0, fixture.Data.home, fixture.Data.away);
        matchdayLoader.SetOppTeamData(teamData[1]);
        MatchdayData.instance.SetMultiplayerMatchReady(true);
        // Completed or left, the runner goes with its match.
        PageSlots.Instance.MatchQuitting += Object.Destroy;
        ResourceController.LeaveMenus();
        matchdayLoader.RegisterMatchdayEvents();
        matchdayLoader.LoadMatchScene();
    }

    /// <summary>The match is closed once the server has answered, whatever it says. Nothing is tried again.</summary>
    private async void OnShowMatchOverDialog(SetAndShowMatchOver over)
    {
        try
        {
            await CallPostMatch(over);
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
        }
        if (IsAlive)
            MatchdayData.instance.uiEvents.Emit(over);
    }

    private Task<bool> CallPostMatch(SetAndShowMatchOver over)
    {
        int bestID =
            MatchdayHelpers.CalculateMOTD(MatchdayHelpers.ProcessMatchStats(over.fixture.CurrentFixture!, over.matchStats));
        PlayerData best = OfflineMatchLoader.instance.FindPlayerDataInTeams(bestID) ?? new PlayerData();
        var body = new OrderedDictionary<string, object?>
        {
            ["homeData"] = new
            {
                uid = UserID, name = teamData[0].Name, goals = over.matchStats.teams[TeamID.HOME].score,
                players = teamData[0].PlayerData!.ToDictionary(static player => player!.PlayerID,
                    static _ => new PlayerStatsData()),
                ratings = PlayerStatsData.RatingsOf(teamData[0].PlayerData!, over.matchStats.teams[TeamID.HOME]),
            },
            ["awayData"] = new { goals = over.matchStats.teams[TeamID.AWAY].score, name = teamData[1].Name },
            ["isBot"] = true,
            ["seed"] = 0,
        };
        var headers = new Dictionary<string, string> { ["Authorization"] = "Bearer " + MatchKey.SignToken(UserID, awayUID: "") };
        return new AjaxRequest()
            .PostAsyncServerZavo(headers, body, AjaxRequest.DataTitles.fleetEndMatch, (reply, _) => Book(reply),
            static failure => Debug.LogError($"The result was not booked: {failure}"));

        object Book(JObject reply)
        {
            matchdayLoader.SetPostMatchResultData(teamData[1], over.matchStats, over.fixture);
            ResultData result = ZavoController.Zavoaccount.lastResultData = MatchEndServerCall.Apply(reply, best);
            matchdayLoader.SetPostMatchRewards(result);
            matchdayLoader.matchdayUI.SetPostMatchMom(best);
            return reply;
        }
    }
}
