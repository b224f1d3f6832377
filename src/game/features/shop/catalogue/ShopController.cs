using Zavo;

namespace Shop;

/// <summary>
/// What is on sale, in the server's order, and who sells it for which currency. A shelf that is missing is empty.
/// </summary>
public sealed class ShopController
{
    private readonly Dictionary<ProductHandler, IProductHandler> ProductHandlers = [];
    private readonly Dictionary<int, ProductHandler> currencyTypeHandler = [];

    public List<Category> Categories { get; } = [];

    private IEnumerable<Product> Products => Categories.SelectMany(static category => category.Products);

    public void AddCategory(Category category)
    {
        if (!Categories.Contains(category))
            Categories.Add(category);
    }

    public Category GetCategoryOrCreate(int id, string name, bool clearProducts)
    {
        Category category = GetCategoryByName(name) ?? new Category(id, name);
        AddCategory(category);
        if (clearProducts)
            category.ClearProducts();
        return category;
    }

    public Category? GetCategoryByName(string name) => Categories.Find(category => category.Name == name);

    public List<Category> GetPromosCategories() =>
        Categories.FindAll(static category => ShopLoader.PromoProducts.Contains(category.Name));

    public List<Product> GetAllProducts() => [.. Products];

    /// <summary>The category's own list, not a copy.</summary>
    public List<Product> GetProductsByCategoryName(string name) => GetCategoryByName(name)?.Products ?? [];

    public List<Product> GetAvailableProductsByName(string name) =>
        GetProductsByCategoryName(name).FindAll(static product => product.IsAvailable() && product.IsPurchasable());

    public List<Product> GetProductsByCategoryNameAndType(string name, string productType) =>
        GetProductsByCategoryName(name).FindAll(product => product.Type == productType);

    public List<string> GetProductSubTypes(string name, string productType) =>
    [
        .. GetProductsByCategoryNameAndType(name, productType)
            .Select(static product => product.metaData?.SubType).OfType<string>().Distinct().Order(StringComparer.Ordinal),
    ];

    public List<Product> GetProductByCategoryTypeAndSubType(string name, string productType, string subType) =>
        GetProductsByCategoryNameAndType(name, productType).FindAll(product => product.metaData?.SubType == subType);

    public List<Product> GetProductsByPriceID(int priceID) =>
        [.. Products.Where(product => product.GetPriceByType(priceID) != null)];

    public Product? GetProductByID(int id) => Products.FirstOrDefault(product => product.ID == id);

    public Product? GetProductByName(string name) => Products.FirstOrDefault(product => product.Name == name);

    public Product? GetProductByExternalID(string externalID) =>
        Products.FirstOrDefault(product => product.ExternalIdentifier == externalID);

    /// <summary>Finds today's twin of a product that a page kept from an earlier load.</summary>
    public Product? GetProduct(Product product) =>
        Products.FirstOrDefault(own => own.CategoryID == product.CategoryID && own.ID == product.ID);

    public Product? GetProductClosestToExpiring() =>
        Products.Where(static product => product.HasTimeExpired()).MinBy(static product => product.AvailableUntil);

    public bool HasProducts() => Products.Any();

    public bool HasProductsWithPriceID(int priceID) => GetProductsByPriceID(priceID).Count > 0;

    public bool HasProductsTimedOut() => GetProductClosestToExpiring() != null;

    public void ProductPurchased(int id) => MarkPurchased(GetProductByID(id), $"Product with ID {id} null on purchase");

    public void ProductPurchased(Product product) =>
        MarkPurchased(GetProduct(product), $"Product with id {product.ID} null on purchase");

    /// <summary>A currency has one handler; naming it again throws.</summary>
    public void RegisterProductHandler(ProductHandler handlerType, IProductHandler handler, int[] supportedCurrencyTypes)
    {
        ProductHandlers[handlerType] = handler;
        foreach (int currencyType in supportedCurrencyTypes)
            currencyTypeHandler.Add(currencyType, handlerType);
    }

    public void RemoveProductHandler(ProductHandler handlerType)
    {
        ProductHandlers.Remove(handlerType);
        foreach ((int currencyType, _) in currencyTypeHandler.Where(entry => entry.Value == handlerType))
            currencyTypeHandler.Remove(currencyType);
    }

    public IProductHandler? GetProductHandler(ProductHandler handlerType) => ProductHandlers.GetValueOrDefault(handlerType);

    public bool HasProductHandler(ProductHandler handlerType) => ProductHandlers.ContainsKey(handlerType);

    public IProductHandler? GetProductHandlerByCurrencyType(int currencyType) =>
        currencyTypeHandler.TryGetValue(currencyType, out ProductHandler handlerType) ? GetProductHandler(handlerType) : null;

    public void Validate()
    {
        if (!HasProducts())
            throw new MissingProductsException(
                "Products are missing. You can load products in by creating a Category and adding Products. " +
                "Then add to the Shop by calling ShopLoader.AddCategory().");
        if (!HasProductHandler(ProductHandler.Purchaser))
            throw new MissingHanderException(
                "'Purchaser' handler missing. You can register a handler by calling " +
                "'RegisterProductHandler(ProductHandler.Purchaser, <IProductHandler>);'.");
    }

    public void Reset() => Categories.Clear();

    public void Destroy()
    {
        Categories.Clear();
        Categories.TrimExcess();
    }

    private static void MarkPurchased(Product? product, string complaint)
    {
        if (product == null)
            Zavo.Debug.LogError(complaint);
        product?.SetPurchased(true);
    }
}
