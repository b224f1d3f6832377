namespace Zavo;

/// <summary>One side of a match, as the server and an online opponent send it.</summary>
public sealed class TeamData
{
    public string? uid, Name;
    public bool isBot;
    public TeamBadgeData? Badge;
    public TeamKitData? Kit;
    public TeamBannerData? Banner;
    public TeamStadiumData? Stadium;
    public TeamTacticsData? Tactics;
    public PlayerData?[]? PlayerData;

    public TeamData() { }

    /// <summary>A shell with empty places, until the opponent's cards arrive.</summary>
    public TeamData(NextOpponentData opponent)
    {
        const int squadSize = ZavoConstants.MinNumberOfPlayersInLineup;
        Tactics = new TeamTacticsData { FormationID = opponent.formationID, Lineup = new Player[squadSize] };
        PlayerData = new PlayerData[squadSize];
    }

    public Player? GetPlayerFromLineup(int playerID) => Tactics?.Lineup?.LastOrDefault(player => player?.PlayerID == playerID);
}

public sealed class TeamTacticsData
{
    public int FormationID;

    /// <summary>In the order of the formation's places, then the substitutes.</summary>
    public Player?[]? Lineup;
}

public sealed class TeamBadgeData : TeamColorData
{
    /// <summary>Takes the key "id" from the inherited field, which then stays 0.</summary>
    [JsonProperty("id")]
    public int ID;

    public string?[] ToColourArray() => [PrimaryColour, SecondaryColour, TertiaryColour];
}

public sealed class TeamBannerData
{
    public int ID;
}

public sealed class TeamKitData : TeamColorData;

public class TeamColorData
{
    public int id;
    public string? PrimaryColour, SecondaryColour, TertiaryColour;
}

public sealed class TeamStadiumData
{
    public string? Name, Color;
    public int Pitch;
    public TeamStadiumPieces[]? StadiumPieces;
}

public sealed class TeamStadiumPieces
{
    public int Capacity, Part, PieceLevel, PieceLocation;
}
