namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayResult pass_Qev(cPlayer player, cActionPass action, bool genVisEngineActions) => throw new NotImplementedException();
    public static cPlan? crossBall_Qev(cPlayer player, v3d target, cDecisionData? decisionData, float interval) => throw new NotImplementedException();
    public static cPlayResult freeKick_Qev(cPlayer player, cTeam.freeKickTypes type, ESI? options) => throw new NotImplementedException();
}
