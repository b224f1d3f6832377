/*
 * Keeps the one shared MatchdayData, which links the host with the running match. The host calls
 * Reset, registers its slots, then SetFixture, then SetHomeTeam and SetAwayTeam, which write the
 * raw team into the fixture and fill the view built on it. Validate checks that chain and throws
 * at the first gap. Getters such as GetUserTactics read the static matchFixture without a null
 * test, so they need a fixture first. The Trigger methods raise static events, which are separate
 * from the two buses in events and uiEvents.
 */
namespace ME.Data;

/// <summary>
/// Where the game around the match and the match itself meet: the fixture, the flags, two event buses and the slots.
/// </summary>
public sealed partial class MatchdayData
{
    public delegate void EventMatch();

    public delegate void TacticsEventMatch();

    public delegate void EventMatchCompleted(MatchdayFixture matchdayFixture, cMatchStats matchStats, int teamRatingDiff);

    public delegate void InvalidDataEventMatch(string errorMessage);

    /// <summary>
    /// Static initialisers run in the order they are written, so the constructor runs before
    /// UsePlayerData gets its value. Do not read such a field from the constructor or from Reset.
    /// </summary>
    private static readonly MatchdayData _instance = new();

    public static MatchdayData instance => _instance;

    public static bool UsePlayerData = true;
    /// <summary>
    /// The static events are not cleared by Reset. A subscriber stays attached, and is kept alive,
    /// until it removes itself with -=.
    /// </summary>
    public static event EventMatch? OnInstantMatchInitialised;
    public static event EventMatch? OnMatchStarted;
    public static event EventMatch? OnMatchPaused;
    public static event EventMatch? OnMatchResumed;
    public static event EventMatchCompleted? OnMatchCompleted;
    public static event TacticsEventMatch? OnTacticsOpen;
    public static event EventMatch? OnTacticsClose;
    public static event InvalidDataEventMatch? OnMatchdayDataInvalid;
    /// <summary>
    /// Static although most of the state around it belongs to the instance; ResetData sets it to
    /// null.
    /// </summary>
    public static MatchdayFixture? matchFixture;

    public MatchView currentView = MatchView.Pitch;
    public MatchView lastView = MatchView.Pitch;
    public MatchRunMode runMode;
    public bool skipMatch;
    public int matchAdvertType;
    public int matchAdvertLength = 30;
    public int matchAdsToRequest = 3;
    public string[] selfHostedAdvertURLs = [];
    public int percentageOfMatchesToShowOurAds;
    public Dictionary<int, int>? PlayerDataIDs;
    public bool DEBUG_TOOLS_PROCESSING_MATCH_ENGINE;
    public bool hasCustomFixture = true;
    public bool debugFast2DPitchEngine;
    public string userUID = "";
    public bool isHomeTeam = true;
    public bool isSpectator;
    public bool isMultiplayerMatch;
    public bool isTutorialMatch;
    public bool multiplayerMatchReady;
    public TacticInfo g_tacticinfo = new();
    public TacticAction g_tacticaction = new();
    public MatchdayEventManager events = new();
    public MatchdayEventManager uiEvents = new();

    private MatchdayData()
    {
        Reset();
        Log.Info("Loading: new matchday data");
    }

    /// <summary>
    /// Replaces both buses and empties the slots, so listeners and host functions have to be
    /// registered again afterwards. Run mode, views and advert settings keep their values.
    /// </summary>
    public void Reset()
    {
        events = new MatchdayEventManager();
        uiEvents = new MatchdayEventManager();
        CleanupDelegates();
        ResetData();
        Log.Info("Reset: reset matchday data");
    }

    /// <summary>
    /// Clears the data of one match but leaves buses and slots alone, so registered functions
    /// survive it. The user is the home side again until SetIsHomeTeam says otherwise.
    /// </summary>
    public void ResetData()
    {
        Log.Info("MatchdayData.ResetData()");
        isHomeTeam = true;
        isSpectator = false;
        userUID = "";
        SetMultiplayerMatchReady(false);
        SetIsTutorialMatch(false);
        matchFixture = null;
    }

