/*
 * Holds what a finished season brings: the pack achieved and the player picks. The Picked flags
 * carry the progress, and the methods read it from them on each call.
 */
namespace Zavo;

public sealed class EndOfSeasonData
{
    public string? packAchieved;
    public List<PlayerPicks> PlayerPicks = [];

    public bool HasPlayerPicks() => true;

    public bool HasStartedPlayerPicks() => PlayerPicks.Any(static pick => pick.Picked);

    /// <summary>
    /// Also true for an empty list, where HasStartedPlayerPicks is false.
    /// </summary>
    public bool HasPickedAllPlayers() => PlayerPicks.All(static pick => pick.Picked);

    /// <summary>
    /// The first open pick in list order, or -1 when none is left; flags true, false, false give 1.
    /// </summary>
    public int NextPlayerPickIndex() => PlayerPicks.FindIndex(static pick => !pick.Picked);
}

public sealed class EndOfSeasonRewardPacks
{
    public string? PK;
    public long CashAmount, ClubValue;
    public DateTime createdAt;
    public List<PackContentData> PackContent = [];
    public string? PackName;
    public List<PlayerPicksData> playerPicks = [];
    public DateTime updatedAt;
    public string? SK, Description;
}

public sealed class PackContentData
{
    public int CardType, AmountOfCardType;
}

public sealed class PlayerPicksData
{
    public int AmountofPlayerPicks, CardType;
}

/// <summary>Some footballers, of whom the user may take one.</summary>
public sealed class PlayerPicks
{
    public bool Picked;
    public List<PlayerData> PlayerData = [];
}
