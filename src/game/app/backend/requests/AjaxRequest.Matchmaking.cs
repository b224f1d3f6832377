/*
 * Sends a matchmaking request with its own retries, apart from the signed requests.
 * MatchmakingPostSync completes the body and repeats the sending; GetStreamAndResponse turns a
 * failure into an empty text, which asks for another attempt.
 */
namespace Zavo;

// The road of the matchmaking client, which works on a thread of its own.
public sealed partial class AjaxRequest
{
    private const int MatchmakingAttempts = 3;

    public TimeSpan MatchmakingPause { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>Returns the reply as it came, or nothing after three attempts without one.</summary>
    public async Task<string> MatchmakingPostSync(OrderedDictionary<string, object?> body, DataTitles title, bool authenticate)
    {
        // Throws if nobody is signed in, before the body is touched.
        SignedInUser user = UserFor(title);
        // Add throws on a key that is already there, so each call needs a fresh body.
        body.Add("uid", user.UserId);
        if (authenticate)
            body.Add("token", await SignInController.Instance.GetIdToken().ConfigureAwait(false));
        body.Add("platform", Constants.ASSET_BUNDLE_BUILD_TYPE);
        body.Add("authtype", Constants.AuthType);
        string json = Write(body);
        for (int attempt = 0; attempt < MatchmakingAttempts; attempt++)
        {
            // Each attempt builds a new message, because HttpClient refuses to send one twice; the
            // JSON is shared.
            string reply = await GetStreamAndResponse(Post(GetServerURL(title), json, noHeaders)).ConfigureAwait(false);
            if (reply != "")
                return reply;
            // With the default waits, three unanswered attempts take up to 3 × (10.1 + 5) = 45.3
            // seconds.
            await Task.Delay(MatchmakingPause).ConfigureAwait(false);
        }
        return "";
    }

    private async Task<string> GetStreamAndResponse(HttpRequestMessage request)
    {
        // The shared client has no timeout, so this one limit covers both the sending and the
        // reading of the body.
        using var limit = new CancellationTokenSource(ServerPatience);
        try
        {
            using HttpResponseMessage response = await http.SendAsync(request, limit.Token).ConfigureAwait(false);
            return response.IsSuccessStatusCode
                ? await response.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false)
                : "";
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException)
        {
            // Timeouts and lost connections look like an error status or an empty reply: all lead
            // to a retry. Other exceptions reach the caller.
            return "";
        }
    }
}
