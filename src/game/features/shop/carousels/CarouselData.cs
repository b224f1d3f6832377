namespace Zavo;

/// <summary>One item of a carousel: a product, perhaps with its picture, or an advert.</summary>
public sealed record CarouselData(Product? Product, Picture? Sprite, Action? OnClick)
{
    public CarouselData(Product product, Action onClick) : this(product, null, onClick) { }

    public CarouselData(Action? onClick, Widget advert) : this(null, null, onClick) => Advert = advert;

    public Widget? Advert { get; }
}
