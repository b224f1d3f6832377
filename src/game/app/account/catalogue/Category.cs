namespace Shop;

/// <summary>One shelf of the shop, in the server's order.</summary>
public sealed class Category(int id, string name)
{
    public int ID { get; } = id;
    public string Name { get; } = name;
    public List<Product> Products { get; } = [];

    public void AddProduct(Product product)
    {
        product.CategoryID = ID;
        Products.Add(product);
    }

    public void AddProducts(List<Product> products) => products.ForEach(AddProduct);

    public void ClearProducts() => Products.Clear();

    public void SetProductsSale(bool onSale) => Products.ForEach(product => product.OnSale = onSale);
}
