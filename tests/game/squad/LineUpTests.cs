/*
 * Checks how a squad is put in order: swaps, automatic picks, changes of formation, the rules for
 * a match and what a match uses up and pays. The constructor fills sixteen slots and saves, so
 * each test starts from a valid line-up without unsaved changes. Tests then change that shared
 * account through Sign and LineUp, act through CardIn or Pick, and read the result back. As ids
 * tell the starting slot, 107 found in slot 2 is the man from slot 7.
 */
using ME;
using ME.Data;
using Platform;
using Zavo;
using static Zavo.TacticsConstants;
using static Zavo.TacticsConstants.TacticsInstructionRole;
using static Zavo.TacticsValidation;
using MatchType = Zavo.ZavoConstants.MatchType;
using Player = Zavo.Player;

/// <summary>A club whose card 100 + n stands in slot n of a 4-4-2, with a second keeper in slot 11.</summary>
public sealed class LineUpTests : MenusTest
{
    private const int Keeper = 1, CentreBack = 4, Midfielder = 256, Striker = 16384;

    private readonly Widget table;

    public LineUpTests()
    {
        table = Scenes.Persistent.Add(new Widget());
        Account.Tactics = new cTactics(cleanCopy: true);
        // The formation gives eleven places and the list adds five for the bench, where a bare 4
        // is a centre back. Rating 70 up to slot 10 and 60 from slot 11 on keeps the bench weaker
        // than the eleven.
        int[] positions = [.. FormationHelperFactory.GetFormationHelper(0).formationPositions, Keeper, 4, 4, 4, 4];
        for (int slot = 0; slot < positions.Length; slot++)
            LineUp[slot] = Sign(100 + slot, slot < OnThePitch ? 70 : 60, positions[slot]).PlayerID;
        // Roles are settled before the save, so that the saved state which TacticsChanged compares
        // with holds them too.
        Editor.BringRolesInStep();
        Editor.SaveTactics();
    }

    /// <summary>
    /// The account's own array, not a copy: writing here changes the tactics at once, and a
    /// before-and-after test must copy it first.
    /// </summary>
    private static int[] LineUp => Account.Tactics.lineUp;

    private static TacticsController Editor => TacticsController.GetInstance();

    /// <summary>
    /// Card 107 holds the three roles at the start. If he goes to the bench, 112 inherits them in
    /// slot 7; if he moves to slot 2, he takes them along; a swap within the bench leaves them
    /// alone.
    /// </summary>
    [Theory]
    [InlineData(7, 12, 112, 7)]
    [InlineData(12, 7, 112, 7)]
    [InlineData(7, 2, 107, 2)]
    [InlineData(12, 13, 107, 7)]
    public void Roles_stay_on_the_pitch(int from, int to, int holder, int slot)
    {
        Editor.SwapPlayer(CardIn(from), CardIn(to));
        Assert.Equal((100 + from, 100 + to), (LineUp[to], LineUp[from]));
        foreach (TacticsInstructionRole role in (TacticsInstructionRole[])[CAPTAIN, FK_RIGHT, CORNER_RIGHT])
            Assert.Equal((holder, slot), (Editor.GetPlayerInstructionID(role), Editor.GetPlayerInstructionIndex(role)));
        Assert.True(Editor.TacticsChanged());
        // CardIn reads the line-up anew, so the same slot numbers now undo the first swap.
        Editor.SwapPlayer(CardIn(from), CardIn(to));
        Assert.False(Editor.TacticsChanged());
    }

    [Fact]
    public void An_empty_seat_never_becomes_captain()
    {
        LineUp[15] = EmptySlot;
        // This moves 107 to seat 15 and leaves a hole in slot 7, where the captain stood. Once 112
        // fills the hole, the captaincy is his.
        Editor.SwapPlayer(CardIn(7), CardIn(15));
        Assert.NotEqual(EmptySlot, Account.Tactics.inst.captainid);
        Editor.SwapPlayer(CardIn(12), CardIn(7));
        Editor.BringRolesInStep();
        Assert.Equal((112, 7), (Account.Tactics.inst.captainid, Account.Tactics.inst.captain.value));
    }

