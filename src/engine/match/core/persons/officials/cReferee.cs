namespace ME;

/// <summary>
/// The referee: follows play on a diagonal, has his spot at restarts, and judges challenges. His person events drive
/// him, one at every kick at the latest.
/// </summary>
public partial class cReferee : cPerson
{
    public static bool InUpdate;

    public readonly cSoccerEngine soccerEngine;
    public float acceleration = 8f;

    /// <summary>What the referee signals: a <see cref="refStates"/> value.</summary>
    public int refState;

    private static readonly v3d spotKickOff = new(-2f, -6f, 0f);

    public v3d spotGoalKick = new(0f, 9f, 0f);
    public v3d spotCornerKick = new(27f, 0f, 0f);
    public v3d spotPenalty = new(31f, 10f, 0f);

    public cReferee(cSoccerEngine soccerEngine)
    {
        m_Pointer = new Referee(match.m_Pointer!, Id);
        this.soccerEngine = soccerEngine;
        SeController.refereeActionStarted = false;
    }

    public void initState()
    {
        refState = 0;
        personType = personTypes.REFEREE;
        newRun = new cNewRun(Id, KickOffPosition);
        resetStoppage();
        match.updater.add(0.1f, cEvent.Type.PERSON, this, eventStates.NONE);
    }

    public cRefState saveState(cRefState? oldState = null)
    {
        oldState ??= new cRefState();
        oldState.refState = refState;
        return oldState;
    }

    public void loadState(cRefState? state)
    {
        if (state == null)
            initState();
        else
            refState = state.refState;
    }

    public void setRefState(int state) => refState = state;

    public override void update(float liveTime, cPersonEvent ev)
    {
        InUpdate = true;
        try
        {
            if (liveTime > newRun.stop)
                newRun.standStill(liveTime - newRun.stop);
            syncToLiveTime(liveTime);
            float next = refRunState();
            match.updater.add(liveTime + MathF.Max(next, 0.1f), cEvent.Type.PERSON, this, eventStates.NONE);
        }
        finally
        {
            InUpdate = false;
        }
    }

    public override void alert(alerts type, float liveTime)
    {
        if (type == alerts.NONE)
            return;
        if (type == alerts.KICK_OFF)
        {
            syncToLiveTime(liveTime - 0.01f);
            newRun.teleport(KickOffPosition, v3d.zero, 0.1f);
        }
        match.updater.removeType(cEvent.Type.PERSON, this);
        match.updater.add(liveTime, cEvent.Type.PERSON, this, eventStates.NONE);
    }

    /// <summary>Two metres from the referee towards a player whom he is going to speak to.</summary>
    public v3d getPlayerApproachPos(v3d playerPos) => v3d.distanceFrom(getPosition(0f), 2f, playerPos);

    private int DirectionInPlay => match.teams[match.teamVal == TeamID.AWAY ? TeamID.AWAY : TeamID.HOME].goalDirection;

    private v3d KickOffPosition => v3d.pitchPos(DirectionInPlay, spotKickOff);
}
