using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>
/// A player wins matches, buys packs, sells what was in them and renames the club, while the server's process is ended by
/// force again and again. What was answered must be there; what was not is sent again and must count once.
/// </summary>
public sealed class KilledServerTests : IDisposable
{
    private const int Kills = 50;
    private const int MostMilliseconds = 25;
    private const int PackPrice = 4000;
    private static readonly int[] CardValues = [250, 750, 2000];

    private readonly ServerProcess server = new();
    private Player player;

    private long cash;
    private string currentName = "";
    private readonly HashSet<int> cards;
    private Dictionary<int, int> forSale = [];

    public KilledServerTests()
    {
        player = new Player(server.Start());
        cash = (long)player.Account["Zavo_Cash"]!;
        cards = [.. player.Cards];
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void Nothing_answered_is_lost_and_nothing_counts_twice()
    {
        Action<int>[] steps = [Begin, Win, BuyPack, SellIt, Rename];
        int step = 0;
        for (int kill = 0; kill < Kills; kill++)
        {
            for (int calm = Random.Shared.Next(2 * steps.Length); calm > 0; calm--, step++)
                steps[step % steps.Length](step);
            // Aimed at the next few requests, so that it hits all moments between sending and answering.
            using var killer = new Timer(_ => server.Kill(), null, Random.Shared.Next(MostMilliseconds), Timeout.Infinite);
            try
            {
                for (; ; step++)
                    steps[step % steps.Length](step);
            }
            catch (HttpRequestException)
            {
                server.WaitForExit();
            }
            player = new Player(server.Start(), player.Login);
            steps[step % steps.Length](step);
            step++;

            JObject account = player.Account;
            Assert.Equal(cash, account["Zavo_Cash"]);
            Assert.Equal(currentName, account["Zavo_Club"]!["Name"]);
            Assert.Equal(cards, [.. player.Cards]);
        }
    }

    public void Dispose() => server.Dispose();

    private void Begin(int step) => player.BeginMatch();

    private void Win(int step)
    {
        JToken rewards = player.EndMatch(1, 0, seed: step)["resultData"]!["homeRewards"]!;
        cash += (long)rewards["cashAmount"]! + ((long?)rewards["divisionUpdate"]?["cash"] ?? 0);
    }

    private void BuyPack(int step)
    {
        JObject reply = player.Do("PacksAPI", new { method = "BUY_PACK", packID = "1", purchaseType = 1 }, key: $"{step}");
        if (!(bool)reply["success"]!)
            return;
        cash -= PackPrice;
        forSale = ((JObject)reply["newPlayerData"]!).Properties().ToDictionary(
            card => int.Parse(card.Name), card => CardValues[(int)card.Value["CardType"]!]);
        cards.UnionWith(forSale.Keys);
    }

    private void SellIt(int step)
    {
        if (forSale.Count == 0)
            return;
        player.Do("SellPlayersZavo", new { playerData = forSale.Keys }, key: $"{step}");
        cash += forSale.Values.Sum();
        cards.ExceptWith(forSale.Keys);
        forSale = [];
    }

    private void Rename(int step)
    {
        string name = $"Club {step}";
        player.Do("InitialiseUserZavo", new { clubName = name, stadiumName = name, badgeID = 1, kitID = 1, bannerID = 1 });
        currentName = name;
    }
}
