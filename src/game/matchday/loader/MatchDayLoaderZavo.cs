using ME.MatchdayEvent;

namespace Zavo;

/// <summary>
/// Stands between the game and one match: it fills the hub, loads the scene, dresses the sides and starts them.
/// </summary>
public partial class MatchDayLoaderZavo : MatchDayLoaderBase
{
    private const float CoverSeconds = 1.5f, BarSeconds = 0.05f, SettleSeconds = 0.1f;

    protected readonly MatchCosmeticContainer cosmeticContainer = new();
    private Dictionary<int, int> playerDataIDs = [];

    /// <summary>After <see cref="MatchStatics.Reset"/>: it takes the hub's buses as they are now.</summary>
    public MatchDayLoaderZavo(float minutes = OfflineMatchLoader.UsualMinutes)
    {
        MatchdayFeatures.Instance.AddFeatures(
        [
            MatchdayFeature.Minimap, MatchdayFeature.OverviewStats, MatchdayFeature.Stats, MatchdayFeature.Ratings,
            MatchdayFeature.HomeKitsOnly, MatchdayFeature.Commentery, MatchdayFeature.Settings,
        ]);
        SeController.OnStartSeController = LoadMatchSceneObjects;
        SeController.OnStartSeControllerDone = OnCamerasSetUp;
        MatchAnswers.Give(minutes);
        FillSlots();
        SeController.OnStartSeController += static () => MatchStadiumDelegates.GenerateStadium!(0, 0, false);
        StadiumSlots.Fill();
    }

    public MatchdayUIZavo matchdayUI { get; } = new();

    public TeamData? oppTeamData { get; private set; }

    protected static SeController Scene => SeController.instance;

    protected static ZavoAccount Account => ZavoController.Zavoaccount;

    protected static MatchdayFixture Fixture => MatchdayData.matchFixture!;

    public void SetOppTeamData(TeamData opponent) => matchdayUI.SetOppTeamData(oppTeamData = opponent);

    public virtual void LoadMatchdayData(FixtureInformation fixtureInfo, DateTime fixtureTime, int fixtureSeed,
        FixtureInformation.TeamData homeTeam, FixtureInformation.TeamData awayTeam)
    {
        string division = Translation.WithNumber("zavo-division", Account.DivisionNumberNormalised);
        matchdayData.SetFixture(MatchdayFixtureFactory(fixtureInfo, fixtureTime, fixtureSeed, division));
        matchdayData.SetHomeTeam(homeTeam);
        matchdayData.SetAwayTeam(awayTeam);
        matchdayData.userUID = CustomerDataController.Instance.GetCurUserID();
        matchdayData.SetIsHomeTeam(homeTeam.uid == matchdayData.userUID);
        Fixture.homeTeam.stadium.SetPieces(StadiumPiecesFactory(Account.Stadium.StadiumPieces));
    }

    public override void LoadMatchScene()
    {
        if (IsMatchScene())
            return;
        Validate();
        MatchLoadingScreen.Show(oppTeamData).StartRoutine(Load());
    }

    /// <summary>The controls, which the controller asks for when it starts.</summary>
    public override void LoadMatchSceneObjects()
    {
        AssignSpecialAbilityDelegates(matchdayData);
        MatchControls.Create(Scene.Object.Root);
        SpecialAbilityController.AddTo(AnalogInputController.Instance!.Object.FindAnywhere("SpecialAbilities")!).InitController();
    }

    public override void CreateStadiumObjects() => StadiumSlots.CreateObjects();

    public override void OnControllerInitialised(SoccerEngineEvents.ControllerInitialised e)
    {
        CreateStadiumObjects();
        cosmeticContainer.Register(Fixture.CurrentFixture!);
        e.controller.StartRoutine(Start(DressTeams()));

        IEnumerable<Wait> Start(Task dressing)
        {
            yield return Wait.Completed(dressing);
            if (dressing.Exception?.InnerException is { } failure)
                Debug.LogError($"The sides could not be dressed in their clubs' kits: {failure}");
            base.OnControllerInitialised(e);
        }
    }