    /// <summary>
    /// The keepers of slots 0 and 11 may change places, and 11 may move along the bench. A swap
    /// that brings a keeper to slot 5 or a centre back to slot 0 is refused.
    /// </summary>
    [Theory]
    [InlineData(0, 5, false)]
    [InlineData(0, 11, true)]
    [InlineData(11, 12, true)]
    [InlineData(11, 5, false)]
    [InlineData(12, 0, false)]
    public void A_keeper_swaps_only_with_a_keeper_or_on_the_bench(int from, int to, bool may) =>
        Assert.Equal(may, CardIn(from).PositionsCanSwap(CardIn(to)));

    /// <summary>
    /// Asking has an effect: a yes in step 2 also raises NextTutorialStep with index 3, while a no
    /// raises nothing.
    /// </summary>
    [Theory]
    [InlineData(5, 9, false)]
    [InlineData(5, 10, true)]
    [InlineData(5, 11, false)]
    [InlineData(5, 15, true)]
    [InlineData(0, 10, false)]
    [InlineData(0, 11, true)]
    public void The_tutorial_takes_only_its_own_swaps_and_goes_on_with_them(int from, int to, bool may)
    {
        TutorialController tutorial = TutorialController.Instance!;
        (tutorial.activeTutorialScreenID, tutorial.currentTutorialActiveStep) = (UIConstants.Screen.OnboardingTactics, 2);
        Hear<NextTutorialStep>();
        Assert.Equal(may, CardIn(from).isEligibleForTutorialSwap(CardIn(to)));
        Assert.Equal(may ? [3] : [], raised.OfType<NextTutorialStep>().Select(static step => step.Index));
    }

    [Fact]
    public void The_best_who_fit_are_picked_but_nobody_twice_and_no_third_keeper()
    {
        // Twenty cards compete for sixteen seats. Card 1 wins slot 10 and the captaincy; card 2
        // has the same PlayerDataID, so it stays out despite its 89.
        Sign(1, 90, Striker).PlayerData.PlayerAttributes.Leadership = 99;
        Sign(2, 89, Striker).PlayerData.PlayerDataID = 1;
        // Keeper 3 with 65 takes the one bench seat for a keeper, so 111 is left out while 112 and
        // 113, also rated 60, get in.
        Sign(3, 65, Keeper);
        Sign(4, 70, Striker).PlayerData.PlayerAttributes.Corners = 99;
        Pick(AutoPick.AutoPickTeam);
        Assert.Equal([100, 101, 103, 102, 104, 105, 107, 106, 108, 109, 1, 110, 4, 3, 112, 113], LineUp);
        Assert.Equal((1, 10), (Account.Tactics.inst.captainid, Account.Tactics.inst.captain.value));
        // Card 4 has 99 for Corners but sits on the bench in slot 12, and the role needs a man on
        // the pitch.
        Assert.Equal(100, Account.Tactics.inst.cornertakerrightid);
        Assert.True(Editor.TacticsChanged());
    }

    [Fact]
    public void Only_the_places_whose_man_is_gone_are_filled()
    {
        // FillGaps works on this same array, hence the copy. A full line-up must stay as it is,
        // even with a striker of 99 waiting outside.
        int[] before = [.. LineUp];
        Sign(1, 99, Striker);
        Sign(2, 60, CentreBack);
        Pick(AutoPick.FillGaps);
        Assert.Equal(before, LineUp);

        int slot = Array.IndexOf(LineUp, 109);
        Account.RemovePlayersWithID([109]);
        Pick(AutoPick.FillGaps);
        Assert.Equal(before.Where(id => id != 109), LineUp.Where((_, place) => place != slot));
        Assert.NotEqual(109, LineUp[slot]);
    }

