namespace Server;

/// <summary>A row of kits.json. Without a price it is not sold.</summary>
public sealed record Kit(
    int ID, string Name, string Style, string Shirt, string Stripe, string Shorts, string Socks, string Trim, int? Credits);
