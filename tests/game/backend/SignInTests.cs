using System.Security.Cryptography;
using Microsoft.Data.Sqlite;
using Microsoft.IdentityModel.Tokens;
using Newtonsoft.Json.Linq;
using Platform;

namespace Zavo.Tests;

public sealed class SignInTests : ServerTest
{
    [Theory]
    [InlineData(44, true)]
    [InlineData(45, true)]
    [InlineData(45.1, false)]
    public void A_token_is_used_for_45_minutes(double minutes, bool isFresh)
    {
        var tokens = new TokenStorage();
        DateTime now = DateTime.UtcNow;
        Assert.False(tokens.IsFresh(now));
        tokens.Keep("t", now);
        Assert.Equal(isFresh, tokens.IsFresh(now.AddMinutes(minutes)));
    }

    [Fact]
    public void The_guest_of_this_machine_comes_back()
    {
        Finish(() => SignInService.Instance.RequestToken());
        Assert.Equal("l1", (string?)server.Requests[0].Body["login"]);
        Assert.StartsWith("-----BEGIN PUBLIC KEY-----", (string?)server.Requests[0].Body["matchKey"]);
        Assert.Equal("u1", SignInService.Instance.CurrentUser?.UserId);
    }

    [Fact]
    public void Whoever_asks_first_for_the_match_key_gets_the_same()
    {
        Settings.Delete(MatchKey.Setting);
        string[] keys = Finish(static () => Task.WhenAll(MatchKey.ReadPublicHalf(), MatchKey.ReadPublicHalf()));
        Assert.Equal(keys[0], keys[1]);
    }

    /// <summary>Also with a key from before it was kept in its present form.</summary>
    [Fact]
    public void A_match_token_holds_what_was_agreed_and_who_plays()
    {
        using var key = RSA.Create(2048);
        Settings.Set(MatchKey.Setting, key.ExportPkcs8PrivateKeyPem());
        Assert.Equal(key.ExportSubjectPublicKeyInfoPem(), Finish(MatchKey.ReadPublicHalf));

        string payload = Base64UrlEncoder.Decode(MatchKey.SignToken("u1", awayUID: "").Split('.')[1]);
        Assert.Equal(["exp", "alg", "iss", "sub", "aud", "homeUID", "awayUID"],
            JObject.Parse(payload).Properties().Select(static claim => claim.Name));
    }

