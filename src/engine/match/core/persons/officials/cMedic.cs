using static ME.engineStates;

namespace ME;

/// <summary>One person that stands for the stretcher team.</summary>
public partial class cMedic : cPerson
{
    public readonly cSoccerEngine soccerEngine;

    /// <summary>1 while the medics are involved in an injury.</summary>
    public int medicState;

    public cMedic(cSoccerEngine soccerEngine)
    {
        m_Pointer = new Medic(match.m_Pointer!, Id);
        personType = personTypes.MEDIC;
        this.soccerEngine = soccerEngine;
    }

    public void initState()
    {
        medicState = 0;
        newRun = new cNewRun(Id, soccerEngine.places.tunnel);
    }

    public cMedicState saveState(cMedicState? oldState = null)
    {
        oldState ??= new cMedicState();
        oldState.medicState = medicState;
        return oldState;
    }

    public void loadState(cMedicState? state)
    {
        if (state == null)
            initState();
        else
            medicState = state.medicState;
    }

    public void setMedicsState(int state) => medicState = state;

    public new float runState()
    {
        medicState = match.engineStateVal == INJURY_MEDICS_ASSESS
            || (match.engineStateVal == INJURY_WITHDRAWAL && match.prevEngineState == INJURY_MEDICS_ASSESS) ? 1 : 0;
        return 0.1f;
    }

    public override void update(float liveTime, cPersonEvent ev)
    {
        syncToLiveTime(liveTime);
        match.updater.add(liveTime + runState(), cEvent.Type.PERSON, this, eventStates.NONE);
    }
}
