/*
 * Lays out two grids of player cards in one scroll view, small ones above large ones, and has a
 * step scroll down to the latter. Build fills both grids through Add, which gives each card a
 * made-up player.
 */
using Platform;
using Zavo;
using static Zavo.CardConstants;

namespace Desktop;

/// <summary>Players' cards of every type, small and large.</summary>
public sealed class CardsShowcase : Showcase
{
    public CardsShowcase() => Step("scroll to the large ones", static driver =>
    {
        driver.Scroll("Cards", -30);
        // Position 1 is the end of the scroll view, where the large grid lies.
        driver.Expect(driver.Find<ScrollView>("Cards").NormalisedPosition == 1, "the large cards are there");
    });

    public override void Build(Scene scene)
    {
        UIController ui = MenuStage.Build(scene);
        var small = new Grid { Name = "Small", Columns = 8, Gap = 20, CellHeight = 304 };
        var large = new Grid { Name = "Large", Columns = 4, Gap = 40, CellHeight = 532 };
        ui.TopBar.SetActive(false);
        ui.ScreenContainer.AddChild(new ScrollView
        {
            Name = "Cards", Scrolled = new Column { Padding = 48, Gap = 48, Content = [small, large] },
        });
        // Leaves out the type with the highest value, as GetValues sorts by value.
        PlayerCardType[] types = [.. Enum.GetValues<PlayerCardType>().SkipLast(1)];
        for (int i = 0; i < types.Length; i++)
            Add(small, CardSize.Small, i, types[i]);
        PlayerCardType[] chosen = [PlayerCardType.Silver, PlayerCardType.Purple, PlayerCardType.Gold, PlayerCardType.Legend];
        // The size follows from the type here, while the grid above asks for Small throughout.
        for (int i = 0; i < chosen.Length; i++)
            Add(large, GetCardSize(chosen[i]), i, chosen[i]);
    }

    private static void Add(Widget to, CardSize size, int number, PlayerCardType type)
    {
        PlayerCardFace card = PlayerCardFace.Create(size);
        card.Clicked = static () => { };
        to.AddChild(card);
        // The card joins the grid before it gets its player; its index serves as the player's
        // number.
        card.Get<PlayerCardBase>()!.InitPlayerCard(MenuStage.MakePlayer(number, type));
    }
}
