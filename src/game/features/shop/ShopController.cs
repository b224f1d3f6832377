namespace Zavo;

public sealed class ShopController
{
    public List<Product> GetProductsByCategoryNameAndType(string category, string type) => [];
}
