using System.Security.Cryptography;
using System.Text;

namespace Zavo;

/// <summary>
/// The server knows the player of this machine as a guest, by a login that is kept in
/// <see cref="Logins"/>. For the login it gives short-lived tokens, which every request carries.
/// </summary>
public sealed class SignInService
{
    /// <summary>Where earlier versions kept the one login they had.</summary>
    private const string OldLoginSetting = "guestLogin";

    /// <summary>The server of this process, which has another port at each start.</summary>
    private const string BuiltInName = "built-in";

    private const int UnknownLogin = 401, NotOffered = 404, MostAskedFor = 100;

    private bool wantsNewGuest;

    public static SignInService Instance { get; set; } = new();

    public SignedInUser? CurrentUser { get; private set; }

    /// <summary>Proves to a match host who the user is, and opens nothing else. It is renewed with the other one.</summary>
    public string HostToken { get; private set; } = "";

    /// <summary>This machine knows an earlier club, but the server doesn't: the file that kept it may have gone.</summary>
    public bool IsClubMissing { get; private set; }

    /// <summary>None while the game plays on another server.</summary>
    public BuiltInServer? BuiltIn { get; set; }

    public event Action? StateChanged;

    /// <summary>Either may change, its address or its certificate.</summary>
    private string[] ServerNames => BuiltIn != null ? [BuiltInName]
        : IsOnNetwork ? [AjaxRequest.ServerAddress, ServerCertificate.Shown]
        : [AjaxRequest.ServerAddress];

    private static bool IsOnNetwork => AjaxRequest.ServerAddress.StartsWith("https:");

    /// <summary>Brings back the guest of this machine, or makes a new one. The token is a fresh one each time.</summary>
    public async Task<string> RequestToken()
    {
        FinishedRequest? known = await EnterAsKnownGuest();
        FinishedRequest answer = known ?? await Enter("");
        string? user = (string?)answer.Reply?["uid"], token = (string?)answer.Reply?["token"], kept =
            (string?)answer.Reply?["login"];
        if (answer.HasFailed || user == null || token == null || kept == null)
            throw NotLetIn(answer);

        string[] names = ServerNames;
        IsClubMissing |= known == null && !wantsNewGuest && names.Any(static name => Logins.For(name).Count > 0)
            && BuiltIn is null or { HasNewFile: true };
        wantsNewGuest = false;
        HostToken = (string?)answer.Reply?["hostToken"] ?? "";
        bool isKept = true;
        foreach (string name in names)
            isKept &= Logins.Keep(name, kept);
        if (isKept && kept == Settings.GetText(OldLoginSetting))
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
        if (wantsNewGuest)
            return null;
        foreach (string? login in BuiltIn == null ? [await AskForKnownLogin()] : LoginsOf(BuiltIn))
        {
            if (!string.IsNullOrEmpty(login) && await Enter(login) is { Status: not UnknownLogin } answer)
                return answer;
        }
        return null;
    }

    private static IEnumerable<string?> LoginsOf(BuiltInServer builtIn)
    {
        foreach (string login in Logins.For(BuiltInName))
            yield return login;
        yield return Settings.GetText(OldLoginSetting);
        yield return builtIn.TakeUpOwnGuest();
    }

    /// <summary>
    /// Any server may answer at an address, also at an old friend's. So it has to prove that it knows one of this machine's
    /// logins before it is shown that one, and learns nothing of the others. The proof holds for its own certificate or port, so
    /// that no stranger can fetch it from the right server.
    /// </summary>
    private async Task<string?> AskForKnownLogin()
    {
        string[] logins =
        [
            .. ServerNames.SelectMany(Logins.For).Concat(Logins.ForAllBut(BuiltInName)).Append(Settings.GetText(OldLoginSetting))
                .Where(static login => login != "").Distinct().Take(MostAskedFor),
        ];
        // Also without any: who founds a club on a server that can't be asked would be shut out of it when his token runs out.
        string question = RandomNumberGenerator.GetHexString(64);
        FinishedRequest answer = await AjaxRequest.Ask("RecogniseLogins", new()
        {
            ["question"] = question, ["logins"] = logins.Select(login => Sign(login, question)),
        });
        if (answer.Status == NotOffered)
            throw new SignInException("The game server is older than this game.", words: "server-is-older");
        if (answer.HasFailed)
            throw NotLetIn(answer);
        string seal = IsOnNetwork ? ServerCertificate.Shown : $"{new Uri(AjaxRequest.ServerAddress).Port}";
        string? proof = answer.Reply!["proof"]?.ToString();
        return logins.FirstOrDefault(login => proof == Sign(login, $"{question} {seal}"));
    }

    /// <summary>The server keeps only a hash of the login, so both sign with that.</summary>
    private static string Sign(string login, string text)
    {
        string known = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(login)));
        return Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(known), Encoding.UTF8.GetBytes(text)));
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
