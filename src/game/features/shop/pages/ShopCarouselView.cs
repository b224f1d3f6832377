namespace Zavo;

/// <summary>Offers that take turns in one place of the shop's front page. Without any it hides.</summary>
public sealed class ShopCarouselView : Carousel
{
    private const float ScaleAtEdge = 0.75f;

    public ShopCarouselView()
    {
        Grow = 1;
        CellMoved = static (cell, position) => cell.Scale = float.Lerp(1, ScaleAtEdge, MathF.Min(1, MathF.Abs(2 * position - 1)));
        Clicked = () => Cells.ElementAtOrDefault(Current)?.Press();
    }

    /// <summary>Stays at the place where it was.</summary>
    public void SetCarouselData(IEnumerable<Product> products, Func<Product, ShopTile> makeCell)
    {
        int shown = Current;
        Fill(products.Where(static product => product.IsPurchasable() && product.IsAvailable()), makeCell);
        foreach (ShopTile cell in Cells.Cast<ShopTile>())
            cell.TakesFocus = Cells.Count == 1;
        AutoScrollSeconds = Chance.Range(5f, 7f);
        GoTo(shown, seconds: 0);
        SetActive(Cells.Count > 0);
    }
}
