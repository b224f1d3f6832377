using System.Globalization;
using System.Net.Http.Headers;
using System.Text;

namespace Zavo;

// How requests leave and answers come back.
public sealed partial class AjaxRequest
{
    /// <summary>Where the game's server answers, with a slash at the end.</summary>
    public static string ServerAddress { get; set; } = "";

    /// <summary>How long a lost connection may take to come back before a request is given up.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(30);

    public TimeSpan ServerPatience { get; init; } = TimeSpan.FromMilliseconds(10_100);

    internal const int TokenRefused = 401;
    private const int LargestReply = 32 * 1024 * 1024;
    private static readonly TimeSpan pauseBeforeRepeat = TimeSpan.FromMilliseconds(500);

    private static readonly TimeSpan serviceTime = TimeSpan.FromSeconds(5);
    private static readonly Dictionary<string, string> noHeaders = [];

    private static readonly HttpClient http = new()
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestReply,
    };

    public static string GetServerURL(DataTitles title)
    {
        string path = paths.GetValueOrDefault(title, "");
        bool isDataPack = title is DataTitles.datapacksUpload or DataTitles.datapacksRetrieve or DataTitles.datapacksSearch;
        return (isDataPack ? Constants.DATAPACK_ADDRESS : ServerAddress) + path;
    }

    public static string DictionaryToQueryString(IReadOnlyDictionary<string, object?> query) =>
        "?" + string.Join("&", query.Select(static entry =>
            $"{Uri.EscapeDataString(entry.Key)}={Uri.EscapeDataString(Convert.ToString(entry.Value, CultureInfo.InvariantCulture) ?? "")}"));

    /// <summary>For what stands beside the operations: signing in, the switches, the echo. Without a body it is a GET.</summary>
    public static Task<FinishedRequest> Ask(string path, OrderedDictionary<string, object?>? body = null)
    {
        string address = ServerAddress + path;
        return Send(() => body == null ? new HttpRequestMessage(HttpMethod.Get, address) : Post(address, Write(body), noHeaders), serviceTime);
    }

    private async Task<FinishedRequest> PostSigned(OrderedDictionary<string, object?> body, DataTitles title)
    {
        string token = await SignInController.Instance.GetIdToken();
        SignedInUser user = SignInService.Instance.CurrentUser ?? throw new InvalidOperationException($"Nobody is signed in; {title} was not sent.");
        return await PostSigned(body, title, user, token);
    }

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
        string json = Write(body);
        // The server does a request of one key once, however often it arrives.
        var headers = new Dictionary<string, string> { ["Idempotency-Key"] = Guid.NewGuid().ToString("N") };
        FinishedRequest request = await Send(() => Post(GetServerURL(title), json, headers), Patience);
        if (request.Status == TokenRefused)
            SignInController.Instance.TokenStorage.Clear();
        return request;
    }

    private static string Write(OrderedDictionary<string, object?> body) => JsonConvert.SerializeObject(body, Formatting.Indented);

    private static HttpRequestMessage Post(string address, string json, IReadOnlyDictionary<string, string> headers)
    {
        var content = new StringContent(json, Encoding.UTF8, new MediaTypeHeaderValue("application/json"));
        var message = new HttpRequestMessage(HttpMethod.Post, address) { Content = content };
        foreach ((string name, string value) in headers)
            message.Headers.Add(name, value);
        return message;
    }

    /// <summary>While there is no connection, the request waits and is sent again, so that a short break loses nothing.</summary>
    private static async Task<FinishedRequest> Send(Func<HttpRequestMessage> make, TimeSpan patience)
    {
        using var limit = new CancellationTokenSource(patience);
        while (true)
        {
            try
            {
                using HttpRequestMessage message = make();
                using HttpResponseMessage response = await http.SendAsync(message, limit.Token);
                string body = await response.Content.ReadAsStringAsync(limit.Token);
                return new FinishedRequest((int)response.StatusCode, body, response.IsSuccessStatusCode ? null : response.ReasonPhrase);
            }
            catch (OperationCanceledException)
            {
                return new FinishedRequest(0, "", "The server did not answer in time.");
            }
            catch (HttpRequestException lost)
            {
                bool isTooLarge = lost.HttpRequestError == HttpRequestError.ConfigurationLimitExceeded;
                if (isTooLarge || !await CanRepeat(limit.Token))
                    return new FinishedRequest(0, "", lost.Message);
            }
        }
    }

    private static async Task<bool> CanRepeat(CancellationToken limit)
    {
        try
        {
            await Task.Delay(pauseBeforeRepeat, limit);
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }
}
