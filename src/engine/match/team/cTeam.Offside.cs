namespace ME;

public partial class cTeam
{
    public float findOffsideLine(float interval, float error) => throw new NotImplementedException();
    public cPlayResult? checkOffsideNew(cPlayer kicker, int receiverNum, TeamID receiverTeam, float time) => throw new NotImplementedException();
    public float findDestOffsideLine(v2d[] formation, v3d ballPos) => throw new NotImplementedException();
    public void StayOnside(v3d ballPos) => throw new NotImplementedException();
    public void CalculateOffsideLine() => throw new NotImplementedException();
    public void CalculateStartingOffsideLine() => throw new NotImplementedException();
}
