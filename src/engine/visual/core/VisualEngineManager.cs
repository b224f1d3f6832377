/*
 * Ties together the event timeline, the interpreter, the ball timeline and the players' animation
 * nodes. UpdateStep is the frame's entry: it interprets waiting events, poses the figures,
 * announces what is seen, drops old history and then moves the card and the flags.
 * RollbackVisualEngine takes back what was planned from a given time on, and ChopHistory drops
 * what lies before one. Static fields such as instance and onBall lead into the current match, so
 * OnMatchCleanup and ResetStatics let go of them.
 */
using Assets.Character;
using ME;

namespace VisualEngine;

/// <summary>
/// The root of playback. It is given events while the engine simulates ahead, turns them into a plan shortly before they
/// are seen, and poses everybody at the shown time. It never changes the match.
/// </summary>
public sealed class VisualEngineManager
{
    public const float k_ReadAheadTime = 2;
    public const float k_KeepOldEventTime = 20;
    private const float KeepWhileRecordingSeconds = 90;
    /// <summary>
    /// At time 10 an event that starts at 10.5 is already announced.
    /// </summary>
    private const float ShownWindowSeconds = 0.5f;

    /// <summary>No flight follows a shot that ends the play for many seconds, and its wind-up cannot wait for one.</summary>
    private const float LatestInterpretationSeconds = 0.75f;

    public delegate void OverrideAnimCheck(
        VESpecialAbilityAnimationOverride overrideType, ref AnimationMetaData animToUse, out bool foundOverride);

    public delegate PlayerVisuals? GetPlayerOnBallVisualsDelegate();

    public delegate PlayerVisuals? GetNextPlayerOnBallVisualsDelegate();

    public delegate bool BoolFromFloat(float time);

    /// <summary>The one built last.</summary>
    public static VisualEngineManager? instance;
    /// <summary>
    /// Reads the field at each call, so SetPlayerOninCurrentState takes effect without a new
    /// delegate.
    /// </summary>
    public static GetPlayerOnBallVisualsDelegate GetPlayerOnBallVisuals = () => onBall;
    public static GetNextPlayerOnBallVisualsDelegate GetNextPlayerOnBallVisuals = () => nextOnBall;
    public static BoolFromFloat? DoWeCareAboutFacingBall;
    public static PlayerVisuals? onBall;
    public static PlayerVisuals? nextOnBall;

    public readonly AnimationPlayerNodeRepository<EntityId> m_AnimationPlayerNodeRepository = new();
    public readonly VisualEnginePlan m_AnimationData;
    public readonly PlayerHoldBallManager m_HoldBallManager = new();
    public readonly VEStatsManager m_VEStatsManager = new();
    public OverrideAnimCheck? OverrideAnimationCheck;

    private readonly IActionInterpreter m_SoccerActionInterpreter;
    private readonly List<LinesmanFlag> linesmanFlags = [];
    private bool initialized;

    public VisualEngineManager()
    {
        // The plan and the animation player share this timeline, and both share the node
        // repository with the interpreter, so what is interpreted is what gets posed.
        var ballTimeline = new BallTimeline();
        m_AnimationData = new VisualEnginePlan(ballTimeline, m_AnimationPlayerNodeRepository);
        m_SoccerActionInterpreter = new SoccerActionInterpreter(m_AnimationPlayerNodeRepository, m_HoldBallManager);
        // Each new manager overwrites this static, while the readonly field keeps the manager's
        // own repository.
        AnimationPlayerNodeRepository = m_AnimationPlayerNodeRepository;
        AnimationPlayer = new AnimationPlayer(m_AnimationPlayerNodeRepository, ballTimeline);
        ActionEventTimeline.EventAdded += OnEventAdded;
        OnActionShownToUser += m_VEStatsManager.OnEventShownToUser;
        initialized = true;
        instance = this;
    }

    /// <summary>Raised in every frame in which an event is about to be seen; listeners ignore the repeats.</summary>
    public event Action<ActionEvent>? OnActionShownToUser;
    public event Action<float>? OnVEUpdate;
    public event Action<ActionEvent>? OnEventInterpreted;
    public event Action? OnCleanup;
    public event Action<float>? OnRollback;

    public static float AheadTime => k_ReadAheadTime;
    public static AnimationPlayerNodeRepository<EntityId>? AnimationPlayerNodeRepository { get; set; }

