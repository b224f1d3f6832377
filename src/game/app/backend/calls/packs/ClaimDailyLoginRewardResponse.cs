using static Zavo.BattlePassConstants;
using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class ClaimDailyLoginRewardResponse(JObject jsonData, BattlePassRewardType rewardType,
    int rewardAmount, int dayToClaim)
    : PurchaseServerResponse(jsonData, "claimDailyLogin")
{
    public override void ValidateResponse()
    {
        base.ValidateResponse();
        if (jsonData["updatedData"]?["DailyLogin"] == null)
            throw new ServerResponseException("Daily Login critera has not come from the server");
    }

    public override void UpdateUsersAccount(string placement)
    {
        Account.DailyLogin = jsonData["updatedData"]!["DailyLogin"]!.Read<DailyLogin>();
        base.UpdateUsersAccount(placement);
        RewardItem? reward = StaticData.DailyLoginRewardsList.ElementAtOrDefault(dayToClaim - 1);
        if (HasPlayers)
            ShowPlayers(reward);
        AnalyticsEventLogger.LogEvent(
            "dailyLoginReward",
            new Dictionary<string, string>
            {
                ["loginRewardDay"] = $"{dayToClaim}",
                ["rewardName"] = $"{(BattlePassRewardType?)reward?.ItemID}",
                ["firstWeekFlag"] = $"{Account.DailyLogin.isFirstWeek}",
            },
            false);
        Events.Emit(new CurrencyValueChanged(0, 0));
        if (rewardType is BattlePassRewardType.FreeCurrency or BattlePassRewardType.PremiumCurrency)
            Events.Emit(new ItemReceivedModalOpts(rewardType, rewardAmount));
        Events.Emit(new UpdateSeasonPass());
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.DailyLogin));
    }

    private void ShowPlayers(RewardItem? reward)
    {
        if (rewardType != BattlePassRewardType.UnopenedPack)
        {
            RevealPlayer(rewardType == BattlePassRewardType.RandomPlayer ? null : reward);
            return;
        }
        ModalController.Instance.CloseAllModal();
        ShowPack(reward, "Daily login");
    }
}