    [Fact]
    public void A_guest_whom_the_server_has_lost_begins_anew()
    {
        server.Answer = static request => request.Body.ContainsKey("login")
            ? (401, """{"success": false, "error": "This login is unknown here."}""")
            : (200, """{"success": true, "uid": "u2", "login": "l2", "token": "t2"}""");
        Assert.Equal("t2", Finish(() => SignInService.Instance.RequestToken()));
        Assert.Equal(["l2", "l1"], Logins.For("built-in"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_founds_a_club_because_the_file_of_the_last_one_has_gone_is_told(bool hasNewFile)
    {
        SignInService.Instance.BuiltIn = BuiltIn with { HasNewFile = hasNewFile };
        Finish(() => SignInService.Instance.RequestToken());
        Assert.False(SignInService.Instance.IsClubMissing);
        server.Answer = static request => request.Body.ContainsKey("login")
            ? (401, """{"success": false, "error": "This login is unknown here."}""")
            : (200, """{"success": true, "uid": "u2", "login": "l2", "token": "t2"}""");
        Finish(() => SignInService.Instance.RequestToken());
        Assert.Equal(hasNewFile, SignInService.Instance.IsClubMissing);
    }

    [Fact]
    public void A_second_window_that_begins_at_the_same_moment_is_no_missing_club()
    {
        string file = Path.Combine(Directory.CreateTempSubdirectory("brisvale-").FullName, "logins.json");
        Logins.Open(file);
        SignInService.Instance = new SignInService { BuiltIn = BuiltIn with { HasNewFile = true } };
        server.Answer = _ =>
        {
            File.WriteAllText(file, """{"built-in": ["other"]}""");
            return (200, """{"success": true, "uid": "u2", "login": "l2", "token": "t2"}""");
        };
        Finish(() => SignInService.Instance.RequestToken());
        Assert.False(SignInService.Instance.IsClubMissing);
        Assert.Equal(["l2", "other"], Logins.For("built-in"));
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
    }

    /// <summary>In a folder from before its own guest was noted.</summary>
    [Fact]
    public void A_guest_for_whom_there_is_no_room_reads_so()
    {
        SignInService.Instance.BuiltIn = BuiltIn with { KeepOwnGuest = static _ => throw new SqliteException("full", 13) };
        SignInController.Instance.TokenStorage.Clear();
        BeMainThread();
        SignInController.Instance.EnterWith(new GamesCredential("code"));

        WaitFor(static () => Scenes.Persistent.Root.FindAnywhere("ContentText") != null);
        Assert.Equal(Translation.GetServerText(global::Server.Refusal.NoRoom().Message),
            ((Text)Scenes.Persistent.Root.FindAnywhere("ContentText")!).Value);
    }

    [Fact]
    public void Each_club_has_settings_of_its_own_but_the_first_keeps_what_was_set_for_all()
    {
        Settings.Set("lesson", 1);
        Assert.Equal(1, ClubSettings.GetInt("lesson"));

        server.Say("""{"success": true, "uid": "u2", "login": "l2", "token": "t2"}""");
        Finish(SignInService.Instance.RequestToken);
        ClubSettings.Set("lesson", 0);
        Assert.Equal(0, ClubSettings.GetInt("lesson"));

        server.Say("""{"success": true, "uid": "u1", "login": "l1", "token": "t1"}""");
        Finish(SignInService.Instance.RequestToken);
        Assert.Equal(1, ClubSettings.GetInt("lesson"));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("{\"built-in\": [\"cut sho")]
    public void Without_its_login_the_built_in_servers_guest_is_taken_up_again(string? logins)
    {
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName, file = Path.Combine(folder, "logins.json");
        if (logins != null)
            File.WriteAllText(file, logins);
        Logins.Open(file);
        SignInService.Instance.BuiltIn = BuiltIn with { TakeUpOwnGuest = static () => "l1" };

        Finish(() => SignInService.Instance.RequestToken());

        Assert.Equal("l1", (string?)Assert.Single(server.Requests).Body["login"]);
        Assert.Equal(logins == null ? 1 : 2, Directory.GetFiles(folder).Length);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_login_that_found_no_room_is_written_later()
    {
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName, taken = Path.Combine(folder, "taken");
        File.WriteAllText(taken, "");
        Logins.Open(Path.Combine(taken, "logins.json"));
        Assert.False(Logins.Keep("server", "l1"));
        Assert.Equal(["l1"], Logins.For("server"));

        File.Delete(taken);
        Assert.True(Logins.Keep("server", "l1"));
        Logins.Open(Path.Combine(taken, "logins.json"));
        Assert.Equal(["l1"], Logins.For("server"));
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(GamesAccount.Answer.Success, 0, false)]
    [InlineData(GamesAccount.Answer.Cancelled, 1, true)]
    [InlineData(GamesAccount.Answer.Failed, 0, true)]
    public void Who_is_not_let_in_silently_is_asked_how_to_go_on(GamesAccount.Answer answer, int declined, bool isAsked)
    {
        GamesAccount.Instance = new GamesAccount { Answers = isAskedFor => isAskedFor ? GamesAccount.Answer.Success : answer };
        bool isLetIn = false;
        SignInController.Instance.SignIn = _ => isLetIn = true;
        BeMainThread();

        SignInController.Instance.AuthenticateUser();

        Assert.Equal(declined, Settings.GetInt(Constants.PREFS_LOGIN_ATTEMPT_DECLINED));
        Assert.Equal((isAsked, !isAsked), (Scenes.Find("LoginModal") != null, isLetIn));
        if (!isAsked)
            return;
        // The question comes at the next start too, until it was answered with yes.
        ((LoginModal)Scenes.Find("LoginModal")!).ServiceLoginButtonClick();
        Assert.Equal((0, true), (Settings.GetInt(Constants.PREFS_LOGIN_ATTEMPT_DECLINED), isLetIn));
    }

    [Fact]
    public void A_sign_in_that_fails_can_be_tried_again()
    {
        SignInController.Instance.TokenStorage.Clear();
        server.Say("""{"success": false, "error": "Later"}""", 500);
        BeMainThread();
        SignInController.Instance.AuthenticateUser();
        WaitFor(static () => Scenes.Find("ErrorModal") != null);
        server.Say("""{"success": true, "uid": "u1", "login": "l1", "token": "t5"}""");
        ((Button)Scenes.Find("ConfirmButton")!).Clicked!();
        WaitFor(static () => SignInController.Instance.TokenStorage.Token == "t5");
        Assert.Equal(GamesAccount.ProviderId, SignInService.Instance.CurrentUser?.ProviderId);
    }

    [Fact]
    public void A_request_whose_token_has_run_out_is_sent_again_with_a_new_one()
    {
        server.Answer = static request =>
            request.Path == "SignIn" ? (200, """{"success": true, "uid": "u1", "login": "l1", "token": "t3"}""")
            : (string?)request.Body["token"] == "t3" ? (200, """{"success": true}""")
            : (401, """{"success": false, "error": "You are not signed in."}""");
        Assert.True(Finish(() => new AjaxRequest().PostAsyncZavo([], AjaxRequest.DataTitles.PacksAPI, (_, _) => { })));
        Assert.Equal(["PacksAPI", "SignIn", "PacksAPI"], server.Requests.Select(static request => request.Path));
        Assert.Empty(logged);
    }

    [Fact]
    public void What_one_guest_asked_for_is_not_done_for_the_next_whose_club_is_loaded()
    {
        int loads = 0;
        SignInController.Instance.OnBeginLoadOfOtherUser = () => loads++;
        server.Answer = static request => request.Path == "SignIn"
            ? (200, """{"success": true, "uid": "u2", "login": "l2", "token": "t2"}""")
            : (401, """{"success": false, "error": "This account is not here."}""");
        Assert.False(Finish(() => new AjaxRequest().PostAsyncZavo([], AjaxRequest.DataTitles.PacksAPI, (_, _) => { })));
        Assert.Equal(["PacksAPI", "SignIn"], server.Requests.Select(static request => request.Path));
        WaitFor(() => loads == 1);
    }

    [Fact]
    public void Who_has_signed_out_meanwhile_is_not_signed_in_again()
    {
        SignInService.Instance.SignOut();
        Assert.Equal("", Finish(static () => SignInController.Instance.GetNewIdToken()));
        Assert.Empty(server.Requests);
    }

    [Fact]
    public void Without_a_renewal_there_is_no_token_but_a_later_one_is_tried_for()
    {
        SignInController.Instance.TokenStorage.Clear();
        server.Say("""{"success": false, "error": "Later"}""", 500);
        Assert.Equal("", Finish(() => SignInController.Instance.GetIdToken()));
        server.Say("""{"success": true, "uid": "u1", "login": "l1", "token": "t4"}""");
        Assert.Equal("t4", Finish(() => SignInController.Instance.GetIdToken()));
    }
}
