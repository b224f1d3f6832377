using Zavo;

namespace Shop;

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

    public Product() { }

    public Product(int id, string externalIdentifier, string name, string description, int quantity) =>
        (ID, ExternalIdentifier, Name, Description, Quantity) = (id, externalIdentifier, name, description, quantity);

    /// <summary>Which kind of thing to wear it is; none for every other product.</summary>
    [JsonIgnore]
    public ZavoConstants.CosmeticType? CosmeticType =>
        Enum.TryParse(Type, ignoreCase: true, out ZavoConstants.CosmeticType type) ? type : null;

    /// <summary>The number by which clubs name a cosmetic, which is not the product's own; -1 for what has none.</summary>
    [JsonIgnore]
    public int CosmeticID => int.TryParse(ImageReference?.ToString(), out int id) ? id : -1;

    public Price? GetPriceByType(int currencyType) => Prices.Find(price => price.ID == currencyType);

    /// <summary>A sale covers whole categories, so what has no sale price keeps its normal one.</summary>
    public long GetCostByType(int currencyType)
    {
        if (GetPriceByType(currencyType) is not { } price)
            return 0;
        return OnSale && price.SaleCost > 0 ? price.SaleCost : price.Cost;
    }

    /// <summary>A division without a cost of its own pays the normal one.</summary>
    public long GetCostByTypeAndDivision(int currencyType, int division)
    {
        if (GetPriceByType(currencyType) is not { } price)
            return 0;
        return price.CostsByDivision is { } costs && division >= 0 && division < costs.Length ? costs[division] : price.Cost;
    }

    public bool IsAvailable() => HasAvailableDateRange() ? HasTimeExpired() : Available;

    public bool IsPurchasable() => !(SingleUse && Purchased);

    /// <summary>Despite its name, true while the offer runs.</summary>
    public bool HasTimeExpired() =>
        HasAvailableDateRange() && CustomerDataController.Instance.ServerTime is var now && AvailableFrom <= now
            && now <= AvailableUntil;

    public bool HasAvailableDateRange() => AvailableFrom != null;

    public void AddPrice(int id, string name, long cost, string symbol, string costLabel) =>
        Prices.Add(new Price(id, name, cost, symbol, costLabel));

    public void UpdatePrice(int id, long cost) => GetPriceByType(id)?.SetCost(cost);
    public void UpdatePriceCostLabel(int id, string costLabel) => GetPriceByType(id)?.SetCostLabel(costLabel);

    public void SetID(int id) => ID = id;
    public void SetCategory(int categoryID) => CategoryID = categoryID;
    public void SetType(string type) => Type = type;
    public void SetName(string name) => Name = name;
    public void SetDescription(string description) => Description = description;
    public void SetImage(JToken image) => ImageReference = image;
    public void SetAsset(int type, string reference) => (AssetType, AssetReference) = (type, reference);
    public void SetQuantity(int quantity) => Quantity = quantity;
    public void SetContentChances(List<string> chances) => ContentChances = chances;
    public void SetSale(bool onSale) => OnSale = onSale;
    public void SetSingleUse(bool singleUse) => SingleUse = singleUse;

    public override string ToString() => $"ID: {ID}, Name: {Name}, CategoryID: {CategoryID}";
}
