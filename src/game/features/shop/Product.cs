namespace Zavo;

/// <summary>Something that the shop sells.</summary>
public sealed class Product : Purchasable
{
    public int ID;
    public string? SK, PK;

    /// <summary>The text by which other pages find the product, and that of its variant on sale.</summary>
    public string? ExternalIdentifier, ExternalIdentifierSale;

    public string Name = "";
    public string? Description;
    public List<Price> Prices = [];
    public bool OnSale;
    public int Quantity;

    /// <summary>One of <see cref="ProductCategory"/>.</summary>
    public int CategoryID;

    public string? Type;
    public bool SingleUse;
    public List<string> ContentChances = [];
    public JToken? ImageReference;
    public string? AssetReference;
    public int AssetType;
    public bool Available;
    public DateTime? AvailableFrom, AvailableUntil;
    public ShopDataContainer? metaData;

    public Price? GetPriceByType(int id) => Prices.FirstOrDefault(price => price.ID == id);
}
