using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>How fast the match is shown: a highlight as it was, a quick match in leaps, a dead ball behind a wipe.</summary>
internal sealed class ShownPace(SeController scene)
{
    private const float QuickFrameSeconds = 1f / 30, SpeedThroughScale = 90, FastEngineScale = 250;

    private float scale;

    private static MatchdayData Hub => MatchdayData.instance;

    /// <summary>Sets the time scale, and with it the seconds by which this frame moves the shown time.</summary>
    public void Choose()
    {
        (scene.deltaTime, scene.timeScale) = (SeController.FrameDeltaTime, 1);
        scene.PollDebugTimelineControlInputs();
        float byHand = scale = scene.timeScaleVal;
        scene.enteringHighlight = (scene.IsInReplay || scene.match.highlightState != cMatch.NORMAL_PLAY)
            && (!SeController.InFastMode || scene.quickMatchHighlightsEnabled);
        if (scene.enteringHighlight)
            ShowHighlight();
        else
            PassOverPlay();
        if (scene.debugSpeedThrough)
            scale = scene.match.highlightState == cMatch.IN_HIGHLIGHT ? 1 : SpeedThroughScale;
        PassOverDeadBall();
        scene.timeScale = scene.matchPaused ? 0
            : scene.manualPaused ? byHand
            : Hub.debugFast2DPitchEngine ? FastEngineScale
            : scale;
    }

    private void ShowHighlight()
    {
        if (SeController.InFastMode)
            ShowPitchOfQuickMatch(true);
        if (scene.IsInReplay)
        {
            scale = VornReplayCameraController.Instance?.TimeScale ?? 1;
            if (scene.currentReplayPhase == SeController.eMatchReplayPhase.PART_2)
                scale *= SeController.REPLAY_PART_2_TIMESCALE;
        }
        scene.enteringRealtime = true;
    }

    private void PassOverPlay()
    {
        scene.enteringRealtime = scene.enteredRealtime = false;
        if (!SeController.InQuickMatch)
        {
            if (scene.manualTimeControl)
                scale = scene.matchSpeeds[Math.Clamp(scene.speedLevel, 0, scene.matchSpeeds.Length - 1)];
            return;
        }
        scene.deltaTime = QuickFrameSeconds;
        scale = scene.quickMatchTimesteps / QuickFrameSeconds;
        if (SeController.quickMatchShowingHighlight)
            ShowPitchOfQuickMatch(false);
    }

    private static void ShowPitchOfQuickMatch(bool isShown)
    {
        SeController.quickMatchShowingHighlight = isShown;
        MatchStadiumDelegates.ShowCameraStandRoof?.Invoke(!isShown, true);
        Hub.events.Emit(new ChangeView(isShown ? MatchView.Pitch : MatchView.Overview, !isShown));
    }

    private void PassOverDeadBall()
    {
        scene.inDeadballSpeedup = false;
        if (!scene.PassesOverDeadBalls || !scene.ArePlayersVisible || scene.match.engineStateVal == KICK_OFF_PREPARE)
            return;
        if (!scene.IsWaitingForPlay)
        {
            scene.swipeShownStage = 0;
            return;
        }
        scene.enteringRealtime = scene.enteredRealtime = false;
        scene.inDeadballSpeedup = true;
        if (scene.swipeShownStage == 2)
            scale = SeController.DeadballScale;
        if (scene.swipeShownStage == 0)
            CoverDeadBall();
    }

    private void CoverDeadBall()
    {
        scene.swipeShownStage = 1;
        if (scene.match.engineStateVal is not (GOAL_CELEBRATION or END_GOAL_CELEBRATION or KICKOFF_RETURN))
            scene.ShowTransition(null, false);
        scene.RunafterTime(SeController.WipeCoversSeconds,
            () => scene.swipeShownStage = scene.swipeShownStage == 1 ? 2 : scene.swipeShownStage);
    }
}
