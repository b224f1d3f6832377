using System.Security.Cryptography;
using System.Text;

namespace Zavo;

/// <summary>
/// The server knows the player of this machine as a guest, by a login that is kept in
/// <see cref="Logins"/>. For the login it gives short-lived tokens, which every request carries.
/// </summary>
public sealed class SignInService
{
    /// <summary>The server of this process, which has another port at each start.</summary>
    private const string BuiltInName = "built-in";

    private const int UnknownLogin = 401, LongestLogin = 100;

    private string ownLogin = "";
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

    /// <summary>Brings back the guest of this machine, or makes a new one. The token is a fresh one each time.</summary>
    public async Task<string> RequestToken()
    {
        (string server, string address, string certificate) =
            BuiltIn == null ? await AskWhoAnswers() : (BuiltInName, BuiltInName, "");
        // Beforehand, for a second window that begins at the same moment may add one meanwhile.
        bool hadLogin = Logins.For(server).Concat(Logins.For(address)).Any();
        FinishedRequest? known = wantsNewGuest ? null : await EnterAsKnownGuest(Logins.ToShow(server, address, certificate));
        // His club is on the screen, and would be another all at once.
        if (known == null && CurrentUser != null && BuiltIn == null)
            throw new SignInException("The server doesn't know the player any more.", words: "club-unknown-to-server");
        FinishedRequest answer = known ?? await Enter("");
        string? user = (string?)answer.Reply?["uid"], token = (string?)answer.Reply?["token"], kept =
            (string?)answer.Reply?["login"];
        // A stranger's may be longer. The next server at his address could not read it, and would let nobody in.
        if (answer.HasFailed || user == null || token == null || kept is not { Length: > 0 and <= LongestLogin })
            throw NotLetIn(answer);

        IsClubMissing |= known == null && !wantsNewGuest && hadLogin && BuiltIn is null or { HasNewFile: true };
        (wantsNewGuest, ownLogin) = (false, kept);
        HostToken = (string?)answer.Reply?["hostToken"] ?? "";
        Logins.Keep(server, kept);
        Logins.Keep(address, kept);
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

    /// <summary>None when the server knows no guest of this machine. Who is signed in stays who he is.</summary>
    private async Task<FinishedRequest?> EnterAsKnownGuest(IEnumerable<string> logins)
    {
        FinishedRequest? newcomer = null;
        foreach (string login in logins.Where(login => CurrentUser == null || login == ownLogin))
        {
            FinishedRequest answer = await Enter(login);
            if (answer.Status == UnknownLogin)
                continue;
            // Who was taken for a newcomer once may have a club all the same.
            if (answer.Reply?["hasClub"] is not JValue { Value: false })
                return answer;
            newcomer ??= answer;
        }
        return newcomer ?? (BuiltIn?.TakeUpOwnGuest() is { } own ? await Enter(own) : null);
    }

    /// <summary>
    /// Any server may answer at an address, also at an old friend's. So it has to prove by a key of its own who it is, before it
    /// is shown a login. It signs its certificate or port too, so that no stranger can fetch the proof from the right server.
    /// Where the proof doesn't fit, as through a forwarded port, it is known by its address.
    /// </summary>
    private static async Task<(string Server, string Address, string Certificate)> AskWhoAnswers()
    {
        string address = AjaxRequest.ServerAddress, question = RandomNumberGenerator.GetHexString(64);
        string seal = $"{new Uri(address).Port}";
        SocketsHttpHandler handler = ServerCertificate.MakeHandler(shown => seal = shown);
        // A stranger could else have the game itself ask the right server.
        handler.AllowAutoRedirect = false;
        using var line = new HttpClient(handler) { MaxResponseContentBufferSize = AjaxRequest.LargestReply };
        FinishedRequest answer = await AjaxRequest.Ask("ProveServer", new() { ["question"] = question }, line);
        if (answer.HasFailed)
            throw NotLetIn(answer);
        try
        {
            byte[] key = Convert.FromBase64String($"{answer.Reply!["key"]}");
            byte[] proof = Convert.FromBase64String($"{answer.Reply["proof"]}");
            using var signer = ECDsa.Create();
            signer.ImportSubjectPublicKeyInfo(key, out _);
            bool fits = signer.VerifyData(Encoding.UTF8.GetBytes($"{question} {seal}"), proof, HashAlgorithmName.SHA256);
            return (fits ? Logins.OfKey + Convert.ToHexString(SHA256.HashData(key)) : address, address, seal);
        }
        catch (Exception unreadable)
            when (unreadable is FormatException or CryptographicException or PlatformNotSupportedException)
        {
            throw NotLetIn(answer);
        }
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
