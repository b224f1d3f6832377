using Newtonsoft.Json;

namespace Server;

/// <summary>One footballer of the world, in the shape the client reads.</summary>
public sealed class Footballer
{
    public const int NoAbility = 500;

    public int PlayerID { get; set; }
    public int PlayerDataID => PlayerID;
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

    public string PhotoFileName => "";
    public string PhotoFileNameAction => "";
    public int ClubID { get; set; }
    public int ClubDataID => ClubID;
    public int LeagueID { get; set; }
    public int LeagueDataID => LeagueID;
    public string LeagueCountryID => "eng";

    public Dictionary<string, byte> PlayerAttributes
    {
        get => Server.Skills.All.Zip(Skills).ToDictionary();
        set => Skills = [.. Server.Skills.All.Select(name => value[name])];
    }

    public int MainAbility { get; set; } = NoAbility;
    public int SecondaryAbility => NoAbility;

    /// <summary>In the order of their names.</summary>
    [JsonIgnore] public byte[] Skills { get; set; } = new byte[Server.Skills.All.Length];

    [JsonIgnore] public int ShownRating => Rating - CardType.Deduction();
    [JsonIgnore] public bool IsKeeper => (Position & Positions.Keeper) != 0;

    /// <summary>Thousands are read at each start, so they are kept in a short form.</summary>
    public void Write(BinaryWriter to)
    {
        int[] numbers =
        [
            PlayerID, CountryDataID, Position, Rating, Foot, Height, Weight, HairColour, HairStyle, SkinColour, FacialHair,
            (int)CardType, Value, ClubID, LeagueID, MainAbility,
        ];
        foreach (int number in numbers)
            to.Write7BitEncodedInt(number);
        to.Write(DOB);
        to.Write(Forename);
        to.Write(Surname);
        to.Write(Skills);
    }

    public static Footballer Read(BinaryReader from) => new()
    {
        PlayerID = from.Read7BitEncodedInt(),
        CountryDataID = from.Read7BitEncodedInt(),
        Position = from.Read7BitEncodedInt(),
        Rating = from.Read7BitEncodedInt(),
        Foot = from.Read7BitEncodedInt(),
        Height = from.Read7BitEncodedInt(),
        Weight = from.Read7BitEncodedInt(),
        HairColour = from.Read7BitEncodedInt(),
        HairStyle = from.Read7BitEncodedInt(),
        SkinColour = from.Read7BitEncodedInt(),
        FacialHair = from.Read7BitEncodedInt(),
        CardType = (CardType)from.Read7BitEncodedInt(),
        Value = from.Read7BitEncodedInt(),
        ClubID = from.Read7BitEncodedInt(),
        LeagueID = from.Read7BitEncodedInt(),
        MainAbility = from.Read7BitEncodedInt(),
        DOB = from.ReadInt64(),
        Forename = from.ReadString(),
        Surname = from.ReadString(),
        Skills = from.ReadBytes(Server.Skills.All.Length),
    };
}
