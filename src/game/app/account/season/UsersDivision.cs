/*
 * Adds the user's match counts to a division season and works out the neighbouring divisions.
 */
namespace Zavo;

public sealed class UsersDivision : Division
{
    public int PlayedGames { get; set; }
    public int Wins { get; set; }
    public int Draws { get; set; }
    public int Losses { get; set; }
    public int overallDivGames { get; set; } = 10;

    /// <summary>
    /// Summed from the three outcomes; PlayedGames is not consulted.
    /// </summary>
    public int GetGamesPlayed() => Wins + Draws + Losses;

    /// <summary>0 while the division's rules are not known.</summary>
    public int GetGamesRemaining() =>
        ZavoMetaData.GetDivisionDataByID(DivisionID) is { } division ? division.TotalGames - GetGamesPlayed() : 0;

    public int GetDivisionID() => DivisionID;
    /// <summary>
    /// Turns the id into the number people see: 0 becomes 10 and 9 becomes 1.
    /// </summary>
    public int GetDivisionNumber() => ZavoConstants.NumberOfDivisions - DivisionID;
    /// <summary>
    /// The top division is its own next one, just as 0 is its own previous one.
    /// </summary>
    public int GetNextDivisionID() => DivisionID == ZavoConstants.NumberOfDivisions - 1 ? DivisionID : DivisionID + 1;
    public int GetPreviousDivisionID() => DivisionID == 0 ? 0 : DivisionID - 1;
}
