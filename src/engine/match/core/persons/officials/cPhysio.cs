using static ME.engineStates;

namespace ME;

public partial class cPhysio : cPerson
{
    /// <summary>1 while the physio is involved in an injury.</summary>
    public int physioState;

    /// <summary>Whom he looks after, from the moment that he is called for.</summary>
    internal cPlayer? Patient => physioState != 0 || match.nextEngineStateVal == INJURY_PHYSIO_RUN_ON
        ? match.FindInSquad((TeamID)match.engineStateInfo.GetInt("team"), match.engineStateInfo.GetInt("playerNum"))
        : null;

    public cPhysio(cSoccerEngine soccerEngine)
    {
        m_Pointer = new Physio(match.m_Pointer!, Id);
        personType = personTypes.PHYSIO;
    }

    public void initState()
    {
        newRun = new cNewRun(Id, cSoccerEngine.instance.places.tunnel);
        physioState = 0;
    }

    public cPhysioState saveState(cPhysioState? oldState = null)
    {
        oldState ??= new cPhysioState();
        oldState.physioState = physioState;
        return oldState;
    }

    public void loadState(cPhysioState? state)
    {
        if (state == null)
            initState();
        else
            physioState = state.physioState;
    }

    public void setPhysioState(int state) => physioState = state;

    public float physioRunState()
    {
        physioState = physioInPlay() ? 1 : 0;
        return 0.1f;
    }

    public bool physioInPlay() => match.engineStateVal switch
    {
        INJURY_PHYSIO_RUN_ON or INJURY_PHYSIO_ASSESS or INJURY_MEDICS_ASSESS or INJURY_WITHDRAWAL or INJURY_TEMP_WITHDRAWAL =>
            true,
        INJURY_NO_WITHDRAWAL => match.prevEngineState is INJURY_PHYSIO_ASSESS or INJURY_MEDICS_ASSESS,
        _ => false,
    };

    public override void update(float liveTime, cPersonEvent ev)
    {
        syncToLiveTime(liveTime);
        match.updater.add(liveTime + physioRunState(), cEvent.Type.PERSON, this, eventStates.NONE);
    }

    /// <summary>Runs on to an injured player and stays with him. Takes one draw for the speed.</summary>
    public float runToFoulPos(v3d foulPos)
    {
        float speed = PlayerMovementModel.GetRandomRunSpeedBetweenTypes(RunSpeedType.Jog, RunSpeedType.Sprint);
        syncToLiveTime(Match.SimTime);
        float time = newRun.moveToX(foulPos, 0f, speed, 9f);
        newRun.addSection(10f, foulPos, v3d.zero);
        return time + 0.1f;
    }
}
