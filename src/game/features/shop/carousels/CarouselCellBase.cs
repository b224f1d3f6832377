namespace Zavo;

/// <summary>One place of a carousel. By itself it shows a product's picture, name and price.</summary>
public class CarouselCellBase : Widget
{
    private const float DepthAtEdge = 120, ShrinkAtEdge = 0.25f;

    private bool isInView;

    public CarouselData data { get; private set; } = null!;

    /// <summary>What is seen and pressed.</summary>
    public Widget? Face { get; private set; }

    public virtual void Refresh(CarouselData itemData)
    {
        data = itemData;
        SetCellImage();
    }

    protected override void OnClick() => Face?.Press();

    /// <summary>A cell out of view can't be pressed, whatever presses it.</summary>
    public virtual void OnVisibilityChanged(bool visibility) => isInView = visibility;

    protected void RunAction()
    {
        if (isInView)
            data.OnClick?.Invoke();
    }

    /// <param name="position">Across the view; 0.5 is its middle.</param>
    public virtual void OnPositionUpdated(float position)
    {
        float away = MathF.Min(1, MathF.Abs(2 * position - 1));
        (LocalPosition, Scale) = (LocalPosition with { Z = DepthAtEdge * away }, 1 - ShrinkAtEdge * away);
    }

    protected virtual void SetCellImage() => Show(Tile(
        Look.Information, new Image(data.Sprite) { Name = "Image", WaitsForPicture = true, Margin = 12 },
        string.Join(" + ",
            ShopLoader.GetBundleItems(data.Product!).Select(static item => Helpers.GetCosmeticTypeName(item.Type)))));

    protected void Show(Widget face) => this.Replace(Face = face);

    protected ShopTile Tile(Colour light, Widget goods, string words, string? title = null) =>
        new(data.Product!, ZavoController.PurchaseTypeZavo.premiumCurrency,
            title ?? Translation.GetServerText(data.Product!.Name),
            light, goods, words)
        {
            Title = { Style = Look.Section }, Ask = RunAction, ChecksFunds = false,
        };
}
