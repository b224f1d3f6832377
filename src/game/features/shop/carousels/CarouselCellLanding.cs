namespace Zavo;

/// <summary>An advert, all of which can be pressed.</summary>
public sealed class CarouselCellLanding : CarouselCellBase
{
    protected override void SetCellImage()
    {
        data.Advert!.Clicked = RunAction;
        Show(data.Advert);
    }
}