    /// <summary>
    /// Sixteen cards less two plus one make fifteen, so nobody can be spared and even a third
    /// keeper gets a slot. The one gap falls in the last seat.
    /// </summary>
    [Fact]
    public void A_small_squad_plays_whole_whatever_its_positions()
    {
        Account.RemovePlayersWithID([109, 110]);
        Sign(1, 50, Keeper);
        Pick(AutoPick.AutoPickTeam);
        Assert.Equal(Account.Players.Keys.Append(EmptySlot).Order(), LineUp.Order());
        Assert.Equal(EmptySlot, LineUp[15]);
    }

    [Fact]
    public void A_better_card_of_a_picked_footballer_takes_his_slot()
    {
        // Sharing a PlayerDataID makes cards 1 and 109 one footballer, so just the better may
        // stand. It replaces him where the pick puts him, although it is a centre back.
        Sign(1, 95, CentreBack).PlayerData.PlayerDataID = 109;
        Pick(AutoPick.AutoPickTeam);
        Assert.Equal(1, LineUp[10]);
        Assert.Equal(LineUp.Length, LineUp.Distinct().Count());
    }

    [Fact]
    public void A_new_user_has_an_attacker_in_the_last_seat()
    {
        // With 69 he is below the eleven at 70 but above the bench at 60, so the rule for the last
        // seat decides where he sits.
        Sign(1, 69, Striker);
        Pick(AutoPick.AutoPickTeamFirstTimeUser);
        Assert.Equal(1, LineUp[15]);
    }

    [Fact]
    public void An_opponent_is_lined_up_from_the_keeper_on_with_his_cards_in_step()
    {
        // Reversed, so that the expected order cannot be left over from the input. The bench men
        // all rate 60 and keep the order given, 115 down to 111.
        Player[] cards = [.. Account.Players.Values.Reverse()];
        var team = new TeamData
        {
            PlayerData = [.. cards.Select(static card => card.PlayerData)], Tactics = new() { FormationID = 0, Lineup = cards },
        };
        int[] expected = [100, 101, 103, 102, 104, 105, 107, 106, 108, 110, 109, 115, 114, 113, 112, 111];
        Assert.Equal(expected, AutoPick.AutoPickBotTeam(team).PlayerData!.Select(static record => record!.PlayerID));
        Assert.Equal(expected, team.Tactics.Lineup!.Select(static card => card!.PlayerID));
    }

    /// <summary>Each of them stood where he belongs, so there is a best place for each of them again.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(4, 0)]
    [InlineData(0, 6)]
    [InlineData(5, 2)]
    public void A_new_formation_keeps_the_eleven_and_sends_nobody_far_from_his_position(int from, int to)
    {
        // Each man first gets the position of his present place, so a Wrong fit afterwards comes
        // from the change of formation alone.
        FormationPosData[] before = FormationData.zavo_formations[from], after = FormationData.zavo_formations[to];
        for (int slot = 0; slot < OnThePitch; slot++)
            Account.Players[LineUp[slot]].PlayerData.Position = Places.PositionsOf(before[slot]);
        int[] men = [.. LineUp];
        Places.ChangeFormation(LineUp, from, to);
        Assert.Equal(men[..OnThePitch].Order(), LineUp[..OnThePitch].Order());
        Assert.Equal(men[OnThePitch..], LineUp[OnThePitch..]);
        for (int slot = 0; slot < OnThePitch; slot++)
            Assert.NotEqual(Places.Fit.Wrong, Places.FitOf(Account.Players[LineUp[slot]].PlayerData, after[slot]));
        // There and back, everybody stands where he stood.
        Places.ChangeFormation(LineUp, to, from);
        Assert.Equal(men, LineUp);
    }

