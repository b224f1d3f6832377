/*
 * Starts the services and answers what the server's switches are set to. Initialise asks for
 * "RemoteConfig", marks the services ready, lays the answer over the built-in values and goes on
 * to sign-in through StartAuthProcess and BeginAuth. The GetRemoteConfigValue overloads read
 * through Find, which yields nothing until a fetch has succeeded, so that the caller's default
 * applies. GetCurrentRemoteValuesForCompare, ReFetchRemoteValues and CompareOldRemoteValues belong
 * together in that order, to learn whether a switch changed.
 */
using System.Globalization;

namespace Zavo;

/// <summary>
/// Finds the server at the start, fetches its switches and then lets the user sign in. Until a fetch has succeeded, every
/// switch stands as its reader would have it.
/// </summary>
public sealed partial class BackendServicesController
{
    public static BackendServicesController Instance { get; internal set; } = null!;

    /// <summary>The server has answered; switches and events need it.</summary>
    public static bool ServicesReady { get; set; }

    /// <summary>
    /// Stays true once a fetch has succeeded; a later one that fails leaves the values in use.
    /// </summary>
    public bool remoteConfigFetched { get; private set; }

    /// <summary>The switches as the server has them, and the others as they are built in.</summary>
    internal JObject RemoteValues { get; private set; } = [];

    public string linkPrefix { get; private set; } = "";
    public string DEEPLINK_SPOTLIGHT { get; private set; } = "";
    public string DEEPLINK_SHOP { get; private set; } = "";
    public string DEEPLINK_LEADERBOARD { get; private set; } = "";

    private readonly Dictionary<string, string> oldRemoteValues = [];
    /// <summary>
    /// Filled in SetupRemoteConfig and cloned for each answer, never merged into, so a switch that
    /// the server stops sending falls back to its built-in value.
    /// </summary>
    private readonly JObject defaults = [];
    private SignInController? authenticator;

    private SignInController SignIn => authenticator ?? SignInController.Instance;

    public BackendServicesController(string linkPrefix)
    {
        SetLinkPrefix(linkPrefix);
        Instance = this;
    }

    /// <summary>
    /// The links are built here and not when read, so a new prefix must come through this method.
    /// Nothing is put between prefix and word; the prefix brings its own separator.
    /// </summary>
    public void SetLinkPrefix(string linkPrefix)
    {
        this.linkPrefix = linkPrefix;
        DEEPLINK_SPOTLIGHT = linkPrefix + "spotlight";
        DEEPLINK_SHOP = linkPrefix + "shop";
        DEEPLINK_LEADERBOARD = linkPrefix + "leaderboard";
    }

    public void SetAuthenticator(SignInController authenticator) => this.authenticator = authenticator;

    /// <summary>Without a server there is no game, so the user is asked to try again.</summary>
    public async void Initialise()
    {
        if (ServicesReady)
            return;
        auth = SignInService.Instance;
        // Taken off first, because a retry after a failed start comes by here again and would
        // otherwise subscribe twice.
        auth.StateChanged -= OnAuthState;
        auth.StateChanged += OnAuthState;
        FinishedRequest switches = await AjaxRequest.Ask("RemoteConfig");
        // Only silence stops the start. An answer with an error status passes, and the switches
        // then stand at their readers' defaults.
        if (!switches.WasAnswered)
        {
            string reason = $"The server at \"{AjaxRequest.ServerAddress}\" can't be reached: {switches.Error}";
            // Initialise is handed over as the retry. The words about a wrong address are given
            // only when there is no built-in server.
            SignIn.ShowErrorModal(reason, Initialise, SignInService.Instance.BuiltIn == null ? WordsForWrongAddress() : null);
            return;
        }
        AnalyticsLog.SetUserProperty("build_application_number", Application.Version);
        // Must be set before the switches are set up, since LogEvent would drop the event about
        // the fetch until then.
        ServicesReady = true;
        SetupRemoteConfig(switches);
        CheckTracking();
        StartAuthProcess();
    }

    /// <summary>Whoever enters an address may have mistyped it, and trying again would never help him.</summary>
    private static string WordsForWrongAddress() =>
        Translation.GetText("server-address-wrong").Replace("{address}", AjaxRequest.ServerAddress);

