using Assets.Character;
using ME.MatchdayEvent;
using VisualEngine;

namespace ME;

public partial class SeController
{
    public const string BallTemplate = "Match/Ball";

    private const string CanvasName = "OverlayCanvasMatch";

    /// <summary>The host calls it once, when it hears that the controller is there.</summary>
    public void StartSeController()
    {
        MatchData.ReadyForSeControllerStart = false;
        (PlayerObjectBridge, CutsceneBridge, EditorBridge, RunEventManager) = (new(), new(), new(), new());
        KitTextCreator = KitTextCreator.Instance;
        OnStartSeController?.Invoke();
        OnStartSeController = null;
        OnNewState += OnStateShownToUser;
        Hub.AudioHandler.Execute();
        AverageTimeTaker.ResetData();
        ValidateHub();
        (localPos, localEuler, localScale) = (Object.LocalPosition, Object.LocalEulerDegrees, Object.LocalScale);
        Application.TargetFrameRate = Hub.GetTargetFramerate();
        StoredPreferences.ReadHighlightMode(speedLevel);
        NUM_PLAYERS = 16;
        matchCanvas = Scenes.Find(CanvasName);
        matchOverlayCanvas = matchCanvas as Widget;
        fixtureInfo = MatchdayData.matchFixture!.CurrentFixture;
        SetMatchProperties();
        StoredPreferences.ReadInto(this);
        CamFacingBillboard.matchQuitting = false;
        weatherController = Scenes.Find("PitchExtras/SunRotationCorrector/Sun")?.Add(new MatchTimeOfDay());
        weatherController?.weatherEnabled = !InFastMode;
        match3DUI = Scenes.Find("Match3DUI");
        PlayerObjectBridge.GeneratePlayerModels?.Invoke();
        StartEngine();
        Log.Info(Object.Name);
        Hub.uiEvents.Emit(new ControllerReadyForUI(matchCanvas!));
        OpenQuickMatch();
        SendTactics();
        MakeBall();
        LoadEmblems();
        PlaceCutscenes();
        PrepareStadium();
        SetUpUILinks();
        StartAudio();
        ColourPlayers();
        if (InQuickMatch)
            Pages.ShowOverview?.Invoke();
        CheckToForceSettings();
        Pages.OnLoadingDone?.Invoke(true);
        Hub.events.Emit(new MatchStarted());
        started = true;
    }

    /// <summary>All of the start that the simulation depends on. A match without a scene needs nothing else.</summary>
    public void StartEngine()
    {
        fixtureInfo ??= MatchdayData.matchFixture?.CurrentFixture;
        homeAway = Hub.isHomeTeam ? TeamID.HOME : TeamID.AWAY;
        seTacticInfo = Hub.g_tacticinfo;
        playerInputEnergy = new Vorn_PlayerEnergy();
        quon = new cSoccerEngine(seed, this);
        match.EnableMarking = true;
        ballRot = Quaternion.Identity;
        TouchesMoniter.Instance.Cleanup();
        MatchEventManager.OnMatchStart();
    }

    public void SetMatchProperties()
    {
        MatchdayFixture fixture = MatchdayData.matchFixture!;
        fixtureKitHelper = new KitData();
        fixtureKitHelper.PopulateWithVornData(
            fixture.homeTeam.primaryColour, fixture.homeTeam.secondaryColour,
            fixture.awayTeam.primaryColour, fixture.awayTeam.secondaryColour);
        PlayerModelGenerator.instance?.kitHelper = fixtureKitHelper;
        seTacticInfo = Hub.g_tacticinfo;
        IsHome = Hub.isHomeTeam;
    }

    public SceneObject? GetOppositionGoalTransform(TeamID side, bool far) =>
        Scenes.Find($"PitchExtras/Goal{(side == TeamID.HOME != swappedEnds ? 2 : 1)}{(far ? "Far" : "")}");

    public void CheckToForceSettings()
    {
        MatchCameraController.instance?.SetTVCameraBehaviour(CameraBehaviour.STATIC, null, true);
        (speedLevel, currentMatchView, currentHighlightView) = (0, MatchViewType.View_3D, 1);
    }

    public void SetUpUILinks()
    {
        foreach (cPlayer player in Squads)
            Pages.LinkPlayerMarkers?.Invoke(player);
    }

    public void InitMatchCamerasPostSceneLoad(CameraMode cameraMode)
    {
        MatchCameraController.instance!.SetCamerasActive(true);
        MatchCameraController.instance.AwakenCameras(cameraMode);
        OnStartSeControllerDone?.Invoke();
        Scenes.Find("SceneManager/CameraAnchor/GameCamera")?.Get<Camera>()?.Enabled = false;
        debugMatch = new cDebugMatch();
    }

    public void HideLoadingSpinner()
    {
        matchCanvas?.Find<Widget>("LoadSpinner")?.Opacity = 0;
        loadingSpinnerHidden = true;
    }

    public void SetTopPanel() => topPanel = matchCanvas?.Find("MatchOverlay/MatchDayTopPanel");

