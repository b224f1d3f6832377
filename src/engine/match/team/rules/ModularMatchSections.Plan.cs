namespace ME;

public static partial class ModularMatchSections
{
    public static cPlan SelectPlan_Qev(cPlayer player, int specialShotType, float interval, List<int>? ignore) => throw new NotImplementedException();
}