    /// <summary>
    /// Slots 3 and 14 are empty in each case. Offline, a duplicate is reported ahead of the gaps
    /// and the landing screen stays; a tournament reports the gaps even with the twin present, and
    /// that message opens the tactics screen.
    /// </summary>
    [Theory]
    [InlineData(MatchType.Offline, false, "zavo-tactics-empty-slots")]
    [InlineData(MatchType.Offline, true, "zavo-tactics-duplicate-player")]
    [InlineData(MatchType.Tournament, true, "zavo-tactics-empty-slots")]
    public void A_line_up_that_may_not_play_is_told_why(MatchType type, bool hasTwin, string key)
    {
        (LineUp[3], LineUp[14]) = (EmptySlot, EmptySlot);
        if (hasTwin)
            Account.Players[112].PlayerData.PlayerDataID = 102;
        BeMainThread();
        ui.ChangeScreen(UIConstants.Screen.Landing);
        MatchDayFlow.StartMatchFlowForType(type);
        Step(seconds: 0.5f);
        Assert.Equal(Translation.WithNumber(key, 2), new Driver().Read("Toast"));
        Assert.Equal(key.Contains("empty") ? UIConstants.Screen.Tactics : UIConstants.Screen.Landing, UIController.CurrentScreen);
        Assert.Equal([3, 14], GetInvalidDivisionTactics().Select(static slot => slot.LineupIndex));
    }

