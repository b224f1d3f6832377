namespace ME;

public partial class cTeam
{
    public freeKickTypes getFreeKickType(v3d pos, cPlayer kickTaker, int kickDirection) => throw new NotImplementedException();
    public int getKickTaker(v3d kickPos, out freeKickTypes fkType) => throw new NotImplementedException();
    public v3d getFreeKickNearPost(int goalDirection, v3d vBallPos, float yOffset) => throw new NotImplementedException();
    public v3d getWallOffset(v3d vKickPos) => throw new NotImplementedException();
    public v3d getFreeKickLineStart(v3d kickPos) => throw new NotImplementedException();
    public float buildWall(v3d kickPos, ref List<int>? wallPlayers, freeKickTypes fkType) => throw new NotImplementedException();
    public void freezeWall(v3d kickPos, List<int> wallPlayers, bool jump, cPlayer kickTaker) => throw new NotImplementedException();
    public float freekickFormations(freeKickTypes fkType, v3d kickPos, v3d formationPos, float kickerTime, int formationPosFlag) => throw new NotImplementedException();
    public float buildFreekickLine(v3d kickPos, float kickerTime) => throw new NotImplementedException();
    public float buildFreekickCentre(v3d kickPos, float kickerTime) => throw new NotImplementedException();
    public float wideFreeKickPositioning(v3d crossPos, float kickerTime, int formationPosFlag) => throw new NotImplementedException();
    public float fixEncroachment(v3d vBallPos, float minDist, float testTime, string type) => throw new NotImplementedException();
    public float fixDeepDefenders(v3d kickPos, float time) => throw new NotImplementedException();
    public bool matchReadyForFreeKick(v3d kickPos, float waitStart) => throw new NotImplementedException();
}
