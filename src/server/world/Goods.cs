namespace Server;

/// <summary>A row of kits.json. Without a price it is not sold.</summary>
public sealed record Kit(
    int ID, string Name, string Style, string Shirt, string Stripe, string Shorts, string Socks, string Trim, int? Credits);

/// <summary>A row of badges.json or nameplates.json.</summary>
public sealed record Emblem(int ID, string Name, int? Credits);

/// <summary>A row of bundles.json.</summary>
public sealed record KitBundle(int ID, string Name, int Kit, int Badge, int Nameplate, int Credits);

/// <summary>A row of products.json.</summary>
public sealed record Product(
    int ID, string Category, string Key, string Name, int Quantity, int Credits, CardType? Card)
{
    public const string PremiumPass = "qev_seasonpass";
}

/// <summary>A row of season-pass.json: what it takes from the level before, and its one reward.</summary>
public sealed record PassLevel(int Level, int Xp, Reward? Free, Reward? Premium)
{
    /// <summary>All it takes from the start.</summary>
    public int Total { get; set; }
}
