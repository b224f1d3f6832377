/*
 * Shows each goal again by holding the match, then moves the match time past the stretch that was
 * shown. Tick calls PerformSkip and then FollowReplays, which notes a finished celebration and
 * starts the replay a little later. The replay ends through UnpauseEngine, either when its time is
 * up or when the skip is granted.
 */
using VelderSpace;

namespace ME;

// Goals are shown again. The match waits meanwhile, unless both players have seen enough.
public sealed partial class ServerSide
{
    private const float REPLAY_PART_1_DURATION = 9, REPLAY_PART_1_TIMESCALE = 0.7f;
    private const float AfterGoal = 3, BeforeReplay = 1, PassedOver = 8, SkipLead = 1, SkipDelay = 0.1f;

    private float lastReplayTime, replayBeginTime, replayResetTime;
    private bool replayRequested;

    public bool IsInReplay { get; private set; }

    public void SendSkippableReplayInput(NetworkConnection connection, int skipID)
    {
        if (GetPlayerByConnection(connection) is not { spectator: false } player || !IsPlaying)
            return;
        VornSkip.Instance.OnSkipInput(player.uid, skipID, isLocalUser: false);
        MatchdayData.instance.events.Emit(new VornSkipUpdateEvent(skipID, player.uid));
    }

    /// <summary>Without asking the players.</summary>
    public void SkipCurrentReplay(int skipID)
    {
        if (VornSkip.Instance.GetSkipByID(skipID) is not { PerformedOnServer: false } skip)
            return;
        // Marked at once, so that later ticks don't perform the same skip again. In a break of
        // another kind the time doesn't move.
        skip.PerformedOnServer = true;
        replayRequested = false;
        if (pauseGame == PAUSE_REPLAY)
            UnpauseEngine();
        else if (pauseGame == 0)
            AdvanceTo(skip.endTime);
    }

    /// <summary>Ends the replay and answers the time at which the match goes on.</summary>
    public float EndReplay()
    {
        IsInReplay = false;
        return replayResetTime;
    }

    private void FollowReplays()
    {
        bool isCelebrated = match!.currentEvent != match.lastEvent
            && match.currentEvent is cMatch.MatchEvent.GOAL_CELEBRATION_END or cMatch.MatchEvent.NO_CELEBRATION;
        // lastReplayTime identifies the goal: one at 100 is stored as 103, and a second event for
        // it changes nothing. If the celebration ends at 106, the replay starts after 107.
        if (isCelebrated && LastGoal() is { } goal && lastReplayTime != goal + AfterGoal)
            (replayRequested, replayBeginTime, lastReplayTime) = (true, matchTime + BeforeReplay, goal + AfterGoal);
        if (replayRequested && pauseGame == 0 && matchTime > replayBeginTime)
            StartReplay();
    }

    private void StartReplay()
    {
        (replayRequested, IsInReplay, replayResetTime) = (false, true, matchTime + PassedOver);
        // Started at 107.05, the skip covers 106.05 to 115.05, and the match resumes at 115.05.
        VornSkip.Instance.AddSkip(matchTime - SkipLead, replayResetTime);
        // 9 / 0.7 * 1000 gives 12857 ms.
        PauseEngine((int)MathF.Round(REPLAY_PART_1_DURATION / REPLAY_PART_1_TIMESCALE * 1000), PAUSE_REPLAY, halfTime: false);
    }

    private void PerformSkip()
    {
        if (IsSomebodyAway)
            return;
        SkipPeriod? skip = VornSkip.Instance.GetCurrentSkip(matchTime - SkipDelay, checkFwdsOverride: false);
        if (skip?.HasBeenSkipped() == true)
            SkipCurrentReplay(skip.ID);
    }

    /// <summary>
    /// States dated later than matchTime don't count yet; null means no goal so far.
    /// </summary>
    private float? LastGoal() =>
        match!.stateHistory.FindLast(state => state.engineStateVal == engineStates.GOAL && state.time <= matchTime)?.time;
}
