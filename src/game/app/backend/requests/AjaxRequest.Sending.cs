using System.Globalization;
using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace Zavo;

// How requests leave and answers come back.
public sealed partial class AjaxRequest
{
    /// <summary>
    /// Where the game's server answers, with a slash at the end. The fingerprint of its certificate may follow after a "#".
    /// </summary>
    public static string ServerAddress
    {
        get;
        set
        {
            string[] parts = value.Split('#', 2);
            ServerCertificate.Fingerprint = parts.ElementAtOrDefault(1) ?? "";
            field = parts[0] == "" || parts[0].EndsWith('/') ? parts[0] : parts[0] + "/";
        }
    } = "";

    /// <summary>In place of both waits, for scenes that show what comes before or after their end.</summary>
    public static TimeSpan? ScenePatience { get; set; }

    /// <summary>How long an answer may take before a request is given up.</summary>
    public TimeSpan Patience { get; init; } = ScenePatience ?? TimeSpan.FromSeconds(30);

    public TimeSpan ServerPatience { get; init; } = ScenePatience ?? TimeSpan.FromMilliseconds(10_100);

    internal const int TokenRefused = 401;
    internal const int LargestReply = 32 * 1024 * 1024;

    private static readonly TimeSpan serviceTime = TimeSpan.FromSeconds(5);
    private static readonly Dictionary<string, string> noHeaders = [];
    private static int waiting;

    [OutlivesMatch]
    private static readonly HttpClient http = new(ServerCertificate.MakeHandler())
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestReply,
    };

    /// <summary>An answer is on its way. Who makes frames quicker than a clock gives it the time that it takes.</summary>
    public static bool IsAnswerDue => Volatile.Read(ref waiting) > 0;

    public static string GetServerURL(DataTitles title)
    {
        string path = paths.GetValueOrDefault(title, "");
        bool isDataPack = title is DataTitles.datapacksUpload or DataTitles.datapacksRetrieve or DataTitles.datapacksSearch;
        return (isDataPack ? Constants.DATAPACK_ADDRESS : ServerAddress) + path;
    }

    public static string DictionaryToQueryString(IReadOnlyDictionary<string, object?> query) =>
        "?" + string.Join("&", query.Select(static entry => $"{Uri.EscapeDataString(entry.Key)}={Escape(entry.Value)}"));

    private static string Escape(object? value) =>
        Uri.EscapeDataString(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");

    /// <summary>
    /// For what stands beside the operations: signing in, the switches, the echo. Without a body it is a GET.
    /// </summary>
    /// <param name="line">In place of the one that all other requests share.</param>
    public static Task<FinishedRequest> Ask(
        string path, OrderedDictionary<string, object?>? body = null, HttpClient? line = null)
    {
        string address = ServerAddress + path;
        HttpRequestMessage message =
            body == null ? new HttpRequestMessage(HttpMethod.Get, address) : Post(address, Write(body), noHeaders);
        return Send(message, serviceTime, line);
    }

    private async Task<FinishedRequest> PostSigned(OrderedDictionary<string, object?> body, DataTitles title)
    {
        CustomerDataController store = CustomerDataController.Instance;
        if (GivesSomething(body, title) && store.IsOutOfDate && (store.HasMissedNews || !IsOnTodaysShelf(body)))
        {
            store.CallHome(FinishedRequest.OutdatedKey);
            return FinishedRequest.Outdated;
        }
        if (IsOfSeason(title) && store.HasAccount)
            body["shownSeason"] = store.CustomerDataHolder.Userdata.SeasonNumber;

        string token = await SignInController.Instance.GetIdToken();
        SignedInUser user = UserFor(title);
        FinishedRequest request = await PostSigned(body, title, user, token);
        if (SignInService.Instance.CurrentUser != user)
            return request;
        if (request.IsOutdated)
            store.CallHome(FinishedRequest.OutdatedKey);
        else if (request.IsAnswerLost && ChangesAccount(body, title))
            store.MissAnswer();
        return request;
    }

    private static SignedInUser UserFor(DataTitles title) =>
        SignInService.Instance.CurrentUser ?? throw new InvalidOperationException($"Nobody is signed in; {title} was not sent.");

    private async Task<FinishedRequest> PostSigned(
        OrderedDictionary<string, object?> body, DataTitles title, SignedInUser user, string token)
    {
        // Added, not replaced: a table that has these already was sent before.
        body.Add("uid", user.UserId);
        body.Add("token", token);
        body.Add("platform", Constants.ASSET_BUNDLE_BUILD_TYPE);
        body.Add("version", Application.Version);
        body.Add("authtype", Constants.AuthType);
        body.Add("applicationidentifier", Application.Identifier);
        // The server does a request of one key once, however often it arrives.
        var headers = new Dictionary<string, string> { ["Idempotency-Key"] = Guid.NewGuid().ToString("N") };
        FinishedRequest request = await SendBody();
        if (request.Status != TokenRefused)
            return request;

        // A token that has run out is no reason to lose what the user asked for.
        string renewed = SignInService.Instance.CurrentUser == user ? await SignInController.Instance.GetNewIdToken() : "";
        if (renewed == "")
            return request;
        body["token"] = renewed;
        return await SendBody();

        async Task<FinishedRequest> SendBody()
        {
            string json = Write(body);
            FinishedRequest sent = await Send(Post(GetServerURL(title), json, headers), Patience);
            if (SettingsModal.IsDeveloper)
                ZavoController.LatestResponse = sent.Body;
            return sent;
        }
    }

    private static string Write(OrderedDictionary<string, object?> body) =>
        JsonConvert.SerializeObject(body, Formatting.Indented);

    private static HttpRequestMessage Post(string address, string json, IReadOnlyDictionary<string, string> headers)
    {
        var content = new StringContent(json, Encoding.UTF8, new MediaTypeHeaderValue("application/json"));
        var message = new HttpRequestMessage(HttpMethod.Post, address) { Content = content };
        foreach ((string name, string value) in headers)
            message.Headers.Add(name, value);
        return message;
    }

    /// <summary>The answer is read on the thread that it arrives on; the account is too long to be read within a frame.</summary>
    private static async Task<FinishedRequest> Send(HttpRequestMessage message, TimeSpan patience, HttpClient? line = null)
    {
        Interlocked.Increment(ref waiting);
        try
        {
            using var limit = new CancellationTokenSource(patience);
            using HttpResponseMessage response = await (line ?? http).SendAsync(message, limit.Token).ConfigureAwait(false);
            string body = await response.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false);
            string? error = response.IsSuccessStatusCode ? null : $"The server answered with {response.StatusCode}.";
            return new FinishedRequest((int)response.StatusCode, body, error);
        }
        catch (OperationCanceledException)
        {
            return new FinishedRequest(0, "", "The server did not answer in time.");
        }
        catch (HttpRequestException tooLarge) when (tooLarge.HttpRequestError == HttpRequestError.ConfigurationLimitExceeded)
        {
            return new FinishedRequest((int)HttpStatusCode.OK, "", tooLarge.Message);
        }
        catch (HttpRequestException lost)
        {
            bool wasSent = lost.HttpRequestError is not (HttpRequestError.NameResolutionError
                or HttpRequestError.ConnectionError or HttpRequestError.SecureConnectionError);
            return new FinishedRequest(0, "", lost.Message)
            {
                WasSent = wasSent, IsStranger = lost.HttpRequestError == HttpRequestError.SecureConnectionError,
            };
        }
        finally
        {
            Interlocked.Decrement(ref waiting);
        }
    }
}
