namespace ME;

public partial class SeController
{
    public void StartGoalCelebrationCutscene() =>
        CutsceneBridge.StartGoalScored?.Invoke(ScoringTeam, ScoringPlayerId, 0, RequestReplay);

    public void RequestReplay()
    {
        (replayBeginTime, replayResetTime) = (time, match.GetNextKickOffTime(time));
        replayEndTime = lastReplayTime = lastEventTime + REPLAY_START_DELAY;
        time = replayEndTime - REPLAY_PART_1_DURATION;
        (currentReplayPhase, shownTransitionAnimation) = (eMatchReplayPhase.PART_1, false);
    }

    /// <summary>Leaves a replay and answers the time to go on from.</summary>
    public float EndReplay()
    {
        if (!IsInReplay)
            return time;
        currentReplayPhase = eMatchReplayPhase.NONE;
        ShouldHideSkipButton(SkipReason.REPLAY_1);
        return replayResetTime;
    }

    public void StopReplay() => time = EndReplay();

    public void ShowTransition(string? message, bool force)
    {
        if (Hub.ShouldDisplayTransitionSwipe())
            Pages.PlayWipe?.Invoke();
    }
}
