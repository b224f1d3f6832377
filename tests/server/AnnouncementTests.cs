/*
 * Tests what depends on announcements and on the calendar: adverts, sales, a gift, a rival's
 * results and the deletion of an account. The server gets two sales laid out from its starting
 * time, and the tests reach them by moving the clock. Pass does so and signs the player in again,
 * so it has to be used instead of the bare clock wherever he goes on playing. The helpers for
 * adverts and packs return what they did to his cash and check it against what the server said.
 */
using System.Net;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public sealed class AnnouncementTests : IDisposable
{
    /// <summary>
    /// The sales fit the server only as long as its clock starts at the same moment as a new Clock.
    /// </summary>
    private static readonly DateTime Noon = new Clock().GetUtcNow().UtcDateTime;

    private readonly RunningServer server = new(Announcements.Read() with
    {
        Sales =
        [
            new Announcements.Sale("", "", Noon, Noon.AddHours(1), PercentOff: 20),
            new Announcements.Sale("long", "", Noon.AddDays(1), Noon.AddDays(8), PercentOff: 20),
        ],
    });

    private Player player;

    public AnnouncementTests() => player = server.NewPlayer();

    public void Dispose() => server.Dispose();

    [Fact]
    public void An_advert_pays_a_match_once_more_and_only_so_often_a_day()
    {
        // The first three adverts of a day pay, the fourth gives nothing.
        long[] gains = [.. Enumerable.Range(0, 4).Select(_ => PlayAndDouble())];
        Assert.All(gains[..3], gain => Assert.True(gain > 0));
        Assert.Equal(0, gains[3]);

        Pass(TimeSpan.FromDays(1));
        Assert.True(PlayAndDouble() > 0);
        // The match has been doubled already, so a second advert for it is refused though the
        // day's allowance isn't used up.
        Assert.False(Watch("RV_PostMatchReward"));
    }

    [Theory]
    [InlineData("RV_ClubUpgradeTimer")]
    [InlineData("RV_TrainingSlot1")]
    [InlineData("RV_TrainingSlot0")]
    [InlineData("RV_TrainingSlot99")]
    [InlineData("RV_FreePack")]
    [InlineData("RV_PreMatchBoost")]
    [InlineData("RV_PostMatchReward")]
    [InlineData("Jackpot")]
    public void An_advert_with_nothing_to_give_changes_nothing(string placement)
    {
        JToken before = player.Do("RetrieveUserData");
        Assert.False(Watch(placement));
        Assert.Equal(HttpStatusCode.Conflict, player.Status);
        // The whole reply is compared, so more than a change of cash would show.
        Assert.True(JToken.DeepEquals(before, player.Do("RetrieveUserData")));
    }

    [Fact]
    public void A_pack_costs_less_until_the_sale_ends()
    {
        server.Change(account => account.Cash = 1_000_000);
        long during = PriceOfAPack();
        Pass(TimeSpan.FromHours(1));
        // With 20 percent off, a pack of 12,000 costs 9,600, which is 12,000 * 4 / 5. The price on
        // the left is asked for now, after the sale.
        Assert.Equal(PriceOfAPack() * 4 / 5, during);
        Assert.False((bool)player.Get("RemoteConfig")["Pack_Sale"]!);
    }

    [Fact]
    public void A_long_sale_is_told_on_its_first_and_last_day()
    {
        List<int> told = [];
        for (int day = 1; day < 9; day++)
        {
            Pass(TimeSpan.FromDays(1));
            JToken switches = player.Get("RemoteConfig");
            // The long sale runs from day 1 up to day 8, whose noon no longer belongs to it.
            Assert.Equal(day < 8, (bool)switches["Pack_Sale"]!);
            if (((string)switches["Sale_Object"]!).Contains("long"))
                told.Add(day);
        }
        Assert.Equal([1, 7], told);
    }

    [Fact]
    public void A_rival_keeps_his_last_results_overnight()
    {
        int[] before = Form();
        Pass(TimeSpan.FromDays(1));
        // A day adds one result at the front and drops the last, so the rest moves up by one
        // place.
        Assert.Equal(before[..^1], Form()[1..]);

        int[] Form() => [.. player.Do("RetrieveUserData").SelectToken("$..nextOpponent.lastFixtures")!.Select(one => (int)one)];
    }

    [Fact]
    public void The_gift_comes_once()
    {
        long before = Cash;
        // The same request goes out twice, but the cash may rise by one gift only.
        for (int i = 0; i < 2; i++)
            player.Do("PacksAPI", new { method = "OPEN_LAST_CHANCE", packid = 2001 });
        Assert.Equal(before + Announcements.Read().PreOrder!.Cash, Cash);
    }

    /// <summary>
    /// After 6 days the account is still there, after 8 it is gone, unless the request was
    /// cancelled.
    /// </summary>
    [Theory]
    [InlineData(6, false, true)]
    [InlineData(8, true, true)]
    [InlineData(8, false, false)]
    public void An_account_is_deleted_after_a_week_unless_that_is_taken_back(int days, bool isTakenBack, bool stays)
    {
        // A second account shows that only the one who asked is deleted.
        Player other = server.NewPlayer();
        player.Do("GdprAPI", new { method = "REQUEST_DATA", emailAddress = "ada@example.org" });
        player.Do("GdprAPI", new { method = "REQUEST_DELETION", emailAddress = "ada@example.org" });
        if (isTakenBack)
            player.Do("GdprAPI", new { method = "CANCEL_DELETION", emailAddress = "" });
        server.Clock.Pass(TimeSpan.FromDays(days));
        server.Restart();

        using var store = new Store(server.Folder);
        Assert.Equal(stays ? [player.User, other.User] : [other.User], store.Users());
        // The file with his data goes and stays together with the account.
        Assert.Equal(stays, File.Exists(Path.Combine(server.Folder, "my-data", $"{player.User}.json")));
    }

    private long Cash => (long)player.Account["Zavo_Cash"]!;

    private void Pass(TimeSpan time)
    {
        server.Clock.Pass(time);
        player = server.Return(player);
    }

    /// <summary>
    /// The advert travels as JSON text inside the userprofile field, so it is serialised on its own
    /// first.
    /// </summary>
    private bool Watch(string placement) =>
        (bool)player.Do(
            "SaveUserZavo",
            new { userprofile = JsonConvert.SerializeObject(new { Advert = new { placement, playerID = -1 } }) })["success"]!;

    private long PlayAndDouble()
    {
        // The match is played before the cash is read, so its own pay isn't part of the
        // difference; only the advert's is.
        long paid = (long)player.PlayMatch(1, 1).SelectToken("resultData.homeRewards.cashAmount")!, before = Cash;
        bool isGranted = Watch("RV_PostMatchReward");
        Assert.Equal(isGranted ? paid : 0, Cash - before);
        return Cash - before;
    }

    private long PriceOfAPack()
    {
        JToken pack = player.Get("GetUpdatedShopProducts").SelectTokens("data.Pack[*]")
            .First(one => one.SelectToken("Prices[?(@.ID == 1)]") != null);
        long before = Cash;
        player.Do("PacksAPI", new { method = "BUY_PACK", packID = $"{pack["ID"]}", purchaseType = 1 });
        // What is taken has to be the SaleCost that the shop showed just before.
        Assert.Equal((long)pack.SelectToken("Prices[?(@.ID == 1)].SaleCost")!, before - Cash);
        return before - Cash;
    }
}
