namespace Zavo;

/// <summary>Gathers the footballers whom shop and rewards may show.</summary>
public sealed class PlayerDataFetcher
{
    private const int Nobody = -1;

    public List<int> playersToLoad { get; } = [];

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public static List<int> GetBattlePassPlayers() =>
        GetPlayerIdFromRewardList(
            (StaticData.BattlePassData ?? []).SelectMany(static level => (RewardItem?[])[level.FreeReward, level.PremiumReward]));

    public static List<int> GetPlayerIdFromRewardList(IEnumerable<RewardItem?> rewards) =>
        [.. rewards.Select(PlayerOf).Where(static id => id != Nobody)];

    public void AddPlayersIDsToList(IEnumerable<int> ids) => playersToLoad.AddRange(ids);

    public void FetchPlayerData()
    {
        AddPlayersIDsToList(Account.nextOpponent?.playerIDs ?? []);
        AddPlayersIDsToList(GetDivPlayerIDRewards());
        AddPlayersIDsToList(GetBattlePassPlayers());
    }

    public List<int> GetDivPlayerIDRewards()
    {
        Dictionary<int, List<RewardItem>> rewards =
            ZavoMetaData.MetaData.DivisionData?.DivRewards.ElementAtOrDefault(Account.Division.DivisionID) ?? [];
        IEnumerable<RewardItem> all = Enumerable.Range(1, 3).SelectMany(outcome => rewards.GetValueOrDefault(outcome) ?? []);
        return [.. GetPlayerIdFromRewardList(all), .. GetPlayersFromCustomPacks()];
    }

    public List<int> GetPlayersFromCustomPacks() =>
        [.. (StaticData.MetaDataPackData?.CustomPacks ?? []).SelectMany(static pack => pack.PossiblePlayers)
            .Except(playersToLoad)];

    private static int PlayerOf(RewardItem? reward) => reward switch
    {
        PlayerReward player => player.PlayerID,
        PackReward pack => StaticData.GetPackDataFromFullPackID(pack.GetPackIdentifier(false))
            ?.MetaData?.Contents.FirstOrDefault()?.Find(static entry => entry.PlayerID != Nobody)?.PlayerID ?? Nobody,
        _ => Nobody,
    };
}
