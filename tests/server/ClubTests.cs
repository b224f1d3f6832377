/*
 * Checks the club's operations as a client sees them: training, upgrades, packs, sales, exchanges,
 * challenges and groups. Each test makes its own player, sends requests through Do, and then reads
 * the status, the reply or the account. Where play alone would take too long, server.Change edits
 * the stored account directly. The server and its clock are shared by the whole class, so time
 * passed in one test stays passed for the next, and tests should count only from the present
 * moment.
 */
using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class ClubTests(RunningServer server) : IClassFixture<RunningServer>
{
    [Fact]
    public void A_trained_ability_comes_when_the_drill_is_over_and_wears_off_match_by_match()
    {
        // A new club has 10,000 cash, so 7,500 after the start means the drill costs 2,500. The
        // first attempt to complete must fail with no time passed, and the same request succeeds
        // after 30 minutes. The ability then has 6 matches, and one match played leaves 5, which
        // works only because Trainable picks a card that takes part.
        Player player = server.NewPlayer();
        (int card, int ability) = Trainable(player);
        var complete = new { method = "COMPLETE_TRAINING", payToFinish = false, trainingSlotId = 0 };
        var start = new { method = "START_TRAINING", playerId = card, trainingSlotId = 0, specialAbilityId = ability };
        player.Do("FacilitiesAPI", start);
        Assert.Equal(7500, player.Account["Zavo_Cash"]);
        player.Do("FacilitiesAPI", complete);
        Assert.Equal(HttpStatusCode.Conflict, player.Status);

        server.Clock.Pass(TimeSpan.FromMinutes(30));
        JToken trained = player.Do("FacilitiesAPI", complete)["Zavo_Players"]![$"{card}"]!["TrainedAbilities"]!.Single();
        Assert.Equal([ability, 6], [(int)trained["AbilityID"]!, (int)trained["Duration"]!]);
        player.PlayMatch(0, 0);
        Assert.Equal(5, player.Account["Zavo_Players"]![$"{card}"]!["TrainedAbilities"]![0]!["Duration"]);
    }

    [Fact]
    public void A_drill_ends_at_once_for_gems()
    {
        Player player = server.NewPlayer();
        (int card, int ability) = Trainable(player);
        player.Do("FacilitiesAPI",
            new { method = "START_TRAINING", playerId = card, trainingSlotId = 0, specialAbilityId = ability });
        // No time has passed since the start, so this pays for the whole drill. The 190 is what
        // remains of a new player's credits.
        player.Do("FacilitiesAPI", new { method = "COMPLETE_TRAINING", payToFinish = true, trainingSlotId = 0 });
        Assert.Equal((HttpStatusCode.OK, 190), (player.Status, (int)player.Account["Credits"]!));
    }

    /// <summary>
    /// The line-up's first eleven places start the match, so index 3 is a starter and 12 sits on
    /// the bench. The boost is set directly on the card, and after one match no card of the club
    /// may still carry it.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(12)]
    public void A_boost_is_for_one_match_also_on_the_bench(int slot)
    {
        Player player = server.NewPlayer();
        server.Change(account => account.Cards[account.LineUp[slot]].PreMatchBoost = true, player.User);
        player.PlayMatch(0, 0);
        server.Change(account => Assert.DoesNotContain(account.Cards.Values, card => card.PreMatchBoost), player.User);
    }

    [Fact]
    public void A_silver_card_is_not_trained_for_its_ability_would_have_no_uses()
    {
        Player player = server.NewPlayer();
        JToken silver = Records(player).First(static record => (int)record["CardType"]! == (int)CardType.Silver);
        int ability = Positions.Abilities((int)silver["Position"]!)[0];
        player.Do("FacilitiesAPI",
            new { method = "START_TRAINING", playerId = silver["PlayerID"], trainingSlotId = 0, specialAbilityId = ability });
        // The untouched 10,000 shows that the refusal comes before the price of the drill is
        // taken.
        Assert.Equal((HttpStatusCode.Conflict, 10_000), (player.Status, (int)player.Account["Zavo_Cash"]!));
    }

    [Fact]
    public void The_last_keeper_is_not_sold()
    {
        Player player = server.NewPlayer();
        // Captain cards are left out of both sales. The outfield sale afterwards succeeds, so the
        // first refusal was due to the keepers and not to selling as such, and the last check
        // finds every one of them still in the club.
        JToken[] men = [.. Records(player).Where(static man => (int)man["CardType"]! != (int)CardType.CaptainCard)];
        int[] keepers = [.. men.Where(IsKeeper).Select(Id)];
        player.Do("SellPlayersZavo", new { playerData = keepers });
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
        player.Do("SellPlayersZavo", new { playerData = men.Where(static man => !IsKeeper(man)).Take(1).Select(Id) });
        Assert.Equal(HttpStatusCode.OK, player.Status);
        Assert.Empty(keepers.Except(player.Cards));

        // Position is tested as a bit mask, so a man with other bits set besides the keeper's
        // still counts as a keeper.
        static bool IsKeeper(JToken man) => ((int)man["Position"]! & Positions.Keeper) != 0;
        static int Id(JToken man) => (int)man["PlayerID"]!;
    }

    [Fact]
    public void A_pack_with_a_badge_is_sold_once_to_who_lacks_it()
    {
        Player player = server.NewPlayer();
        server.Change(static account => account.Credits = 1_000, player.User);
        var pack = new { method = "BUY_PACK", packID = "51", purchaseType = 0 };
        player.Do("PacksAPI", pack);
        Assert.Equal(HttpStatusCode.OK, player.Status);
        player.Do("PacksAPI", pack);
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
        JObject account = player.Account;
        // 1,000 less one price of 150: the second, refused purchase must not be charged.
        Assert.Equal(850, account["Credits"]);
        Assert.Contains(40, account["Cosmetics_Badges"]!.Values<int>());
    }

    [Fact]
    public void An_upgrade_finished_early_costs_each_started_half_hour()
    {
        Player player = server.NewPlayer();
        // The upgrade must use up the cash exactly: 10,000 at the start and whatever two 1-0 wins
        // bring leave 0. A change to match rewards or to the upgrade price therefore breaks this
        // test.
        for (int match = 0; match < 2; match++)
            player.PlayMatch(1, 0);
        player.Do("FacilitiesAPI", new { method = "UPGRADE_FACILITY", paymenttype = 1, upgradelevel = 3 });
        // Stops one minute short of a half hour, because the price goes by half hours begun and
        // not by minutes.
        server.Clock.Pass(TimeSpan.FromMinutes(29));
        JToken data = player.Do("FacilitiesAPI", new { method = "COMPLETE_FACILITY", payToFinish = true })["data"]!;
        Assert.Equal([3, 160], [(int)data["updatedFacilityLevel"]!, (int)data["updatedCurrency"]!["Credits"]!]);
        JObject account = player.Account;
        Assert.Equal([3, 0], [(int)account["FacilityLevel"]!, (int)account["Zavo_Cash"]!]);
        Assert.Equal(3, account["Zavo_Training"]!["TrainingSlots"]!.Count());
    }

    [Fact]
    public void Six_silver_cards_make_one_green()
    {
        Player player = server.NewPlayer();
        // Card type 0 is silver. Keepers are passed over, so the exchange can't take one from the
        // squad.
        IEnumerable<JToken> silver = Records(player)
            .Where(record => (int)record["CardType"]! == 0 && (int)record["Position"]! != Positions.Keeper);
        string[] given = [.. silver.Take(6).Select(record => (string)record["PlayerID"]!)];
        JToken data = player.Do("ExchangePlayers", new { players = given, shinyRequested = false })["data"]!;

        string received = ((JObject)data["Zavo_Players"]!).Properties().Single().Name;
        Assert.Equal(1, data["newPlayerData"]![received]!["CardType"]);
        // The exchange costs 2,500 of the 10,000. Six cards go and one comes, so the 18 below are
        // five fewer than before.
        Assert.Equal(7500, data["updatedCurrency"]!["Cash"]);
        int[] left = player.Cards;
        Assert.Equal(18, left.Length);
        Assert.DoesNotContain(int.Parse(given[0]), left);
        // A match begins with a full side even when the exchange took half of it.
        Assert.Equal(16, player.BeginMatch()["homeData"]!["PlayerData"]!.Count());
    }

    [Fact]
    public void A_challenge_asks_for_good_players_of_the_right_country_and_position()
    {
        Player player = server.NewPlayer();
        JToken challenge = player.Do("ZavoGetMatchReadyData", new { callLoc = 0 })
            ["updateMatchedRelatedData"]!["updatedPlayerExchangeChallenges"]![0]!;
        using var store = new Store(server.Folder);
        Footballer captain = store.Footballers().Single(one => one.PlayerID == (int)challenge["PlayerID"]!);
        // Both attempts choose from the same men by the same rule and differ only in strength, so
        // the refusal of the weakest and the acceptance of the strongest show that ratings decide.
        Footballer[] weakestFirst =
            [.. store.Footballers().Where(static one => one.CardType <= CardType.Gold).OrderBy(static one => one.ShownRating)];
        Assert.Equal(HttpStatusCode.Conflict, HandIn(weakestFirst));
        Assert.Equal(HttpStatusCode.OK, HandIn([.. weakestFirst.Reverse()]));

        HttpStatusCode HandIn(Footballer[] from)
        {
            // Takes the first compatriot of the captain, the first man in his position, then fills
            // up to four in the given order. Union drops repeats, so a man who meets both
            // conditions counts once and another fills the place. The cards are put into the club
            // first, since the player must own what he hands in.
            Footballer[] given = [.. from.Where(one => one.CountryDataID == captain.CountryDataID).Take(1)
                .Union(from.Where(one => one.Position == captain.Position).Take(1)).Union(from).Take(4)];
            server.Change(account => Array.ForEach(given,
                one => account.Cards[one.PlayerID] = new Card { PlayerID = one.PlayerID }), player.User);
            player.Do("ExchangePlayers",
                new { players = given.Select(static one => one.PlayerID), challengeId = challenge["PK"] });
            return player.Status;
        }
    }

    [Fact]
    public void A_captain_whom_the_club_has_counts_as_completed_when_he_comes_again()
    {
        Player player = server.NewPlayer();
        JToken challenge = player.Do("RetrieveUserData")["playerExchangeChallenges"]![0]!;
        int captain = (int)challenge["PlayerID"]!;
        server.Change(account => account.Cards[captain] = new Card { PlayerID = captain }, player.User);

        // After 28 days the same captain comes round under a new key. As his card is already
        // owned, the new challenge must be listed as completed at once, and the old key must be
        // gone from the account.
        server.Clock.Pass(TimeSpan.FromDays(28));
        player = server.Return(player);
        JToken ready = player.Do("ZavoGetMatchReadyData", new { callLoc = 0 })["updateMatchedRelatedData"]!;
        JToken again = ready["updatedPlayerExchangeChallenges"]![0]!;
        string pk = (string)again["PK"]!;
        Assert.Equal(captain, again["PlayerID"]);
        Assert.NotEqual((string?)challenge["PK"], pk);
        Assert.Equal([pk], player.Account["PlayerExchangeChallenges"]!.Values<string>());
        Assert.Equal([pk], ready["completedChallenges"]!.Values<string>());
    }

    [Fact]
    public void Packs_fill_the_album_of_the_season()
    {
        Player player = server.NewPlayer();
        server.Change(account => account.Cash = 1_000_000, player.User);
        for (int i = 0; i < 60; i++)
            player.Do("PacksAPI", new { method = "BUY_PACK", packID = "2", purchaseType = 1 });
        // A range, because the contents of packs are drawn by chance. At most 20 entries from
        // sixty packs also shows that the book does not grow with every pack.
        Assert.InRange(player.Account["StickerBook"]!.Count(), 5, 20);
    }

    [Fact]
    public void A_sale_never_breaks_the_squad()
    {
        Player player = server.NewPlayer();
        int[] cards = player.Cards;
        // The sale of eight is refused as a whole. The comparison after the second sale proves it,
        // since only the last two cards may be missing and the rest must keep their order.
        player.Do("SellPlayersZavo", new { playerData = cards.Take(8) });
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
        JObject reply = player.Do("SellPlayersZavo", new { playerData = cards.TakeLast(2) });
        Assert.Equal(cards[..^2], player.Cards);
        Assert.True((long)reply["updatedCash"]! > 10000);
    }

    [Fact]
    public void The_free_pack_comes_back_after_its_time()
    {
        Player player = server.NewPlayer();
        var open = new { method = "GIVE_FREE_PACK" };
        long next = (long)player.Do("PacksAPI", open)["updatedData"]!["FreePackNextAvailable"]!;
        // Asking again too early gives no pack but an out-of-sync reply, which must repeat the
        // same time and not push it back.
        Assert.Equal(next, player.Do("PacksAPI", open)["OutOfSync"]!["updatedTimer"]);
        server.Clock.Pass(TimeSpan.FromHours(4));
        player = server.Return(player);
        Assert.NotEmpty(player.Do("PacksAPI", open)["addedItems"]!["playerRecievedAmount"]!);
    }

    [Fact]
    public void Friends_join_by_code_and_an_admin_removes_them()
    {
        Player founder = server.NewPlayer(), friend = server.NewPlayer();
        string code = (string)founder.Do("GroupAPI", new { method = "CREATE" })["data"]!["Group"]!["Group"]!["GroupID"]!;
        // The code is sent in lower case to show that letter case doesn't matter when joining.
        friend.Do("GroupAPI", new { method = "JOIN", groupId = code.ToLowerInvariant() });
        JObject group = founder.Do("GroupAPI", new { method = "GET_GROUP", groupId = code });
        Assert.Equal(2, group["data"]!["Group"]!["Users"]!.Count());
        friend.Do("GroupAPI", new { method = "REMOVE", memberUID = founder.User });
        Assert.Equal(HttpStatusCode.Conflict, friend.Status);
        founder.Do("GroupAPI", new { method = "REMOVE", memberUID = friend.User });
        Assert.Equal("", friend.Account["GroupID"]);
        // The friend is already out, so the founder leaves as the last member. The group ends with
        // him, and its code is no longer found.
        founder.Do("GroupAPI", new { method = "LEAVE" });
        friend.Do("GroupAPI", new { method = "JOIN", groupId = code });
        Assert.Equal(HttpStatusCode.NotFound, friend.Status);
    }

    private static JToken Records(Player player) =>
        player.Do("RetrievePlayerData", new { playerIds = player.Cards })["playerResults"]!;

    /// <summary>
    /// Ranks cards by rating plus five per step of card type, so a 70 of type 2 (80) comes before a
    /// 78 of type 0. The ability is the first one open to the position that isn't already the
    /// card's main one.
    /// </summary>
    private static (int Card, int Ability) Trainable(Player player)
    {
        // The best one plays.
        JToken record = Records(player).MaxBy(static record => (int)record["Rating"]! + 5 * (int)record["CardType"]!)!;
        return ((int)record["PlayerID"]!,
            Positions.Abilities((int)record["Position"]!).First(ability => ability != (int)record["MainAbility"]!));
    }
}
