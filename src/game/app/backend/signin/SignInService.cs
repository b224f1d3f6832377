using System.Security.Cryptography;

namespace Zavo;

/// <summary>
/// The server knows the player of this machine as a guest, by a login that is kept in
/// <see cref="Logins"/>. For the login it gives short-lived tokens, which every request carries.
/// </summary>
public sealed class SignInService
{
    /// <summary>Where earlier versions kept the one login they had.</summary>
    private const string OldLoginSetting = "guestLogin";

    private const int UnknownLogin = 401;

    private bool wantsNewGuest;

    public static SignInService Instance { get; set; } = new();

    public SignedInUser? CurrentUser { get; private set; }

    /// <summary>Proves to a match host who the user is, and opens nothing else. It is renewed with the other one.</summary>
    public string HostToken { get; private set; } = "";

    /// <summary>This machine knows an earlier club, but the file that kept it has gone.</summary>
    public bool IsClubMissing { get; private set; }

    /// <summary>None while the game plays on another server.</summary>
    public BuiltInServer? BuiltIn { get; set; }

    public event Action? StateChanged;

    /// <summary>The built-in server has another port at each start.</summary>
    private string Server => BuiltIn != null ? "built-in" : AjaxRequest.ServerAddress;

    /// <summary>Brings back the guest of this machine, or makes a new one. The token is a fresh one each time.</summary>
    public async Task<string> RequestToken()
    {
        FinishedRequest answer = await EnterAsKnownGuest() ?? await Enter("");
        string? user = (string?)answer.Reply?["uid"], token = (string?)answer.Reply?["token"], kept =
            (string?)answer.Reply?["login"];
        if (answer.HasFailed || user == null || token == null || kept == null)
            throw NotLetIn(answer);

        bool isAnotherClub = Logins.For(Server) is [var last, ..] && last != kept;
        IsClubMissing |= isAnotherClub && !wantsNewGuest && BuiltIn is { HasNewFile: true };
        wantsNewGuest = false;
        HostToken = (string?)answer.Reply?["hostToken"] ?? "";
        if (Logins.Keep(Server, kept) && kept == Settings.GetText(OldLoginSetting))
            Settings.Delete(OldLoginSetting);
        BuiltIn?.KeepOwnGuest(user);
        // A fresh token for the same user takes nothing from him, his games account included.
        if (CurrentUser?.UserId != user)
            Become(new SignedInUser(user));
        return token;
    }

    /// <summary>The club stays the same; it then belongs to the games account.</summary>
    public Task<SignedInUser> Link(GamesCredential credential)
    {
        if (CurrentUser == null)
            return Task.FromException<SignedInUser>(new SignInException("Nobody is signed in."));
        Become(CurrentUser with { ProviderId = credential.Provider });
        return Task.FromResult(CurrentUser!);
    }

    public void Unlink() => Become(CurrentUser == null ? null : CurrentUser with { ProviderId = SignedInUser.Guest });

    /// <summary>The guest stays known to this machine.</summary>
    public void SignOut() => Become(null);

    /// <summary>The server forgets the user and all that was his. The next one to sign in is a new guest.</summary>
    public async Task Delete(string token)
    {
        if (CurrentUser == null)
            throw new SignInException("Nobody is signed in.");
        var body = new OrderedDictionary<string, object?> { ["uid"] = CurrentUser.UserId, ["token"] = token };
        FinishedRequest answer = await AjaxRequest.Ask("DeleteUser", body);
        if (answer.HasFailed)
            throw NotLetIn(answer);
        wantsNewGuest = true;
        Become(null);
    }

    /// <summary>None when the server knows no guest of this machine.</summary>
    private async Task<FinishedRequest?> EnterAsKnownGuest()
    {
        foreach (string? login in wantsNewGuest ? [] : LoginsToTry())
        {
            if (!string.IsNullOrEmpty(login) && await Enter(login) is { Status: not UnknownLogin } answer)
                return answer;
        }
        return null;
    }

    private IEnumerable<string?> LoginsToTry()
    {
        foreach (string login in Logins.For(Server))
            yield return login;
        yield return Settings.GetText(OldLoginSetting);
        yield return BuiltIn?.TakeUpOwnGuest();
    }

    private static async Task<FinishedRequest> Enter(string login)
    {
        var body = new OrderedDictionary<string, object?>();
        try
        {
            body["matchKey"] = await MatchKey.ReadPublicHalf();
        }
        catch (CryptographicException unusable)
        {
            throw new SignInException($"This system can't make the key that signs match calls: {unusable.Message}");
        }
        if (login != "")
            body["login"] = login;
        return await AjaxRequest.Ask("SignIn", body);
    }

    private static SignInException NotLetIn(FinishedRequest answer) =>
        new(answer.Refusal ?? answer.Error ?? "The server's answer can't be read.", answer: answer);

    private void Become(SignedInUser? user)
    {
        if (CurrentUser == user)
            return;
        CurrentUser = user;
        StateChanged?.Invoke();
    }
}
