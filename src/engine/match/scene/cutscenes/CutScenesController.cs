using ME.MatchdayEvent;

namespace ME;

/// <summary>Plays the staged scenes of a match. While one plays, the match's camera, players and time rest.</summary>
public sealed partial class CutScenesController : Component
{
    public const string PREFAB_NAME_GAME_ENTRANCE = "Cutscenes/GameEntrance";
    public const string PREFAB_NAME_HALF_TIME = "HalfTime/HalfTimePrefab";
    public const string PREFAB_NAME_POST_MATCH_WIN = "PostMatch/PostMatchPrefab";
    public const string PREFAB_NAME_TROPHY_CELEBRATION = "TrophyLift/TrophyLiftPrefab";
    public const string PREFAB_NAME_BEHIND_GOAL = "Cutscenes/BehindGoal";
    public const string PREFAB_NAME_GOAL_CELEBRATION = "GoalCelebration/GoalCelebrationPrefab";
    public const string PREFAB_NAME_POST_MATCH_DRAW = PREFAB_NAME_POST_MATCH_WIN;
    public const string PREFAB_NAME_PREMATCH_LINEUP = "PreMatch/PrematchPrefab";
    public const string PREFAB_NAME_SUBS_CUTSCENE = "Cutscenes/SubsCutscene";
    public const string PREFAB_NAME_TEAM_MATCH_DETAILS = "Cutscenes/TeamMatchDetails";
    public const string PREFAB_NAME_PENALTY_SHOOT_OUT_GK_WIN = "Cutscenes/PenaltyShootOutGKWin";
    public const string PREFAB_NAME_PENALTY_SHOOT_OUT_PLAYER_WIN = "Cutscenes/PenaltyShootOutPlayerWin";
    public const string PREFAB_NAME_GOAL = PREFAB_NAME_GOAL_CELEBRATION;

    /// <summary>Seconds from the start of a wipe to the cut that it hides.</summary>
    public const float k_TransitionEndTime = 0.7f;

    public static CutScenesController? instance;

    public readonly SceneObject?[] CutSceneObjects = new SceneObject?[(int)eCutScene.Goal + 1];
    public Camera Camera = null!;
    public bool Skipped;
    public float SkipTimer;
    public Action? cutsceneFinishedEvent, play2DElementsEvent, play2DLineupElementsEvent;

    private Action? DoneCallback;
    private Routine? CurrentRoutine;
    private bool RenablePlayers = true, AllowSkip, DisableSkipping;

    public CameraBrain CameraBrain => Camera.Get<CameraBrain>()!;
    public bool IsCutscenePlaying { get; private set; }
    public eCutScene Current { get; private set; }
    public bool IsFinalPrematchCutscene => Current == eCutScene.PrematchLineup;

    public bool PlayersVisible
    {
        get;
        set
        {
            field = value;
            Scene?.UpdateAllPlayersVisbility();
        }
    } = true;

    private static SeController? Scene => SeController.instance;

    public static string GetCutscenePrefabName(eCutScene id) => id switch
    {
        eCutScene.BehindGoal => PREFAB_NAME_BEHIND_GOAL,
        eCutScene.TeamMatchDetails => PREFAB_NAME_TEAM_MATCH_DETAILS,
        eCutScene.GameEntrance => PREFAB_NAME_GAME_ENTRANCE,
        eCutScene.PrematchLineup => PREFAB_NAME_PREMATCH_LINEUP,
        eCutScene.GoalCelebration => PREFAB_NAME_GOAL_CELEBRATION,
        eCutScene.PostMatchWin => PREFAB_NAME_POST_MATCH_WIN,
        eCutScene.PostMatchDraw => PREFAB_NAME_POST_MATCH_DRAW,
        eCutScene.TrophyCelebration => PREFAB_NAME_TROPHY_CELEBRATION,
        eCutScene.PenaltyShootout => PREFAB_NAME_PENALTY_SHOOT_OUT_PLAYER_WIN,
        eCutScene.PenaltyShootout2 => PREFAB_NAME_PENALTY_SHOOT_OUT_GK_WIN,
        eCutScene.Subs => PREFAB_NAME_SUBS_CUTSCENE,
        eCutScene.HalfTime => PREFAB_NAME_HALF_TIME,
        eCutScene.Goal => PREFAB_NAME_GOAL,
        _ => "",
    };

    public SceneObject? GetCutScene(eCutScene which) => CutSceneObjects[(int)which] is { IsAlive: true } found ? found : null;

    public void CutSceneFinished()
    {
        if (RenablePlayers)
            PlayersVisible = true;
        RenablePlayers = true;
        ShowMatchCamera();
        ShowStandRoof(false);
        DestroyCurrentCutscene();
        IsCutscenePlaying = false;
        CallDone();
    }

    public void Stop(bool skipped)
    {
        StopSequence();
        PlayersVisible = RenablePlayers = true;
        ShowMatchCamera();
        Skipped = skipped;
        DestroyCurrentCutscene();
        CallDone();
        IsCutscenePlaying = false;
    }

