namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessFreeKick_Qev(cTeam team) => throw new NotImplementedException();
}
