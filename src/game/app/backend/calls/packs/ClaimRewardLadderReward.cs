using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class ClaimRewardLadderReward : ServerCallDelegate
{
    private readonly int rewardIndex;

    public ClaimRewardLadderReward(int rewardIndex, Action<object>? updateFunc) : base(AjaxRequest.DataTitles.ClaimRewardAPI)
    {
        this.rewardIndex = rewardIndex;
        updateDataFunc = updateFunc;
    }

    public override void SetupServerCall()
    {
        postData["method"] = nameof(ClaimRewardServerCalls.REWARDLADDER);
        postData["rewardIndex"] = rewardIndex;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        ZavoController.Instance.ConfigureServerResponse(new ClaimRewardLadderRewardResponse(data, rewardIndex));
        return data;
    }
}
