/*
 * Advances the match by one frame and keeps stateHistory filled ahead of the picture. update
 * handles inputs and rollbacks first, then newGenerateStatesToTime has GenerateAhead run queued
 * events through RunNext and passes the states now due to doLiveUpdates. generateState builds one
 * state on top of the newest in the history. The match's own fields thus move between the newest
 * state and the shown one, and update loads the shown one back before ChooseEvent reads them.
 */
namespace ME;

public partial class cMatch
{
    /// <summary>Once per frame: plays new inputs, generates ahead of the picture and returns the time to show.</summary>
    public float update(float time, float dt)
    {
        // Only a state later than lastStateTime is announced, so one that stays loaded over
        // several frames is announced once. A state must be loaded before the first call.
        if (currentState!.time > lastStateTime)
        {
            lastStateTime = currentState.time;
            seController.OnNewState?.Invoke(currentState);
        }
        time = ShowReplay(time);
        MakeRoomForChanges();

        if (Inputs.ActivateAnyInputRollbacks(MatchInput.State.New, time) is { } input)
            RequestRollback(input, time);
        // Comes before generating, so that states which a rollback would cut away are not extended
        // and shown first.
        CheckForRollback();

        float liveTime = newGenerateStatesToTime(checkHighlightTime(time, markAsShown: true));
        // This is the field of the loaded state, not the parameter of the same name.
        Match.SimTime = this.time;
        liveMatchTime = liveTime;
        // Generating may leave another state loaded than the one that covers liveTime. Loading
        // that one back would also set people back, so their newest runs were stashed beforehand
        // and are applied again below.
        if (!stateLoadedForTime(liveTime))
            loadStateFromHistory(liveTime);
        ApplyRunTimelineStash();
        if (liveTime > CHOP_HISTORY_START)
            OnChopHistory?.Invoke(liveTime - CHOP_HISTORY_START);
        currentEvent = ChooseEvent(liveTime);
        return liveTime;
    }

    private float ShowReplay(float time)
    {
        if (!IsShowingReplay)
            return time;
        // The lead grows with the pace: at TimeScale 2 the transition starts when less than 2 is
        // left before replayEndTime, at 4 when less than 4 is left.
        if (!seController.shownTransitionAnimation && seController.TimeScale > seController.replayEndTime - time)
        {
            seController.shownTransitionAnimation = true;
            seController.ShowTransition(null, false);
        }
        return seController.time > seController.replayEndTime ? seController.EndReplay() : time;
    }

    private bool IsShowingReplay => currentEvent is MatchEvent.REPLAY_PART_1 or MatchEvent.REPLAY_PART_2;

    private void RequestRollback(MatchInput input, float time)
    {
        var moment = new InputMoment(this, input);
        if (!moment.Find(time))
            return;
        // Refused inputs wait, so that no press is lost.
        if (Rollbacks.AddRollback(moment.At, moment.Reason, input.TeamPerforming) == null)
            input.state = MatchInput.State.New;
    }

    public float newGenerateStatesToTime(float time)
    {
        quitGen = false;
        GenerateAhead(time);
        // A second pass refills what the rollback has cut, so that the change can be seen within
        // this same frame.
        if (SlidesAtOnce())
        {
            CheckForRollback();
            GenerateAhead(time);
        }

        // The long steps of a quick match would run past the interval, and nobody would see that it is to be ended.
        if (waitsForHalfTime)
            time = MathF.Min(time, stateHistory[^1].nextStateTime - 0.01f);
        // Starts at 1, so the state at index 0 gets no live update here. With states at 0, 2, 5
        // and 9 and time 6 the loop ends at 3, and shown - 1 is the state on screen, index 2.
        int shown = 1;
        for (; shown < stateHistory.Count && stateHistory[shown].time <= time; shown++)
            if (!stateHistory[shown].liveUpdated)
                doLiveUpdates(shown);
        carriedMemory.ForgetBefore(shown - 1);
        removeOldSections(time - CHOP_HISTORY_START);
        StashRunTimelines();
        return time;
    }

