namespace Zavo;

/// <summary>Items that take turns in one place, each in a cell of the carousel's kind.</summary>
public sealed class ShopCarouselView : Carousel
{
    public ShopCarouselView()
    {
        CellMoved = static (cell, position) => ((CarouselCellBase)cell).OnPositionUpdated(position);
        Clicked = () => (Cells.ElementAtOrDefault(Current) as CarouselCellBase)?.Press();
    }

    /// <summary>Stays at the place where it was.</summary>
    public void Setup(CarouselData[] items, Func<CarouselCellBase> makeCell)
    {
        int shown = Current;
        Fill(items, item =>
        {
            CarouselCellBase cell = makeCell();
            cell.TakesFocus = items.Length == 1;
            cell.Refresh(item);
            return cell;
        });
        GoTo(shown, seconds: 0);
    }

    public void SetCellSize(float x, float y) => (CellWidth, Height) = (x, y);
}