    [Fact]
    public void An_empty_place_lowers_the_teams_rating_by_no_more_than_its_man()
    {
        Assert.Equal(70, ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch()));
        // The gap counts as zero and the sum is still divided by eleven: 10 × 70 / 11 = 63.6,
        // rounded to 64.
        LineUp[3] = EmptySlot;
        Assert.Equal(64, ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch()));
    }

    [Fact]
    public void A_slot_whose_card_has_left_the_club_is_empty()
    {
        Assert.Equal(Validation.Valid, CheckDivisionRules());
        // Id 113 stays in slot 13, so the rules must look it up among the players; comparing with
        // EmptySlot would not notice.
        Account.Players.Remove(113);
        Assert.Equal(Validation.Invalid, CheckDivisionRules());
        Assert.Equal([13], GetInvalidDivisionTactics().Select(static slot => slot.LineupIndex));
    }

    /// <summary>
    /// A duration of -1 means an ability without end, which has no games to count down.
    /// </summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(-1, false)]
    public void Only_an_ability_that_runs_out_shows_its_games(int duration, bool shows)
    {
        Account.Players[105].TrainedAbilities.Add(new TrainedAbility { AbilityID = 5, Duration = duration });
        Assert.Equal(shows, CardIn(5).Object.Find("Abilities")!.FindAnywhere("Duration")!.ActiveSelf);
    }

    [Fact]
    public void Every_place_of_every_formation_has_its_choice_in_the_swap_dialog() => Assert.All(
        FormationData.zavo_formations.SelectMany(static places => places),
        static place => Assert.Contains(FormationData.GetFormationPosition(place.pos), FormationData.PositionsList));

    /// <summary>
    /// Offered are cards outside the line-up, best rating first; signing 2 before 1 rules out the
    /// order of signing. If nobody fits exactly, the nearest are listed and the way to the shop
    /// appears.
    /// </summary>
    [Theory]
    [InlineData(Midfielder, 5, "1,2", false)]
    [InlineData(FormationData.AnyPosition, 12, "3,1,2,4", false)]
    [InlineData(Keeper, 0, "3", false)]
    [InlineData(FormationData.LeftBack, 4, "4", true)]
    [InlineData(Striker, 9, "1,2,4", true)]
    public void A_slot_is_offered_those_who_fit_or_come_nearest(int position, int slot, string offered, bool leadsToShop)
    {
        Sign(2, 60, Midfielder);
        Sign(1, 65, Midfielder);
        Sign(3, 80, Keeper);
        Sign(4, 50, CentreBack);
        BeMainThread();
        ZavoController.Instance.Events.Emit(new SwapPlayerModalOpts(position, LineUp[slot], slot));
        SceneObject dialog = Dialogs.GetActiveModal(UIConstants.Modal.SwapPlayer)!;
        Assert.Equal(offered, string.Join(',', dialog.Get<SwapPlayerModal>()!.bestPlayers));
        Assert.Equal(leadsToShop, dialog.FindAnywhere("NoPlayershop")!.ActiveSelf);
    }

    [Fact]
    public void The_catalogue_names_places_as_the_cards_do_and_has_all_its_words()
    {
        foreach (FormationPosData place in FormationData.zavo_formations.SelectMany(static places => places))
        {
            (int column, int row) = (place.pos[0], place.pos[1]);
            var position = (PlayerPosition)Tactics.formationPositions[row, column];
            Assert.Equal(Helpers.GetPlayerPositionString(position), Tactics.formationPositionNames[row, column]);
        }
        // GetValue(null) can read static fields only, so a public instance field on Tactics would
        // make this throw.
        IEnumerable<string> keys = typeof(Tactics).GetFields().Select(static field => field.GetValue(null))
            .OfType<IReadOnlyDictionary<byte, string>>().SelectMany(static labels => labels.Values);
        Assert.All(keys, static key => Assert.True(Translation.HasText(key), key));
    }

    [Fact]
    public void What_the_eleven_use_up_is_counted_but_not_the_bench()
    {
        // Ability 5 runs out for 101 and 102, which gives the count of 2; 112 sits on the bench
        // and adds nothing. The gap in slot 4 must not disturb the count.
        foreach (int id in (int[])[101, 102, 112])
            Account.Players[id].TrainedAbilities.Add(new TrainedAbility { AbilityID = 5, Duration = 1 });
        foreach (int id in (int[])[103, 113])
            (Account.Players[id].PlayerData.CardType, Account.Players[id].Duration) = (31, 1);
        LineUp[4] = EmptySlot;
        var match = new PostMatchController();
        match.SetPostMatchData(new PostMatchData());
        Assert.Equal([103], match.expiringCardsAfterMatch.Select(static record => record.PlayerID));
        Assert.Equal([new(5, 2)], match.expiringAbilitiesAfterMatch);
    }

    [Theory]
    [InlineData(MatchType.Division, 500)]
    [InlineData(MatchType.Friendly, 0)]
    public void A_match_pays_once_and_a_friendly_nothing(MatchType type, long paid)
    {
        var match = new PostMatchController();
        match.SetPostMatchData(new PostMatchData { matchType = type });
        match.SetResultData(new ResultData { cashAmount = 500 });
        BeMainThread();
        long before = Account.ZavoCash;
        // The second call must add nothing, so a division match brings 500 and not 1000.
        match.PostMatchUpdate();
        match.PostMatchUpdate();
        Assert.Equal(before + paid, Account.ZavoCash);
    }

    /// <summary>
    /// Adds the card to the club but not to the line-up, replacing one with the same id, and
    /// returns it for further changes.
    /// </summary>
    private static Player Sign(int id, int rating, int position) =>
        Account.Players[id] = new Player(Know(id, rating, position: position));

    /// <summary>Without a connection, so that its save ends as a message.</summary>
    private static void Pick(Action pick)
    {
        BeMainThread();
        ZavoController.Instance.InternetHandler.pingSentResult = false;
        pick();
    }

    /// <summary>
    /// The card gets the id that stands in the slot now, so after a swap a test asks for a new
    /// card.
    /// </summary>
    private TacticsPlayer CardIn(int slot)
    {
        BeMainThread();
        TacticsPlayer card = table.AddChild(TacticsPlayer.Create()).Get<TacticsPlayer>()!;
        card.InitPlayer(LineUp[slot], slot, slot < OnThePitch ? TacticsUsage.LINEUP : TacticsUsage.SUB);
        return card;
    }
}
