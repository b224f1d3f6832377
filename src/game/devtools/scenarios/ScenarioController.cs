/*
 * Builds a timeline of ball flights, runs, turns and touches, then moves a playhead over it frame
 * by frame. GenerateActions throws away the previous players and calls the subclass's hooks in a
 * fixed order, because the later ones read what the earlier ones left: ball, players, stop times,
 * ball-follow segments. The hooks add their events through Add or its wrappers, and m_StopTime
 * grows as they do. Each OnUpdate serves the pending requests, moves and clamps m_CurrentTime, and
 * only then hands it to the engine.
 */
namespace VisualEngine.DebugMiniScenarioEditor;

/// <summary>Replays a scenario that was written by hand, forwards, backwards and in single steps.</summary>
public abstract class ScenarioController : Component
{
    public const float k_SecondsToPlayAfterLastAction = 10;

    private const float BeforeSeconds = 0.016666f;

    public bool m_IsPlaying, m_PlayingForwards = true;
    public float m_TimeScale = 1, m_SingleStepDeltaTime = 0.0166666f;

    // Each is a request, cleared when it is served.
    public bool m_PerformSingleStepForward, m_PerformSingleStepBackward, m_GoToStart, m_GoToEnd, m_RegenerateActions;
    public float m_CurrentTime;

    /// <summary>
    /// Holds one entry for each AddPlayer call, in call order. A refused duplicate leaves
    /// m_InvalidId in its place, so calls for A, A and B give a, m_InvalidId, b, and indexes still
    /// match the calls.
    /// </summary>
    protected readonly List<EntityId> m_PlayerEntityIds = [];
    protected readonly Dictionary<EntityId, AnimationPlayerNode> m_AnimationPlayerNodes = [];

    /// <summary>Stands for a timeline that was left out.</summary>
    protected readonly EntityId m_InvalidId = EntityId.CreateInstance();

    private readonly HashSet<SceneObject> seen = [];
    private bool isGenerating;

    /// <summary>
    /// Ten seconds past the latest start among the events that raise it, so a last action at 4
    /// gives 14. It is 0 while there are none.
    /// </summary>
    public float m_StopTime { get; private set; }

    protected VisualEngineManager m_VisualEngineManager { get; private set; } = null!;

    protected abstract SceneObject? BallObject { get; }

