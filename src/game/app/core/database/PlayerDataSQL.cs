/*
 * Holds one footballer's row as plain settable properties, without checking or converting a value.
 * Numbers start at 0 and strings empty, so a column left unfilled can't be told from one that
 * really holds 0 or an empty text.
 */
namespace Zavo;

/// <summary>A footballer as a row of the built-in database.</summary>
public sealed class PlayerDataSQL
{
    public int PlayerID { get; set; }
    public int PlayerDataID { get; set; }
    public int CountryDataID { get; set; }
    public int Position { get; set; }
    public int Rating { get; set; }
    public string Forename { get; set; } = "";
    public string Surname { get; set; } = "";
    public int Foot { get; set; }
    public int Height { get; set; }
    public int Weight { get; set; }
    public int HairColour { get; set; }
    public int HairStyle { get; set; }
    public int SkinColour { get; set; }
    public int FacialHair { get; set; }
    public int CardType { get; set; }
    public int Value { get; set; }
    public long DOB { get; set; }
    public string PhotoFileName { get; set; } = "";
    public int ClubID { get; set; }
    public int LeagueID { get; set; }
    public int ClubDataID { get; set; }
    public int LeagueDataID { get; set; }
    /// <summary>
    /// A string, unlike the other IDs of this class, which are all int.
    /// </summary>
    public string LeagueCountryID { get; set; } = "";

    /// <summary>As JSON.</summary>
    public string PlayerAttributes { get; set; } = "";
}
