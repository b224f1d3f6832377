using static Zavo.CardConstants;

namespace Zavo;

/// <summary>A player for sale. His card bears his name, so the tile doesn't.</summary>
public sealed class CarouselCellCard : CarouselCellBase
{
    private const float CardScale = 0.92f;

    private Widget? cardContainer;
    private CardSize cardSize;

    protected override void SetCellImage()
    {
        Widget card = StaticData.PlayerDataDict.TryGetValue(data.Product!.metaData?.PlayerID ?? -1, out PlayerData? player)
            ? CardOf(player)
            : new Widget { Content = [new Spinner { Anchor = Anchor.Centre }] };
        Show(Tile(Look.Premium, card, Translation.GetText("shop-featured-player"), title: ""));
    }

    /// <summary>The card that is there serves the next player too, unless his is of the other kind.</summary>
    private Widget CardOf(PlayerData player)
    {
        CardSize size = GetCardSize((PlayerCardType)player.CardType);
        if (size == cardSize && cardContainer?.GetInChildren<PlayerCardBase>() is { } playerCard)
        {
            playerCard.InitPlayerCard(player);
            return cardContainer;
        }

        cardSize = size;
        return cardContainer = ShopHome.CardHolder(player, CardSize.Large, CardScale);
    }
}
