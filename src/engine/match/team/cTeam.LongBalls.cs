namespace ME;

public partial class cTeam
{
    public ESI? longBallScore(cPlayer kicker, int kickType, cPlayer.cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public List<cSpaceBallResult> spaceBallScore(cPlayer kicker, float threshold, cDecisionData? decisionData, cPlayer.cControlInfo? controlInfo, cSpaceballConfig.DecisionConfig config, float interceptTime, float interval, cSpaceballConfig.ForceOutcome? forceOutcome = null) => throw new NotImplementedException();
    public void CalculateTargettedPassReceiver() => throw new NotImplementedException();
    public void SetSpaceBallInterceptSpeeds() => throw new NotImplementedException();
}
