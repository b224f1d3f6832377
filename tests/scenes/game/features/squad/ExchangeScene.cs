/*
 * Walks the card exchange from opening it to handing cards in for a weekly challenge. The
 * constructor registers steps that are meant to run in order: each starts from the screen, the
 * account and the open dialogs that the one before left. ComeBack changes the account and enters
 * the game again, so a step that calls it has to find its way back to the exchange. The first half
 * plays the exchange of six silver cards for a green one, first a coin short and then with enough.
 * The second half plays the challenges, where MeetFirstChallenge and OpenChallenges do the
 * repeated work, and ends with a challenge that runs out before the cards are handed in.
 */
using Platform;
using Server;
using Zavo;
using static Zavo.CardConstants;
using static Zavo.ZavoController;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>Cards are handed in: six of a colour for a better one, and a chosen few for a named player.</summary>
public sealed class ExchangeScene : ClubScene
{
    /// <summary>
    /// A card count kept from one step to a later one. The first step takes it from the game's
    /// account and the last takes it anew from the stored one; each time it shows whether cards
    /// were taken.
    /// </summary>
    private int cards;

    public ExchangeScene()
    {
        Step("open the exchange", driver =>
        {
            ComeBack(driver, static account =>
            {
                // One coin less than the exchange costs: a later step starts with 3,000 and is
                // left with 500, so the price is 2,500.
                account.Cash = 2_499;
                // The exchange takes six silver cards, so eight leave a choice.
                GiveCards(account, CardType.Silver, 8);
                GiveCards(account, CardType.Blue, 2);
            });
            // Counted after the gifts. The next ComeBack changes only the coins, so the number
            // still holds when the exchange succeeds.
            cards = Zavoaccount.Players.Count;
            UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions);
            driver.Wait(1);
            driver.Expect(driver.Find("UncommonExchange").FindAnywhere("Lock")!.ActiveSelf,
                "the second step needs a higher level");
        });
        Step("choose silver for green", static driver =>
        {
            Press(driver, "CommonExchange");
            // Places are numbered from 0, so number 5 is the sixth.
            driver.Expect(driver.Sees("EmptySquadBuildingCard5") && driver.Sees("SubmitButtonInactive"), "six places are empty");
        });
        Step("fill two places by keys alone, and be led to the third", static driver =>
        {
            driver.Press(Key.Tab);
            // Enter on an empty place opens the choice and moves the focus to a player; Enter
            // there takes him and moves it to the next empty place. With place at 0 the loop waits
            // for number 1, with place at 1 for number 2.
            for (int place = 0; place < 2; place++)
            {
                driver.Press(Key.Enter);
                WaitFor(driver, static () => InterfaceHost.Focused?.Name.StartsWith("Player") == true);
                driver.Press(Key.Enter);
                WaitFor(driver, () => InterfaceHost.Focused?.Name == $"EmptySquadBuildingCard{place + 1}");
            }
            driver.Expect(driver.Find("EmptySquadBuildingCard2").IsFocused, "the next free place waits");
            // The next step but one shows that this button empties the places. They must be empty
            // before the search, or a filled place 0 would say nothing about what was found.
            Press(driver, "x_Button_Cancel");
        });
        Step("pick by criteria", static driver =>
        {
            var any = new PlayerExchangeRequirementsInfo(PlayerExchangeChallengeType.Specific,
                PlayerCardType.CaptainCard, PlayerCardType.None);
            // The dialog is opened by its event, with no cards and blank criteria, so the range
            // read below comes only from the two colours pressed.
            Instance.Events.Emit(new PlayerExchangeAutoPickCriteriaModalOpts([], new AdvancedSearchCritera(), any));
            driver.Wait(0.5);
            Press(driver, "Blue", "Silver");
            // Blue is pressed before silver, yet the range has to run from silver's lowest value
            // to blue's highest.
            driver.Expect(driver.Sees($"{SilverMinValue()} - {BlueMaxValue()}"), "the range spans both colours");
        });
        Step("take what it finds, put it back, and let the game pick", static driver =>
        {
            Press(driver, "Primary");
            driver.Expect(!driver.Sees("EmptySquadBuildingCard0"), "what was found stands in the first places");
            Press(driver, "x_Button_Cancel");
            driver.Expect(driver.Sees("EmptySquadBuildingCard0"), "they are empty again");
            Press(driver, "AutoPickButton");
        });
        Step("hand them in", static driver => Press(driver, "SubmitButton"));
        Step("be one coin short", driver =>
        {
            driver.Press(driver.Find("PermanentCard").Find<Widget>("x_Button_Cash")!);
            driver.Wait(0.5);
            // The stored account is compared with a count taken from the game's own, so this also
            // shows that the two agreed before the purchase.
            driver.Expect(driver.Sees("InsuficientFundsModal") && Stored().Cards.Count == cards, "nothing is exchanged");
            Press(driver, "ShopButton");
            driver.Expect(UIController.CurrentScreen == Screen.Cash, "the shop shows its coins");
        });
        Step("come back with enough", driver =>
        {
            // The dialogs of the failed purchase are still open over the shop and have to go
            // before the game is entered again.
            ModalController.Instance.CloseAllModal();
            ComeBack(driver, static account => account.Cash = 3_000);
            // Counted after coming back and before the exchange, so that one more can only be the
            // card received.
            int greens = Zavoaccount.GetCardTypeCount(PlayerCardType.Green);
            UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions);
            driver.Wait(0.5);
            Press(driver, "CommonExchange", "AutoPickButton", "SubmitButton");
            driver.Press(driver.Find("PermanentCard").Find<Widget>("x_Button_Cash")!);
            WaitFor(driver, () => driver.Sees("CollectButton"));
            // Six cards go and one comes, which makes five fewer; 3,000 coins less 2,500 leave
            // 500.
            driver.Expect(Zavoaccount.Players.Count == cards - 5 && Zavoaccount.ZavoCash == 500,
                "six cards and 2,500 coins are gone");
            driver.Expect(Zavoaccount.GetCardTypeCount(PlayerCardType.Green) == greens + 1, "a green one has come");
        });
        Step("look at the challenges", static driver =>
        {
            Press(driver, "CollectButton");
            ComeBack(driver, static account =>
            {
                GiveCards(account, CardType.Green, 6);
                // With no shiny card in the squad, the next step's check that none is offered
                // would prove nothing.
                GiveCards(account, CardType.GreyShiny, 1);
            });
            OpenChallenges(driver);
        });
        Step("choose a first card for one", static driver =>
        {
            driver.Press((Widget)driver.Find("ChallengeExchange0").FindAnywhere("x_Button_Primary")!);
            driver.Wait(0.6);
            Press(driver, "EmptySquadBuildingCard0");
            // Looks only at the page of the squad that is shown, not at the whole squad.
            driver.Expect(!driver.Find("SquadModal").Get<SquadModal>()!.currentPlayersInPage
                .Exists(static card => CardData.IsShinyCard(card.CardType)), "no shiny card can be given away");
            driver.Press((Widget)driver.Find("SquadModal").GetInChildren<PlayerCardBase>()!.Object);
            driver.Wait(0.6);
            driver.Expect(!driver.Sees("EmptySquadBuildingCard0") && driver.Sees("SubmitButtonInactive"), "one is not enough");
        });
        Step("meet its requirements", MeetFirstChallenge);
        Step("get him", static driver =>
        {
            // Counted after MeetFirstChallenge has given its four cards, which are the four the
            // confirmation shows. Until ConfirmButton is pressed none of them may leave the club.
            int owned = Zavoaccount.Players.Count;
            Press(driver, "SubmitButton");
            driver.Expect(driver.Find("Cards").Children.Count == 4 && Zavoaccount.Players.Count == owned, "it asks first");
            driver.Press("ConfirmButton");
            WaitFor(driver, () => driver.Sees("CollectButton"));
            Press(driver, "CollectButton");
            // Challenges are listed from 0, so the finished one has moved from the first place to
            // the third.
            driver.Expect(driver.Find("ChallengeExchange2").FindAnywhere("CompletedText")!.ActiveSelf,
                "it is done, and listed last");
        });
        Step("let the week end", static driver =>
        {
            LetTimePass(TimeSpan.FromDays(7));
            // The clock has moved on, but the game must be told before it drops the old
            // challenges. It then lands at home, which is why the challenges are opened again.
            LetTheGameKnow(driver);
            WaitForLanding(driver);
            OpenChallenges(driver);
            driver.Expect(driver.Sees("ChallengeExchange2") && !driver.Sees("NoneAvailableText"), "the next three have begun");
        });
        Step("hand in for one that ends meanwhile; the game goes home", driver =>
        {
            MeetFirstChallenge(driver);
            // Counted after the gifts and before the time jump, so an unchanged number means that
            // the late submission took none of the four.
            cards = Stored().Cards.Count;
            LetTimePass(TimeSpan.FromDays(7));
            LetTheGameKnow(driver);
            driver.Press("SubmitButton");
            WaitForLanding(driver);
            driver.Expect(Stored().Cards.Count == cards, "nobody was taken");
            OpenChallenges(driver);
            driver.Expect(driver.Sees("ChallengeExchange2"), "the next three have begun");
        });
    }

    private static void OpenChallenges(Driver driver)
    {
        UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions);
        driver.Wait(0.5);
        Press(driver, "ChallengeExchangeButton");
    }

    /// <summary>
    /// Leaves the first challenge open with four fitting cards in its places, ready for
    /// SubmitButton. The cards must be given first, because ComeBack leaves the exchange, and the
    /// picks can only be sent once the challenge is open.
    /// </summary>
    private static void MeetFirstChallenge(Driver driver)
    {
        int captain = StaticData.PlayerExchangeChallengeData![0].PlayerID;
        ComeBack(driver, account => GiveLookalikes(account, captain));
        OpenChallenges(driver);
        driver.Press((Widget)driver.Find("ChallengeExchange0").FindAnywhere("x_Button_Primary")!);
        // Takes the last four of the squad, and so relies on the cards just given standing at the
        // end of Players.
        Instance.Events.Emit(new OnPlayerExchangeAutoPick([.. Zavoaccount.Players.Values.Reverse().Take(4)]));
        driver.Wait(0.6);
    }

    /// <summary>Four good players, among them one of the captain's country and one of his position.</summary>
    private static void GiveLookalikes(Server.Account account, int captainID)
    {
        IReadOnlyList<Footballer> all = Footballers();
        Footballer captain = all.Single(one => one.PlayerID == captainID);
        // Nobody above gold and nobody the club already has, best rating first. The result is an
        // array, so adding cards in the loop below can't change who is left to choose from.
        Footballer[] others =
            [.. all.Where(one => one.CardType <= CardType.Gold && !account.Cards.ContainsKey(one.PlayerID))
                .OrderBy(static one => -one.Rating)];
        // Union drops repeats and keeps the order. If A is the best of both the country and the
        // position, and the best four are A, B, C and D, then A counts once and B, C and D fill up
        // the four.
        IEnumerable<Footballer> given = others.Where(one => one.CountryDataID == captain.CountryDataID).Take(1)
            .Union(others.Where(one => one.Position == captain.Position).Take(1)).Union(others).Take(4);
        foreach (Footballer one in given)
            account.Cards.Add(one.PlayerID, new Server.Card { PlayerID = one.PlayerID });
    }
}
