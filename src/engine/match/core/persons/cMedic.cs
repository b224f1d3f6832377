namespace ME;

/// <summary>One person that stands for the stretcher team.</summary>
public partial class cMedic : cPerson
{
    public readonly cSoccerEngine soccerEngine;
    public int medicState;

    public cMedic(cSoccerEngine soccerEngine)
    {
        m_Pointer = new Medic(match.m_Pointer!, Id);
        this.soccerEngine = soccerEngine;
    }

    public void initState() => throw new NotImplementedException();
    public cMedicState saveState(cMedicState? oldState = null) => throw new NotImplementedException();
    public void loadState(cMedicState? state) => throw new NotImplementedException();
    public new float runState() => throw new NotImplementedException();
    public void setMedicsState(int state) => medicState = state;
}
