namespace ME;

public partial class cMatch
{
    /// <summary>A keeper who came out this close to the new present has had his run.</summary>
    private const float keeperChargeMemory = 1f;

    public void CheckForRollback()
    {
        if (Rollbacks.GetRollback(time) is not { } request)
            return;
        Rollbacks.CheckIfRollbackOverwritesFixedRollback(request);
        RollBackStates(request);
        request.SetRolledBack();
        Rollbacks.AddFuture(request);
    }

    public void RollBackStates(MatchRollback toUse)
    {
        float live = seController.time;
        float cut = toUse.reason switch
        {
            MatchRollback.Reason.FIFTYFIFTY => FiftyFiftyFrom(live) ?? toUse.time,
            MatchRollback.Reason.TACKLE => live,
            _ => MathF.Max(live, toUse.time),
        };
        chopHistory(cut);
        ReturnTo(stateHistory[^1].nextStateTime, cut);
        LastRollback = toUse;
        MatchdayData.instance.OnRollback.Execute(stateHistory[^1].nextStateTime);
    }

    public void RollBackStates(float time)
    {
        chopHistory(time);
        ReturnTo(time, time);
    }

    /// <summary>The next challenge for the ball that is already generated.</summary>
    public float? FiftyFiftyFrom(float live)
    {
        foreach (float at in FiftyFiftyTimes)
            if (at >= live)
                return at;
        return null;
    }

    /// <summary>Everything generated after the time is forgotten, and the next state begins there.</summary>
    private void ReturnTo(float time, float inputsFrom)
    {
        rollback = false;
        timelineID++;
        Match.TimelineID = timelineID;
        Inputs.AllowInputsToReApply(inputsFrom);
        loadState(stateHistory[^1], isGenerating: false);
        minorityReport.ChopEnd(time);
        foreach (cSquad squad in squads)
            squad.invalidateFuture(time);
        cPerson.syncPersonsToTime(time);
        ball.chopEnd(time);
        foreach (p3d flight in stateHistory[^1].flightsAhead)
            ball.AddSection(flight);
        stateHistory[^1].carried!.Restore();
        foreach (cSquad squad in squads)
            squad.update(time);
        // Where it is pending already it keeps its place among those who wake at the same time.
        if (!updater.events.Exists(pending => pending.type == cEvent.Type.MATCH && pending.time == time))
        {
            updater.removeType(cEvent.Type.MATCH, null);
            updater.add(time, cEvent.Type.MATCH);
        }
        cPlayer.LastInputTackleTime = stateHistory[^1].LastInputTackleTime;
        tacklePress?.Undo(time);
        FiftyFiftyTimes.RemoveAll(at => at >= time);
        ForgetGoalsFrom(time);
        ForgetGatheredDataAfter(stateHistory[^1]);
        MEEventHelpers.ForgetDeadballFrom(time);

        Match.SimTime = time;
        VisualRollbackNeeded = true;
        VisualRollbackTime = time;
        foreach (cTeam team in teams)
            if (team.GetPlayerWithNumber(team.getKeeperNum()) is { } keeper
                && MathF.Abs(keeper.TimeKeeperChargePerformed - time) < keeperChargeMemory)
                keeper.PerformedKeeperCharge = true;

        seController.OnRollback?.Invoke(time);
        TellAgainFrom(time);
    }

    /// <summary>
    /// The picture has dropped every event from the time on, but a tackle exactly then or under way, and every sound. Those of a
    /// state that stays, such as the grief over a shot on its way or its hitting the net, would not be told again.
    /// </summary>
    private void TellAgainFrom(float time)
    {
        foreach (cState state in stateHistory)
        {
            foreach (MEEvent ahead in state.eventsAhead)
                if ((ahead.StartTime > time || ahead.StartTime == time && ahead.EventType != MEEventType.Tackle)
                    && (ahead is not TackleMEEvent tackle || tackle.UnderWayFrom > seController.time))
                    MEEventManager.OnMEEventGenerated?.Invoke(ahead);
            foreach (VisualEngine.AudioEvent ahead in state.soundsAhead)
                if (ahead.Time >= time)
                    VisualEngine.AudioManager.Instance?.AddSound(ahead);
        }
    }

    /// <summary>Plays a sound when the picture comes to its time.</summary>
    internal void BookSound(float time, VisualEngine.AudioManager.eSound sound)
    {
        var booked = new VisualEngine.AudioEvent(time, sound);
        soundsBooked.Add(booked);
        VisualEngine.AudioManager.Instance?.AddSound(booked);
    }

    private void ForgetGoalsFrom(float time)
    {
        while (goalTimes.Count > 0 && goalTimes[^1] >= time)
        {
            goalTimes.RemoveAt(goalTimes.Count - 1);
            goalPositions.RemoveAt(goalPositions.Count - 1);
        }
    }

    public bool loadStateFromHistory(float time)
    {
        if (FindStateInHistory(time) is not { } state)
            return false;
        loadState(state, isGenerating: false);
        return true;
    }

    /// <summary>People keep their newest runs while the match's own fields go back to the moment that is shown.</summary>
    public void StashRunTimelines()
    {
        foreach (cTeam team in teams)
            team.StashRunTimelines();
        referee.StashRunTimeline();
        foreach (cLinesman linesman in linesmen)
            linesman.StashRunTimeline();
        physio.StashRunTimeline();
        medics.StashRunTimeline();
    }

    public void ApplyRunTimelineStash()
    {
        foreach (cTeam team in teams)
            team.ApplyRunTimelineStash();
        referee.ApplyRunTimelineStash();
        foreach (cLinesman linesman in linesmen)
            linesman.ApplyRunTimelineStash();
        physio.ApplyRunTimelineStash();
        medics.ApplyRunTimelineStash();
    }
}
