using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class ClaimSeasonpassReward : ServerCallDelegate
{
    private readonly int level;
    private readonly bool claimPremium, isOverflowReward;

    public ClaimSeasonpassReward(int level, bool claimPremium, bool isOverflowReward, Action<object>? updateFunc)
        : base(AjaxRequest.DataTitles.ClaimRewardAPI)
    {
        this.level = level;
        this.claimPremium = claimPremium;
        this.isOverflowReward = isOverflowReward;
        updateDataFunc = updateFunc;
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(ClaimRewardServerCalls.SEASONPASS);
        postData["level"] = level;
        postData["claimPremium"] = claimPremium;
        postData["claimOverflow"] = isOverflowReward;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        ZavoController.Instance.ConfigureServerResponse(
            new SeasonPassRewardResponse(data, level, claimPremium, isOverflowReward));
        NotificationController.CheckUnclaimedSeasonPassRewards();
        AnalyticsEventLogger.LogEvent(
            "seasonPassClaimReward",
            new Dictionary<string, string> { ["premiumTier"] = $"{claimPremium}", ["rank"] = $"{level}" }, false);
        return data;
    }
}
