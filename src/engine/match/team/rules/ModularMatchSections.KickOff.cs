namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessKickoff_Qev(cTeam team) => throw new NotImplementedException();
}
