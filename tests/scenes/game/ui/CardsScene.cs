using Platform;
using Zavo;
using static Zavo.CardConstants;

namespace Desktop;

/// <summary>Players' cards of every type, small and large.</summary>
public sealed class CardsScene : TestScene
{
    public CardsScene()
    {
        Step("rate a green and a gold footballer 80", static driver =>
        {
            driver.Expect(ShownRating(driver, PlayerCardType.Green) == "65", "the green one reads 65");
            driver.Expect(ShownRating(driver, PlayerCardType.Gold) == "80", "the gold one reads 80");
        });
        Step("scroll to the large ones", static driver =>
        {
            driver.Scroll("Cards", -30);
            driver.Expect(driver.Find<ScrollView>("Cards").NormalisedPosition == 1, "the large cards are there");
        });
        Step("change the language", static driver =>
        {
            var face = (PlayerCardFace)driver.Find("Large").Children[0];
            (string position, string attribute) = (face.PositionLabel.Value, face.Attributes[0].Label.Value);
            Settings.Set(Constants.PREF_LANG, Translation.GetSavedLanguage() == "de_DE" ? "en_EN" : "de_DE");
            Translation.LoadTranslationFromFile();
            ZavoController.Instance.Events.Emit(new UpdateTranslations());
            driver.Step();
            driver.Expect(face.PositionLabel.Value != position && face.Attributes[0].Label.Value != attribute,
                "the cards speak it");
        });
    }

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
        PlayerCardType[] types = [.. Enum.GetValues<PlayerCardType>().SkipLast(1)];
        for (int i = 0; i < types.Length; i++)
            Add(small, CardSize.Small, i, types[i]);
        PlayerCardType[] chosen = [PlayerCardType.Silver, PlayerCardType.Purple, PlayerCardType.Gold, PlayerCardType.Legend];
        for (int i = 0; i < chosen.Length; i++)
            Add(large, GetCardSize(chosen[i]), i, chosen[i]);
    }

    private static string ShownRating(Driver driver, PlayerCardType type)
    {
        var face = (PlayerCardFace)driver.Find("Small").Children[(int)type];
        Player player = MenuStage.MakePlayer((int)type, type);
        player.PlayerData.Rating = 80;
        face.Get<PlayerCardBase>()!.InitPlayerCard(player);
        driver.Wait(0.2);
        return face.Rating.Value;
    }

    private static void Add(Widget to, CardSize size, int number, PlayerCardType type)
    {
        PlayerCardFace card = PlayerCardFace.Create(size);
        card.Clicked = static () => { };
        to.AddChild(card);
        card.Get<PlayerCardBase>()!.InitPlayerCard(MenuStage.MakePlayer(number, type));
    }
}
