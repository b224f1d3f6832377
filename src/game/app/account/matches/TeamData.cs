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
