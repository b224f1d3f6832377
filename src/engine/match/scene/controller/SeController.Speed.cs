using static ME.engineStates;

namespace ME;

/// <summary>How far the shown time moves in a frame.</summary>
public partial class SeController
{
    /// <summary>How fast a dead ball is passed over, once the wipe covers it.</summary>
    public const float DeadballScale = 50, WipeCoversSeconds = 0.45f;

    private long frameOfSkip;

    /// <summary>Holds the tutorial's pause, and with the developer's keys on, reads those.</summary>
    public void PollDebugTimelineControlInputs()
    {
        bool readsKeys = Pages.ReadsDeveloperKeys;
        // The same key skips, and then does nothing else.
        if (readsKeys && Input.WasPressed(Key.Space) && Clock.Frame > frameOfSkip + 1)
            (manualTimeControl, manualPaused) = (true, !manualPaused);
        if (manualTimeControl)
        {
            deltaTime = Clock.Delta;
            timeScale = manualPaused ? 0 : 1;
        }
        if (!readsKeys)
            return;
        if (manualTimeControl)
            ReadSlowMotionKeys();
        if (Input.WasPressed(Key.K))
            speedLevel = 0;
        if (Input.WasPressed(Key.L))
            speedLevel = 1;
    }

    private void ReadSlowMotionKeys()
    {
        if (Input.IsHeld(Key.Digit1))
            timeScale = 0.5f;
        if (Input.IsHeld(Key.Digit2))
            timeScale = 0.25f;
        if (Input.IsHeld(Key.Digit3))
            timeScale = 0.1f;
        if (Input.IsHeld(Key.Backspace))
            timeScale = -timeScale;
    }

    private void ChooseStep()
    {
        pace.Choose();
        // Whoever holds the match from within a staged scene, to be asked something, misses nothing of that either.
        bool isHeld = IsCutscenePlaying ? manualPaused : matchPaused && !inEditMode && currentView != MatchView.Tactics;
        Clock.Scale = isHeld ? 0 : 1;
        Application.KeepsScreenAwake = !matchPaused && !manualPaused;
        if (Pages.ReadsDeveloperKeys)
            UpdateDebugOSD();
        deltaTime *= timeScaleVal * eventTimeScale;
        // One slow frame at fifty times the speed would run far into the play that follows.
        if (inDeadballSpeedup)
            deltaTime = MathF.Min(deltaTime, MathF.Max(EndOfDeadTime() - time, FrameDeltaTime));
    }

    internal bool PassesOverDeadBalls => debugDeadballSpeedup && !InQuickMatch && !IsInReplay;

    /// <summary>The ball is out of play for a while, and nobody wants to watch.</summary>
    public bool IsWaitingForPlay => match.engineStateVal != KICK_OFF_PREPARE
        && DeadTime.Holds(match.currentState!) && !DeadTime.IsPlayNear(match.currentState!, time);

    /// <summary>What follows is prepared behind it, and nothing of that is to be seen before.</summary>
    public bool IsWipeAwaited => PassesOverDeadBalls && swipeShownStage != 2 && DeadTime.Holds(match.currentState!);

    public float EndOfDeadTime() => DeadTime.EndAfter(time, match.stateHistory);
}
