using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class ClaimLeaderboardReward() : ServerCall(AjaxRequest.DataTitles.ClaimRewardAPI)
{
    public override void SetupServerCall()
    {
        postData["method"] = nameof(ClaimRewardServerCalls.LEADERBOARD);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement) =>
        ZavoController.Instance.ConfigureServerResponse(new LeaderboardRewardResponse(data));
}
