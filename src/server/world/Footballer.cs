using Newtonsoft.Json;

namespace Server;

/// <summary>One footballer of the world, in the shape the client reads.</summary>
public sealed class Footballer
{
    public const int NoAbility = 500;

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
    public CardType CardType { get; set; }
    public int Value { get; set; }

    /// <summary>Milliseconds since 1970, as all times of the records.</summary>
    public long DOB { get; set; }

    public string PhotoFileName { get; set; } = "";
    public string PhotoFileNameAction { get; set; } = "";
    public int ClubID { get; set; }
    public int LeagueID { get; set; }
    public int ClubDataID { get; set; }
    public int LeagueDataID { get; set; }
    public string LeagueCountryID { get; set; } = "";
    public Dictionary<string, int> PlayerAttributes { get; set; } = [];
    public int MainAbility { get; set; } = NoAbility;
    public int SecondaryAbility { get; set; } = NoAbility;

    [JsonIgnore] public int ShownRating => Rating - CardType.Deduction();
    [JsonIgnore] public bool IsKeeper => (Position & Positions.Keeper) != 0;
}
