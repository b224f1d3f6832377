using Newtonsoft.Json;

namespace Server;

/// <summary>
/// A row of countries.json: what every reader of countries knows, whose names its people have, and how many of the
/// footballers come from there.
/// </summary>
public sealed record Country(
    int ID, string CountryID, string Code, string Name, string Nationality, int Continent, int Economy,
    float Latitude, float Longitude, bool Popular, int FlagID, string HomeColour1,
    [property: JsonProperty("names")] string People,
    [property: JsonProperty("share")] int Share);

/// <summary>An entry of names.json.</summary>
public sealed record People(int[] Skins, int[] Hairs, string[] Forenames, string[] Surnames);

/// <summary>
/// A row of data-packs.json: everybody is named after these peoples of names.json, or with none keeps his own name.
/// </summary>
public sealed record DataPack(int ID, string Name, int Rating, string[] Peoples);

/// <summary>A row of divisions.json; division 0 is the bottom one, shown as division 10.</summary>
public sealed record Division(
    int ID, int Strength, int Games, int Stay, int Promotion, int Champions, Reward Win,
    Reward[] StayRewards, Reward[] PromotionRewards, Reward[] ChampionsRewards)
{
    public const int Top = 9;
}

/// <summary>A row of clubs.json.</summary>
public sealed record Club(int Division, string Name, int Badge, int Kit, int Nameplate, int Formation, string Ground)
{
    public int ID { get; set; }

    /// <summary>Its name among the players, on the leaderboard and in groups.</summary>
    public string Uid => $"club-{ID}";

    /// <summary>Its sixteen, in the order of the formation's slots, then the bench.</summary>
    public List<Footballer> Squad { get; } = [];
}

/// <summary>A row of groups.json: clubs of the world, by their ids, whom any player may join. The first leads them.</summary>
public sealed record OpenGroup(string Code, int[] Clubs);

/// <summary>A row of products.json.</summary>
public sealed record Product(
    int ID, string Category, string Key, string Name, int Quantity, int Credits, CardType? Card)
{
    public const string PremiumPass = "qev_seasonpass";
}

/// <summary>
/// Something that a club wears; a row of badges.json or nameplates.json. It costs credits or cash, and without a price it
/// is not sold.
/// </summary>
public record Cosmetic(int ID, string Name, int? Credits, int? Cash);

/// <summary>A row of kits.json.</summary>
public sealed record Kit(
    int ID, string Name, string Style, string Shirt, string Stripe, string Shorts, string Socks, string Trim, int? Credits,
    int? Cash)
    : Cosmetic(ID, Name, Credits, Cash);

/// <summary>A row of bundles.json.</summary>
public sealed record KitBundle(int ID, string Name, int Kit, int Badge, int Nameplate, int Credits);

/// <summary>A row of season-pass.json: what it takes from the level before, and its one reward.</summary>
public sealed record PassLevel(int Level, int Xp, Reward? Free, Reward? Premium)
{
    /// <summary>All it takes from the start.</summary>
    public int Total { get; set; }
}

/// <summary>A row of objectives.json.</summary>
public sealed record ObjectiveRow(int ID, ObjectiveKind Kind, ObjectiveTask Task, int Number, string Name, Reward Reward);

public enum ObjectiveKind { Seasonal = 1, Account = 2, Daily = 4 }
public enum ObjectiveTask { Play, Win, Goals, CleanSheets, Packs, Train, Sell, Exchange, Level }