    /// <summary>The scene's clock, which moves before the frame's step does.</summary>
    internal static float ShownTime => MatchdayData.instance.GetSeControllerTimeHandler.Execute();

    public ActionEventTimeline ActionEventTimeline { get; } = new();
    public IAnimationPlayer AnimationPlayer { get; }
    public float m_LastUpdateTime { get; private set; }

    /// <summary>
    /// At time 100 the limit lies at 80, or at 10 while events are being recorded.
    /// </summary>
    public static float GetKeepOldEventTime() =>
        StandaloneVEEventRecorder.IsRippingEvents ? KeepWhileRecordingSeconds : k_KeepOldEventTime;

    /// <summary>
    /// A null person clears his field, so nobody stays on the ball by accident.
    /// </summary>
    public static void SetPlayerOninCurrentState(Person? currentPlayer, Person? nextPlayer)
    {
        onBall = currentPlayer == null ? null : PlayerVisualStore.GetPlayerVisuals(currentPlayer.Id);
        nextOnBall = nextPlayer == null ? null : PlayerVisualStore.GetPlayerVisuals(nextPlayer.Id);
    }

    public BallTimeline GetBallTimeline() => m_AnimationData.BallTimeline;

    public void AddLinesmanFlag(LinesmanFlag flag) => linesmanFlags.Add(flag);

    public void RemoveLinesmanFlag(LinesmanFlag flag) => linesmanFlags.Remove(flag);

    public void UpdateStep(float time, float latestStateGenerationTime, bool updateEvents)
    {
        // Taken before the field is overwritten, because the announcements below start where the
        // last step ended.
        float seenUntil = m_LastUpdateTime;
        m_LastUpdateTime = time;
        if (!initialized)
        {
            Debug.LogWarning("[VisualEngine] Trying to update manager while its still not initialized.");
            return;
        }

        GetBallTimeline().PhysicsBallPathTimeline.FixBlends();
        if (updateEvents)
            InterpretAheadOf(time);
        // Posing follows interpretation, so an event interpreted in this step can already shape
        // the pose.
        AnimationPlayer.SetTime(time, latestStateGenerationTime);
        // The minimum serves a clock that has gone back: if the last step was at 50 and this one
        // is at 40, the scan starts at 40.
        AnnounceShownEvents(MathF.Min(seenUntil, time), time + ShownWindowSeconds);
        if (updateEvents)
        {
            // History is dropped only in steps that update events; the others leave the timelines
            // whole.
            float oldest = time - GetKeepOldEventTime();
            ActionEventTimeline.DiscardOldEvents(oldest);
            ChopHistory(oldest);
        }

        RefereeCard.Instance?.SetTime(time);
        foreach (LinesmanFlag flag in linesmanFlags)
            flag.SetTime(time);
        OnVEUpdate?.Invoke(time);
    }

    /// <summary>
    /// Each store applies the cut by its own rule; the card and the flags, for example, keep a
    /// signal that has already started. Listeners are told last, when the manager's own stores have
    /// been cut.
    /// </summary>
    public void RollbackVisualEngine(float time)
    {
        ActionEventTimeline.Rollback(time);
        AudioManager.Instance?.Rollback(time);
        GetBallTimeline().RollbackBallTimeline(time);
        m_HoldBallManager.RollbackTime(time);
        m_AnimationPlayerNodeRepository.ChopEnd(time);
        m_VEStatsManager.OnRollback(time);
        RefereeCard.Instance?.Rollback(time);
        linesmanFlags.ForEach(flag => flag.Rollback(time));
        OnRollback?.Invoke(time);
    }

    /// <summary>Facings that look at the ball were worked out from its old path.</summary>
    public void BallTimelineUpdated(float time) => m_AnimationPlayerNodeRepository.ChopEndRotations(time);

    public void ChopHistory(float time)
    {
        ActionEventTimeline.ChopStart(time);
        GetBallTimeline().ChopStart(time);
        m_AnimationPlayerNodeRepository.ChopStart(time);
    }