    private void GenerateAhead(float time)
    {
        // Read once for the whole pass. While a rollback waits, it is tried after each event,
        // since its moment may only be reached by generating.
        bool rollbackPending = Rollbacks.GetNextRollback() != null;
        for (int generated = 0; !waitsForHalfTime && !quitGen; generated++)
        {
            if (!updater.HasMatchUpdate())
                break;
            // Of several at one time the last is run, which is not the one that GetEarliestEvent names.
            cEvent next = updater.events[^1];
            float limit = time + aheadTime;
            // Counts the states that begin after the limit, not after the shown time. Both the
            // next event and this count must be far enough ahead before the pass ends normally.
            bool enough = HasEnoughFutureStates(limit, aheadStateCount);
            if (next.time >= limit && enough)
                break;
            // Ends the pass after seven events even if the next one is due before the limit, but
            // only when enough states lie ahead and the match is past 50.
            if (enough && generated >= 7 && time > 50f && IsSlowDribble())
                break;

            RunNext();
            if (rollbackPending)
                CheckForRollback();
        }
    }

    /// <summary>
    /// Runs the last event of the queue, which must not be empty. A person's event changes no state
    /// of its own, so what it did to the officials is written into the newest state afterwards.
    /// </summary>
    internal void RunNext()
    {
        cEvent next = updater.events[^1];
        // People wake between two states and must see the newest one, not the one being shown.
        if (next.type == cEvent.Type.PERSON)
            LoadNewestState();
        updater.updateOne(next.time);
        if (next.type != cEvent.Type.PERSON)
            return;
        KeepOfficialsSignals(stateHistory[^1]);
        carriedMemory.KeepOfficials(stateHistory[^1].carried!);
    }

    /// <summary>
    /// Holds back all generating once the newest state is the end of the walk-off, until
    /// halfTimeRun is set.
    /// </summary>
    private bool waitsForHalfTime => !halfTimeRun && stateHistory[^1].engineStateVal == engineStates.HALF_END_DEPART_END;

    /// <summary>A person who walks with the ball will soon decide something; what lies far ahead would be thrown away.</summary>
    private bool IsSlowDribble() =>
        OptimiseDribble && engineStateVal == engineStates.PLAYER_IN_CONTROL && DribbleInfo.Speed <= 3f
        && currentState!.teamInPlay == currentState.nextTeamInPlay && currentState.playerOnBall == currentState.nextPlayerOnBall;

    /// <summary>
    /// Always, though it may be loaded: what a state does not save must not reach the next one only when both happen to
    /// be made within one frame.
    /// </summary>
    private void LoadNewestState() => loadState(stateHistory[^1], isGenerating: true);

    /// <summary>Or the next load would take them back before anybody has seen them.</summary>
    private void KeepOfficialsSignals(cState newest)
    {
        referee.saveState(newest.referee);
        linesmen[0].saveState(newest.linesman1);
        linesmen[1].saveState(newest.linesman2);
    }

    /// <summary>
    /// Makes one state: loads the newest, prepares and runs its successor, then saves it to the
    /// history. The static clock is set twice so that it also follows the value that time has after
    /// prepareNextState.
    /// </summary>
    public float generateState()
    {
        LoadNewestState();
        Match.SimTime = time;
        prepareNextState();
        Match.SimTime = time;
        HasKickedBallThisState = false;
        try
        {
            // With StopsOnFault the filter lets the exception through and nothing is saved.
            // Otherwise it is logged, PlayOn takes over, and the state is saved like any other.
            runState();
        }
        catch (Exception error) when (!StopsOnFault)
        {
            Log.Exception(error);
            PlayOn();
        }
        saveState();
        runToNewRun(prevStateTime, nextStateTime);
        if (!IsLongDurationState())
            DropOldStates();
        return liveMatchTime;
    }

    public void runToNewRun(float time, float nextTime)
    {
        foreach (cPerson person in persons)
            if (person is cPlayer player)
                player.runToNewRun(time, nextTime);
    }

    private void DropOldStates()
    {
        // The earlier of two limits counts. With the picture at 100, the newest state ending at
        // 106, and aheadTime and CHOP_HISTORY_START adding up to 20, it is the lesser of 99.9 and
        // 86, so 86.
        float oldest = MathF.Min(liveMatchTime - 0.1f, stateHistory[^1].nextStateTime - aheadTime - CHOP_HISTORY_START);
        foreach (cTeam team in teams)
            foreach (cPlayer player in team.players.Values)
                player.decisionPersistentData.CleanupLocks(oldest);
        // At least two states stay, since others rely on a newest one being there. One that was
        // never shown gets its live updates before it goes, or its counts and news would be lost.
        while (stateHistory.Count > 2 && stateHistory[1].nextStateTime < oldest)
        {
            if (!stateHistory[1].liveUpdated)
                doLiveUpdates(1);
            freeOneState();
        }
    }

