using System.Net;
using System.Text;
using Newtonsoft.Json;
using Server;
using Server.Tests;

namespace Zavo.Tests;

/// <summary>The keys to clubs on servers that many share.</summary>
public sealed class SharedServerTests : ServerTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private GameServer shared = new() { IsShared = true };

    public SharedServerTests()
    {
        shared.Start(folder);
        Logins.Open(LoginsFile);
    }

    private string LoginsFile => Path.Combine(folder, "logins.json");

    public override void Dispose()
    {
        shared.Stop();
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void A_club_is_found_again_wherever_its_server_answers()
    {
        string club = Join(shared.Address);
        Restart();
        Assert.Equal(club, Join(shared.Address));
        if (RunningServer.OwnAddress is not { } address)
            return;
        Restart(address);
        Assert.Equal(club, Join(shared.AddressForPlayers));
        Assert.Equal(club, Join(shared.AddressForPlayers.Replace("https:", "HTTPS:")));
        Assert.Equal(club, Join($"http://127.0.0.1:{new Uri(shared.Address).Port}/"));
        File.Delete(Path.Combine(folder, "certificate.pem"));
        Restart(address);
        Assert.Equal(club, Join(shared.AddressForPlayers));
        Assert.False(SignInService.Instance.IsClubMissing);
    }

    /// <summary>As through a forwarded port, which has another number than the server's.</summary>
    [Fact]
    public void By_a_detour_there_is_the_same_club_each_time()
    {
        server.Answer = AskShared;
        string club = Join(server.Address);
        Assert.Equal(club, Renew());
        Assert.Equal(club, Join(server.Address));
    }

    /// <summary>A login may stand in the file under nothing else.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void What_is_kept_by_address_or_by_certificate_opens_its_club(int part)
    {
        if (RunningServer.OwnAddress is not { } address)
            return;
        Server.Tests.Player player = FoundClub();
        Restart(address);
        string[] parts = shared.AddressForPlayers.Split('#');
        Logins.Keep(parts[part], player.Login);
        // Without HTTPS nobody has proved that the certificate is his.
        Assert.NotEqual(player.User, Join($"http://127.0.0.1:{new Uri(shared.Address).Port}/#{parts[1]}"));

        Assert.Equal(player.User, Join(shared.AddressForPlayers));
        Restart();
        Assert.Equal(player.User, Join(shared.Address));
    }

    /// <summary>Or who begins a second game in the same folder, and founds another club there.</summary>
    [Fact]
    public void Who_was_taken_for_a_newcomer_finds_his_club_at_the_next_start_but_not_before()
    {
        string newcomer = Join(shared.Address);
        Server.Tests.Player player = FoundClub();
        Logins.Keep(shared.Address, player.Login);
        Assert.Equal(newcomer, Renew());
        Assert.Equal(player.User, Join(shared.Address));
    }

    /// <summary>He may answer at the very address, and ask the right server what he is asked.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stranger_is_shown_no_key(bool asksTheRightServer)
    {
        Join(shared.Address);
        string key = Logins.For(shared.Address)[0];
        Logins.Keep(server.Address, key);
        var ownKey = new Tokens(Tokens.NewSecret(), TimeProvider.System);
        server.Answer = request => request.Path == "SignIn"
            ? (200, """{"success": true, "uid": "u9", "login": "l9", "token": "t9"}""")
            : asksTheRightServer ? AskShared(request)
            : (200, JsonConvert.SerializeObject(
                ownKey.Prove((string)request.Body["question"]!, $"{new Uri(server.Address).Port}")));

        Assert.Equal("u9", Join(server.Address));

        Assert.Equal(["ProveServer", "SignIn"], server.Requests.Select(static request => request.Path));
        Assert.DoesNotContain(server.Requests, request => request.Text.Contains(key));
        Assert.True(SignInService.Instance.IsClubMissing);
    }

    [Fact]
    public void No_stranger_leaves_a_login_that_shuts_the_next_server_at_his_address()
    {
        string login = new('l', 101);
        server.Answer = request => request.Path == "SignIn"
            ? (200, JsonConvert.SerializeObject(new { success = true, uid = "u9", login, token = "t9" }))
            : AskShared(request);
        _ = Record.Exception(() => Join(server.Address));
        server.Answer = AskShared;
        Join(server.Address);
    }

    /// <summary>A redirect to the right server is no answer either: the game itself would fetch the proof there.</summary>
    [Theory]
    [InlineData(307, "")]
    [InlineData(500, "{}")]
    [InlineData(200, """{"success": true}""")]
    [InlineData(200, """{"success": true, "key": "bm8=", "proof": "no"}""")]
    public void Who_does_not_say_who_he_is_gets_no_newcomer(int status, string body)
    {
        server.Location = shared.Address + "ProveServer";
        server.Answer = request => request.Path == "SignIn" ? AskShared(request) : (status, body);
        Assert.Throws<SignInException>(() => Join(server.Address));
        Assert.Single(server.Requests);
    }

    [Fact]
    public void While_a_club_is_open_no_other_is_founded()
    {
        Join(shared.Address);
        server.Answer = AskShared;
        AjaxRequest.ServerAddress = server.Address;
        Assert.Throws<SignInException>(Renew);
        Assert.Single(server.Requests);
    }

    /// <summary>Its login is nowhere on this machine yet.</summary>
    private Server.Tests.Player FoundClub()
    {
        var player = new Server.Tests.Player(shared.Address);
        using var store = new Store(folder);
        (Server.Account account, Ledger ledger) = store.Read(player.User)!.Value;
        account.Club.Name = "Harbour";
        store.Save(player.User, account, ledger);
        return player;
    }

    /// <summary>Begins the game, and returns whose club it is.</summary>
    private string Join(string address)
    {
        AjaxRequest.ServerAddress = address;
        SignInService.Instance = new SignInService();
        Logins.Open(LoginsFile);
        return Renew();
    }

    private string Renew()
    {
        Finish(SignInService.Instance.RequestToken);
        return SignInService.Instance.CurrentUser!.UserId;
    }

    private (int, string)? AskShared(Answerer.Request request)
    {
        using var http = new HttpClient { BaseAddress = new Uri(shared.Address) };
        using var body = new StringContent(request.Text, Encoding.UTF8, "application/json");
        using HttpResponseMessage answer = http.PostAsync(request.Path, body).Result;
        return ((int)answer.StatusCode, answer.Content.ReadAsStringAsync().Result);
    }

    private void Restart(IPAddress? address = null)
    {
        shared.Stop();
        shared = new GameServer { IsShared = true };
        shared.Start(folder, 0, address);
    }
}
