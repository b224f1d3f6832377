namespace Server;

/// <summary>A row of products.json.</summary>
public sealed record Product(
    int ID, string Category, string Key, string Name, int Quantity, int Credits, CardType? Card)
{
    public const string PremiumPass = "qev_seasonpass";
}
