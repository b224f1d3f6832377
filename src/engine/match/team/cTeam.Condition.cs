namespace ME;

public partial class cTeam
{
    public void UpdateStructure(float interval) => throw new NotImplementedException();
    public void UpdateEnergy(float interval) => throw new NotImplementedException();
    public void UpdatePatience(cPlan? plan, float interval) => throw new NotImplementedException();
    public void RegenPatience(float interval) => throw new NotImplementedException();
    public float GetBuildUpPlayMultiplier() => throw new NotImplementedException();
    public void teamFormAddons(float chance, float score) => throw new NotImplementedException();
    public cPlayer? GetCaptain() => throw new NotImplementedException();
    public cPlayer? FindBestPlayer() => throw new NotImplementedException();
}