    /// <summary>
    /// Walks back from the newest state until enough are found or one is not later than the time.
    /// For states at 8, 10 and 12 and time 9, a minimum of 2 is met and a minimum of 3 is not.
    /// </summary>
    public bool HasEnoughFutureStates(float time, int futureStateMinimum)
    {
        int needed = GetFutureStatesNeeded(futureStateMinimum);
        for (int i = stateHistory.Count - 1; i >= 0 && needed > 0 && stateHistory[i].time > time; i--)
            needed--;
        return needed <= 0;
    }

    /// <summary>
    /// One state is enough while the managed team dribbles slowly, so that little has to be thrown
    /// away when an input arrives.
    /// </summary>
    public int GetFutureStatesNeeded(int futureStateMinimum) =>
        IsSlowDribble() && currentState!.teamInPlay == managedTeam ? 1 : futureStateMinimum;

    public void applyRotation(float time, float nextStateTime)
    {
        foreach (cTeam team in teams)
            team.applyRotation(time, nextStateTime);
    }

    public void removeOldSections(float time)
    {
        if (time <= 0f)
            return;
        ball.chopStart(time);
        foreach (cPerson person in persons)
            person.newRun.chopStart(time);
    }

    public bool IsLongDurationState() => engineStateVal is engineStates.MATCH_END
        or engineStates.MATCH_END_DEPART or engineStates.HALF_END_DEPART or engineStates.HALF_END_DEPART_END;

    public float getNextStateTime() => nextStateTime;

    /// <summary>
    /// The order is the priority: fast forward beats a goal, a goal beats the replay phases, and
    /// the camera mode decides only when nothing else applies.
    /// </summary>
    private MatchEvent ChooseEvent(float liveTime)
    {
        if (IsFastForwarding() || SeController.InFastMode)
            return seController.currentMatchView == SeController.MatchViewType.View_3D
                ? MatchEvent.FAST_FORWARD
                : MatchEvent.FAST_FORWARD_2D;

        bool inReplay = seController.IsInReplay;
        // Here time is the start of the loaded state, so the goal has been in the picture for more
        // than 1.5 seconds.
        bool shownLongEnough = time < liveTime - 1.5f;
        bool scored = engineStateVal == engineStates.GOAL || nextEngineStateVal == engineStates.SHOOTOUT_CELEBRATE;
        // Own goals get no celebration event. If the state ends at 110, the celebration lasts
        // while liveTime is below 108, and its closing event follows from there.
        if (!inReplay && scored && shownLongEnough && nextEngineStateInfo is { } next
            && next.ContainsKey("celebPoint") && !next.ContainsKey("owngoal"))
            return nextStateTime > liveTime + 2f ? MatchEvent.GOAL_CELEBRATION : MatchEvent.GOAL_CELEBRATION_END;
        if (!inReplay && engineStateVal == engineStates.GOAL && shownLongEnough && !engineStateInfo.GetBool("celebrate", true))
            return MatchEvent.NO_CELEBRATION;

        return seController.currentReplayPhase switch
        {
            SeController.eMatchReplayPhase.PART_1 => MatchEvent.REPLAY_PART_1,
            SeController.eMatchReplayPhase.PART_2 => MatchEvent.REPLAY_PART_2,
            _ when seController.currentHighlightView == (int)SeController.MatchViewType.View_2D => MatchEvent.NORMAL_2D,
            _ => seController.currentCameraMode switch
            {
                CameraMode.Panoramic => MatchEvent.FREE_PLAY_PANORAMIC,
                CameraMode.Overview => MatchEvent.FREE_PLAY_OVERVIEW,
                CameraMode.Stand => MatchEvent.FREE_PLAY_STAND,
                _ => MatchEvent.FREE_PLAY_TV,
            },
        };
    }

    public bool IsFastForwarding()
    {
        // A missing hook gives null, which counts as not visible, so the answer is then no.
        if (seController.CutsceneBridge.AreCutscenePlayersVisible?.Invoke() != true || seController.IsInReplay)
            return false;
        if (IsCutsceneState())
            return false;
        // In highlights a TimeScale up to 8 is still ordinary pace; in normal play any speedLevel
        // but 0 counts as fast.
        return highlightState != NORMAL_PLAY ? seController.TimeScale > 8f : seController.speedLevel != 0;
    }
}
