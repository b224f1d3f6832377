namespace ME;

public partial class cTeam
{
    public void formationsToBallPos(cFormation.cFormationParams formationParams) => throw new NotImplementedException();
    public void GenerateDecisionSets(bool attacking) => throw new NotImplementedException();
    public void GenerateReactionTimes() => throw new NotImplementedException();
    public void CalculateWidePlayerAttackingInfluences() => throw new NotImplementedException();
    public void CalculateFormationPositionLines() => throw new NotImplementedException();
    public void PlayersToFormationPositions(v3d ballPos, bool isTemporary, cFormation.cFormationOptions options) => throw new NotImplementedException();
    public void StoreStateEndPositions(bool storeBall) => throw new NotImplementedException();
    public void RevertFormationRuns() => throw new NotImplementedException();
    public void UpdateOffsetSeeds() => throw new NotImplementedException();
    public void UpdateFormationOffset(v3d ballPos, bool attacking) => throw new NotImplementedException();
}
