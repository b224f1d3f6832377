namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayResult? ProcessSave_Qev(cPlayer keeper, bool shootout, int goalDir) => throw new NotImplementedException();
    public static cPlan? ResolveFiftyFifty_Qev(cPlayer player, cDecisionResult decisionResult, float interval) => throw new NotImplementedException();
}