    public void StartAuthProcess()
    {
        InitGameSplashScreen.Instance?.SetAuthenticationProgress("qev-requesting-access", 0.3f);
        BeginAuth();
    }

    /// <summary>
    /// When the services aren't ready, Initialise comes back here by StartAuthProcess once the
    /// server has answered.
    /// </summary>
    public void BeginAuth()
    {
        if (ServicesReady)
            SignIn.AuthenticateUser();
        else
            Initialise();
    }

    /// <summary>
    /// The invariant culture makes 1.5 read "1.5" on every machine; a switch that is true reads
    /// "True".
    /// </summary>
    public string GetRemoteConfigValue(RemoteKeys key, string defaultValue) =>
        Find(key) is { } value ? Convert.ToString(value.Value, CultureInfo.InvariantCulture) ?? "" : defaultValue;

    /// <summary>
    /// A value of another type, such as the text "true", counts as missing and gives the default.
    /// </summary>
    public bool GetRemoteConfigValue(RemoteKeys key, bool defaultValue) => Find(key)?.Value is bool value ? value : defaultValue;

    /// <summary>
    /// Takes whole numbers too, so 5 is read as 5.0, while the long overload below gives its
    /// default for 2.0.
    /// </summary>
    public double GetRemoteConfigValue(RemoteKeys key, double defaultValue) =>
        Find(key) is { Type: JTokenType.Integer or JTokenType.Float } value ? (double)value : defaultValue;

    public long GetRemoteConfigValue(RemoteKeys key, long defaultValue) => Find(key)?.Value is long value ? value : defaultValue;

    public async Task ReFetchRemoteValues() => RemoteConfigFetchComplete(await AjaxRequest.Ask("RemoteConfig"));

    private void SetupRemoteConfig(FinishedRequest firstFetch)
    {
        foreach (string key in Enum.GetNames<RemoteKeys>())
        {
            if (RemoteDefaults.ValueOf(key) is { } builtIn)
                defaults[key] = JToken.FromObject(builtIn);
        }
        RemoteConfigFetchComplete(firstFetch);
    }

    /// <summary>The game starts without its switches too.</summary>
    private void RemoteConfigFetchComplete(FinishedRequest answer)
    {
        InitGameSplashScreen.InitialiseFlag.ServicesDone = true;
        if (answer.HasFailed)
        {
            AnalyticsEventLogger.LogEvent("firebaseFailedFetch", false);
            return;
        }
        AnalyticsEventLogger.LogEvent("firebaseSuccessFetch", false);
        // With built-in A = 1 and B = 2, an answer of A = 5 gives A = 5 and B = 2. If the next
        // answer holds only B = 3, A is 1 again.
        RemoteValues = (JObject)defaults.DeepClone();
        RemoteValues.Merge(answer.Reply!);
        remoteConfigFetched = true;
    }

    /// <summary>Remembers the switches, to see later whether one was thrown.</summary>
    public void GetCurrentRemoteValuesForCompare()
    {
        foreach (RemoteKeys key in Enum.GetValues<RemoteKeys>())
        {
            if (RemoteDefaults.Find(key.ToString()) is { } builtIn)
                oldRemoteValues[key.ToString()] = GetRemoteConfigValue(key, builtIn);
            else
                Debug.LogError("Missing RemoteDefault for following Value -- " + key);
        }
    }

    /// <summary>
    /// Works once for each remembered set: the set is cleared, and a second call finds nothing to
    /// compare and returns false.
    /// </summary>
    public bool CompareOldRemoteValues()
    {
        bool hasChanged = oldRemoteValues.Any(old =>
        {
            var key = Enum.Parse<RemoteKeys>(old.Key);
            // Has a default for each key here, because only switches with one were remembered.
            return GetRemoteConfigValue(key, RemoteDefaults.Find(old.Key)!) != old.Value;
        });
        oldRemoteValues.Clear();
        return hasChanged;
    }

    /// <summary>
    /// A JSON null, an object or an array counts as missing, just like a switch that isn't there.
    /// </summary>
    private JValue? Find(RemoteKeys key) =>
        ServicesReady && remoteConfigFetched && RemoteValues[key.ToString()] is JValue { Type: not JTokenType.Null } value
            ? value
            : null;
}
