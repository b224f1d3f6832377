/*
 * Tests that the server decides for itself about money, ownership, results and identity, whatever
 * a client sends. The tests share one server and its clock, so those that play make new players of
 * their own, and moving the clock forward affects the tests after them. Most follow one pattern:
 * read the account, send a request, then check the status and that the account is as before. A
 * well-formed request for something not allowed gets 409, a malformed one 400, and one without a
 * valid token 401.
 */
using System.Net;
using System.Security.Cryptography;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>What a client says about money, ownership, results and itself is not taken for granted.</summary>
public class AuthorityTests(RunningServer server) : IClassFixture<RunningServer>
{
    /// <summary>
    /// The brackets are balanced, so only the depth of 60 can be wrong with it.
    /// </summary>
    private static readonly string TooDeep = new string('[', 60) + new string(']', 60);
    /// <summary>
    /// Costs 50 credits: a new player's 200 become 150 and then 100 in the first test.
    /// </summary>
    private static readonly object SilverPack = new { method = "BUY_PACK", packID = "2", purchaseType = 0 };

    [Fact]
    public void A_purchase_sent_twice_is_booked_once_and_answered_alike()
    {
        Player player = server.NewPlayer();
        JObject first = player.Do("PacksAPI", SilverPack, key: "press-1");
        // Time has to pass, as the repeat must carry the present ServerTime while its updatedData
        // stays that of the first answer.
        server.Clock.Pass(TimeSpan.FromSeconds(3));
        JObject second = player.Do("PacksAPI", SilverPack, key: "press-1");

        Assert.Equal(first["updatedData"]!.ToString(), second["updatedData"]!.ToString());
        Assert.True((long)second["timerData"]!["ServerTime"]! > (long)first["timerData"]!["ServerTime"]!);
        // The number becomes a JToken here, so the comparison goes to the overload in Assert that
        // compares JSON by value.
        Assert.Equal(150, player.Account["Credits"]);
        player.Do("PacksAPI", SilverPack, key: "press-2");
        Assert.Equal(100, player.Account["Credits"]);
    }

    [Fact]
    public void Two_purchases_at_once_with_money_for_one_give_one()
    {
        Player player = server.NewPlayer();
        HttpStatusCode[] answers = new HttpStatusCode[8];
        // Each turn signs in to the same account with a Player of its own, so that the requests
        // really compete and no token or status is shared. Each writes only its own place in the
        // array, so no lock is needed.
        Parallel.For(0, answers.Length, i =>
        {
            Player sameAccount = server.Return(player);
            sameAccount.Do("PacksAPI", new { method = "BUY_PACK", packID = "3", purchaseType = 0 });
            answers[i] = sameAccount.Status;
        });
        Assert.Single(answers, HttpStatusCode.OK);
        // The pack takes 140 of the 200 credits. The 60 that are left don't pay for a second one,
        // so the other seven have to fail.
        Assert.Equal(60, player.Account["Credits"]);
    }

    [Fact]
    public void Only_the_owners_fresh_token_opens_an_account()
    {
        Player player = server.NewPlayer();
        Player other = server.NewPlayer();
        string token = player.Token;

        // A valid token, but that of another account than the one asked for.
        player.Token = other.Token;
        player.Do("RetrieveUserData");
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);

