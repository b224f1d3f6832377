namespace Zavo;

/// <summary>An advert, all of which can be pressed.</summary>
public sealed class CarouselCellLanding : CarouselCellBase
{
    protected override Widget MakeFace()
    {
        data.Advert!.Clicked = RunAction;
        return data.Advert;
    }
}
