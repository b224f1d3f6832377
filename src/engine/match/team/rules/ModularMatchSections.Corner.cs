namespace ME;

public static partial class ModularMatchSections
{
    public static void ProcessCornerKick_Qev(cTeam team) => throw new NotImplementedException();
}
