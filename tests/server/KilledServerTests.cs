using System.Diagnostics;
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

    private readonly string _folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private Process _server = null!;
    private Player _player;

    private long _cash;
    private string _name = "";
    private readonly HashSet<int> _cards;
    private Dictionary<int, int> _forSale = [];

    public KilledServerTests()
    {
        _player = new Player(StartServer());
        _cash = (long)_player.Account["Zavo_Cash"]!;
        _cards = [.. _player.Cards];
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void NothingAnsweredIsLostAndNothingCountsTwice()
    {
        Action<int>[] steps = [Begin, Win, BuyPack, SellIt, Rename];
        int step = 0;
        for (int kill = 0; kill < Kills; kill++)
        {
            for (int calm = Random.Shared.Next(2 * steps.Length); calm > 0; calm--, step++)
                steps[step % steps.Length](step);
            // Aimed at the next few requests, so that it hits all moments between sending and answering.
            using var killer = new Timer(_ => _server.Kill(), null, Random.Shared.Next(MostMilliseconds), Timeout.Infinite);
            try
            {
                for (; ; step++)
                    steps[step % steps.Length](step);
            }
            catch (HttpRequestException)
            {
                _server.WaitForExit();
            }
            _player = new Player(StartServer(), _player.Login);
            steps[step % steps.Length](step);
            step++;

            JObject account = _player.Account;
            Assert.Equal(_cash, account["Zavo_Cash"]);
            Assert.Equal(_name, account["Zavo_Club"]!["Name"]);
            Assert.Equal(_cards, [.. _player.Cards]);
        }
    }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        Directory.Delete(_folder, recursive: true);
    }

    private void Begin(int step) => _player.BeginMatch();

    private void Win(int step)
    {
        JToken rewards = _player.EndMatch(1, 0, seed: step)["resultData"]!["homeRewards"]!;
        _cash += (long)rewards["cashAmount"]! + ((long?)rewards["divisionUpdate"]?["cash"] ?? 0);
    }

    private void BuyPack(int step)
    {
        JObject reply = _player.Do("PacksAPI", new { method = "BUY_PACK", packID = "1", purchaseType = 1 }, key: $"{step}");
        if (!(bool)reply["success"]!)
            return;
        _cash -= PackPrice;
        _forSale = ((JObject)reply["newPlayerData"]!).Properties().ToDictionary(
            card => int.Parse(card.Name), card => CardValues[(int)card.Value["CardType"]!]);
        _cards.UnionWith(_forSale.Keys);
    }

    private void SellIt(int step)
    {
        if (_forSale.Count == 0)
            return;
        _player.Do("SellPlayersZavo", new { playerData = _forSale.Keys }, key: $"{step}");
        _cash += _forSale.Values.Sum();
        _cards.ExceptWith(_forSale.Keys);
        _forSale = [];
    }

    private void Rename(int step)
    {
        string name = $"Club {step}";
        _player.Do("InitialiseUserZavo", new { clubName = name, stadiumName = name, badgeID = 1, kitID = 1, bannerID = 1 });
        _name = name;
    }

    private string StartServer()
    {
        string program = typeof(Program).Assembly.Location;
        _server = Process.Start(new ProcessStartInfo("dotnet", [program, _folder]) { RedirectStandardOutput = true })!;
        return _server.StandardOutput.ReadLine()!;
    }
}
