namespace Zavo;

/// <summary>An amount of credits. They are only earned, so it has no price.</summary>
public sealed class CreditsTile : Card
{
    /// <param name="heap">Which picture, from 1 for the smallest amount.</param>
    public CreditsTile(Product product, int heap)
    {
        (Name, Floats, Padding, Gap) = ($"Product{product.ID}", false, 20, 4);
        Fill = Fill.Glow(Colour.Lerp(Look.Surface, Look.Information, 0.35f), Look.Surface,
            new Vector2(0.5f, 0.38f), new Vector2(0.8f, 0.5f));
        Content =
        [
            new Image { Name = "ProductImage", WaitsForPicture = true, Grow = 1, Margin = heap == 1 ? 56 : 0 }
                .As(out Image image),
            new Text(Helpers.FormatNumberString(product.Quantity), Look.Figure) { Name = "ProductAmount", Align = 0.5f },
            new Text(Translation.GetText("zavo-credits"), Look.Small) { Align = 0.5f },
            new Button(Translation.GetText("shop-not-sold"))
            {
                Name = "x_Button_Coins", Interactable = false, Padding = 8, Margin = (0, 8, 0, 0), Corner = Look.SmallCorner,
            },
        ];
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.Coins, heap, image);
    }
}
