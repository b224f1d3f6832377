using static Zavo.ZavoConstants;

namespace Zavo;

public sealed class SeasonPassRewardResponse(JObject jsonData, int level, bool isPremium, bool isOverflow)
    : PurchaseServerResponse(jsonData, "season pass")
{
    /// <summary>The view of the contents applies them.</summary>
    public override void UpdateUsersAccount(string placement)
    {
        List<BattlePassLevel>? levels = isOverflow ? StaticData.OverflowBattlePassData : StaticData.BattlePassData;
        BattlePassLevel? row = levels?.ElementAtOrDefault(level);
        RewardItem? reward = isPremium ? row?.PremiumReward : row?.FreeReward;
        if (jsonData["data"] is JObject contents)
            PackOpeningController.OpenPackNoAnimation(contents, (reward as PackReward)?.PackID ?? "", "Season Pass");
        Events.Emit(new CurrencyValueChanged(0, 0));
        Events.Emit(new UpdateSeasonPass());
        Events.Emit(new UpdateNotificationBlob(NotificationBlobType.SeasonPass));
    }
}
