/*
 * Builds the visual engine, connects it to the scene controller and drives it with the match's
 * clock. Wake creates the engine and subscribes to the controller's two start events; the first
 * fills the slots and hooks the scene's events, and the second joins the ball and the officials.
 * From then on OnUpdateME advances runs, events, sound and figures whenever the scene sets its
 * time. OnMatchEnd closes the timeline, and Cleanup, reached through the cutscene slot, lets the
 * engine go.
 */
using Assets.Character;
using VisualEngine;

namespace ME;

/// <summary>
/// Joins the match to its picture: it owns the visual engine and fills the slots that engine and controller call.
/// </summary>
public sealed partial class MatchEngineBridge : Component
{
    internal static MatchEngineBridge? instance;

    /// <summary>
    /// Set by the first Wake and never cleared, so the set-up runs once for each component.
    /// </summary>
    private bool awake;

    public static MatchEngineBridge? Instance
    {
        get
        {
            // A caller may come before OnCreated has run, so the component found is woken at once
            // and its engine is ready on return. The result is null when the scene holds no
            // bridge.
            if (!instance.Exists())
                (instance = Scenes.FindFirst<MatchEngineBridge>())?.Wake();
            return instance;
        }
    }

    public VisualEngineManager VisualEngineManager { get; set; } = null!;
    public PhysicsBallPathTimeline? PhysicsBallPathTimeline { get; private set; }
    public RunTranslator RunTranslator { get; private set; } = null!;
    public ActionEventTimeline ActionEventTimeline => VisualEngineManager.ActionEventTimeline;

    private static SeController Scene => SeController.instance;

    protected override void OnCreated() => Wake();

    protected override void OnStart()
    {
        MatchEventTranslator.InitConverters();
        MEEventManager.OnMatchEnded += SubjectManager.OnMatchOver;
        MEEventManager.OnMEEventGenerated += MatchEventTranslator.OnNewMEEvent;
    }

    private void Wake()
    {
        // Both Instance and OnCreated lead here. A second pass would subscribe twice and replace
        // an engine already in use.
        if (awake)
            return;
        (awake, instance) = (true, this);
        SeController.OnStartSeController += OnStartSeController;
        SeController.OnStartSeControllerDone += OnStartSeControllerDone;
        PhysicsBallPathTimeline = new PhysicsBallPathTimeline(null!);
        VisualEngineManager = new VisualEngineManager();
        RunTranslator = new RunTranslator();
        AudioManager.Initialise();
    }

    /// <summary>
    /// Needs SeController.instance to be set already, since each binding goes through Scene.
    /// </summary>
    private void OnStartSeController()
    {
        Scene.OnVisualGenerated += OnPlayerVisualGenerated;
        Scene.OnMatchSetTime += OnUpdateME;
        // The lambda reads the match time when kick-off is raised, not now.
        Scene.OnMatchKickoff += () => ActionEventTimeline.StartTimeline(Scene.match.time);
        Scene.OnMatchEnd += OnMatchEnd;
        Scene.OnRollback += VisualEngineManager.RollbackVisualEngine;
        Scene.GetBallPos = GetBallPosition;
        Scene.GetEventSummary = GetEventSummary;
        BindFigures(Scene.PlayerObjectBridge);
        BindMarkers(Scene.PlayerObjectBridge);
        BindCutscenes(Scene.CutsceneBridge);
        BindEditor(Scene.EditorBridge);
        VisualEngineManager.AnimationPlayerNodeRepository!.IsPlayerIndependent = Scene.IsPlayerIndependent;
        // These two slots are static, so assigning them makes the latest bridge the one that
        // answers.
        cMatch.OnChopHistory = ChopRunsFromHistory;
        cBall.ShownPosition = GetBallPosition;
    }

    private void OnStartSeControllerDone()
    {
        // The ball and the engine are both needed below; if either is missing, the log says which
        // and the officials are not set up.
        if (VisualEngineManager == null || Scene.Ball == null)
        {
            Debug.LogError($"On start se controller done {VisualEngineManager == null}|{Scene.Ball == null}");
            return;
        }
        VisualEngineManager.AnimationPlayer.SetBallTransform(Scene.Ball);
        LetOfficialsWatchTheBall();
    }

    /// <summary>
    /// Run timelines are brought up to date before the engine steps to the new time, so that the
    /// step works with current runs. Sound and figures follow with the same time.
    /// </summary>
    private void OnUpdateME(float time, float latestStateGenerationTime)
    {
        RunTranslator.UpdateNonePlayerRunTimelines();
        RunTranslator.UpdatePlayerRunTimelines();
        // The data's own update hook runs only when it is switched on, and before the engine's
        // step.
        if (MatchdayData.instance.SetOnUpdateVal)
            MatchdayData.instance.OnUpdate.Execute(time);
        VisualEngineManager.UpdateStep(time, latestStateGenerationTime, updateEvents: true);
        AudioManager.Instance?.UpdateStep(time);
        PlayerVisualStore.Instance.OnUpdate(time);
    }

    private Vector3 GetBallPosition(float time) => VisualEngineManager.GetBallTimeline().GetPosition(time);

    private void OnMatchEnd()
    {
        ActionEventTimeline.EndTimeline(Scene.match.time);
        // Resources are released while the generator can still be reached, and then the reference
        // is dropped.
        PlayerModelGenerator.instance?.UnloadResources();
        PlayerModelGenerator.instance = null;
        AudioManager.Instance?.Release();
    }

    /// <summary>
    /// Cuts the start of each player's run on both sides at the given time; the officials' runs are
    /// not touched.
    /// </summary>
    private static void ChopRunsFromHistory(float time)
    {
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[Scene.match.HomeTeam, Scene.match.AwayTeam])
        {
            foreach ((_, cPlayer player) in team.players)
                player.newRun.chopStart(time);
        }
    }

    private void Cleanup()
    {
        // From here on the cutscene questions answer false.
        CutScenesController.instance = null!;
        // The translator cleans up before its reference is cleared in the next step.
        RunTranslator.Cleanup();
        (VisualEngineManager, RunTranslator, PhysicsBallPathTimeline) = (null!, null!, null);
    }
}