    public override void OnControllerReadyForUI(ControllerReadyForUI e)
    {
        base.OnControllerReadyForUI(e);
        var canvas = (Widget)e.matchCanvas;
        if (oppTeamData == null)
            canvas.AddChild(new VelderSpace.ViewerLayer());
        InputTimerUI.SetColors(
            MatchdayHelpers.HexToColour(Fixture.homeTeam.primaryColour),
            MatchdayHelpers.HexToColour(Fixture.awayTeam.primaryColour));
        matchdayUI.Load(canvas);
        if (DeveloperTools.AreOn)
            DeveloperTools.AddTo(canvas);
        MatchdayUIBase.matchOverlayObject!.Leave = AskToLeave;
        canvas.Back = GoBack;
        events.AddListener<ShowSubIcon>(OnShowSubIcon);
        ApplicationEventHandler.PauseMatch = PauseWhileAway;
        PageSlots.Instance.MatchQuitting += static () => ApplicationEventHandler.PauseMatch = null;
        events.Emit(new ChangeView(MatchView.Pitch, false));
        uiEvents.Emit(new UIInitialised());
    }

    public void SetPlayerIDs()
    {
        playerDataIDs = new() { [0] = 1 };
        foreach (Player card in Account.GetTacticsLineup())
            playerDataIDs.TryAdd(card.PlayerID, card.PlayerDataID);
        foreach (PlayerData record in Opponents)
            playerDataIDs.TryAdd(record.PlayerID, record.PlayerDataID);
        matchdayData.SetPlayerDataIDs(playerDataIDs);
    }

    /// <summary>A routine: from the scene's first piece to the first picture, all behind the loading screen.</summary>
    internal static IEnumerable<Wait> WarmUp(MatchSceneBuilder builder)
    {
        MatchLoadingController screen = MatchLoadingController.Instance!;
        while (builder.Progress < 1)
        {
            screen.SetLoadingBar(builder.Progress);
            yield return Wait.NextFrame;
        }
        screen.SetLoadingText(Translation.GetText("qev-players-warming-up"));
        float progress = 0;
        for (; !Scene.started; progress += 0.05f)
        {
            screen.SetLoadingBar(MathF.Min(progress, 1));
            yield return Wait.Seconds(BarSeconds);
        }
        // The cameras first, or the line-up would begin while their first picture is still being prepared.
        Scene.InitMatchCamerasPostSceneLoad(CameraMode.Vorn);
        CameraOptionsButton.SelectStoredMode();
        while (progress < 1 || Camera.Main?.IsReady == false)
        {
            if (progress <= (Camera.Main?.Readiness ?? 1))
                progress += 0.1f;
            screen.SetLoadingBar(MathF.Min(progress, 1));
            yield return Wait.Seconds(BarSeconds);
        }
        Application.GiveBackMemory?.Invoke();
        Scene.MatchLoadersComplete = true;
        yield return Wait.RealSeconds(SettleSeconds);
        screen.HideLoadingScreen();
    }

    protected static MatchdayFixture MatchdayFixtureFactory(FixtureInformation fixtureInfo, DateTime time,
        int seed, string competition)
    {
        var fixture = new MatchdayFixture();
        fixture.SetFixtureInfo(fixtureInfo);
        fixture.SetRandomSeed(seed);
        fixture.SetTime(time);
        fixture.SetStadium(Account.Stadium.Name, Account.Stadium.Capacity, Account.Stadium.Capacity);
        fixture.SetCompetition(0, competition, 0, "", 0, false, 0);
        return fixture;
    }

    protected static MatchdayStadiumPiece[] StadiumPiecesFactory(IEnumerable<StadiumPiece> pieces) =>
    [
        .. pieces.Select(
            static piece => new MatchdayStadiumPiece((MatchdayStadiumPos)piece.PieceLocation, piece.PieceLevel, false)
        {
            underConstruction = piece.UnderConstruction(),
        }),
    ];

