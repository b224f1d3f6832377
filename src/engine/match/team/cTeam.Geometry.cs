namespace ME;

public partial class cTeam
{
    public void formationGridToPercentage(FormationData.FormationDataFor2DPitch grid) => throw new NotImplementedException();
    public v2d[] formationToMetres(v2d[] formation) => throw new NotImplementedException();
    public v2d[] formationFlip(v2d[] formation) => throw new NotImplementedException();
    public float[] getFormationEdges(v3d ballPos, TeamID teamInPlay, float biasMod = 0f) => throw new NotImplementedException();
    public v2d[] formationCompress(v2d[] formation, float fromX, float toX, float fromY, float toY, float verticalBias) => throw new NotImplementedException();
    public v2d[] formationToPos(v3d ballPos, TeamID teamInPlay = TeamID.NONE, float biasMod = 0f) => throw new NotImplementedException();
    public v2d[] CompressFormation(v2d[] formation, bool thisTeamAttacking) => throw new NotImplementedException();
    public void BuildDefaultFormation(bool squashDefense, v3d ballPos, TeamID teamInPlay = TeamID.NONE) => throw new NotImplementedException();
    public void PopulateMissingFormationStateData() => throw new NotImplementedException();
    public void CreateQuickTeamPos() => throw new NotImplementedException();
    public void CreateFormationZoneShapes(bool attacking) => throw new NotImplementedException();
    public v3d getPosFromRel(cCornerPos posDetails, v3d ballPos, int goalDirection) => throw new NotImplementedException();
}
