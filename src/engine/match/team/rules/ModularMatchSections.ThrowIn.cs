namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessThrowIn_Qev(cTeam team) => throw new NotImplementedException();
}
