namespace ME;

public partial class cTeam
{
    public float celebrateGoal(ESI esi, int shootoutDir) => throw new NotImplementedException();
}
