namespace ME;

public partial class cTeam
{
    /// <summary>Balls into space, each better than the one before.</summary>
    public List<cSpaceBallResult> spaceBallScore(
        cPlayer kicker, float threshold, cDecisionData? decisionData, cPlayer.cControlInfo? controlInfo,
        cSpaceballConfig.DecisionConfig config, float interceptTime, float interval,
        cSpaceballConfig.ForceOutcome? forceOutcome = null) =>
        new SpaceBallSearch(this, kicker, threshold, controlInfo, config, interceptTime, interval, forceOutcome).Run();

    public void SetSpaceBallInterceptSpeeds()
    {
        foreach (var (_, player) in teamPos)
            player.maxInterceptSpeed = player.InterceptMaxSpeed();
    }
}
