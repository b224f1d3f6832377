/*
 * Plays a staged scene with the figures of a finished match. Build puts the stadium and the stage
 * into the scene and attaches the cutscene; Init then takes the match data, finds the stage's
 * objects, prepares the ground behind a cover, dresses the figures and starts the director.
 * Subclasses cast the figures by overriding AssignPlayerModels with calls to Dress, and may extend
 * InitReferences and OnAnimationPlay. A skip merely stops the director, whose Stopped event leads
 * to OnAnimationEnd and so out of the result.
 */
namespace Zavo;

/// <summary>A scene of its own after a season's last match, played by the men of that match.</summary>
public class PostMatchCutscene : Component
{
    protected const int Eleven = CutsceneBase.NumberOfPlayers;

    private const string StageResource = "Cutscenes/";
    private const float SecondsBeforeSpinner = 0.5f;

    protected SceneObject[] winningPlayers = [], losingPlayers = [], winningBench = [], losingBench = [];
    protected SequenceDirector director = null!;
    private List<ME.Data.PlayerData> homePlayerData = [], awayPlayerData = [];
    private readonly MatchCosmeticContainer cosmetics = new();
    private SceneObject mainCamera = null!;
    private Widget overlay = null!;
    private Button skipAnimationBtn = null!;

    public MatchdayFixture fixtureInformation { get; private set; } = null!;

    /// <summary>A match on a host may have been played away.</summary>
    protected TeamID UserSide =>
        fixtureInformation.CurrentFixture!.Data.away.uid == CustomerDataController.Instance.GetCurUserID()
            ? TeamID.AWAY
            : TeamID.HOME;

    protected TeamID OpponentsSide => cSoccerEngine.otherTeam(UserSide);

    public static void Build(Scene scene, string stage, PostMatchCutscene cutscene)
    {
        MatchStatics.Reset();
        foreach (string piece in (string[])["Stadium", "PitchExtras", "CharacterTools"])
            Resources.Instantiate(piece, scene.Root)!.Name = piece;
        Resources.Instantiate(StageResource + stage, scene.Root)!.Add(cutscene);
    }

    /// <summary>
    /// As async void it cannot be awaited, and it may return to its caller before the stage is
    /// dressed.
    /// </summary>
    public async void Init(PostMatchCutsceneData data)
    {
        fixtureInformation = data.FixtureInfo;
        InitReferences();
        // Covers the unfinished stage. The spinner starts invisible and fades in after half a
        // second, so a quick preparation shows none.
        Widget cover = overlay.AddChild(new Ground { Content = [new Spinner { Opacity = 0 }.As(out Spinner waiting)] });
        Tween.Delay(waiting, SecondsBeforeSpinner, () => waiting.FadeTo(1, Look.Calm));
        await PrepareGround();
        // The scene may have gone during the wait, and its objects must not be touched then.
        if (!IsAlive)
            return;
        // Read only now, because PrepareGround may have put another fixture in place. The first
        // entry of each club is left out, so index 0 of these lists is the club's second entry.
        FixtureInformation.FixtureData sides = fixtureInformation.CurrentFixture!.Data;
        (homePlayerData, awayPlayerData) = ([.. sides.home.players.Skip(1)], [.. sides.away.players.Skip(1)]);
        AssignPlayerModels();
        // Poses the dressed figures at the director's current time while the cover still hides
        // them.
        director.Evaluate();
        StartRoutine(Play());

        IEnumerable<Wait> Play()
        {
            // Playing before the camera is ready or while the window lacks focus would lose the
            // start of the scene, so both are awaited and the cover fades only after that.
            yield return Wait.Until(() => mainCamera.Get<Camera>()!.IsReady && Application.HasFocus);
            director.Play();
            cover.FadeTo(0, Look.Calm).Then(cover.Destroy);
        }
    }

    /// <summary>Not while it is still being prepared, or nothing would tell of its end.</summary>
    public void SkipAmimation()
    {
        if (!director.IsPlaying)
            return;
        // The camera goes first, since stopping the director sets off the leaving of the scene.
        mainCamera.SetActive(false);
        director.Stop();
    }

    /// <summary>
    /// Fills the slots with the men from index first on and switches off those for whom none is
    /// left. With 14 men and first at 1, slot 12 gets men[13] and slot 13 is switched off.
    /// </summary>
    protected void Dress(SceneObject[] slots, TeamID side, int first)
    {
        List<ME.Data.PlayerData> men = side == TeamID.HOME ? homePlayerData : awayPlayerData;
        foreach ((int slot, SceneObject figure) in slots.Index())
        {
            figure.SetActive(first + slot < men.Count);
            if (figure.ActiveSelf)
                new CutscenePlayer(men[first + slot], side).PopulatePlayerModel(figure);
        }
    }

    /// <summary>
    /// A node that the stage lacks gives an empty array, for which Dress does nothing.
    /// </summary>
    protected SceneObject[] Slots(string node) =>
        [.. Object.Find("Characters/" + node)?.Children ?? Enumerable.Empty<SceneObject>()];

    protected virtual void InitReferences()
    {
        (winningPlayers, losingPlayers) = (Slots("WinningTeam"), Slots("LosingTeam"));
        (winningBench, losingBench) = (Slots("WinningBench"), Slots("LosingBench"));
        mainCamera = Object.Find("Camera/CutseneCamera")!;
        director = Object.Find("Timeline")!.Children[0].Get<SequenceDirector>()!;
        director.Played += OnAnimationPlay;
        director.Stopped += OnAnimationEnd;
        Object.Add(new StandsWhileAway());
        // Hidden until OnAnimationPlay, as a skip has no effect before the director plays.
        skipAnimationBtn = new Button(Translation.GetText("match-skip"), clicked: SkipAmimation)
        {
            Name = "SkipButton", Anchor = Anchor.BottomRight, Margin = Look.PageMargin, IsFirstFocus = true,
        }.Hidden();
        overlay = Object.AddChild(new Widget { Name = "OverlayCanvas", Back = SkipAmimation, Content = [skipAnimationBtn] });
    }

    protected virtual void AssignPlayerModels() { }

    protected virtual void OnAnimationPlay(SequenceDirector played)
    {
        skipAnimationBtn.SetActive(true);
        UIController.Instance.CutScenePlaying = true;
    }

    /// <summary>A director also stops when its scene goes.</summary>
    protected override void OnDisabled() => director?.Stopped -= OnAnimationEnd;

    protected override void OnDestroyed() => MatchStatics.Reset();

    private void OnAnimationEnd(SequenceDirector stopped)
    {
        if (IsAlive)
            OfflineMatchLoader.instance.LeaveResult();
    }

    /// <summary>The match has gone by now, and with it all that ground and figures ask the hub.</summary>
    private async Task PrepareGround()
    {
        MatchdayData hub = MatchdayData.instance;
        // The developers' flow brings no clubs.
        bool hasClubs = fixtureInformation.homeTeam.players.Count > 0;
        // Has to come before the steps below: the hub, UserSide and the cosmetics all read the
        // fixture that this sets.
        if (!hasClubs)
            fixtureInformation.SetFixtureInfo(FixtureMaker.Make(seed: 1));
        hub.SetFixture(fixtureInformation);
        hub.SetIsHomeTeam(UserSide == TeamID.HOME);
        hub.GetTranslation.Register(Translation.GetText);
        cosmetics.Register(fixtureInformation.CurrentFixture!);
        StadiumSlots.CreateObjects();
        StadiumSlots.Fill();
        MatchStadiumDelegates.GenerateStadium!(0, 0, false);
        if (hasClubs)
            await cosmetics.Load(fixtureInformation);
    }
}
