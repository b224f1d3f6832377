using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The gift for those who ordered early. The server gives it by the road of the last-chance pack.</summary>
public sealed class OpenPreOrderRewardPack : ServerCallDelegate
{
    private const int PreOrderRewardPack = 2001;

    public OpenPreOrderRewardPack(Action<object>? updateFunc) : base(AjaxRequest.DataTitles.PacksAPI) =>
        updateDataFunc = updateFunc;

    public override void SetupServerCall()
    {
        postData["method"] = nameof(PackServerCalls.OPEN_LAST_CHANCE);
        postData["packid"] = PreOrderRewardPack;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        ZavoController.Instance.UpdateUserAccount(data, "preOrderReward");
        return data;
    }
}
