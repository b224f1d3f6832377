/*
 * Adds steps for the season pass and objectives, for the club's cards, training, building and
 * names, and for a group of friends. Most follow one pattern: ComeBack prepares the server's
 * account, a button sends a request, EndGameWhen restarts the game as soon as the account shows
 * the booking, and the checks then ask that it was booked once and is shown. Times of waiting are
 * bridged with LetTimePass while the game is about to start again. MeetFriend instead switches
 * between two login files with OpenFolder, to play two users in turn against one server.
 */
using Platform;
using Server;
using Zavo;
using static Zavo.ZavoController;
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

// What a season brings besides its matches. The game is ended as soon as the server has booked something, before it is shown.
public sealed partial class CareerScene
{
    /// <summary>
    /// The ID of one seasonal objective, which finds it both in the server's account and in the
    /// game's own list.
    /// </summary>
    private const int SeasonGoals = 103;

    /// <summary>
    /// The names keep the order of the cards, because they are compared one by one after a restart.
    /// </summary>
    private static string[] Names() =>
        [.. Zavoaccount.Players.Values.Select(static card => $"{card.PlayerData.Forename} {card.PlayerData.Surname}")];

    /// <summary>Ends the game at once when the server has it, whatever the game knows by then.</summary>
    private static void EndGameWhen(Driver driver, Predicate<Account> isBooked)
    {
        WaitForFrame(driver, () => isBooked(Stored()));
        ComeBack(driver);
    }

    private void ClimbPass()
    {
        Step("claim a level of the gold pass, and end the game before it is shown", driver =>
        {
            ComeBack(driver, static account =>
            {
                // Puts the points 60,000 beyond what level 50 needs. The bucket there takes
                // 50,000, so one claim leaves the 10000/50000 that the next step reads.
                long xp = StaticData.BattlePassData![50].XPAccumlated + 60_000;
                (account.Credits, account.SeasonPass) = (1_000, new() { Level = 50, XP = xp, IsPremium = true });
            });
            // Read after the new start, which loads the account, and before the claim.
            cash = Zavoaccount.ZavoCash;
            Press(driver, "SeasonPass");
            // The levels have buttons of the same name, so this one is looked up within the first
            // level's container.
            driver.Press(In(driver, "RewardContainer1", "ClaimButton"));
            EndGameWhen(driver, static account => account.SeasonPass.ClaimedFree.Contains(1));
            Press(driver, "SeasonPass");
            driver.Expect(In(driver, "RewardContainer1", "ClaimedIcon").IsActive, "the level is ticked off");
            // A claim sent again after the restart would pay 2,500 and fail here. The server must
            // hold the same sum as the game.
            driver.Expect(Zavoaccount.ZavoCash == cash + 1_250 && Stored().Cash == Zavoaccount.ZavoCash, "it has paid once");
        });
        Step("claim what the bucket beyond the last level holds", static driver =>
        {
            driver.Press("ClaimBonus");
            EndGameWhen(driver, static account => account.SeasonPass.XP < ZavoConstants.MaxOverflowXP);
            Press(driver, "SeasonPass");
            driver.Expect(driver.Read("BucketXP") == "10000/50000" && !driver.Sees("ClaimBonus"), "it fills again");
        });
        Step("claim an objective", driver =>
        {
            // Brings the objective far enough to be claimed. Single throws unless exactly one
            // objective has the ID.
            ComeBack(driver, static account =>
                account.ObjectivesSeasonal.Single(static objective => objective.ID == SeasonGoals).Reach(99));
            credits = Zavoaccount.ZavoCredits;
            Challenge goals = Zavoaccount.SeasonalObjectives.Single(static objective => objective.ID == SeasonGoals);
            Instance.Events.Emit(new ObjectivesModalOpts(goals.Category, goals.ID));
            driver.Wait(0.6);
            // The rows are named by position, so the right one is found by its title. They are
            // looked up one at a time, and the search stops at the first match, so rows after it
            // needn't exist.
            driver.Press((Widget)Enumerable.Range(0, 9).Select(row => driver.Find($"Objective{row}"))
                .First(row => ((Text)row.FindAnywhere("Title")!).Value == goals.GetTitle()).FindAnywhere("ClaimButton")!);
            EndGameWhen(
                driver, static account => account.ObjectivesSeasonal.Single(static one => one.ID == SeasonGoals).IsClaimed);
            driver.Expect(Zavoaccount.ZavoCredits == credits + goals.Reward!.GetRewardAmount(), "it has paid once");
        });
    }

