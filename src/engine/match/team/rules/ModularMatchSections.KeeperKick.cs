namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessKeeperKick_Qev(cTeam team) => throw new NotImplementedException();
}
