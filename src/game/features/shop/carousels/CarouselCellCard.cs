namespace Zavo;

/// <summary>A player for sale. His card bears his name, so the tile doesn't.</summary>
public sealed class CarouselCellCard : CarouselCellBase
{
    private const float CardScale = 0.92f;

    protected override Widget MakeFace()
    {
        Widget card = StaticData.PlayerDataDict.TryGetValue(data.Product!.metaData?.PlayerID ?? -1, out PlayerData? player)
            ? ShopHome.CardHolder(player, CardConstants.CardSize.Large, CardScale)
            : new Widget { Content = [new Spinner { Anchor = Anchor.Centre }] };
        return Tile(Look.Premium, card, Translation.GetText("shop-featured-player"), title: "");
    }
}
