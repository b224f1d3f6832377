namespace ME;

public static partial class ModularMatchSections
{
    public static v3d findBestDribble_Qev(cPlayer player, ref float dribbleScore, bool creativity, float interval) => throw new NotImplementedException();
    public static cPlan? checkBallControl_Qev(cPlayer player, cDecisionResult decisionResult, cPlayer.cControlInfo? info, float interval) => throw new NotImplementedException();
}
