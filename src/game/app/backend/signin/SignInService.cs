namespace Zavo;

/// <summary>
/// The server knows the player of this machine as a guest, by a login that is kept in the settings. For the login it gives
/// short-lived tokens, which every request carries.
/// </summary>
public sealed class SignInService
{
    private const string LoginSetting = "guestLogin";
    private const int UnknownLogin = 401;

    public static SignInService Instance { get; set; } = new();

    public SignedInUser? CurrentUser { get; private set; }

    public event Action? StateChanged;

    /// <summary>Brings back the guest of this machine, or makes a new one. The token is a fresh one each time.</summary>
    public async Task<string> RequestToken()
    {
        string login = Settings.GetText(LoginSetting);
        FinishedRequest answer = await Enter(login);
        if (answer.Status == UnknownLogin && login != "")
        {
            Debug.LogWarning("The server doesn't know this machine's guest any more; a new one begins.");
            answer = await Enter("");
        }
        string? user = (string?)answer.Reply?["uid"], token = (string?)answer.Reply?["token"], kept =
            (string?)answer.Reply?["login"];
        if (answer.HasFailed || user == null || token == null || kept == null)
            throw new SignInException(answer.Refusal ?? answer.Error ?? "The server's answer can't be read.");

        Settings.Set(LoginSetting, kept);
        Settings.Save();
        Become(new SignedInUser(user));
        return token;
    }

    /// <summary>The guest stays known to this machine.</summary>
    public void SignOut() => Become(null);

    /// <summary>The next one to sign in is a new guest.</summary>
    public void Forget()
    {
        Settings.Delete(LoginSetting);
        Settings.Save();
        Become(null);
    }

    private static async Task<FinishedRequest> Enter(string login)
    {
        var body = new OrderedDictionary<string, object?> { ["matchKey"] = await MatchKey.ReadPublicHalf() };
        if (login != "")
            body["login"] = login;
        return await AjaxRequest.Ask("SignIn", body);
    }

    private void Become(SignedInUser? user)
    {
        if (CurrentUser == user)
            return;
        CurrentUser = user;
        StateChanged?.Invoke();
    }
}