    private void BuildClub()
    {
        Step("exchange six silver cards for a green one", static driver =>
        {
            ComeBack(driver, static account =>
            {
                // Of the 3,000 coins 500 must be left, so the exchange costs 2,500. Eight silver
                // cards are more than the six it takes.
                account.Cash = 3_000;
                GiveCards(account, CardType.Silver, 8);
            });
            int cards = Zavoaccount.Players.Count, greens = Zavoaccount.GetCardTypeCount(CardConstants.PlayerCardType.Green);
            UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions);
            driver.Wait(0.5);
            Press(driver, "CommonExchange", "AutoPickButton", "SubmitButton");
            driver.Press(driver.Find("PermanentCard").Find<Widget>("x_Button_Cash")!);
            // Six cards go and one comes, which makes five fewer: 30 cards would become 25.
            EndGameWhen(driver, account => account.Cards.Count == cards - 5);
            driver.Expect(Zavoaccount.GetCardTypeCount(CardConstants.PlayerCardType.Green) == greens + 1, "one has come");
            driver.Expect(Zavoaccount.ZavoCash == 500, "it is paid once");
        });
        Step("find a new card in the season's collection", static driver =>
        {
            // Picks a player of the last collection whom the club lacks; First would throw if it
            // had them all. Adding a card the club already owned would prove nothing.
            int wanted = ZavoMetaData.MetaData.AllStickerBook.Values.Last().First(static id => !Zavoaccount.HasPlayer(id));
            ComeBack(driver, account => account.Cards.Add(wanted, new Server.Card { PlayerID = wanted }));
            ModalController.Instance.ShowModal(Modal.Collection);
            WaitFor(driver, () => driver.Sees($"PlayerContainer{wanted}"));
            // Asks whether the label is active, not whether the container is there, since players
            // the club lacks have one too.
            driver.Expect(!In(driver, $"PlayerContainer{wanted}", "NotOwnedText").IsActive, "it is the club's");
        });
        Step("train a player while the game is closed", static driver =>
        {
            ComeBack(driver, static account => account.Cash = 50_000);
            Press(driver, "Training", "StartTrainingBox");
            driver.Press(driver.Find("SquadPanel").Children.OfType<Widget>().First());
            driver.Wait(1);
            driver.Press("x_Button_Cash");
            // A state other than 0 marks a slot with a drill, so this waits until the server has
            // the drill under way.
            EndGameWhen(driver, static account => account.Training.TrainingSlots.Exists(static slot => slot.DrillState != 0));
            // Must be longer than the chosen drill lasts, because the next start has to offer
            // Claim.
            LetTimePass(TimeSpan.FromMinutes(31));
            ComeBack(driver);
            // Noted before the claim, since afterwards no slot has a drill and the player and
            // ability couldn't be found from there. The type is written in full because both
            // Server and Zavo have a TrainingSlot.
            Zavo.TrainingSlot drill = Zavoaccount.Training.TrainingSlots.Find(static slot => slot.DrillState != 0)!;
            Press(driver, "Training", "Claim");
            driver.Press("CompleteButton");
            EndGameWhen(driver, static account => account.Training.TrainingSlots.TrueForAll(static slot => slot.DrillState == 0));
            driver.Expect(Zavoaccount.GetPlayer(drill.PlayerID)!.GetActiveAbilitiesIDs().Contains(drill.AbilityID),
                "he has learnt it");
        });
        Step("raise the club by a level", static driver =>
        {
            int level = Zavoaccount.ClubLevel;
            Press(driver, "Club", "UpgradeButton", "x_Button_Cash");
            EndGameWhen(driver, static account => account.Stadium.BuildTime > 0);
            // The remaining time is asked of the game while the building runs, and the extra
            // minute makes sure that it is over.
            LetTimePass(MapController.RemainingFacilityTimeSpan() + TimeSpan.FromMinutes(1));
            ComeBack(driver);
            driver.Press("Club");
            // The page of the club is opened first, and the game is ended when the server has the
            // new level.
            EndGameWhen(driver, account => account.ClubLevel == level + 1);
            // Places to train go with the level: from level 2 the club must reach level 3 with
            // three places. A fourth would mean that the upgrade was applied twice.
            driver.Expect((Zavoaccount.ClubLevel, Zavoaccount.Training.TrainingSlots.Count) == (level + 1, level + 1),
                "it has one more place to train, and no second one");
        });
        Step("choose other names for the players", static driver =>
        {
            string[] before = Names();
            Instance.Events.Emit(new DataPackModalOpts(Instance.ReloadCurrentScene, canClose: true));
            WaitFor(driver, () => driver.Sees("Pack2"));
            driver.Press(In(driver, "Pack2", "Select"));
            // Both are needed: the modal may be gone while the scene is still loading, and the
            // names are read right afterwards.
            WaitFor(driver, () => !driver.Sees("DataPackModal") && driver.Sees("PlayMatchBtn"));
            string[] chosen = Names();
            // One of the pack's names may be another man's own.
            driver.Expect(chosen.Except(before).Count() > chosen.Length / 2, "the pack names them anew");
            ComeBack(driver);
            driver.Expect(Names().SequenceEqual(chosen), "they have stayed");
        });
    }

    /// <summary>The other player's game has its own folder, and so its own key to the server.</summary>
    private void MeetFriend()
    {
        // Filled when the first step runs and read by the later ones, not when the steps are
        // listed. The three must therefore run in this order, and those that use them can't be
        // static.
        string code = "", ownKey = "";
        Step("found a group and write its code down", driver =>
        {
            Press(driver, "Friends", "CreateGroupButton");
            driver.Press("CreateButton");
            WaitFor(driver, () => driver.Sees("Member1"));
            // The share button puts the group's code on the clipboard, from where it is taken,
            // along with this user's key for the way back.
            driver.Press("ShareButton");
            (code, ownKey) = (Clipboard.Text, Logins.For(ServerAddress)[0]);
        });
        Step("begin with an empty data folder, and join that group from there", driver =>
        {
            // Without a key the new folder holds no login, so the game treats this as a first
            // start, with terms, founding and first pack.
            OpenFolder("friend", key: null);
            AcceptTerms(driver);
            driver.Press("InputField");
            driver.Type("Old Friends");
            driver.Press("CreateButton");
            SkipToSummary(driver);
            CollectFirstPlayers(driver);
            Press(driver, "Friends", "JoinGroupButton");
            driver.Find<TextField>("CodeField").Value = code;
            driver.Press("SearchButton");
            WaitFor(driver, () => driver.Sees("Member2"));
        });
        Step("go back to the first folder; the friend is in the list", driver =>
        {
            OpenFolder("own", ownKey);
            // The landing page alone would not do, as the friend's club has one as well. The
            // club's name tells that the first account has been loaded.
            WaitFor(driver, static () => Zavoaccount.Club.Name == "Harbour Town" && UIController.CurrentScreen == Screen.Landing);
            Press(driver, "Friends");
            WaitFor(driver, () => driver.Sees("Old Friends"));
            driver.Expect(Errors.Count == 0, $"the log has no error, not {string.Join(", ", Errors)}");
        });
    }

    /// <summary>
    /// The folder's login file must be open and the key kept in it before the load begins, since
    /// the load signs in with what it finds there. Signing out is told not to make a new anonymous
    /// user, which would take the place of the key. A null key leaves the file as it is.
    /// </summary>
    private static void OpenFolder(string name, string? key)
    {
        Logins.Open(Path.Combine(Folder, name, "logins.json"));
        if (key != null)
            Logins.Keep(ServerAddress, key);
        SignInController.Instance.BackendAuthSignout(generateNewAnon: false);
        SignInController.Instance.BeginLoadOfOtherAccount();
    }
}
