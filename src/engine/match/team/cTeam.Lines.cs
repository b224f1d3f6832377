namespace ME;

public partial class cTeam
{
    public void AttackingBackline(v3d ballPos, bool showDebug = false) => throw new NotImplementedException();
    public void AttackingFrontline(v3d ballPos) => throw new NotImplementedException();
    public void AttackingWidth(v3d ballPos) => throw new NotImplementedException();
    public void DefendingFrontline(v3d ballPos) => throw new NotImplementedException();
    public void DefendingBackline(v3d ballPos, bool showDebug = false) => throw new NotImplementedException();
    public void DefendingWidth(v3d ballPos) => throw new NotImplementedException();
    public void GenerateThreatLevels() => throw new NotImplementedException();
    public void BuildAttackingPlan(cFormation.cFormationParams formationParams) => throw new NotImplementedException();
    public void BuildDefensivePlan(cFormation.cFormationParams formationParams) => throw new NotImplementedException();
}
