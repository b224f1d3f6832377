namespace Zavo;

/// <summary>Fills the carousel that it stands on, and says what a press on an item does.</summary>
public abstract class CarouselBase : Component
{
    /// <summary>Pictures take their time, and a fill that was overtaken meanwhile shows nothing.</summary>
    private int fills;

    public ShopCarouselView carouselView => (ShopCarouselView)Object;

    /// <summary>Without a product it hides.</summary>
    public async void SetCarouselData(List<Product> products)
    {
        int fill = ++fills;
        SetAutoScrolling(products.Count);
        carouselView.SetActive(products.Count > 0);
        Picture?[] pictures = await Task.WhenAll(products.Select(LoadPicture));
        if (IsAlive && fill == fills)
            InitialiseCarousel(
                [.. products.Zip(pictures, (product, picture) => new CarouselData(product, picture, () => Ask(product)))]);
    }

    public void CleanUpCarousel() => carouselView.Clear();

    protected void InitialiseCarousel(CarouselData[] items) => carouselView.Setup(items, MakeCell);

    protected void SetAutoScrolling(int count) =>
        (carouselView.CanDrag, carouselView.AutoScrollSeconds) = count == 1 ? (false, 0) : (true, Chance.Range(5f, 7f));

    protected abstract CarouselCellBase MakeCell();

    /// <summary>The user can pay for it.</summary>
    protected virtual void OnCarouselClicked(Product product) { }

    protected virtual Task<Picture?> LoadPicture(Product product) => Task.FromResult<Picture?>(null);

    private void Ask(Product product)
    {
        if (Validator.ValidateUserCredits(product.GetCostByType((int)ZavoController.PurchaseTypeZavo.premiumCurrency)))
            OnCarouselClicked(product);
    }
}