        string[] parts = token.Split('.');
        // Header and claims stay as they were and only the end of the signature is changed, so the
        // server has to check the signature itself.
        player.Token = $"{parts[0]}.{parts[1]}.{parts[2][..^4]}AAAA";
        player.Do("RetrieveUserData");
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);

        // The genuine token is put back, so now only its age of more than an hour can be the
        // reason for the refusal.
        player.Token = token;
        server.Clock.Pass(TimeSpan.FromMinutes(61));
        player.Do("RetrieveUserData");
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);
        Assert.Equal(player.User, server.Return(player).User);

        player.BeginMatch(RSA.Create(2048));
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);
    }

    /// <summary>
    /// The fields in these rows can all be read, so the answer is a conflict and not a bad request.
    /// What is wrong is that a new player doesn't own, hasn't earned or can't buy these things.
    /// Rows with unreadable fields belong in WrongFields.
    /// </summary>
    public static TheoryData<string, object> ForeignThings => new()
    {
        { "SellPlayersZavo", new { playerData = new[] { 1001 } } },
        { "ExchangePlayers", new { players = new[] { "1001", "1002", "1003", "1004", "1005", "1006" } } },
        { "FacilitiesAPI", new { method = "START_TRAINING", playerId = 1001, trainingSlotId = 0, specialAbilityId = 1 } },
        { "PacksAPI", new { method = "OPEN_PACK", packID = "Gold#Match#3" } },
        { "PurchasePlayerZavo", new { playerID = 1001 } },
        { "InitialiseUserZavo", new { clubName = "Thieves", stadiumName = "Thieves", badgeID = 40, kitID = 1, bannerID = 1 } },
        { "SaveUserZavo", new { userprofile = "{\"Zavo_Cash\": 1000000}" } },
        { "ClaimReward", new { method = "SEASONPASS", level = 20, claimPremium = true } },
        { "ClaimReward", new { method = "DAILYLOGIN", day = 7 } },
        { "ClaimCompletedObjective", new { objectiveId = 201, objectiveCategory = 2 } },
        { "ZavoBuyNonIapItems", new { productID = 1005, purchaseType = 0 } },
        { "ZavoBuyNonIapItems", new { productID = 1001, purchaseType = 1 } },
    };

    [Theory]
    [MemberData(nameof(ForeignThings))]
    public void What_a_player_does_not_own_or_has_not_earned_is_refused_and_nothing_changes(string path, object fields)
    {
        Player player = server.NewPlayer();
        JObject before = player.Account;
        JObject reply = player.Do(path, fields);
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
        Assert.NotEmpty((string)reply["error"]!);
        Assert.Equal(before.ToString(), player.Account.ToString());
    }

    [Fact]
    public void What_was_claimed_or_bought_once_is_not_given_again()
    {
        Player player = server.NewPlayer();
        // With this much money a second purchase can't fail for lack of it. Naming the user keeps
        // the change to this account, as other tests have theirs on the same server.
        server.Change(static account => (account.Credits, account.Cash) = (10_000, 1_000_000), player.User);
        player.Do("GetSpotlightPlayers");
        JToken[] offers = [.. player.Account["Spotlight"]!];
        Assert.Single(offers, static offer => (int)offer["Cost"]! == 0 && (int)offer["CashCost"]! == 0);
        foreach ((string path, object fields) in ((string, object)[])
        [
            ("ClaimReward", new { method = "SEASONPASS", level = 1, claimPremium = false }),
            ("ClaimReward", new { method = "DAILYLOGIN", day = 1 }),
            ("PurchasePlayerZavo", new { playerID = offers[0]["PlayerID"] }),
        ])
        {
            player.Do(path, fields);
            Assert.Equal(HttpStatusCode.OK, player.Status);
            // Taken after the first request, which may change the account; the second one must
            // leave it exactly like this.
            string once = player.Account.ToString();
            player.Do(path, fields);
            Assert.Equal((HttpStatusCode.Conflict, once), (player.Status, player.Account.ToString()));
        }
    }

    /// <summary>
    /// The first two names consist only of characters that show nothing, the third turns the
    /// direction of the text and the fourth breaks the line. The last one is taken although it
    /// holds joiners too, so these can't simply be forbidden: there they bind visible signs
    /// together.
    /// </summary>
    [Theory]
    [InlineData("\u3164\u3164\u3164", false)]
    [InlineData("\u200D\uFE0F\u2800\u200D", false)]
    [InlineData("Alder\u202ETown", false)]
    [InlineData("Alder\u2028Town", false)]
    [InlineData("FC \U0001F469\u200D\U0001F467 \u2764\uFE0F", true)]
    public void A_club_has_a_name_that_others_can_see_and_that_leaves_their_page_alone(string name, bool isTaken)
    {
        Player player = server.NewPlayer();
        player.Do("InitialiseUserZavo", new { clubName = name, stadiumName = "Alder", badgeID = 1, kitID = 1, bannerID = 1 });
        Assert.Equal(isTaken ? HttpStatusCode.OK : HttpStatusCode.Conflict, player.Status);
        // After a refusal the name is still the empty one of a new account.
        Assert.Equal(isTaken ? name : "", player.Account["Zavo_Club"]!["Name"]);
    }

    [Fact]
    public void A_result_is_booked_once_for_each_match_and_must_be_possible()
    {
        Player player = server.NewPlayer();
        // No match has begun yet, so there is nothing to book.
        player.EndMatch(9, 0);
        Assert.Equal(HttpStatusCode.Conflict, player.Status);

        player.BeginMatch();
        // 31 goals are too many. The refusal must leave the match open, since the 3:0 below is
        // still booked for it.
        player.EndMatch(31, 0);
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
        // One man can't have scored twice in a match that his side won 1:0.
        player.EndMatch(1, 0, players: new Dictionary<int, object> { [player.Cards[0]] = new { GoalsScored = 2 } });
        Assert.Equal(HttpStatusCode.Conflict, player.Status);

        // The same report again gets the same answer and adds no second win. With another score it
        // contradicts what was booked and is refused.
        string first = player.EndMatch(3, 0, seed: 7)["resultData"]!.ToString();
        Assert.Equal(first, player.EndMatch(3, 0, seed: 7)["resultData"]!.ToString());
        Assert.Equal(1, player.Account["SeasonalData"]!["Wins"]);
        player.EndMatch(4, 0, seed: 7);
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
    }

    [Fact]
    public void A_footballer_keeps_his_last_rating_until_a_match_brings_another()
    {
        Player player = server.NewPlayer();
        int[] men = [.. player.Account["Zavo_Tactics"]!["lineUp"]!.Select(static id => (int)id).Take(3)];
        var done = men.ToDictionary(static id => id, static _ => new { GoalsScored = 0 });
        // In the first round the third man has no rating yet and stays at 0. In the second, 10.5
        // is out of range, so the second man keeps his 8.1, while the 3 beside it counts. In the
        // third there are no ratings and nothing changes. The result itself is accepted each time,
        // also with the bad rating.
        foreach ((int seed, object? ratings, float[] kept) in ((int, object?, float[])[])
        [
            (1, new Dictionary<int, float> { [men[0]] = 4.7f, [men[1]] = 8.1f }, [4.7f, 8.1f, 0]),
            (2, new Dictionary<int, float> { [men[1]] = 10.5f, [men[2]] = 3 }, [4.7f, 8.1f, 3]),
            (3, null, [4.7f, 8.1f, 3]),
        ])
        {
            player.BeginMatch();
            player.EndMatch(0, 0, seed, done, ratings);
            Assert.Equal(HttpStatusCode.OK, player.Status);
            JToken cards = player.Account["Zavo_Players"]!;
            Assert.Equal(kept, men.Select(id => (float)cards[$"{id}"]!["LastMatchRating"]!));
        }
    }

    /// <summary>They all have the seed 0, and often the same score.</summary>
    [Fact]
    public void Each_simulated_match_is_booked_once()
    {
        Player player = server.NewPlayer();
        // Each match is reported twice with the same seed and score, yet the wins go 1, 2. So it
        // is the newly begun match that makes the third report count, not anything in the report.
        for (int match = 1; match <= 2; match++)
        {
            player.BeginMatch();
            for (int report = 0; report < 2; report++)
                player.EndMatch(3, 0, seed: 0);
            Assert.Equal(match, player.Account["SeasonalData"]!["Wins"]);
        }
    }

    /// <summary>
    /// The last body is sound JSON with fields of the right type, so it gets as far as the token
    /// and fails there with 401. The others are stopped while they are read.
    /// </summary>
    [Theory]
    [InlineData("", HttpStatusCode.BadRequest)]
    [InlineData("[1, 2]", HttpStatusCode.BadRequest)]
    [InlineData("{\"uid\": \"a\", \"uid\": \"b\"}", HttpStatusCode.BadRequest)]
    [InlineData("{\"uid\": {\"$type\": \"System.IO.FileInfo\"}}", HttpStatusCode.BadRequest)]
    [InlineData("{\"uid\": \"/Date(99999999999999999)/\"}", HttpStatusCode.BadRequest)]
    [InlineData("{\"uid\": 99999999999999999999999999}", HttpStatusCode.BadRequest)]
    [InlineData("{\"uid\": \"x' OR '1'='1\", \"token\": \"a.b.c\"}", HttpStatusCode.Unauthorized)]
    public void An_unreadable_request_gets_a_plain_error(string body, HttpStatusCode status)
    {
        Player player = server.NewPlayer();
        Assert.False((bool)player.Send("RetrieveUserData", body)["success"]!);
        Assert.Equal(status, player.Status);
    }

    /// <summary>
    /// In these rows the operation is right but a field has the wrong type, depth or range, or is
    /// missing. For instance, 4294967297 is 2^32 + 1 and would turn into footballer 1 if it were
    /// cut to 32 bits, and 1.5 must not be rounded to an ID.
    /// </summary>
    public static TheoryData<string, object> WrongFields => new()
    {
        { "SaveUserZavo", new { userprofile = "{\"Zavo_Club\": 3}" } },
        { "SaveUserZavo", new { userprofile = "{\"Zavo_Tactics\": {\"lineUp\": [1], \"inst\": {\"formationid\": 0}}}" } },
        { "UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0, stageObject = TooDeep } },
        { "UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0, stageObject = "new Date()" } },
        { "UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0, stageObject = "[undefined]" } },
        { "SaveUserZavo", Tactics("\"width\": new Date()") },
        { "SaveUserZavo", Tactics("\"captainid\": \"x\"") },
        { "SaveUserZavo", Tactics("\"width\": {\"value\": 256}") },
        { "SaveUserZavo", Tactics("\"unknown\": 1") },
        { "SaveUserZavo", Tactics("\"sweeperKeeper\": true", formation: -1) },
        { "SaveUserZavo", Tactics("\"sweeperKeeper\": true", formation: 8) },
        { "SellPlayersZavo", new { playerData = new object[] { 1.5 } } },
        { "SellPlayersZavo", new { playerData = new object[] { 4294967297 } } },
        { "PacksAPI", new { method = "OPEN_PACK" } },
    };

    [Theory]
    [MemberData(nameof(WrongFields))]
    public void A_wrong_field_is_named_and_nothing_changes(string path, object fields)
    {
        Player player = server.NewPlayer();
        JObject before = player.Account;
        player.Do(path, fields);
        Assert.Equal(HttpStatusCode.BadRequest, player.Status);
        Assert.Equal(before.ToString(), player.Account.ToString());
    }

    [Fact]
    public void Oversized_and_deep_requests_are_refused()
    {
        Player player = server.NewPlayer();
        // 300,000 characters are refused for their size. The nested body has only about 20,000, so
        // it gets past that limit and has to be stopped for its depth.
        player.Send("RetrieveUserData", $"{{\"uid\": \"{new string('a', 300_000)}\"}}");
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, player.Status);
        player.Send("RetrieveUserData", $"{{\"uid\": {new string('[', 10_000)}{new string(']', 10_000)}}}");
        Assert.Equal(HttpStatusCode.BadRequest, player.Status);
        // An ordinary request afterwards shows that the server is still at work.
        Assert.True((bool)player.Do("RetrieveUserData")["success"]!);
    }

    [Fact]
    public void A_match_token_without_a_user_and_a_goal_count_without_end_are_refused()
    {
        Player player = server.NewPlayer();
        player.BeginMatch();
        // 10 to the power of 30 fits neither 32 nor 64 bits, so reading it must end in a plain
        // 400.
        var scorer = new { GoalsScored = System.Numerics.BigInteger.Pow(10, 30) };
        player.EndMatch(1, 0, players: new Dictionary<int, object> { [player.Cards[0]] = scorer });
        Assert.Equal(HttpStatusCode.BadRequest, player.Status);
        // Send lets the header be set by hand, so that a token can be sent which Player didn't
        // make.
        player.Send("ZavoPreMatch", "{}",
            request => request.Headers.Authorization = new("Bearer", "e30.eyJob21lVUlEIjpudWxsfQ.AA"));
        Assert.Equal(HttpStatusCode.Unauthorized, player.Status);
    }

    [Fact]
    public void A_result_sent_again_is_not_paid_for_the_next_match()
    {
        Player player = server.NewPlayer();
        player.BeginMatch();
        player.EndMatch(2, 0, seed: 5);
        JToken cash = player.Account["Zavo_Cash"]!;
        player.BeginMatch();
        // A new match is open, but the seed 5 has been booked already, so this counts as the old
        // report and pays nothing. Seed 0 is the exception, as simulated matches all have it.
        player.EndMatch(2, 0, seed: 5);
        Assert.Equal(cash, player.Account["Zavo_Cash"]);
        // With a new seed the open match is booked as the second win, so the repeat before it
        // hasn't used the match up.
        player.EndMatch(2, 0, seed: 6);
        Assert.Equal(2, player.Account["SeasonalData"]!["Wins"]);
    }

    [Fact]
    public void On_a_shared_server_a_win_takes_as_long_as_a_match_and_no_result_is_lost()
    {
        // Needs a server of its own: the others aren't shared, and this clock is also turned back.
        using var shared = new RunningServer(Announcements.None, isShared: true);
        Player player = shared.NewPlayer();
        for (int match = 1; match <= 3; match++)
        {
            player.BeginMatch();
            // After two minutes a win comes too early and is answered with 425 without being
            // booked. The same report counts once three minutes are over.
            shared.Clock.Pass(TimeSpan.FromMinutes(2));
            player.EndMatch(5, 0, seed: match);
            Assert.Equal((HttpStatusCode)425, player.Status);
            Assert.Equal(match - 1, player.Account["SeasonalData"]!["Wins"]);

            // In the third match the clock goes back an hour instead. The win must be booked all
            // the same, or a corrected clock would cost the player his result.
            shared.Clock.Pass(match < 3 ? TimeSpan.FromMinutes(1) : TimeSpan.FromHours(-1));
            player.EndMatch(5, 0, seed: match);
            Assert.Equal(match, shared.Return(player).Account["SeasonalData"]!["Wins"]);
        }
        // A defeat is booked at once, without any waiting.
        player.BeginMatch();
        player.EndMatch(0, 5, seed: 4);
        Assert.Equal(1, player.Account["SeasonalData"]!["Losses"]);
    }

    [Fact]
    public void A_key_serves_one_request_only()
    {
        Player player = server.NewPlayer();
        player.Do("PacksAPI", SilverPack, key: "press");
        // The key is the same but the pack is another. Answering with the kept reply would hide
        // that this one was never bought, so it is a conflict.
        player.Do("PacksAPI", new { method = "BUY_PACK", packID = "3", purchaseType = 0 }, key: "press");
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
    }

    [Fact]
    public void Only_the_kits_on_todays_shelves_are_sold()
    {
        Player player = server.NewPlayer();
        HashSet<int> shown = [.. player.Get("GetUpdatedShopProducts")["data"]!["Kit"]!.Select(kit => (int)kit["ID"]!)];
        // Product IDs of kits are the kit's ID plus Shop.Kits. The kit chosen has a price in
        // coins, so that it is refused for not being on the shelves and not for lacking a price.
        // First throws if each such kit is on show.
        Kit hidden = WorldFiles.Read<Kit[]>("kits.json").First(kit => kit.Cash != null && !shown.Contains(Shop.Kits + kit.ID));
        JObject reply = player.Do("ZavoBuyNonIapItems", new { productID = Shop.Kits + hidden.ID, purchaseType = 1 });
        // The text is checked too, as a conflict could also mean that the player has too little
        // money.
        Assert.Equal("This product is not sold.", reply["error"]);
    }

    /// <summary>Who owns one piece is no longer offered the whole.</summary>
    [Fact]
    public void The_pieces_of_a_bundle_or_pack_are_not_sold_singly()
    {
        KitBundle[] bundles = WorldFiles.Read<KitBundle[]>("bundles.json");
        Pack[] packs = WorldFiles.Read<Pack[]>("packs.json");
        // Looks only at the world files and needs no player. A pack without such a piece puts a 0
        // in the list.
        Check(WorldFiles.Read<Kit[]>("kits.json"),
            [.. bundles.Select(static bundle => bundle.Kit), .. packs.Select(static pack => pack.Kit ?? 0)]);
        Check(WorldFiles.Read<Cosmetic[]>("badges.json"),
            [.. bundles.Select(static bundle => bundle.Badge), .. packs.Select(static pack => pack.Badge ?? 0)]);
        Check(WorldFiles.Read<Cosmetic[]>("nameplates.json"),
            [.. bundles.Select(static bundle => bundle.Nameplate), .. packs.Select(static pack => pack.Nameplate ?? 0)]);

        // A good counts as sold singly if it has a price in credits or in coins; a piece must have
        // neither.
        static void Check(IEnumerable<Cosmetic> goods, int[] pieces) =>
            Assert.DoesNotContain(goods, good => pieces.Contains(good.ID) && (good.Credits ?? good.Cash) != null);
    }

    [Fact]
    public void A_foreign_host_name_is_refused()
    {
        Player player = server.NewPlayer();
        // A browser puts the name it was given into Host. A page whose foreign name leads to this
        // machine can be told by that, even though the connection itself looks local.
        player.Send("SignIn", "{}", request => request.Headers.Host = "rebound.example");
        Assert.Equal(HttpStatusCode.BadRequest, player.Status);
    }

    /// <summary>
    /// Builds a profile with sixteen zeros as the line-up and one instruction to be tried. The text
    /// of the instruction is put in as it stands, so it may also be something that JSON doesn't
    /// know, such as new Date(). In this raw string single braces are text and double ones are
    /// filled in.
    /// </summary>
    private static object Tactics(string instruction, int formation = 0) => new
    {
        userprofile = $$"""
            {"Zavo_Tactics": {
                "lineUp": [{{string.Join(',', new int[16])}}], "inst": {"formationid": {{formation}}, {{instruction}} }
            } }
            """,
    };
}
