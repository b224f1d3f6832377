namespace ME;

public partial class cPerson
{
    public cIndySection GetIndySectionAtTime(float time) => throw new NotImplementedException();
    public indyTypes getIndyType(float time) => GetIndySectionAtTime(time).type;
    public bool isIndependent(float time) => getIndyType(time) != indyTypes.NONE;
    public bool IsAvailableToRun() => getIndyType(0f) == indyTypes.NONE;
    public bool IsAbleToTackle(float time) => getIndyType(time) is indyTypes.NONE or indyTypes.DEFENSIVE;
    public void setIndependent(indyTypes type, float start, float end, bool useSimTime = true) => throw new NotImplementedException();
    public void ChopIndyListAtEnd(float time) => throw new NotImplementedException();
    public void ChopDefensiveIndySections(float time) => throw new NotImplementedException();
    public void purifyIndependent(cIndySection section) => throw new NotImplementedException();
}
