using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

/// <summary>Credits. No money buys them, so the page shows where they are earned.</summary>
public sealed class CoinsScreen() : ShopPage(UIConstants.Screen.Coins)
{
    private readonly Shelf shelf = new() { Padding = Room };

    public static Widget Create()
    {
        var screen = new CoinsScreen();
        var page = new Widget { Content = [screen.shelf] };
        page.Add(screen);
        return page;
    }

    public override void RefreshUI() => shelf.Show("shop-earn",
    [
        Source("DailyLogin", "shop-earn-login", 1, static () => ModalController.Instance.ShowModal(Modal.DailyLogin)),
        Source("RewardLadder", "advert-ladder", 2, static () => Events.Emit(new RewardLadderPurchaseModalOpts())),
        Source("Challenges", "shop-earn-challenges", 3, static () => Events.Emit(new ObjectivesModalOpts())),
        Source("SeasonPass", "shop-earn-pass", 5, static () => ModalController.Instance.ShowModal(Modal.SeasonPass)),
    ]);

    private static LitButton Source(string name, string key, int heap, Action open)
    {
        var gems = new Image { Name = "ProductImage", WaitsForPicture = true, Grow = 1, Margin = heap == 1 ? 110 : 32 };
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.Coins, heap, gems);
        return new LitButton(Look.Information)
        {
            Name = name, Clicked = open, Padding = 32,
            Content =
            [
                new Column
                {
                    Gap = 8,
                    Content =
                    [
                        gems,
                        new Text(Translation.GetText(key), Look.Section) { Name = "Title", Align = 0.5f },
                        new Text(Translation.GetText(key + "-words"), Look.Small with { Size = 24 })
                        {
                            Name = "Words", Align = 0.5f, AlignDown = 0, MaxLines = 3, Height = 96,
                        },
                    ],
                },
            ],
        };
    }
}
