namespace Zavo;

/// <summary>Items that take turns in one place, each in a cell of the carousel's kind.</summary>
public sealed class ShopCarouselView : Carousel
{
    public ShopCarouselView()
    {
        CellShown = static (cell, isInView) => ((CarouselCellBase)cell).OnVisibilityChanged(isInView);
        CellMoved = static (cell, position) => ((CarouselCellBase)cell).OnPositionUpdated(position);
        Clicked = () => (Cells.ElementAtOrDefault(Current) as CarouselCellBase)?.Press();
    }

    /// <summary>Stays at the place where it was.</summary>
    public void Setup(CarouselData[] items, Func<CarouselCellBase> makeCell)
    {
        Refill(items, makeCell, static (cell, item) => ((CarouselCellBase)cell).Refresh(item));
    }

    public void SetCellSize(float x, float y) => (CellWidth, Height) = (x, y);
}
