namespace ME;

public partial class cPerson
{
    public void playerMoved(bool val, bool noFormations)
    {
        moved = val;
        overrideFormations = noFormations;
    }

    /// <summary>He has his run for this state, and the formation leaves him to it.</summary>
    internal void KeepRun() => playerMoved(true, false);

    /// <summary>He may be given a run again; the one that he has stays until then.</summary>
    internal void ReleaseRun() => playerMoved(false, false);

    public void setNewRun()
    {
        moved = true;
        overrideFormations = false;
        runFromFormation = false;
    }

    /// <summary>Ends the run at the simulation time.</summary>
    public void syncToState()
    {
        debugTag();
        newRun.FinishAtTime(Match.SimTime);
    }

    public void syncToLiveTime(float liveTime)
    {
        newRun.syncToLiveTime(liveTime);
        newRot.syncToLiveTime(liveTime);
    }

    public cPersonState saveState() => new() { newRun = newRun, rot = rot };

    /// <summary>Puts back the timelines of a saved state, or starts afresh without one.</summary>
    public void loadState(cPersonState? state)
    {
        InLoadState = true;
        try
        {
            if (state == null)
            {
                ResetRun(v3d.zero, v3d.zero);
                rot = new cRot();
                return;
            }
            m_oldRun = newRun;
            newRun = state.newRun;
            rot = state.rot;
        }
        finally
        {
            InLoadState = false;
        }
    }

    /// <summary>Keeps the newest run aside while an older state is loaded for the picture.</summary>
    public void StashRunTimeline()
    {
        m_stashedRun = newRun;
        PlayerObjectBridge figures = SeController.instance.PlayerObjectBridge;
        figures.StashRunTimeline?.Invoke(this);
        figures.StashRotTimeline?.Invoke(this);
    }

    public void ApplyRunTimelineStash()
    {
        if (m_stashedRun == null)
            return;
        newRun = m_stashedRun;
        m_stashedRun = null;
        PlayerObjectBridge figures = SeController.instance.PlayerObjectBridge;
        figures.ApplyRunTimeline?.Invoke(this);
        figures.ApplyRotTimeline?.Invoke(this);
    }

    public static void sendAlert(alerts type, float liveTime)
    {
        List<cPerson> persons = cMatch.instance.persons;
        for (int i = 0; i < persons.Count; i++)
            persons[i].alert(type, liveTime);
    }

    /// <summary>After a rollback: brings everybody to the live time and forgets what they did later.</summary>
    public static void syncPersonsToTime(float liveTime)
    {
        cMatch match = cMatch.instance;
        match.referee.RollBackStoppages(liveTime);
        foreach (cPerson person in match.persons)
        {
            if (match.m_regenerationLockManager.IsPlayerRegenerationLocked(person))
                continue;
            person.syncToLiveTime(liveTime);
            if (person is cPlayer player)
            {
                player.form.formList.ChopFrom(liveTime);
                player.confidence.matchList.ChopFrom(liveTime);
                player.indyList.chopIndyEnd(liveTime);
                player.decisionPersistentData.ChopEndLocks(liveTime);
            }
            if (match.updater.removeType(cEvent.Type.PERSON, person))
                match.updater.add(liveTime, cEvent.Type.PERSON, person, eventStates.NONE);
        }
    }
}
