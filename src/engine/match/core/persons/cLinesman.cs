namespace ME;

public partial class cLinesman : cPerson
{
    public static bool InUpdate;

    public float acceleration = 8f;
    public bool isOnLeftOfPitch = true;

    /// <summary>0 nothing, 1 flagging an offside, 2 in charge of a throw-in.</summary>
    public int lineState;

    public PatrolArea currentPatrol;
    public cTeam patrolTeam = null!;

    public cLinesman(cSoccerEngine soccerEngine) => m_Pointer = new Linesman(match.m_Pointer!, Id);

    public void initState() => throw new NotImplementedException();
    public cTeam GetTeamToFollow() => throw new NotImplementedException();
    public cLinesmanState saveState(cLinesmanState? oldState = null) => throw new NotImplementedException();
    public void loadState(cLinesmanState? state) => throw new NotImplementedException();
    public void setRefState(int state) => lineState = state;
    public v3d getKickoffPosition() => throw new NotImplementedException();
}
