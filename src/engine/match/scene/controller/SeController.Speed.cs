using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>How far the shown time moves in a frame.</summary>
public partial class SeController
{
    private const float QuickFrameSeconds = 1f / 30, SpeedThroughScale = 90, FastEngineScale = 250;
    private const float NearPlaySeconds = 1;

    /// <summary>How fast a dead ball is passed over, once the wipe covers it.</summary>
    public const float DeadballScale = 50, WipeCoversSeconds = 0.45f;

    private const int FirstStoppage = 100;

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
        deltaTime = FrameDeltaTime;
        timeScale = 1;
        PollDebugTimelineControlInputs();
        float byHand = timeScaleVal;
        enteringHighlight = (IsInReplay || match.highlightState != cMatch.NORMAL_PLAY)
            && (!InFastMode || quickMatchHighlightsEnabled);
        if (enteringHighlight)
            ShowHighlight();
        else
            PassOverPlay();
        if (debugSpeedThrough)
            timeScale = match.highlightState == cMatch.IN_HIGHLIGHT ? 1 : SpeedThroughScale;
        SpeedUpDeadBall();
        if (Hub.debugFast2DPitchEngine)
            timeScale = FastEngineScale;
        if (manualPaused)
            timeScale = byHand;
        if (matchPaused)
            timeScale = 0;

        Clock.Scale = matchPaused && !inEditMode && currentView != MatchView.Tactics && !IsCutscenePlaying ? 0 : 1;
        if (Pages.ReadsDeveloperKeys)
            UpdateDebugOSD();
        deltaTime *= timeScaleVal * eventTimeScale;
        // One slow frame at fifty times the speed would run far into the play that follows.
        if (inDeadballSpeedup)
            deltaTime = MathF.Min(deltaTime, MathF.Max(EndOfDeadTime() - time, FrameDeltaTime));
    }

    private void ShowHighlight()
    {
        if (InFastMode)
        {
            quickMatchShowingHighlight = true;
            MatchStadiumDelegates.ShowCameraStandRoof?.Invoke(false, true);
            Hub.events.Emit(new ChangeView(MatchView.Pitch, false));
        }
        if (IsInReplay)
        {
            float slower = currentReplayPhase == eMatchReplayPhase.PART_2 ? REPLAY_PART_2_TIMESCALE : 1;
            timeScale = (VornReplayCameraController.Instance?.TimeScale ?? 1) * slower;
        }
        enteringRealtime = true;
    }

    private void PassOverPlay()
    {
        enteringRealtime = enteredRealtime = false;
        if (!InQuickMatch)
        {
            if (manualTimeControl)
                timeScale = matchSpeeds[Math.Clamp(speedLevel, 0, matchSpeeds.Length - 1)];
            return;
        }
        deltaTime = QuickFrameSeconds;
        timeScale = quickMatchTimesteps / QuickFrameSeconds;
        if (!quickMatchShowingHighlight)
            return;
        quickMatchShowingHighlight = false;
        MatchStadiumDelegates.ShowCameraStandRoof?.Invoke(true, true);
        Hub.events.Emit(new ChangeView(MatchView.Overview, true));
    }

    private void SpeedUpDeadBall()
    {
        inDeadballSpeedup = false;
        if (!debugDeadballSpeedup || InQuickMatch || IsInReplay || !ArePlayersVisible || match.engineStateVal == KICK_OFF_PREPARE)
            return;
        cState state = match.currentState!;
        if (!IsWaitingForPlay)
        {
            swipeShownStage = 0;
            return;
        }
        enteringRealtime = enteredRealtime = false;
        inDeadballSpeedup = true;
        if (swipeShownStage == 2)
            timeScale = DeadballScale;
        if (swipeShownStage != 0)
            return;
        swipeShownStage = 1;
        if (state.engineStateVal is not (GOAL_CELEBRATION or END_GOAL_CELEBRATION or KICKOFF_RETURN))
            ShowTransition(null, false);
        RunafterTime(WipeCoversSeconds, () => swipeShownStage = swipeShownStage == 1 ? 2 : swipeShownStage);
    }

    /// <summary>The ball is out of play for a while, and nobody wants to watch.</summary>
    public bool IsWaitingForPlay
    {
        get
        {
            cState state = match.currentState!;
            bool isPlayNear = state.nextEngineStateVal < FirstStoppage && state.nextStateTime - time <= NearPlaySeconds
                || state.prevEngineState < FirstStoppage && time - state.time <= NearPlaySeconds;
            return match.engineStateVal != KICK_OFF_PREPARE && IsDeadTime(state) && !isPlayNear;
        }
    }

    /// <summary>A restart that is on its way still bears the name of its preparation.</summary>
    private static bool IsDeadTime(cState state) =>
        !(state.nextEngineStateVal < FirstStoppage && state.IsKickState())
        && state.engineStateVal is >= FirstStoppage and <= SHOOTOUT_PREPARE
            and not (KICK_OFF_PREPARE or >= YELLOW_CARD and <= INJURY or SUB_START or SUB_END)
        && state.nextEngineStateInfo is { } next && !next.ContainsKey("endDeadballSpeedUp") && !next.GetBool("fixedRollback");

    /// <summary>What follows is prepared behind it, and nothing of that is to be seen before.</summary>
    public bool IsWipeAwaited => debugDeadballSpeedup && !InQuickMatch && !IsInReplay && swipeShownStage != 2
        && IsDeadTime(match.currentState!);

    /// <summary>As far as the engine has simulated.</summary>
    public float EndOfDeadTime()
    {
        foreach (cState state in match.stateHistory)
        {
            if (state.nextStateTime <= time)
                continue;
            if (!IsDeadTime(state))
                return state.time;
            if (state.nextEngineStateVal < FirstStoppage)
                return state.nextStateTime - NearPlaySeconds;
        }
        return match.stateHistory[^1].nextStateTime;
    }
}
