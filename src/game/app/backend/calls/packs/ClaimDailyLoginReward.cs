using static Zavo.BattlePassConstants;
using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class ClaimDailyLoginReward : ServerCallEvent
{
    private readonly int dayToClaim, rewardAmount;
    private readonly BattlePassRewardType rewardType;

    /// <param name="dayToClaim">Counted from 1.</param>
    public ClaimDailyLoginReward(int dayToClaim, EventBase? postCallEvent, int rewardAmount, BattlePassRewardType rewardType)
        : base(AjaxRequest.DataTitles.ClaimRewardAPI)
    {
        this.dayToClaim = dayToClaim;
        this.rewardAmount = rewardAmount;
        this.rewardType = rewardType;
        PostCallbackEvent = postCallEvent;
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(ClaimRewardServerCalls.DAILYLOGIN);
        postData["day"] = dayToClaim;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement) =>
        ZavoController.Instance.ConfigureServerResponse(
            new ClaimDailyLoginRewardResponse(data, rewardType, rewardAmount, dayToClaim));
}