    /// <summary>
    /// The scene controller has taken a press as a skip and will call <see cref="Stop"/>. Only it decides, because a
    /// sequence that stopped for a press which went elsewhere would never end.
    /// </summary>
    public void OnSkipPressed()
    {
        if (IsCutscenePlaying && CanSkipCutscene())
            HandleCutsceneSkip();
    }

    public void SkipUIAnimation() { }

    public void ShowClubLogos() { }

    public void ShowTeamLineUps() => PageSlots.Instance.ShowTeamLineUps?.Invoke();

    public void CleanUpCutscenes() => StopAllRoutines();

    public Routine RunafterTime(float time, Action action) => StartRoutine(CO_RunafterTime(time, action));

    protected override void OnCreated()
    {
        if (instance.Exists() && instance != this)
            Object.Destroy();
        else
            instance = this;
    }

    protected override void OnStart()
    {
        cutsceneFinishedEvent += CutSceneFinished;
        play2DElementsEvent += ShowClubLogos;
        play2DLineupElementsEvent += ShowTeamLineUps;
        if (MatchCameraController.instance is not { overlayCamera: { } overlay, UI3DCamera: { } ui3D })
            return;
        Camera.Overlays.AddRange(overlay, ui3D);
        Camera.ReadyWith = overlay;
    }

    protected override void OnUpdate() => UpdateSkipTimer();

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    private static IEnumerable<Wait> CO_RunafterTime(float time, Action action)
    {
        yield return Wait.Seconds(time);
        action();
    }

    private static void ShowStandRoof(bool show) =>
        MatchStadiumDelegates.ShowCameraStandRoof?.Invoke(show, SeController.highlightMode == SeController.HIGHLIGHT_NONE);

    private void Play(eCutScene cutscene, Action? done)
    {
        (Skipped, IsCutscenePlaying) = (false, true);
        MatchCameraController.instance?.EnableCurrentCam(false);
        Camera.Object.SetActive(true);
        Current = cutscene;
        DoneCallback = done + (static () => ShowStandRoof(false));
        SceneObject stage = CreateCutsceneObject(cutscene, useOwnEnabled: true)!;
        stage.SetActive(true);
        stage.Get<SequenceDirector>()?.Time = 0;
        ShowStandRoof(true);
    }

    private SceneObject? CreateCutsceneObject(eCutScene id, bool useOwnEnabled)
    {
        SceneObject? stage = CutSceneObjects[(int)id] = GetCutScene(id)
            ?? Resources.Instantiate(GetCutscenePrefabName(id), Object);
        if (!useOwnEnabled)
            stage?.SetActive(false);
        return stage;
    }

    private void DestroyCurrentCutscene()
    {
        if (MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.CUTSCENE_CLEANUP))
            Destroy(Current);
        else
            GetCutScene(Current)?.SetActive(false);
        Current = eCutScene.None;
    }

    private void Destroy(eCutScene id)
    {
        GetCutScene(id)?.Destroy();
        CutSceneObjects[(int)id] = null;
    }

    private void PreMatchCutscenesFinished(Action? done)
    {
        MatchdayData.instance.events.Emit(new PrematchAnimationEnd());
        Scenes.Find("PreMatchAssets")?.SetActive(false);
        PlayersVisible = RenablePlayers = true;
        ShowMatchCamera();
        ShowStandRoof(false);
        IsCutscenePlaying = false;
        Destroy(eCutScene.TeamMatchDetails);
        Destroy(eCutScene.GameEntrance);
        Destroy(eCutScene.PrematchLineup);
        StopSequence();
        // Left standing, it would end the line-up a second time at the next stop.
        DoneCallback = null;
        done?.Invoke();
    }

    private void ShowTransition()
    {
        if (Current == eCutScene.PrematchLineup)
            PageSlots.Instance.OnIntroSkipped?.Invoke();
        Scene?.ShowTransition(null, force: Current == eCutScene.Goal);
    }

    private void ShowMatchCamera()
    {
        MatchCameraController.instance?.EnableCurrentCam(true);
        Camera.Object.SetActive(false);
    }

    private bool CanSkipCutscene() => !DisableSkipping && AllowSkip && SkipTimer <= 0
        && Scene is { skipButtonShown: true } scene && (!scene.InWipeTransition || Current == eCutScene.Goal);

    private void HandleCutsceneSkip()
    {
        (AllowSkip, Skipped) = (false, true);
        CurrentRoutine?.Stop();
        Scene?.OnCutsceneSkip();
    }

    private void UpdateSkipTimer()
    {
        if (SkipTimer > 0)
            SkipTimer -= Clock.Delta;
    }

    private void StopSequence()
    {
        CurrentRoutine?.Stop();
        CurrentRoutine = null;
    }

    private void CallDone()
    {
        Action? done = DoneCallback;
        DoneCallback = null;
        done?.Invoke();
    }
}
