namespace Zavo;

/// <summary>What a footballer did in one match.</summary>
public sealed class PlayerStatsData
{
    public int Assists;

    /// <summary>1 for the man of the match.</summary>
    public int ManOfTheMatch;

    public int CleanSheets, GoalsScored, RedCards, YellowCards, InjuryLength, SuspensionLength;

    public static PlayerStatsData Of(cPlayerStats done, bool isManOfTheMatch) => new()
    {
        Assists = done.assists,
        ManOfTheMatch = isManOfTheMatch ? 1 : 0,
        CleanSheets = done.cleanSheets,
        GoalsScored = done.goalsScored,
        RedCards = done.redCards,
        YellowCards = done.yellowCards,
    };

    /// <summary>By footballer, of those who played. The squad stands in the order of its numbers.</summary>
    public static Dictionary<int, float> RatingsOf(IEnumerable<PlayerData?> squad, cTeamStats done) => new(
        from player in squad.Index()
        where player.Item != null
        let rating = done.RatingOf(player.Index + 1)
        where rating != null
        select KeyValuePair.Create(player.Item.PlayerID, rating.Value));
}