    public void OnMatchCleanup()
    {
        // From here on UpdateStep only notes the time and logs a warning.
        initialized = false;
        ActionEventTimeline.Cleanup();
        foreach (AnimationPlayerNode node in m_AnimationPlayerNodeRepository.GetNodes().Values)
            node.Cleanup();
        GetBallTimeline().ContactBallPathTimeline.Cleanup();
        OnCleanup?.Invoke();
        // Dropped after the call, so that listeners run once and are not kept alive by the event.
        OnCleanup = null;
        AnimationLibraryService.Instance?.Cleanup();

        // The collector can take the match's figures and clips only when no static leads to them.
        if (instance == this)
            (instance, AnimationPlayerNodeRepository, onBall, nextOnBall) = (null, null, null, null);
    }

    /// <summary>What playback leaves in static fields.</summary>
    internal static void ResetStatics()
    {
        (instance, AnimationPlayerNodeRepository, onBall, nextOnBall) = (null, null, null, null);
        // A delegate keeps its target alive, so it has to go too.
        DoWeCareAboutFacingBall = null;
        SubjectManager.OnMatchOver();
        SubActionEvent.PlayerLeavePitchTime = ContactBallTimeline.s_inputStartTime = -1;
        ContactBallTimeline.s_OnInputReceived.Clear();
        AudioManager.Instance = null;
        (DebugQueryDisplay.instance, KickActionInterpreterDebugRenderer.s_instance) = (null, null);
        (AnimationUsageCounter.instance, BallPathDebugDrawrer.s_instance) = (null, null);
    }

    private void OnEventAdded(ActionEvent added)
    {
        // InterpretAheadOf passes over such events, so they are interpreted here or not at all.
        if (added.ShouldInterpretImmediately)
            Interpret(added);
    }

    private void InterpretAheadOf(float time)
    {
        float horizon = time + k_ReadAheadTime;
        // An event found beyond the read-ahead stretches the horizon to its start: at time 10, one
        // at 15 moves it from 12 to 15. The maximum keeps it from shrinking.
        if (ActionEventTimeline.GetEvent(ActionEventTimeline.GetNextIndex(horizon)) is { } next)
            horizon = MathF.Max(horizon, next.StartTime);

        PhysicsBallPathTimeline path = GetBallTimeline().PhysicsBallPathTimeline;
        // The count is read once, so events added during interpretation do not lengthen this pass.
        for (int i = 0, count = ActionEventTimeline.EventCount; i < count; i++)
        {
            if (ActionEventTimeline.GetEvent(i) is not { Interpreted: false, ToBeSkipped: false } waiting)
                continue;
            if (waiting.ShouldInterpretImmediately || waiting.StartTime > horizon)
                continue;
            // At time 10 an event at 11 may still wait for the ball's path, but one at 10.5 lies
            // within 0.75 and is interpreted with what there is.
            bool canWait = waiting.StartTime > time + LatestInterpretationSeconds;
            // Returns instead of going on to the next, so that no later event is interpreted in
            // this pass before the one that waits.
            if (canWait && waiting.NeedsPhysicsData && waiting.StartTime >= path.GetLastValidEntryTime())
                return;
            Interpret(waiting);
            // Raised only here, so an event interpreted on arrival does not raise it.
            OnEventInterpreted?.Invoke(waiting);
        }
    }

    private void Interpret(ActionEvent actionEvent)
    {
        // The interpreter works with this same hold-ball manager, so the dead ball is noted before
        // it runs.
        if (actionEvent.EventType == ActionEventType.Deadball)
            m_HoldBallManager.NoteDeadBall(actionEvent.StartTime);
        using PlayerHoldBallManager.Cause cause = m_HoldBallManager.OnBehalfOf(actionEvent);
        // Runs while the cause above is open; the using closes it when the method ends, even after
        // an exception.
        m_SoccerActionInterpreter.Interpret(actionEvent, m_AnimationData);
    }

    /// <summary>
    /// What lies between two frames counts too: a hurried frame passes much, and a steered kick may begin right after the last.
    /// </summary>
    private void AnnounceShownEvents(float from, float until)
    {
        int index = ActionEventTimeline.GetEventIndexAtOrAfterTime(from);
        // The index moves on within the test, so an event that is not announced cannot hold up the
        // scan. The first event after the window ends it.
        while (ActionEventTimeline.GetEvent(index++) is { } shown && shown.StartTime <= until)
        {
            // A GOAL context is left out, but the events behind it are still announced.
            if (shown is not ContextActionEvent { Context: "GOAL" })
                OnActionShownToUser?.Invoke(shown);
        }
    }
}
