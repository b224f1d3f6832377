namespace Zavo;

// Who is signed in, and what reaches him from outside the game.
public sealed partial class BackendServicesController
{
    private const float SERVICES_TIMEOUT_TIME = 7;

    private readonly Dictionary<string, SignedInUser?> userByAuth = [];

    public SignInService? auth { get; private set; }
    public bool GameFirstTimeRunSetUpDone { get; set; }

    /// <summary>By it a message could be sent to this machine. There is no such service yet.</summary>
    public string tokenLocalSave { get; private set; } = "";

    /// <summary>The link that was followed last.</summary>
    public string DeeplinkInfo { get; private set; } = "";

    public void AuthStateChanged(object? sender)
    {
        if (auth != null && sender == auth)
            userByAuth[Application.Identifier] = auth.CurrentUser;
    }

    public void Destroy()
    {
        auth?.StateChanged -= OnAuthState;
        auth = null;
    }

    /// <summary>The account goes at once and for good, and the game begins again with a new guest.</summary>
    public async void DeleteUser()
    {
        if (SignInService.Instance.CurrentUser == null)
            return;
        Task deleting = Delete();
        await Task.WhenAny(deleting);
        if (deleting.IsCanceled)
            Debug.LogError("DeleteAsync was canceled.");
        else if (deleting.IsFaulted)
            Debug.LogError($"DeleteAsync encountered an error: {deleting.Exception.InnerException}");
        else
            SignInController.Instance.BeginLoadOfOtherAccount();

        static async Task Delete() => await SignInService.Instance.Delete(await SignInController.Instance.GetIdToken());
    }

    public void UnlinkProvider()
    {
        if (SignInService.Instance.CurrentUser == null)
            return;
        SignInService.Instance.Unlink();
        StartAuthProcess();
    }

    public static IEnumerable<Wait> ByPassLoadScreenTimeOut()
    {
        yield return Wait.RealSeconds(SERVICES_TIMEOUT_TIME);
    }

    public static bool LogTaskCompletion(Task task) => task.IsCompletedSuccessfully;

    public void OnDynamicLink(string link) => SetDeeplinkInfo(link);

    public void OnMessageReceived(IReadOnlyDictionary<string, string> message)
    {
        foreach (string value in message.Values)
        {
            if (linkPrefix != "" && value.Contains(linkPrefix))
                SetDeeplinkInfo(value);
        }
    }

    public void OnTokenReceived(string token) => tokenLocalSave = token;

    private void SetDeeplinkInfo(string link) => DeeplinkInfo = link;

    private void OnAuthState() => AuthStateChanged(auth);

    /// <summary>Whether the user consents is asked when something is written.</summary>
    private static void CheckTracking()
    {
        if (Attribution.IsTrackingStopped || Attribution.IsSharingLimited)
            Attribution.ResumeAllTracking();
    }
}
