namespace Zavo;

// By way of the games account: silently at the start, or because the user wants it.
public sealed partial class SignInController
{
    private const int LastKnownError = 78;

    private GamesCredential? tempCred;
    private bool tempRequiresReset;

    /// <summary>Lets the owner of a credential in, and tells <see cref="HandleSignInWithUser"/> what came of it.</summary>
    public Action<GamesCredential>? SignIn { get; set; }

    public Action? SignOut { get; set; }
    public Action<string>? OnError { get; set; }
    public Func<bool>? IsControllerReady { get; set; }
    public Func<bool>? IsFirstTimeRunSetUpDone { get; set; }
    public Action<string, bool>? OnCountdownUpdate { get; set; }

    public SignedInUser? currentUser { get; private set; }

    public void AndroidLogin(bool requiresReset)
    {
        if (HasUserDeclinedLogin())
        {
            ShowLoginPrompt(ManualLoginAndroid);
            return;
        }
        if (GamesAccount.Instance.IsAuthenticated)
        {
            GoOnWithGamesAccount(requiresReset);
            return;
        }
        ShowProgress("qev-play-services-auth", 0.1f);
        switch (GamesAccount.Instance.Authenticate(isAskedFor: false))
        {
            case GamesAccount.Answer.Success:
                OnGamesSignIn(requiresReset);
                return;
            case GamesAccount.Answer.Cancelled:
                UpdateLoginDeclinePref(true);
                break;
            default:
                if (requiresReset)
                    OnError?.Invoke(Translation.GetText("error-server"));
                break;
        }
        if (requiresReset)
            ShowErrorModal("###Login-Process### --- User is invalid", () => AndroidLogin(requiresReset));
        ShowLoginPrompt(ManualLoginAndroid);
    }

    public void ManualLoginAndroid()
    {
        if (GamesAccount.Instance.Authenticate(isAskedFor: true) == GamesAccount.Answer.Success)
            OnGamesSignIn(requiresReset: false);
        else
            ShowLoginPrompt(ManualLoginAndroid);
    }

    public async void RequestAuthCodeAndLoginBackend(bool requiresReset)
    {
        ShowProgress("qev-requesting-access", 0.3f);
        try
        {
            LoginBackendAccount(await GetGoogleAuthCredential(), requiresReset);
        }
        catch (SignInException refused)
        {
            ShowErrorModal(refused.Message, () => RequestAuthCodeAndLoginBackend(requiresReset), refused.WordsForPlayer);
        }
    }

    public static Task<GamesCredential> GetGoogleAuthCredential()
    {
        try
        {
            return Task.FromResult(new GamesCredential(GamesAccount.Instance.RequestServerSideAccess()));
        }
        catch (SignInException refused)
        {
            return Task.FromException<GamesCredential>(refused);
        }
    }

    public void LoginBackendAccount(GamesCredential credential, bool requiresReset)
    {
        ShowProgress("qev-access-granted", 0.7f);
        (tempCred, tempRequiresReset) = (credential, requiresReset);
        SignIn?.Invoke(credential);
    }

    public void HandleSignInWithUser(Task<SignedInUser> task)
    {
        ShowProgress("qev-checking-account", 0.9f);
        bool requiresReset = tempRequiresReset;
        (tempCred, tempRequiresReset) = (null, false);
        if (!task.IsCompletedSuccessfully)
        {
            HandleAuthError(task.IsCanceled ? (int)AuthError.Cancelled : GetAuthError(task), WordsFor(task));
            return;
        }
        currentUser = task.Result;
        OpenAccount(requiresReset, 0.93f);
    }

    /// <summary>Lets the user prove once more who he is.</summary>
    public async void ReAuthUser()
    {
        try
        {
            GamesCredential credential = await GetGoogleAuthCredential();
            LoginBackendAccount(credential, requiresReset: false);
        }
        catch (SignInException refused)
        {
            Debug.LogError($"{refused}");
        }
    }

    public void RetryLogin() => AndroidLogin(false);

    /// <summary>From now on the guest's club belongs to the games account.</summary>
    public async void LinkBackendAccount(GamesCredential credential, bool requiresReset)
    {
        ShowProgress("qev-signing-in", 0.8f);
        currentUser = SignInService.Instance.CurrentUser;
        if (currentUser == null)
            return;
        Task<SignedInUser> linking = SignInService.Instance.Link(credential);
        await Task.WhenAny(linking);
        ShowProgress("qev-checking-account", 0.9f);
        if (linking.IsCanceled)
        {
            BeginLoadOfOtherAccount();
            return;
        }
        if (linking.IsFaulted)
        {
            HandleAuthError(GetAuthError(linking), WordsFor(linking));
            return;
        }
        currentUser = linking.Result;
        OpenAccount(requiresReset, 0.85f);
    }

    /// <summary>The next start asks how to go on. Nobody is signed out by it.</summary>
    public static void SignOutOfAllProviders()
    {
        if (SignInService.Instance.CurrentUser?.ProviderId == GamesAccount.ProviderId)
            UpdateLoginDeclinePref(true);
    }

    public static int GetAuthError(Task task)
    {
        if (task.Exception?.Flatten().InnerExceptions is not { Count: > 0 } causes)
            return 0;
        foreach (Exception cause in causes)
            Debug.LogError($"{cause}");
        if (causes[0] is not SignInException refused)
            return 0;
        Debug.LogError(
            $"###GetAuthError() Error Exceptions --> *** Error code genereated from task exception === {refused.Code}");
        return (int)refused.Code;
    }

    public void HandleAuthError(int authError, string? words = null)
    {
        string separator = authError is >= -1 and <= LastKnownError ? " " : "";
        ShowErrorModal($"###Login-Process### --- Handle Auth Error{separator}{(AuthError)authError}", RetryLogin, words);
    }

    /// <summary>None when the server could not be reached.</summary>
    public static string? WordsFor(Exception? failure) =>
        failure is SignInException refused ? refused.WordsForPlayer : Translation.GetText("sign-in-failed");

    private static string? WordsFor(Task failed) => WordsFor(failed.Exception?.GetBaseException());

    private void OnGamesSignIn(bool requiresReset)
    {
        ShowProgress("qev-play-services-auth-finished", 0.2f);
        Settings.Set(Constants.PREFS_LOCAL_PLATFORM_CID, GamesAccount.Instance.UserId);
        Settings.Set(Constants.PREFS_LOCAL_PLATFORM_USERNAME, GamesAccount.Instance.UserName);
        RequestAuthCodeAndLoginBackend(requiresReset);
    }

    /// <summary>At a later start in the same run. A user whom the server holds for nobody has to prove himself.</summary>
    private void GoOnWithGamesAccount(bool requiresReset)
    {
        if (requiresReset)
            BeginLoadOfOtherAccount();
        else if (SignInService.Instance.CurrentUser is { IsValid: false })
            ShowErrorModal("User is invalid", ReAuthUser);
        else
            RequestAuthCodeAndLoginBackend(requiresReset: false);
    }

    private void OpenAccount(bool requiresReset, float progress)
    {
        if (requiresReset)
        {
            BeginLoadOfOtherAccount();
            return;
        }
        ShowProgress("qev-checking-account", progress);
        _ = CustomerDataController.Instance.GetCustomerData();
    }

    private static void ShowProgress(string key, float fill) =>
        InitGameSplashScreen.Instance?.SetAuthenticationProgress(key, fill);
}
