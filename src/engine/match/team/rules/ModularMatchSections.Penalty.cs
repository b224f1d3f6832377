namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessPenalty_Qev(cTeam team) => throw new NotImplementedException();
}
