using System.Data.Common;

namespace Zavo;

/// <summary>
/// Signs the user in at the start and hands out the token for every request. Who declines the games account plays as a
/// guest; a failure ends in a dialog that tries again.
/// </summary>
public sealed partial class SignInController : Component
{
    public static SignInController Instance { get; internal set; } = null!;

    public TokenStorage TokenStorage { get; } = new();

    /// <summary>Begins the game again; the splash knows how.</summary>
    public Action? OnBeginLoadOfOtherUser { get; set; }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        SignIn = EnterWith;
        SignOut = SignInService.Instance.SignOut;
    }

    public void AuthenticateUser() => AndroidLogin(requiresReset: false);

    /// <summary>The result comes back on the main thread.</summary>
    public async void EnterWith(GamesCredential credential)
    {
        Task<SignedInUser> entering = Enter();
        await Task.WhenAny(entering);
        HandleSignInWithUser(entering);

        async Task<SignedInUser> Enter()
        {
            if (!TokenStorage.IsFresh(DateTime.UtcNow) || SignInService.Instance.CurrentUser is not { IsValid: true })
                await RenewToken();
            return await SignInService.Instance.Link(credential);
        }
    }

    /// <summary>As a guest, and then on by the usual road.</summary>
    public async void SignInAnon()
    {
        ShowProgress("qev-signing-in", 0.75f);
        try
        {
            if (SignInService.Instance.CurrentUser == null)
                await RenewToken();
            currentUser = SignInService.Instance.CurrentUser;
            AnalyticsEventLogger.LogEvent("login", []);
            AuthenticateUser();
        }
        catch (SignInException refused)
        {
            Debug.LogError("###Login-Process###  Anon login failed, allowing retry.");
            ShowErrorModal("Failed Anon Creation, Reason -- " + refused.Message, SignInAnon, refused.WordsForPlayer);
        }
    }

    /// <summary>Plays on as the guest of this machine, who is made when there is none.</summary>
    public async void GenerateNewAnon()
    {
        if (!BackendServicesController.ServicesReady)
            return;
        try
        {
            bool isKnown = SignInService.Instance.CurrentUser is { IsValid: true };
            if (!isKnown)
                await RenewToken();
            ShowProgress("qev-checking-account", isKnown ? 0.96f : 0.99f);
            await CustomerDataController.Instance.GetCustomerData();
        }
        catch (SignInException refused)
        {
            ShowErrorModal(refused.Message, GenerateNewAnon, refused.WordsForPlayer);
        }
    }

    /// <summary>The token for a request; empty when none could be had.</summary>
    public async Task<string> GetIdToken()
    {
        if (TokenStorage.IsFresh(DateTime.UtcNow))
            return TokenStorage.Token;
        if (SignInService.Instance.CurrentUser == null)
            throw new InvalidOperationException("Nobody is signed in, so there is no token.");
        try
        {
            return await RenewToken();
        }
        catch (SignInException refused)
        {
            Debug.LogError($"The token could not be renewed: {refused.Message}");
            return "";
        }
    }

    /// <summary>
    /// For what the server has refused; empty unless the same user is let in again. The server also learns this game's match
    /// key anew, for a second window may have told it another one.
    /// </summary>
    public async Task<string> GetNewIdToken()
    {
        TokenStorage.Clear();
        if (SignInService.Instance.CurrentUser is not { } user)
            return "";
        string token = await GetIdToken();
        if (SignInService.Instance.CurrentUser?.UserId == user.UserId)
            return token;
        // His club was deleted elsewhere, and what it shows must not be taken for the next one's.
        BeginLoadOfOtherAccount();
        return "";
    }

    public void BackendAuthSignout(bool generateNewAnon)
    {
        TokenStorage.Clear();
        SignOut?.Invoke();
        if (generateNewAnon)
            GenerateNewAnon();
    }

    public static bool HasUserDeclinedLogin() => Settings.GetInt(Constants.PREFS_LOGIN_ATTEMPT_DECLINED) == 1;

    public static void UpdateLoginDeclinePref(bool declined) =>
        Settings.Set(Constants.PREFS_LOGIN_ATTEMPT_DECLINED, declined ? 1 : 0);

    /// <summary>Starts the game over for another user.</summary>
    public void BeginLoadOfOtherAccount()
    {
        TokenStorage.Clear();
        StartRoutine(NextFrame());

        IEnumerable<Wait> NextFrame()
        {
            yield return Wait.NextFrame;
            OnBeginLoadOfOtherUser?.Invoke();
        }
    }

    /// <param name="words">For the user, unless the connection is lost.</param>
    public void ShowErrorModal(string errorMessage, Action retryCallback, string? words = null) =>
        Show(new LoginRetryModal(errorMessage, retryCallback, words));

    public void ShowLoginPrompt(Action serviceSignin) => Show(new LoginModal(serviceSignin, GenerateNewAnon));

    private async Task<string> RenewToken()
    {
        try
        {
            string token = await SignInService.Instance.RequestToken();
            TokenStorage.Keep(token, DateTime.UtcNow);
            return token;
        }
        // The built-in server may let a new guest in and then find no room to write down that he plays here.
        catch (DbException unwritten)
        {
            throw new SignInException(unwritten.Message, words: FinishedRequest.NoRoomKey);
        }
    }

    private static void Show(Dialog dialog) => (Scenes.Active ?? Scenes.Persistent).Add(dialog);
}
