namespace ME;

public partial class cTeam
{
    public v2d[] formationToOwnHalf(v2d[] formation) => throw new NotImplementedException();
    public int[] returnPlayersToKickOffPositions(RunSpeedType runSpeedType, TeamID teamInPlay, float[]? retTime, bool notMoved, bool faceTheBall, bool dontMoveKicker) => throw new NotImplementedException();
    public float standstill(List<int>? playersToIgnore = null, float randDist = 0f) => throw new NotImplementedException();
    public v2d[] getSubOnPositions() => throw new NotImplementedException();
    public void halftimeInstructions(cSquad.cPendingRes tactics) => throw new NotImplementedException();
}
