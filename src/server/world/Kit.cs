namespace Server;

/// <summary>A row of kits.json.</summary>
public sealed record Kit(
    int ID, string Name, string Style, string Shirt, string Stripe, string Shorts, string Socks, string Trim, int? Credits,
    int? Cash)
    : Cosmetic(ID, Name, Credits, Cash);