    /// <summary>
    /// Empties the existing UI bus and does not replace it, so code that holds the bus can go on
    /// using it. The events bus keeps its listeners.
    /// </summary>
    public void ResetUIEvents() => uiEvents.RemoveAllListeners();

    public void SetFixture(MatchdayFixture fixture) => matchFixture = fixture;

    /// <summary>
    /// Needs a fixture whose CurrentFixture and Data are set; otherwise it logs an error, changes
    /// nothing and returns null. The result is the fixture's own view of the team after filling.
    /// </summary>
    public MatchdayTeam? SetHomeTeam(FixtureInformation.TeamData homeTeam)
    {
        if (matchFixture?.CurrentFixture?.Data == null)
        {
            Log.Error("MatchdayData::SetHomeTeam() No SeFixture. Ensure SetFixture() has been called first.");
            return null;
        }
        matchFixture.CurrentFixture.Data.home = homeTeam;
        return FillTeam(matchFixture.homeTeam, homeTeam, "home");
    }

    public MatchdayTeam? SetAwayTeam(FixtureInformation.TeamData awayTeam)
    {
        if (matchFixture?.CurrentFixture?.Data == null)
        {
            Log.Error("MatchdayData::SetAwayTeam() No SeFixture. Ensure SetFixture() has been called first.");
            return null;
        }
        matchFixture.CurrentFixture.Data.away = awayTeam;
        return FillTeam(matchFixture.awayTeam, awayTeam, "away");
    }

    /// <summary>
    /// Fills the view from the raw team and logs the takers in the order right, left, penalty.
    /// Takers 7, 11 and 9 of the home side give "Free Kick: home taker 7|11|9".
    /// </summary>
    private static MatchdayTeam FillTeam(MatchdayTeam view, FixtureInformation.TeamData team, string side)
    {
        MatchdayTeamFactory.Fill(view, team);
        cTactics.Instructions inst = team.inst;
        Log.Info(
            $"Free Kick: {side} taker {inst.deadballtakerright.value}|{inst.deadballtakerleft.value}|{inst.penaltytaker.value}");
        return view;
    }

    /// <summary>
    /// The ! marks only silence the compiler: without a fixture this throws a
    /// NullReferenceException.
    /// </summary>
    public FixtureInformation.FixtureData GetFixtureInfoData() => matchFixture!.CurrentFixture!.Data;

    /// <summary>
    /// Takes a side, not a club number: 0 is home and any other value gives the away team.
    /// </summary>
    public MatchdayTeam GetTeamByID(int teamID) => teamID == 0 ? matchFixture!.homeTeam : matchFixture!.awayTeam;

    public FixtureInformation.TeamData GetUserTeam() => isHomeTeam ? GetFixtureInfoData().home : GetFixtureInfoData().away;

    public int GetUserTeamID() => isHomeTeam ? 0 : 1;

    public MatchdayTactics GetUserTactics() => GetTeamByID(GetUserTeamID()).tactics;

    /// <summary>
    /// Taking the side from 1 swaps it: a home user has side 0, and 1 - 0 = 1 gives the away team.
    /// </summary>
    public MatchdayTactics GetOtherUserTactics() => GetTeamByID(1 - GetUserTeamID()).tactics;

    /// <summary>
    /// Searches the home team first, so it wins if both sides hold the same id. Null means that
    /// neither side has the player.
    /// </summary>
    public MatchdayPlayer? GetPlayerByID(int playerID) =>
        matchFixture!.homeTeam.players.Find(player => player.PlayerID == playerID)
        ?? matchFixture.awayTeam.players.Find(player => player.PlayerID == playerID);

    /// <summary>
    /// Does nothing, and logs nothing, while there is no fixture data; call it after SetFixture.
    /// </summary>
    public void SetInternationalMode(bool isInternational)
    {
        if (matchFixture?.CurrentFixture?.Data is { } data)
            data.isInternationalMode = isInternational;
    }

    /// <summary>
    /// Compares whole hours: 19:45 has hour 19 and is not a night match, 20:00 is.
    /// </summary>
    public bool IsNightMatch() => matchFixture!.time.Hour > 19;

    public void SetIsHomeTeam(bool value) => isHomeTeam = value;

