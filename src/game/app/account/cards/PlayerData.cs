namespace Zavo;

/// <summary>
/// What is known of a footballer, whoever owns his card. One record is shared by all cards of the same id; see
/// <see cref="StaticData.PlayerDataDict"/>.
/// </summary>
public partial class PlayerData
{
    /// <summary>Stands in an ability field that holds none.</summary>
    public const int NoAbility = 500;

    public int PlayerID, PlayerDataID, CountryDataID;

    /// <summary>Flags of <see cref="ME.Data.PlayerPosition"/>.</summary>
    public int Position;

    /// <summary>Before what the card's colour takes off; cards show <see cref="AdjustedRating"/>.</summary>
    public int Rating;

    public string Forename = "", Surname = "";
    public int Foot, Height, Weight, HairColour, HairStyle, SkinColour, FacialHair;
    public int CardType;
    public int Value;
    public long DOB;
    public string PhotoFileName = "", PhotoFileNameAction = "";

    /// <summary>His name and photos by the server, whatever a data pack has made of them.</summary>
    internal (string Forename, string Surname, string PhotoFileName, string PhotoFileNameAction)? Given;

    public int ClubID, LeagueID, ClubDataID, LeagueDataID;
    public string LeagueCountryID = "";
    public PlayerAttributes PlayerAttributes = new();
    public int MainAbility = 2, SecondaryAbility = NoAbility;

    [JsonIgnore]
    public int AdjustedRating => Rating + ClubHelpers.GetDeductionDisplay(this);

    [JsonIgnore]
    public string ShortName => string.IsNullOrEmpty(Forename) ? Surname : $"{Forename[0]}. {Surname}";

    public int GetMaxLevel() => ZavoMetaData.MetaData.PlayerData.CardTypeCriteria[CardType].MaxLevel;

    /// <summary>The name for lists; with <paramref name="checkDuplicate"/> an initial tells namesakes apart.</summary>
    public string GetSurname(bool checkDuplicate)
    {
        if (PlayerID == -1 && PlayerDataID == 0)
            return "Broken Player";
        if (string.IsNullOrEmpty(Surname))
            return PlayerID.ToString();
        return checkDuplicate && HasNamesake() ? ShortName : Surname;
    }

    public float ApplyValueModification() => 0;

    public bool IsMissingDataPackData() =>
        string.IsNullOrEmpty(PhotoFileName) || string.IsNullOrEmpty(Forename) || string.IsNullOrEmpty(Surname);

    public bool PlayerIsGoalKeeper() => (Position & (int)ME.Data.PlayerPosition.GK) != 0;

    public List<TrainedAbility> GetPermanentAbilities() =>
    [
        .. from ability in new[] { MainAbility, SecondaryAbility }
           where ability != NoAbility
           select new TrainedAbility { AbilityID = ability, Duration = -1, PreloadedAbility = true },
    ];

    private bool HasNamesake() =>
        StaticData.PlayerDataDict.Values.Any(other => other.PlayerID != PlayerID && other.GetSurname(false) == Surname);
}
