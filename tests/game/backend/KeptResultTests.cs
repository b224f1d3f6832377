using System.Security.Cryptography;
using Microsoft.Data.Sqlite;
using Newtonsoft.Json;
using Platform;

namespace Zavo.Tests;

/// <summary>Results that reach the server later than their match ended.</summary>
public sealed class KeptResultTests : PlayingTest
{
    private const int Seed = 7;

    private readonly Dictionary<string, object?> home = new() { ["goals"] = 2, ["players"] = new { } };
    private readonly Dictionary<string, object?> away = new() { ["goals"] = 1 };

    private static string Kept => "unreportedMatch " + UserID;

    private static string UserID => SignInService.Instance.CurrentUser!.UserId;

    private static string Token => MatchKey.SignToken(UserID, awayUID: "");

    private static (long, long, int) Possessions => (Account.ZavoCash, Account.battlePassData.XP, Account.battlePassData.Level);

    /// <param name="wasBooked">The server had it already, and only its answer was lost.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_restart_the_reward_counts_once(bool wasBooked)
    {
        var before = Possessions;
        Do(new PrematchServerCall(Token, isBot: true, null));
        if (wasBooked)
            Do(new MatchEndServerCall(Token, new PlayerData(), home, away, Seed));
        Keep();
        Restart();
        Assert.Equal(wasBooked, Possessions != before);

        ExpectOneReward(before);
    }

    /// <summary>
    /// The game has not heard that time has passed, as after the machine has slept, and the machine's clock is years off.
    /// </summary>
    [Fact]
    public void A_token_that_the_server_finds_too_old_is_replaced()
    {
        var before = Possessions;
        bool isPrepared = false;
        server.Clock.Pass(TimeSpan.FromDays(10_000));
        Do(new PrematchServerCall(Token, isBot: true, _ => isPrepared = true));
        Assert.True(isPrepared);
        Keep();
        server.Clock.Pass(TimeSpan.FromHours(2));

        Send();

        WaitFor(() => Possessions != before);
        Assert.False(Settings.Has(Kept));
    }

    /// <summary>The server lets him in, but there is no room to write down that he plays here.</summary>
    [Fact]
    public void A_result_outlasts_a_sign_in_that_finds_the_disk_full()
    {
        var before = Possessions;
        string login = Logins.For(server.Address).Single();
        Do(new PrematchServerCall(Token, isBot: true, null));
        Keep();
        server.Clock.Pass(TimeSpan.FromHours(2));
        Logins.Open(null);
        Logins.Keep("built-in", login);
        bool isFull = true;
        SignInService.Instance.BuiltIn = new BuiltInServer(static () => null, _ =>
        {
            if (!isFull)
                return;
            isFull = false;
            throw new SqliteException("database or disk is full", 13);
        });

        Send();

        WaitFor(() => Possessions != before);
        Assert.False(isFull || Settings.Has(Kept));
    }

    /// <summary>The server knows only the key that it was told last.</summary>
    [Fact]
    public void A_second_window_with_a_key_of_its_own_stops_no_match()
    {
        var before = Possessions;
        bool isPrepared = false;
        TellOtherKey();
        Do(new PrematchServerCall(Token, isBot: true, _ => isPrepared = true));
        Assert.True(isPrepared);
        Keep();
        TellOtherKey();

        Send();

        WaitFor(() => Possessions != before);
    }

    /// <summary>A clock that was set back makes a match look shorter than it was.</summary>
    [Fact]
    public void A_result_that_is_too_early_for_the_server_is_sent_again()
    {
        var before = Possessions;
        Do(new PrematchServerCall(Token, isBot: true, null));
        Keep();
        using var hasty = new Answerer();
        hasty.Answer = _ =>
        {
            AjaxRequest.ServerAddress = server.Address;
            return (425, """{"success": false, "error": "This match can't be over yet."}""");
        };
        AjaxRequest.ServerAddress = hasty.Address;

        ExpectOneReward(before);
        Assert.Equal("ZavoMatchEnd", Assert.Single(hasty.Requests).Path);
    }

    [Fact]
    public void Whoever_plays_here_meanwhile_gets_nothing_of_it()
    {
        var before = Possessions;
        string login = Logins.For(server.Address).Single();
        Do(new PrematchServerCall(Token, isBot: true, null));
        Keep();
        StopServerWhile(Send);

        Logins.Open(null);
        Restart();
        WaitFor(() => !OfflineMatchLoader.instance.IsReporting);
        Assert.Equal(before, Possessions);

        Logins.Open(null);
        Logins.Keep(server.Address, login);
        Restart();
        ExpectOneReward(before);
    }

    private void ExpectOneReward((long, long, int) before)
    {
        Send();
        WaitFor(() => Possessions != before && !Settings.Has(Kept));
        var shown = Possessions;
        Restart();
        Assert.Equal(Possessions, shown);
    }

    private void TellOtherKey()
    {
        using var key = RSA.Create(2048);
        Task<FinishedRequest> telling = AjaxRequest.Ask(
            "SignIn", new() { ["login"] = Logins.For(server.Address)[0], ["matchKey"] = key.ExportSubjectPublicKeyInfoPem() });
        WaitFor(() => telling.IsCompleted);
        Assert.False(telling.Result.HasFailed);
    }

    private void Keep() =>
        Settings.Set(Kept, JsonConvert.SerializeObject(new { UserID, Home = home, Away = away, Seed, Best = new PlayerData() }));

    private static void Send()
    {
        BeMainThread();
        Assert.True(OfflineMatchLoader.instance.SendKeptResult());
    }
}
