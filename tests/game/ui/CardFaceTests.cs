/*
 * Checks what a player card shows and when it is drawn again. The constructor prepares a keeper
 * and a striker, and the striker also joins the account with a trained ability. Most tests create
 * a face with Show, fill it through its PlayerCardBase and read the widgets back; later ones
 * change the language or the kit, or destroy cards, to see that open cards follow and shared
 * templates are released.
 */
using Platform;
using Zavo;
using static Zavo.CardConstants;

public sealed class CardFaceTests : MenusTest
{
    private readonly PlayerData keeper, striker;

    public CardFaceTests()
    {
        keeper = Know(1, rating: 78, type: PlayerCardType.Purple, surname: "Moretti", forename: "Luca", position: 1);
        striker = Know(2, rating: 82, surname: "Okafor");
        (striker.PlayerAttributes.Tackling, striker.PlayerAttributes.Pace) = (74.5f, 75.5f);
        Account.Players[2] = new Player(striker)
        {
            TrainedAbilities = [new TrainedAbility { AbilityID = 3, Duration = 3 }],
        };
        striker.MainAbility = 5;
    }

    [Fact]
    public void A_card_shows_what_is_known_of_the_player()
    {
        PlayerCardFace card = Show(CardSize.Small);
        card.Get<PlayerCardBase>()!.InitPlayerCard(Account.Players[2]);
        // The pictures are checked after a few frames, which gives them time to arrive.
        Step(frames: 3);
        Assert.Equal(("A. Okafor", "82"), (card.PlayerName.Value, card.Rating.Value));
        Assert.NotNull(card.Backing.Picture);
        Assert.NotNull(card.Portrait.Picture);
        // His own ability lasts, the trained one is counted.
        Assert.False(card.Abilities.Children[0].Find("Duration")!.ActiveSelf);
        Assert.Equal("3", card.Abilities.Children[1].Find<Text>("Duration")!.Value);
    }

    [Fact]
    public void A_large_card_shows_the_attributes_of_the_position()
    {
        PlayerCardFace card = Show(CardSize.LargeWorldClass);
        card.Get<PlayerCardBase>()!.InitPlayerCard(striker);
        Assert.Equal(("74", "76"), (card.Attributes[0].Number.Value, card.Attributes[5].Number.Value));
        Assert.Equal(Translation.GetText("qev-attribute-tac-abr"), card.Attributes[0].Label.Value);
        // The same face is filled again, so the labels must follow the new position and not keep
        // those of the striker.
        card.Get<PlayerCardBase>()!.InitPlayerCard(keeper);
        Assert.Equal(Translation.GetText("qev-attribute-com-abr"), card.Attributes[0].Label.Value);
    }

    [Fact]
    public void Another_language_holds_on_open_cards()
    {
        PlayerCardFace card = Show(CardSize.Small);
        card.Get<PlayerCardBase>()!.InitPlayerCard(keeper);
        Assert.Equal("GK", card.PositionLabel.Value);
        // The order matters: the setting picks the language, the load reads its texts, and the
        // event makes open cards write them. Without the event the label would still say GK.
        Settings.Set(Constants.PREF_LANG, "de_DE");
        Translation.LoadTranslationFromFile();
        ZavoController.Instance.Events.Emit(new UpdateTranslations());
        Assert.Equal("TW", card.PositionLabel.Value);
        // The loaded texts are shared, so English is put back for the tests that follow.
        Settings.Set(Constants.PREF_LANG, "en_EN");
        Translation.LoadTranslationFromFile();
    }

    [Fact]
    public void A_card_of_a_hidden_page_comes_back_in_the_clubs_new_kit()
    {
        PlayerCardFace card = Show(CardSize.Small);
        card.Get<PlayerCardBase>()!.InitPlayerCard(striker);
        Picture? old = card.Portrait.Picture;
        // Hiding and showing alone must keep the very same picture. It is made anew when the kit
        // has changed in the meantime, even though the card was inactive then.
        card.SetActive(false);
        card.SetActive(true);
        Assert.Same(old, card.Portrait.Picture);
        card.SetActive(false);
        Account.Club.Kit.HomePrimaryColour = "123456";
        card.SetActive(true);
        Assert.NotSame(old, card.Portrait.Picture);
    }

    [Fact]
    public void A_reward_still_names_a_surprise_when_all_texts_were_written_anew()
    {
        BeMainThread();
        Widget holder = Show(new Widget { Content = [new Image().As(out Image image)] });
        // The reward puts a player card in the place of the image, so the holder's first child is
        // a card afterwards. The event then rewrites texts, and the name in capitals must survive
        // it.
        new RandomPlayerReward().GetImage(image);
        Step(frames: 4);
        ZavoController.Instance.Events.Emit(new UpdateTranslations());
        Assert.Equal(
            Writing.InCapitals(Translation.GetText("zavo-elite-player")), ((PlayerCardFace)holder.Children[0]).PlayerName.Value);
    }

    [Fact]
    public void A_blank_card_and_an_unknown_rating_say_so()
    {
        PlayerCardFace card = Show(CardSize.Small);
        PlayerCardBase behaviour = card.Get<PlayerCardBase>()!;
        behaviour.InitBlankCard();
        Assert.Equal(Translation.GetText("zavo-empty"), card.PlayerName.Value);
        Assert.False(card.RatingGroup.ActiveSelf);
        // A rating of -1 stands for an unknown one and is written as a question mark.
        behaviour.UpdateRating(-1);
        Assert.Equal("?", card.Rating.Value);
        string? gone = null;
        behaviour.Destroyed += name => gone = name;
        card.Destroy();
        Step();
        Assert.Equal("SmallPlayerCard", gone);
    }

    [Fact]
    public void The_template_of_a_card_is_given_back_with_its_last_card()
    {
        BeMainThread();
        AddressableTypeHolder<CardTemplate> templates = AddressablesController.Instance.TemplateHandles;
        Widget list = Show(new Widget());
        // Both cards share one template, counted per user. The first card to go must leave it
        // loaded, and the second must release it.
        for (int i = 0; i < 2; i++)
            _ = AddressablesController.Instance.CreatePlayerCard(striker, CardSize.Small, list);
        Step(frames: 4);
        Assert.Equal(2, templates.LoadedAssetCount["SmallPlayerCard"]);
        // Looping over a copy, because destroying a card changes the list of children.
        foreach (SceneObject card in list.Children.ToArray())
        {
            Assert.True(templates.AsyncOperationHandlesDict.ContainsKey("SmallPlayerCard"));
            card.Destroy();
            Step();
        }
        Assert.Empty(templates.AsyncOperationHandlesDict);
    }

    private static PlayerCardFace Show(CardSize size) => Show(PlayerCardFace.Create(size));
}