    public void GenerateActions()
    {
        // A flight that should have been seen by now would be dropped.
        isGenerating = true;
        // The lambda reads both fields whenever it is called, so one registration answers -1
        // during generation and the playhead's time afterwards.
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => isGenerating ? -1 : m_CurrentTime);
        m_VisualEngineManager = new VisualEngineManager();
        m_VisualEngineManager.AnimationPlayer.SetBallTransform(BallObject);
        m_StopTime = 0;
        // Has to come before the Clear calls, as the dictionary is what leads to the old nodes and
        // their graphs.
        foreach (AnimationPlayerNode node in m_AnimationPlayerNodes.Values)
            node.PlayableGraphController.DestroyGraph();
        m_PlayerEntityIds.Clear();
        m_AnimationPlayerNodes.Clear();
        seen.Clear();
        GenerateBallTimeline();
        GeneratePlayerTimelines();
        // Waits for both timelines, because it copies the m_StopTime they have raised into an
        // event for each runner.
        UpdatePlayerStopTimes();
        GenerateBallFollowPlayerSegments();
        isGenerating = false;
    }

    protected abstract void GenerateBallTimeline();

    protected abstract void GeneratePlayerTimelines();

    protected virtual void GenerateBallFollowPlayerSegments() { }

    protected override void OnStart() => GenerateActions();

    protected override void OnUpdate()
    {
        ProcessPlaybackControlInput();
        UpdateCurrentTime();
        m_VisualEngineManager.UpdateStep(m_CurrentTime, m_StopTime, updateEvents: true);
    }

    /// <summary>
    /// The manager is null until GenerateActions has run, so an object destroyed before its start
    /// has nothing to clean up.
    /// </summary>
    protected override void OnDestroyed() => m_VisualEngineManager?.OnMatchCleanup();

    protected void AddFlight(float time, Vector3 position, Vector3 velocity, Vector3 acceleration)
    {
        // True for a ball on the ground that nothing lifts: height 0, no vertical speed and no
        // upward acceleration. Horizontal speed isn't looked at, so a rolling ball counts as well.
        bool isStill = acceleration.Y <= 0 && velocity.Y == 0 && position.Y == 0;
        var flight = new BallActionEvent(time);
        flight.TravelSection.AddCurve(new CurveSection(time, position, velocity, acceleration, Quaternion.Identity,
            isStill ? 0.2f : 0.1f, 0, drawTrajectory: false, collision: false, person: null));
        Add(flight);
    }

    /// <summary>None for a second timeline of the same player, which is left out.</summary>
    protected AnimationPlayerNode? AddPlayer(SceneObject player)
    {
        if (!seen.Add(player))
        {
            Debug.LogError("Duplicate player timelines for player " + player.Name);
            m_PlayerEntityIds.Add(m_InvalidId);
            return null;
        }
        EntityId id = EntityId.CreateInstance();
        m_PlayerEntityIds.Add(id);
        Skeleton skeleton = player.GetInChildren<Skeleton>()!;
        AnimationPlayerNode node = m_VisualEngineManager.AnimationPlayer.CreateNode(player, skeleton, player.Name);
        m_AnimationPlayerNodes[id] = node;
        m_VisualEngineManager.AnimationPlayer.AddNode(id, node);
        // The interpreters ask for the figure of whoever touches the ball.
        PlayerVisualStore.SetPlayerVisuals(new Person(id), new PlayerVisuals
        {
            playerObject = player, playerObjectTransform = player, playerAnimator = skeleton, animationPlayerNode = node,
        });
        return node;
    }

    /// <summary>
    /// A turn doesn't lengthen the scenario: if the last other event starts at 4, a turn at 6
    /// leaves the stop at 14.
    /// </summary>
    protected void AddTurn(EntityId runner, float time, float radians) =>
        Add(new RotationActionEvent(time, null) { RunnerId = runner, Angle = radians }, raisesStop: false);

    /// <summary>
    /// Unlike a turn, a run raises the stop time, as it uses the default of Add.
    /// </summary>
    protected void AddRun(EntityId runner, float time, Vector3 position, Vector3 velocity, Vector3 acceleration) =>
        Add(new RunAccelerationActionEvent(time, null)
        {
            RunnerId = runner, PositionAtApplication = position, VelocityAfterApplication = velocity,
            AccelerationAfterApplication = acceleration,
        });

    /// <summary>
    /// Copies the value m_StopTime has at the moment of the call, so the events that raise it
    /// should be in by then.
    /// </summary>
    protected void StopAtEnd(AnimationPlayerNode node) => node.RunTimeline.Stop = node.RotationTimeline.Stop = m_StopTime;

    /// <summary>
    /// The maximum makes the order of adding irrelevant to the stop time: events at 6 and then 2
    /// leave it at 16.
    /// </summary>
    protected void Add(ActionEvent added, bool raisesStop = true)
    {
        m_VisualEngineManager.ActionEventTimeline.AddEvent(added);
        if (raisesStop)
            m_StopTime = MathF.Max(m_StopTime, added.StartTime + k_SecondsToPlayAfterLastAction);
    }

    /// <summary>
    /// The speed is the straight distance between the ball's places at time and end, divided by the
    /// time between: 5 in 0.25 seconds gives 20. So end must be later than time, and the ball's
    /// timeline must already be filled. The target is where the ball will be two seconds after the
    /// shot.
    /// </summary>
    protected ShotActionEvent MakeShot(float time, float end, PlayerDescription player, EntityId id)
    {
        ActionEventBall ball = MakeBall(time, end, isMoving: true);
        return new ShotActionEvent(time, MakeSubject(player, id), ball,
            Vector3.Distance(ball.EntryPosition, ball.ExitPosition) / (end - time))
        {
            TargetPosition = BallAt(time + 2),
        };
    }

    protected ReceiveActionEvent MakeReceive(float time, float end, PlayerDescription player, EntityId id) =>
        new(time, MakeSubject(player, id), MakeBall(time, end, isMoving: false)) { Control = true };

    /// <summary>
    /// The entry velocity is measured backwards, from the ball's place about a sixtieth of a second
    /// earlier, so it describes the ball before the touch. A move of 0.5 in that span, times 60,
    /// gives 30.
    /// </summary>
    protected ActionEventBall MakeBall(float time, float end, bool isMoving) => new()
    {
        Visual = BallObject, EntryPosition = BallAt(time), ExitPosition = BallAt(end),
        EntryVelocity = isMoving ? (BallAt(time) - BallAt(time - BeforeSeconds)) * 60 : Vector3.Zero,
    };

    protected static ActionEventSubject MakeSubject(PlayerDescription player, EntityId id) => new()
    {
        Visual = player.PlayerTransform, EntityID = id,
        Properties = new ActionEventSubjectProperties
        {
            PlayerID = player.PlayerID, HomeTeam = player.IsHomeTeam, IsLeftFooted = player.UseLeftFoot,
            IsGoalKeeper = player.IsGoalKeeper,
        },
    };

    private Vector3 BallAt(float time) => m_VisualEngineManager.GetBallTimeline().GetPosition(time, considerHolding: false);

    /// <summary>
    /// Placeholders for refused duplicates are skipped, since no node was made for them. The events
    /// start at 0 and don't raise the stop time; otherwise they would lift that of an empty
    /// scenario from 0 to 10.
    /// </summary>
    private void UpdatePlayerStopTimes()
    {
        foreach (EntityId id in m_PlayerEntityIds)
        {
            if (!id.Equals(m_InvalidId))
                Add(new RunModifyStopTimeEvent(0, null) { RunnerId = id, Stop = m_StopTime }, raisesStop: false);
        }
    }

    /// <summary>
    /// Regenerating wins: it rewinds to 0 and drops the other requests, which were meant for the
    /// old timeline. Otherwise they are served in turn, so both single steps together cancel out,
    /// and the end beats the start. A step also stops playback, while a jump leaves it as it was.
    /// Times may leave the range here, as UpdateCurrentTime clamps them afterwards.
    /// </summary>
    private void ProcessPlaybackControlInput()
    {
        if (m_RegenerateActions)
        {
            GenerateActions();
            (m_RegenerateActions, m_CurrentTime) = (false, 0);
            m_PerformSingleStepForward = m_PerformSingleStepBackward = m_GoToStart = m_GoToEnd = false;
            return;
        }
        if (m_PerformSingleStepForward)
            (m_IsPlaying, m_PerformSingleStepForward, m_CurrentTime) = (false, false, m_CurrentTime + m_SingleStepDeltaTime);
        if (m_PerformSingleStepBackward)
            (m_IsPlaying, m_PerformSingleStepBackward, m_CurrentTime) = (false, false, m_CurrentTime - m_SingleStepDeltaTime);
        if (m_GoToStart)
            (m_GoToStart, m_CurrentTime) = (false, 0);
        if (m_GoToEnd)
            (m_GoToEnd, m_CurrentTime) = (false, m_StopTime);
    }

    /// <summary>
    /// A frame of 0.02 seconds at scale 0.5 played backwards moves the time by -0.01. At either end
    /// the clamp holds the playhead while m_IsPlaying stays set, so reversing the direction moves
    /// it again.
    /// </summary>
    private void UpdateCurrentTime()
    {
        if (m_IsPlaying)
            m_CurrentTime += Clock.Delta * m_TimeScale * (m_PlayingForwards ? 1 : -1);
        m_CurrentTime = Math.Clamp(m_CurrentTime, 0, m_StopTime);
    }
}
