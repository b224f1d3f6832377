namespace Zavo;

/// <summary>What is on sale, by category and in the server's order.</summary>
public sealed class ShopController
{
    private readonly OrderedDictionary<ProductCategory, List<Product>> categories = [];

    public IEnumerable<Product> AllProducts => categories.Values.SelectMany(static products => products);

    public void Clear() => categories.Clear();

    public void AddProducts(ProductCategory category, List<Product> products)
    {
        foreach (Product product in products)
            product.CategoryID = (int)category;
        if (!categories.TryAdd(category, products))
            categories[category].AddRange(products);
    }

    public List<Product> GetProductsByCategoryNameAndType(string category, string type) =>
        Enum.TryParse(category, ignoreCase: true, out ProductCategory known) && categories.TryGetValue(known, out List<Product>? products)
            ? products.FindAll(product => string.Equals(product.Type, type, StringComparison.OrdinalIgnoreCase))
            : [];
}
