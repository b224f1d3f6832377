namespace Zavo;

public sealed class LeaderboardRewardResponse(JObject jsonData) : PurchaseServerResponse(jsonData, "claimLeaderBoard")
{
    public override void UpdateUsersAccount(string placement)
    {
        PreviousLeaderboardResults? results =
            CustomerDataController.Instance.CustomerDataHolder.Userdata.PreviousLeaderBoardResults;
        if (results != null)
            results.Claimed = true;
        base.UpdateUsersAccount(placement);
        if (!HasPlayers)
        {
            Events.Emit(new CurrencyValueChanged(0, 0));
            return;
        }
        ModalController.Instance.CloseAllModal();
        var tier = (int)LeaderBoardsdata.GetRewardsForUsersTier(results?.Position ?? int.MaxValue);
        ShowPack(StaticData.LeaderBoardRewards.ElementAtOrDefault(tier)?.OfType<PackReward>().FirstOrDefault(), "leaderboard");
    }
}
