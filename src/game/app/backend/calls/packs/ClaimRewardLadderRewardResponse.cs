using static Zavo.BattlePassConstants;

namespace Zavo;

public sealed class ClaimRewardLadderRewardResponse(JObject jsonData, int rewardIndex)
    : PurchaseServerResponse(jsonData, "rewardLadderClaim")
{
    private readonly RewardItem? reward = StaticData.RewardLadderData?.ElementAtOrDefault(rewardIndex)?.FreeReward;

    private BattlePassRewardType? Kind => (BattlePassRewardType?)reward?.ItemID;

    public override void UpdateUsersAccount(string placement)
    {
        base.UpdateUsersAccount(placement);
        if (jsonData["updatedData"]?["RewardLadderIndex"] is { } index)
            Account.RewardLadderIndex = index.Read<int>();
        if (HasPlayers)
            ShowPlayers();
        Events.Emit(new CurrencyValueChanged(0, 0));
        if (Kind is BattlePassRewardType.FreeCurrency or BattlePassRewardType.PremiumCurrency)
            Events.Emit(new ItemReceivedModalOpts(Kind.Value, reward!.GetRewardAmount()));
        if (reward is CosmeticReward cosmetic)
            Events.Emit(
                new ItemReceivedCosmeticModalOpts((ZavoConstants.CosmeticType)cosmetic.CosmeticType, cosmetic.CosmeticID));
    }

    private void ShowPlayers()
    {
        if (Kind == BattlePassRewardType.UnopenedPack)
            ShowPack(reward, "RewardLadder");
        else
            RevealPlayer(reward);
    }
}
