namespace Zavo;

// Questions about the owned cards and the line-up.
public sealed partial class ZavoAccount
{
    public Player? GetPlayer(int playerID) => Players.GetValueOrDefault(playerID);

    public bool HasPlayer(int playerID) => Players.ContainsKey(playerID);

    public List<Player> GetPlayers(IEnumerable<int> playerIDs) => [.. playerIDs.Select(GetPlayer).OfType<Player>()];

    /// <summary>What is known of a footballer, owned or not.</summary>
    public PlayerData? GetPlayerData(int playerID) => StaticData.PlayerDataDict.GetValueOrDefault(playerID);

    /// <summary>
    /// Returns the records that are known already. Missing ones are fetched, and then
    /// <paramref name="callback"/> gets only those; with none missing it gets all at once.
    /// </summary>
    public List<PlayerData> GetPlayerDataFromList(List<int> players, Action<object>? callback)
    {
        List<PlayerData> known = [.. players.Select(GetPlayerData).OfType<PlayerData>()];
        int[] missing = [.. players.Where(static id => !StaticData.PlayerDataDict.ContainsKey(id))];
        if (missing.Length > 0)
            ZavoController.Instance.ServerCallController.RequestServerCall(new GetSpecificPlayerData(missing, callback));
        else
            callback?.Invoke(known);
        return known;
    }

    public int GetNumberOfPlayersOnAccount() => Players.Count;

    public int GetNumberOfPlayersEligibleForExchange() =>
        Players.Values.Count(static card => !CardData.IsShinyCard(card.CardType));

    public int GetCardTypeCount(CardConstants.PlayerCardType cardType) => Players.Values.Count(card => card.CardType == cardType);

    public List<Player> GetPlayersByRatingDescending() =>
        [.. Players.Values.OrderByDescending(static card => card.PlayerData.AdjustedRating)];

    public List<Player> GetSpecialPlayersByRatingDescending(CardConstants.PlayerCardType minCardType) =>
        [.. GetPlayersByRatingDescending().Where(card => card.CardType > minCardType)];

    public List<Player> GetPlayersByNationality() => [.. Players.Values.OrderBy(static card => card.PlayerData.CountryDataID)];

    /// <summary>Only cards of exactly that position; one who plays in two is in neither list.</summary>
    public List<Player> GetPlayersByPosition(int position) =>
        [.. Players.Values.Where(card => card.PlayerData.Position == position)];

    public int GetPlayerPositionCount(int position) => GetPlayersByPosition(position).Count;

    public Player? GetRandomPlayer() => Players.Count == 0 ? null : Chance.Pick([.. Players.Values]);

    public Player? GetRandomPlayerOfType(CardConstants.PlayerCardType cardType)
    {
        Player[] fitting = [.. Players.Values.Where(card => card.CardType >= cardType)];
        return fitting.Length == 0 ? null : Chance.Pick(fitting);
    }

    public Player? GetTopScorer() => Players.Values.MaxBy(static card => card.GoalsScored);

    public string GetCaptainName()
    {
        Player? captain = Players.Values.FirstOrDefault(static card => CardData.IsCaptainCard(card.CardType))
            ?? GetPlayersByRatingDescending().FirstOrDefault();
        return captain?.PlayerData.GetSurname(false) ?? Translation.GetText("captain-name");
    }

    public List<Player> GetTacticsLineup() => [.. Players.Values.Where(card => Tactics.lineUp.Contains(card.PlayerID))];

    public List<Player> GetNoneLineupPlayers() => [.. Players.Values.Where(card => !Tactics.lineUp.Contains(card.PlayerID))];

    public List<Player> GetTacticsPlayersOnPitch() =>
        [.. Players.Values.Where(card => Tactics.lineUp.AsSpan(0, TacticsConstants.OnThePitch).Contains(card.PlayerID))];

    /// <summary>One record for each of the eleven places; an empty place has an empty one.</summary>
    public List<PlayerData> GetPlayerDataSortedFromLineuFromPitch() =>
        [.. Tactics.lineUp.Take(TacticsConstants.OnThePitch).Select(id => GetPlayer(id)?.PlayerData ?? new PlayerData())];

    public List<PlayerData> GetPlayerDataSortedFromLineup() =>
        [.. GetPlayers(Tactics.lineUp).Select(static card => card.PlayerData)];

    public OrderedDictionary<int, PlayerData> GetUserLineUpData()
    {
        var eleven = new OrderedDictionary<int, PlayerData>();
        foreach (PlayerData player in Tactics.lineUp.Take(TacticsConstants.OnThePitch).Select(GetPlayerData).OfType<PlayerData>())
            eleven[player.PlayerID] = player;
        return eleven;
    }

    /// <summary>The mean over the eleven and the substitutes, halves to the even neighbour; 0 for an empty line-up.</summary>
    public int GetTeamRating()
    {
        PlayerData[] players = [.. Tactics.lineUp.Select(GetPlayerData).OfType<PlayerData>()];
        return players.Length == 0
            ? 0
            : (int)MathF.Round(players.Sum(static player => player.AdjustedRating) / (float)players.Length);
    }
}