    public void SetIsSpectator(bool value) => isSpectator = value;

    public void SetIsMultiplayerMatch(bool value) => isMultiplayerMatch = value;

    public void SetMatchRunMode(MatchRunMode mode) => runMode = mode;

    public void SetPlayerDataIDs(Dictionary<int, int>? ids) => PlayerDataIDs = ids;

    public void SetIsTutorialMatch(bool value)
    {
        Log.Info($"MatchdayData.SetIsTutorialMatch {value}");
        isTutorialMatch = value;
    }

    public void SetMultiplayerMatchReady(bool value)
    {
        Log.Info($"MatchdayData.SetMultiplayerMatchReady {value}");
        multiplayerMatchReady = value;
    }

    public bool IsRunningStandalone() => runMode == MatchRunMode.Standalone;

    /// <summary>
    /// Registers first and sets the flag afterwards, so SetOnUpdateVal is not on before there is a
    /// function to call.
    /// </summary>
    public void SetOnUpdate(DelegateHandlerIn<float>.Delegate update)
    {
        OnUpdate.Register(update);
        SetOnUpdateVal = true;
    }

    public void SetupKitTextureDelegates() { }

    public void GetTeamSponsorQuon(DelegateStructs.PlayerMaterialAssignment assignment) { }

    public void GetTeamLogoQuon(DelegateStructs.PlayerMaterialAssignment assignment) { }

    public void TriggerInstantMatchInitialised() => OnInstantMatchInitialised?.Invoke();

    public void TriggerMatchStarted() => OnMatchStarted?.Invoke();

    public void TriggerMatchPaused() => OnMatchPaused?.Invoke();

    public void TriggerMatchResumed() => OnMatchResumed?.Invoke();

    public void TriggerTacticsOpen() => OnTacticsOpen?.Invoke();

    public void TriggerTacticsClose() => OnTacticsClose?.Invoke();

    public void TriggerMatchCompleted(MatchdayFixture fixture, cMatchStats stats, int teamRatingDiff) =>
        OnMatchCompleted?.Invoke(fixture, stats, teamRatingDiff);

    public void TriggerMatchdayDataInvalid(string errorMessage) => OnMatchdayDataInvalid?.Invoke(errorMessage);

    /// <summary>Throws <see cref="MatchdayNotValidException"/> with the first thing that is missing.</summary>
    public void Validate()
    {
        const string loader = "Check this is being set by MatchdayDataLoader.";
        // The order matters: each check makes sure of the object that the next line reads through.
        // A check moved up would fail with a NullReferenceException instead of the message that
        // names the gap.
        Require(matchFixture, $"Match 'fixture' is missing. {loader}");
        Require(matchFixture!.CurrentFixture, $"Match 'SeFixtureInfo' is missing. {loader}");
        Require(matchFixture.CurrentFixture!.Data, $"Match 'SeFixtureInfoData' inside 'SeFixtureInfo' is missing. {loader}");
        Require(matchFixture.CurrentFixture.Data.home, $"Match 'homeTeam' is missing from 'SeFixture'. {loader}");
        Require(matchFixture.CurrentFixture.Data.away, $"Match 'awayTeam' is missing from 'SeFixture'. {loader}");
        RequireValid(matchFixture.homeTeam, "homeTeam");
        RequireValid(matchFixture.awayTeam, "awayTeam");
        Log.Info("MatchdayData Validator - Validaton passed.");
    }

    /// <summary>
    /// The exception adds its own prefix, so the full text begins "MatchdayData is invalid:
    /// MatchdayNotValidException - Match".
    /// </summary>
    private static void Require(object? value, string problem)
    {
        if (value == null)
            throw new MatchdayNotValidException($"MatchdayNotValidException - {problem}");
    }

    /// <summary>
    /// Leaves the check to the team itself and reads ErrorMessage only after Validate has returned
    /// false.
    /// </summary>
    private static void RequireValid(MatchdayTeam team, string name)
    {
        if (team.Validate() == false)
            throw new MatchdayNotValidException(
                $"MatchdayNotValidException - Match '{name}' data is invalid. {team.ErrorMessage}");
    }
}
