using System.Net;
using System.Text;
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
        SignInService.Instance.BuiltIn = null;
        shared.Start(folder);
    }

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
        File.Delete(Path.Combine(folder, "certificate.pem"));
        Restart(address);
        Assert.Equal(club, Join(shared.AddressForPlayers));
        Assert.False(SignInService.Instance.IsClubMissing);
    }

    [Fact]
    public void Who_was_taken_for_a_newcomer_there_finds_his_club_all_the_same()
    {
        string club = Join(shared.Address);
        using (var store = new Store(folder))
        {
            (Server.Account account, Ledger ledger) = store.Read(club)!.Value;
            account.Club.Name = "Harbour";
            store.Save(club, account, ledger);
        }
        Logins.Keep(shared.Address, new Server.Tests.Player(shared.Address).Login);
        Assert.Equal(club, Join(shared.Address));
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
        using var http = new HttpClient { BaseAddress = new Uri(shared.Address) };
        server.Answer = request => request.Path == "SignIn" || !asksTheRightServer
            ? (200, """{"success": true, "uid": "u9", "login": "l9", "token": "t9", "proof": "no"}""")
            : (200, http.PostAsync(request.Path, new StringContent(request.Text, Encoding.UTF8, "application/json")).Result
                .Content.ReadAsStringAsync().Result);

        Assert.Equal("u9", Join(server.Address));

        Assert.Equal(["RecogniseLogins", "SignIn"], server.Requests.Select(static request => request.Path));
        Assert.DoesNotContain(server.Requests, request => request.Text.Contains(key));
        Assert.True(SignInService.Instance.IsClubMissing);
    }

    /// <summary>His club there would be shut as soon as his first token runs out.</summary>
    [Fact]
    public void Nobody_founds_a_club_on_a_server_that_can_not_be_asked_for_it_later()
    {
        server.Say("""{"success": false, "error": "This server does not offer \"RecogniseLogins\"."}""", 404);
        Assert.Throws<SignInException>(() => Join(server.Address));
        Assert.Single(server.Requests);
    }

    /// <summary>Returns whose club it is.</summary>
    private string Join(string address)
    {
        AjaxRequest.ServerAddress = address;
        Finish(SignInService.Instance.RequestToken);
        return SignInService.Instance.CurrentUser!.UserId;
    }

    private void Restart(IPAddress? address = null)
    {
        shared.Stop();
        shared = new GameServer { IsShared = true };
        shared.Start(folder, 0, address);
    }
}