    protected static void Dress(MatchdayTeam team, string name, Kit kit, int badgeID, int bannerID)
    {
        team.Populate(name, name, name, "");
        team.kit.SetHomeKits(kit.HomePrimaryColour, kit.HomeSecondaryColour);
        team.kit.SetAwayKits(kit.HomePrimaryColour, kit.HomeSecondaryColour);
        team.kit.SetHomeKitStyle(kit.HomeKitStyle);
        team.kit.SetAwayKitStyle(kit.HomeKitStyle);
        team.kit.SetKitID(kit.HomeID);
        team.SetTeamColours(kit.HomePrimaryColour, kit.HomeSecondaryColour, kit.HomeTertiaryColour);
        (team.badgeID, team.bannerID) = (badgeID, bannerID);
    }

    protected virtual async Task DressTeams()
    {
        Club club = Account.Club;
        int user = matchdayData.GetUserTeamID();
        Dress(matchdayData.GetTeamByID(user), ClubNames.Shown(club), ChooseKit(club), club.BadgeID, club.BannerID);
        TeamData opponent = oppTeamData!;
        Dress(matchdayData.GetTeamByID(1 - user), opponent.Name ?? "", KitOf(opponent), opponent.Badge?.ID ?? 0,
            opponent.Banner?.ID ?? 0);
        await cosmeticContainer.Load(Fixture);
        SetPlayerIDs();
    }

    /// <summary>What the user's side wears.</summary>
    protected virtual Kit ChooseKit(Club club)
    {
        club.Kit.UpdateKit(club.Kit.HomeID);
        return club.Kit;
    }

    private static IEnumerable<Wait> Load()
    {
        yield return Wait.RealSeconds(CoverSeconds);
        SceneLoad load = Scenes.Load(MatchdayConstants.MATCH_SCENE)!;
        yield return Wait.Until(() => load.IsDone);
        foreach (Wait wait in WarmUp(load.Scene!.Root.GetInChildren<MatchSceneBuilder>()!))
            yield return wait;
    }

    /// <summary>Of a kit that this machine doesn't know, the colours that came with the club are worn.</summary>
    private static Kit KitOf(TeamData team)
    {
        TeamKitData sent = team.Kit ??= new TeamKitData();
        var kit = new Kit { HomeID = sent.id };
        if (StaticData.GetCosmeticKitDataByID(sent.id)?.MetaData is { } look)
        {
            (sent.PrimaryColour, sent.SecondaryColour) = (look.shirtColour, look.SecondColour);
            (sent.TertiaryColour, kit.HomeKitStyle) = (look.socksColour, look.style);
        }
        else
            Debug.LogError($"Kit {sent.id} of {team.Name} is unknown, so plain colours are worn.");
        kit.HomePrimaryColour = sent.PrimaryColour ?? kit.HomePrimaryColour;
        kit.HomeSecondaryColour = sent.SecondaryColour ?? kit.HomeSecondaryColour;
        kit.HomeTertiaryColour = sent.TertiaryColour ?? kit.HomeTertiaryColour;
        return kit;
    }

    private static void OnCamerasSetUp()
    {
        Scene.ballVisual.GetOrAdd<BallMaterialSelector>();
        VornReplayCameraController.Instance?.Stop();
        VornCameraController2.SnapAllCamerasToFieldCenter();
    }

    /// <summary>
    /// Out of the pause, as out of any page; only from play itself it leads out of the match. A gamepad's way back is its shot
    /// too, which many press once more while a goal is celebrated, and its Back changes the view.
    /// </summary>
    private void GoBack()
    {
        if (Input.WasPressed(PadButton.Back))
            return;
        if (Scene.tacticsOpen)
            events.Emit(new TacticsClose(false, false, false));
        else if (Scene.matchPaused)
            MatchOverlayLayout.PauseOrResume();
        else if (!InterfaceHost.UsesPad)
            AskToLeave();
    }

    private static void PauseWhileAway() => Scene.StartRoutine(AskForPauseWhileAway());

    /// <summary>
    /// Again and again, for a staged scene or a replay allows no pause, and play would go on after it. The user goes on
    /// himself once he is back.
    /// </summary>
    private static IEnumerable<Wait> AskForPauseWhileAway()
    {
        while (ApplicationEventHandler.Instance.isPaused && Scene is { matchPaused: false, matchFullTimeOutroStarted: false })
        {
            if (!Scene.matchPausing)
                Scene.StartRoutine(Scene.PauseGame());
            yield return Wait.NextFrame;
        }
    }
}
