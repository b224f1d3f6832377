/*
 * Enters the physio among the match's persons and keeps his injury state as a plain number.
 */
namespace ME;

public partial class cPhysio : cPerson
{
    /// <summary>1 while the physio is involved in an injury.</summary>
    public int physioState;

    /// <summary>
    /// The base constructor runs first, so Id exists before the registry entry is built from it;
    /// soccerEngine is not kept.
    /// </summary>
    public cPhysio(cSoccerEngine soccerEngine) => m_Pointer = new Physio(match.m_Pointer!, Id);

    public void initState() => throw new NotImplementedException();
    public cPhysioState saveState(cPhysioState? oldState = null) => throw new NotImplementedException();
    public void loadState(cPhysioState? state) => throw new NotImplementedException();
    public float physioRunState() => throw new NotImplementedException();
    public bool physioInPlay() => throw new NotImplementedException();
    public float runToFoulPos(v3d foulPos) => throw new NotImplementedException();
    public void setPhysioState(int state) => physioState = state;
}