    public void CreatePlayerVisuals(int homeClubId, int awayClubId) => PlayerObjectBridge.GeneratePlayerModels?.Invoke();

    public void InitialiseData() { }

    public void initMatch(FixtureInformation fixture) { }

    public void InitCurrentMatchesData() { }

    /// <summary>Both sides with their benches, home first.</summary>
    private IEnumerable<cPlayer> Squads => match.teams.SelectMany(static team => team.playerCache.Values);

    private static void ValidateHub()
    {
        try
        {
            Hub.Validate();
        }
        catch (MatchdayNotValidException invalid)
        {
            Hub.events.Emit(new MatchdayDataInvalid(invalid.Message));
            Debug.LogError(invalid.Message);
        }
    }

    private void OpenQuickMatch()
    {
        if (InQuickMatch)
        {
            quickMatchScreenExists = true;
            Pages.OnLoadingDone?.Invoke(true);
            Pages.ShowOverview?.Invoke();
        }
        if (speedLevel != StoredPreferences.QuickSpeedLevel)
            return;
        Hub.events.Emit(new ChangeView(MatchView.Pitch, false));
        MatchCameraController.instance?.SetCameraBehaviour(CameraTypes.QUICK_MATCH, CameraBehaviour.STATIC, null, true);
    }

    private void SendTactics()
    {
        homeTactics = match.getTeamTactics(TeamID.HOME, true);
        awayTactics = match.getTeamTactics(TeamID.AWAY, true);
        (fixtureInfo!.Data.home.inst, fixtureInfo.Data.away.inst) = (homeTactics.inst, awayTactics.inst);
        Hub.events.Emit(new TacticsInitialise(YourTactics!, match.matchStats.teams[homeAway].playerStats));
        if (Hub.IsRunningStandalone())
            match.setTeamTactics(YourTactics!, homeAway);
    }

    private void LoadEmblems()
    {
        homeSponsor = awaySponsor = defaultSponsor;
        if (Hub.GetUserTeam() is { sponsorID: >= 1 } user)
            (homeAway == TeamID.HOME ? ref homeSponsor : ref awaySponsor) = Resources.Load<Picture>(user.sponsorLogoFile);
        (homeBadge, awayBadge, leagueBadge) = (BadgeOf(fixtureInfo!.Data.home), BadgeOf(fixtureInfo.Data.away), NewBadge());
    }

    private Picture? BadgeOf(FixtureInformation.TeamData club) =>
        club.logoFilename is { } name && Resources.Has(name) ? Resources.Load<Picture>(name) : NewBadge();

    private PixelPicture? NewBadge() =>
        defaultBadge == null ? null : new PixelPicture(defaultBadge.Width, defaultBadge.Height, [.. defaultBadge.Pixels]);

    private void PlaceCutscenes()
    {
        bool isModular = MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.MODULAR_CUTSCENES);
        string template = isModular ? "Cutscenes/CutscenesController" : "Cutscenes/Cutscenes";
        Resources.Instantiate(template, Object.Root)?.Name = "Cutscenes";
    }

    private void PrepareStadium()
    {
        MatchdayFixture fixture = MatchdayData.matchFixture!;
        MatchStadiumDelegates.LoadCrowdMaterials?.Invoke();
        MatchStadiumDelegates.SetCrowdCapacity?.Invoke(fixture.stadiumCapacity, fixture.stadiumAttendance);
        MatchLighting.instance?.CreateStadiumReflections();
        MatchBillboardController.instance?.SetupBillboards();
        Crowds.FlagPlacementController.Instance?.DressStands();
        (homeStaticGoalNetting, homeDynamicGoalNetting) = HangNets(GetOppositionGoalTransform(TeamID.AWAY, false));
        (awayStaticGoalNetting, awayDynamicGoalNetting) = HangNets(GetOppositionGoalTransform(TeamID.HOME, false));
    }

    private void StartAudio()
    {
        Hub.AudioHandler.Execute();
        matchAudio = Scenes.Find("MatchAudio")?.Get<MatchAudio>();
        matchAudio?.RegisterSeController(this, quon!);
        matchAudio?.soundEnabled = Settings.GetInt("SFX") == 0;
    }

    private void ColourPlayers()
    {
        // A keeper is found on the map by the colour that he wears.
        var worn = new Assets.Character.FixtureKits(fixtureInfo!);
        (fixtureKitHelper.homeKeeper, fixtureKitHelper.awayKeeper) = (worn.HomeKeeper, worn.AwayKeeper);
        foreach (cPlayer player in Squads)
        {
            bool isHomeSide = player.team.homeAway == TeamID.HOME;
            Colour colour = player.teamPos == 1
                ? isHomeSide ? fixtureKitHelper.homeKeeper : fixtureKitHelper.awayKeeper
                : isHomeSide ? fixtureKitHelper.homeColour1 : fixtureKitHelper.awayColour1;
            Pages.SetupMinimapPlayer?.Invoke(player, colour);
            PlayerVisualStore.GetPlayerVisuals(player.Id)?.playerCircle?.Set2DColour(colour);
        }
    }
}
