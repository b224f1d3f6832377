/*
 * Looks up an interpreter by the event's runtime class and lets it write into the plan. The
 * constructor fills the table once, and both Interpret and ReformulatePlan go through the same
 * lookup, which warns and gives null for a class without a route. Interpret also shows the event
 * to a developers' display, marks it as interpreted and tells the static listeners when it is
 * done.
 */
using ME;

namespace VisualEngine;

/// <summary>Hands each event to the interpreter of its exact class.</summary>
public sealed class SoccerActionInterpreter : IActionInterpreter
{
    /// <summary>
    /// Start time of the latest event that had an interpreter; events without a route leave it as
    /// it was. Being static, it is shared by all instances.
    /// </summary>
    public static float s_lastInterpretedTime;
    /// <summary>
    /// Called after each event that Interpret finishes, including one for which no interpreter was
    /// found.
    /// </summary>
    public static Action<ActionEvent>? OnActionInterpreted;

    private readonly Dictionary<Type, IActionInterpreter> m_SoccerActionInterpreters = [];
    private readonly AnimationPlayerNodeRepository<EntityId> m_AnimationPlayerNodeRepository;

    /// <summary>
    /// An interpreter given several classes is one shared instance, so any state it keeps is common
    /// to them. The keeper and throw-in interpreters receive the same holdBallManager. A new event
    /// class needs a route here, or its events are only marked, warned about and announced.
    /// </summary>
    public SoccerActionInterpreter(AnimationPlayerNodeRepository<EntityId> nodeRepository, PlayerHoldBallManager holdBallManager)
    {
        m_AnimationPlayerNodeRepository = nodeRepository;
        Route(new BallActionInterpreter(), typeof(BallActionEvent));
        Route(new RunInterpreter(nodeRepository),
            typeof(RunSyncActionEvent), typeof(RunAccelerationActionEvent), typeof(RunModifyStopTimeEvent),
            typeof(RunChopTimelineEvent), typeof(RunScaleEvent),
            typeof(RotationStopActionEvent), typeof(RotationSyncActionEvent), typeof(RotationActionEvent));
        Route(new IdleInterpreter(), typeof(IdleActionEvent));
        Route(new TurnActionInterpreter(), typeof(TurnActionEvent), typeof(TurnByAngleActionEvent),
            typeof(PositionBallActionEvent));

        Route(new KickInterpreter(), typeof(ShotActionEvent), typeof(PassActionEvent), typeof(PassSpaceActionEvent));
        Route(new DribbleInterpreter(), typeof(DribbleActionEvent));
        Route(new ReceiveBallActionInterpreter(), typeof(ControlActionEvent), typeof(ReceiveActionEvent));
        Route(new InterceptInterpreter(), typeof(InterceptActionEvent));
        Route(new FiftyFiftyInterpreter(), typeof(FiftyFiftyActionEvent));
        Route(new BlockInterpreter(), typeof(BlockActionEvent));
        Route(new TackleInterpreter(), typeof(TackleActionEvent));
        Route(new KeeperInterpreter(holdBallManager),
            typeof(GoalKickActionEvent), typeof(KeeperHoldBallActionEvent), typeof(KeeperKickBallActionEvent),
            typeof(KeeperTakeBallActionEvent), typeof(KeeperDeflectBallActionEvent), typeof(KeeperSmotherBallActionEvent));
        Route(new ThrowInInterpreter(holdBallManager), typeof(ThrowinActionEvent));
        Route(new PickUpInterpreter(), typeof(PickUpActionEvent));
        Route(new PlaceBallInterpreter(), typeof(PlaceBallActionEvent));

        Route(new RefereeInterpreter(), typeof(RefereeActionEvent), typeof(RefObserveGameActionEvent),
            typeof(RefSignalActionEvent));
        Route(new LinesmanInterpreter(), typeof(LinesmanOffsideAciontEvent));
        Route(new SignalInterpreter(), typeof(SignalActionEvent));
        Route(new WallPlayersInterpreter(), typeof(WallJumpActionEvent));
        Route(new EmotionInterpreter(), typeof(EmotionActionEvent));
        Route(new CelebrationInterpreter(), typeof(GoalCelebrationActionEvent));
        Route(new SentOffInterpreter(), typeof(SentOffActionEvent));
        Route(new FeintInterpreter(), typeof(FeintActionEvent));
        Route(new FallOverInterpreter(), typeof(FallOverActionEvent));
        Route(new GetUpInterpreter(), typeof(GetUpActionEvent));
        Route(new InjuryInterpreter(),
            typeof(InjuredActionEvent), typeof(PhysioCheckPlayerActionEvent), typeof(MedicCheckPlayerActionEvent),
            typeof(PlayerFinishInjuryActionEvent));
        Route(new ContextActionInterpreter(), typeof(ContextActionEvent));

        Route(new TackleDodgeInterpreter(), typeof(TackleDodgeActionEvent));
        Route(new SubActionInterpreter(), typeof(SubActionEvent));
        Route(new DeadballInterpreter(), typeof(DeadballActionEvent));
        Route(new PostDeadballSetupInterpreter(), typeof(SetupPostDeadballSetpieceActionEvent));
    }

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        ShowToDevelopers(newEvent);
        // Set before the lookup, so the interpreter already sees the mark, and an event without a
        // route carries it too.
        newEvent.Interpreted = true;
        if (InterpreterOf(newEvent) is { } interpreter)
        {
            // Written before the interpreter runs, so code called from there reads the time of the
            // current event.
            s_lastInterpretedTime = newEvent.StartTime;
            interpreter.Interpret(newEvent, plan);
        }
        OnActionInterpreted?.Invoke(newEvent);
    }

    /// <summary>
    /// The index must point at an existing event, since the lookup reads its class at once. An
    /// interpreter that doesn't override the interface's empty default changes nothing.
    /// </summary>
    public void ReformulatePlan(int lastEventInterpretedIndex, ActionEventTimeline timeline, VisualEnginePlan plan) =>
        InterpreterOf(timeline.GetEvent(lastEventInterpretedIndex)!)?.ReformulatePlan(lastEventInterpretedIndex, timeline, plan);

    private void Route(IActionInterpreter interpreter, params ReadOnlySpan<Type> eventClasses)
    {
        // Add throws on a class that is already routed, so a double entry stops the constructor
        // instead of replacing the earlier interpreter.
        foreach (Type eventClass in eventClasses)
            m_SoccerActionInterpreters.Add(eventClass, interpreter);
    }

    private IActionInterpreter? InterpreterOf(ActionEvent action)
    {
        // GetType gives the exact class and base classes are not tried: an event derived from a
        // routed class needs its own entry.
        if (!m_SoccerActionInterpreters.TryGetValue(action.GetType(), out IActionInterpreter? interpreter))
            Debug.LogWarning($"[VisualEngine] No Interpreter specified for {action.GetType().Name}");
        return interpreter;
    }

    private void ShowToDevelopers(ActionEvent action)
    {
        // Run and RefObserve events are left out, as are events without a subject, who would be
        // needed to find the figure.
        if (action.EventType is ActionEventType.Run or ActionEventType.RefObserve || action.Subject == null)
            return;
        // With no listener, the null-conditional call skips its arguments too, so no text is
        // built. The invariant format writes 12.5 with a point in any culture.
        if (m_AnimationPlayerNodeRepository.GetPlayerAnimationNode(action.Subject.EntityID) is { } node)
            PageSlots.Instance.AddVisualEngineState?.Invoke(
                node.PlayerTransform, FormattableString.Invariant($"{action.EventType}:{action.StartTime}"));
    }
}
