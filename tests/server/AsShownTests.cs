/*
 * Tests orders that say what the player saw: a price, a season, a level or a footballer. When that
 * no longer holds, the server has to answer with 412 and take nothing. Taken sends an order and
 * returns what it cost, and Refuses sends one and checks that the account is unchanged. The tests
 * make an order go stale by moving the clock or by sending it twice.
 */
using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>What is taken is what the player was shown, or nothing.</summary>
public sealed class AsShownTests : IDisposable
{
    private const int Shown = 1_000;

    private static readonly DateTime Noon = new Clock().GetUtcNow().UtcDateTime;
    private static readonly TimeSpan season = TimeSpan.FromDays(28);

    private readonly RunningServer server = new(Announcements.None with
    {
        Sales = [new Announcements.Sale("", "", Noon, Noon.AddHours(1), PercentOff: 20)],
    });

    private Player player;

    public AsShownTests()
    {
        player = server.NewPlayer();
        // He gets 1,000 credits and 1,000,000 coins, so no order here fails for want of money.
        server.Change(static account => (account.Cash, account.Credits) = (Shown * 1_000, Shown));
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_pack_of_a_sale_that_has_ended_is_not_sold_at_the_old_price()
    {
        // The full price is 12,000, and 20 percent less is 9,600. The sale lasts an hour, so the
        // same order is out of date after it.
        var shownPrice = new { Credits = 0, Cash = 9_600 };
        object order = new { method = "BUY_PACK", packID = "2", purchaseType = 1, shownPrice };
        Assert.Equal((0, 9_600), Taken("PacksAPI", order));
        Pass(TimeSpan.FromHours(1));
        Refuses("PacksAPI", order);
        // As an older client orders.
        Assert.Equal((0, 12_000), Taken("PacksAPI", new { method = "BUY_PACK", packID = "2", purchaseType = 1 }));
    }

    [Fact]
    public void A_price_that_another_game_has_raised_is_not_taken()
    {
        // The free renewal goes first, and the next one costs 50 credits. Buying that raises the
        // price, so the same order no longer fits.
        player.Do("GetSpotlightPlayers", new { type = "Free" });
        object renewal = new { type = "Credits", shownPrice = new { Credits = 50, Cash = 0 } };
        Assert.Equal((50, 0), Taken("GetSpotlightPlayers", renewal));
        Refuses("GetSpotlightPlayers", renewal);
    }

    [Fact]
    public void An_offer_that_costs_gems_by_now_is_not_sold_for_coins()
    {
        // Picks an offer priced in credits. The order claims 100,000 coins, which he has, so only
        // the wrong price can be the reason for the refusal.
        JToken offer = player.Account["Spotlight"]!.First(static offer => (int)offer["Cost"]! > 0);
        Refuses("PurchasePlayerZavo", new { playerID = offer["PlayerID"], shownPrice = new { Credits = 0, Cash = 100_000 } });
    }

    [Fact]
    public void Nothing_is_bought_or_claimed_for_another_season_than_the_one_shown()
    {
        JObject account = player.Account;
        JToken star = player.Get("GetUpdatedShopProducts").SelectToken("data.Player[0]")!;
        // The orders are built from what is shown now and sent again unchanged later. Buying the
        // level once makes its shownLevel out of date, and the end of the season does the same for
        // all three.
        object level = new
        {
            productID = 1102, purchaseType = 0, shownSeason = account["SeasonNumber"],
            shownLevel = account.SelectToken("Zavo_BattlePass.Level"),
        };
        object featured = new { productID = star["ID"], purchaseType = 0, shownPlayer = star.SelectToken("metaData.playerID") };
        object reward = new { method = "SEASONPASS", level = 1, shownSeason = account["SeasonNumber"] };
        Assert.Equal((40, 0), Taken("ZavoBuyNonIapItems", level));
        // As if two games had shown the same level.
        Refuses("ZavoBuyNonIapItems", level);

        Pass(season);
        Refuses("ZavoBuyNonIapItems", level);
        Refuses("ZavoBuyNonIapItems", featured);
        Refuses("ClaimReward", reward);
    }

    private void Pass(TimeSpan time)
    {
        server.Clock.Pass(time);
        // The old token doesn't last that long, so he signs in again.
        player = server.Return(player);
    }

    /// <summary>
    /// Positive numbers are money spent. The status isn't checked, so an order that was refused
    /// comes back as (0, 0).
    /// </summary>
    private (long Credits, long Cash) Taken(string operation, object order)
    {
        JObject before = player.Account;
        player.Do(operation, order);
        JObject after = player.Account;
        return ((long)before["Credits"]! - (long)after["Credits"]!, (long)before["Zavo_Cash"]! - (long)after["Zavo_Cash"]!);
    }

    private void Refuses(string operation, object order)
    {
        JObject before = player.Account;
        player.Do(operation, order);
        Assert.Equal(HttpStatusCode.PreconditionFailed, player.Status);
        Assert.True(JToken.DeepEquals(before, player.Account));
    }
}
