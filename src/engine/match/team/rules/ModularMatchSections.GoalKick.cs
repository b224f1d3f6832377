namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessGoalKick_Qev(cTeam team) => throw new NotImplementedException();
}
