/*
 * Sends the game's requests and turns each FinishedRequest into a bool, a DataFromServerOpts, or
 * an object that is a ServerFailObject when things went wrong. A signed POST goes through
 * PostSigned; a failed one ends in ReportFailure, while a good one has its shared parts applied
 * and is then handed to the caller's callback. Whether the server refused is mostly judged after
 * that callback, so callbacks must bear replies with "success": false; PostAsyncServerZavo judges
 * first. ReasonForPlayer and Status belong to the instance and are overwritten by MessageOf, so
 * read them right after the call they concern.
 */
using System.Net;

namespace Zavo;

/// <summary>
/// The only road to the server. Every good reply sets the server clock and the game's settings before its caller sees it.
/// </summary>
public sealed partial class AjaxRequest
{
    public const string COSMETIC_TYPE_BADGE = "Badge";
    public const string COSMETIC_TYPE_KIT = "kit";
    public const string PACK_TYPE_BRONZE = "Bronze";
    public const string PACK_TYPE_SILVER = "Silver";
    public const string PACK_TYPE_GOLD = "Gold";
    public const string PACK_TYPE_DIAMOND = "Diamond";
    /// <summary>
    /// Appended to a title to make its key in SessionPrefs.data; storing, reading and resetting
    /// must build the key alike, or a stamp is not found again.
    /// </summary>
    public const string requestTimeStampKey = "_lastUpdatedAt";

    private const string Placement = "serverCall";

    public delegate void UpdateZavoAccountData(JObject data, string placement);
    /// <summary>
    /// What it returns becomes the caller's result unless the reply is a refusal. It may throw
    /// ServerResponseException for an incomplete reply, which Finish turns into a ServerFailObject.
    /// </summary>
    public delegate object UpdateAndReturnZavoAccountData(JObject data);
    public delegate void OnErrorCallback(FinishedRequest request);

    /// <summary>Why the server refused, in words for the player.</summary>
    public string? ReasonForPlayer { get; private set; }

    /// <summary>With which a failed request was answered, if it was.</summary>
    public HttpStatusCode Status { get; private set; }

    /// <summary>Returns whether the server did it. Without a signed-in user nothing is sent.</summary>
    public async Task<bool> PostAsyncZavo(
        OrderedDictionary<string, object?> body, DataTitles title, UpdateZavoAccountData update, OnErrorCallback? onError = null)
    {
        // The user is looked up only after this wait, so the check below sees a sign-out that
        // happened while the token was fetched.
        string token = await SignInController.Instance.GetIdToken();
        if (SignInService.Instance.CurrentUser is not { IsValid: true } user)
            return false;
        FinishedRequest request = await PostSigned(body, title, user, token);
        if (request.HasFailed)
        {
            // Comes before onError, so that the callback already finds ReasonForPlayer and Status
            // set for this request.
            ReportFailure(request, title.ToString());
            onError?.Invoke(request);
            return false;
        }
        // Can't be null here, since HasFailed is also true when there is no reply.
        JObject reply = request.Reply!;
        ApplyServerWideParts(reply);
        update(reply, Placement);
        return CustomerDataController.JsonDataGetSuccess(reply);
    }

    /// <summary>
    /// Like PostAsyncZavo, but the result carries words for a failure: the server's "error" text,
    /// or "Server Call Error : " and the title when it gave none.
    /// </summary>
    public async Task<DataFromServerOpts> PostAsyncZavoData(
        OrderedDictionary<string, object?> body, DataTitles title, UpdateZavoAccountData update, OnErrorCallback? onError = null)
    {
        FinishedRequest request = await PostSigned(body, title);
        if (request.HasFailed)
        {
            string message = ReportFailure(request, title.ToString());
            onError?.Invoke(request);
            return new DataFromServerOpts(false, message);
        }
        JObject reply = request.Reply!;
        ApplyServerWideParts(reply);
        update(reply, Placement);
        // A reply {"success": false, "error": "x"} gives (false, "x"), and one without "success"
        // gives (true, null). The callback has had the reply in both cases.
        return IsRefused(reply)
            ? new DataFromServerOpts(false, MessageOf(request, title.ToString()))
            : new DataFromServerOpts(true, null);
    }

    /// <summary>Returns what the callback made of the reply, or a <see cref="ServerFailObject"/>.</summary>
    public async Task<object> PostAsyncZavoDataCallback(
        OrderedDictionary<string, object?> body, DataTitles title, UpdateAndReturnZavoAccountData update)
    {
        FinishedRequest request = await PostSigned(body, title);
        if (request.HasFailed)
            return new ServerFailObject(ReportFailure(request, title.ToString()));
        ApplyServerWideParts(request.Reply!);
        return Finish(request, title, update);
    }

    /// <summary>For what anybody may read; it carries no sign-in.</summary>
    public async Task<object> GetAsyncZavoDataCallback(
        DataTitles title, IReadOnlyDictionary<string, object?>? query, UpdateAndReturnZavoAccountData update)
    {
        string address = GetServerURL(title) + (query == null ? "" : DictionaryToQueryString(query));
        FinishedRequest request = await Send(new HttpRequestMessage(HttpMethod.Get, address), Patience);
        if (request.HasFailed)
            return new ServerFailObject(ReportFailure(request, title.ToString()));
        // Stamped before the reply is judged, so a refusal counts as fetched too; a failed request
        // leaves the earlier stamp as it was.
        StoreRequestTimeStamp(title);
        ApplyTimerData(request.Reply!);
        return Finish(request, title, update);
    }

    /// <summary>
    /// For callers that prove themselves by a header. A refusal is a failure like any other: its reply is not applied.
    /// </summary>
    public async Task<bool> PostAsyncServerZavo(
        IReadOnlyDictionary<string, string> headers, OrderedDictionary<string, object?> body, DataTitles title,
        UpdateZavoAccountData update, OnErrorCallback? onError = null)
    {
        string json = Write(body);
        FinishedRequest request = await Send(Post(GetServerURL(title), json, headers), ServerPatience);
        // Also of a refusal: the next token is signed by that time.
        if (request.Reply != null)
            ApplyTimerData(request.Reply);
        // The order of the tests matters: a missing reply makes HasFailed true, so
        // JsonDataGetSuccess is not reached with null.
        if (request.HasFailed || !CustomerDataController.JsonDataGetSuccess(request.Reply!))
        {
            // The returned message is not needed; the call is made for the log and to set
            // ReasonForPlayer and Status.
            ReportFailure(request, title.ToString());
            onError?.Invoke(request);
            return false;
        }
        update(request.Reply!, Placement);
        return true;
    }

    /// <summary>
    /// Takes no callback, so metadata and timer data are all that is applied from the reply. Its
    /// messages use the name below instead of the title.
    /// </summary>
    public async Task<DataFromServerOpts> SaveUserZavo(OrderedDictionary<string, object?> body)
    {
        const string name = "Save User Zavo";
        FinishedRequest request = await PostSigned(body, DataTitles.zavo_SaveUser);
        if (request.HasFailed)
            return new DataFromServerOpts(false, ReportFailure(request, name));
        ApplyMetaData(request.Reply!);
        ApplyTimerData(request.Reply!);
        return IsRefused(request.Reply!)
            ? new DataFromServerOpts(false, MessageOf(request, name))
            : new DataFromServerOpts(true, null);
    }

    /// <summary>The number by which services know the platform of this build.</summary>
    public static string GetBuildTargetString(string platform = Constants.ASSET_BUNDLE_BUILD_TYPE) => platform switch
    {
        "Android" => "1",
        "iOS" => "3",
        _ => "4",
    };

    /// <summary>
    /// Tells only that the body was a JSON object. An error status with such a body passes too, so
    /// this is no sign of success.
    /// </summary>
    public static bool isParseable(FinishedRequest request) => request.Reply != null;

    /// <summary>
    /// Milliseconds since 1970 by this machine's clock, not the server's; compare them only with
    /// times taken the same way.
    /// </summary>
    public static void StoreRequestTimeStamp(DataTitles title) =>
        SessionPrefs.data[title + requestTimeStampKey] = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    /// <summary>0 when it was not fetched since the game started.</summary>
    public static long GetRequestLastTimeStamp(DataTitles title) =>
        SessionPrefs.data.GetValueOrDefault(title + requestTimeStampKey);

    /// <summary>
    /// Afterwards GetRequestLastTimeStamp returns 0 again, as before the first fetch. Without a
    /// stamp it does nothing.
    /// </summary>
    public static void ResetRequestLastTimeStamp(DataTitles title) => SessionPrefs.data.Remove(title + requestTimeStampKey);

    /// <summary>
    /// Runs the callback first and lets a refusal outrank what it returned. Only
    /// ServerResponseException is caught; any other exception of the callback reaches whoever
    /// awaits the request.
    /// </summary>
    private object Finish(FinishedRequest request, DataTitles title, UpdateAndReturnZavoAccountData update)
    {
        try
        {
            object result = update(request.Reply!);
            return IsRefused(request.Reply!) ? new ServerFailObject(MessageOf(request, title.ToString())) : result;
        }
        catch (ServerResponseException incomplete)
        {
            return new ServerFailObject(incomplete.Message);
        }
    }

    /// <summary>
    /// Each part is optional, and one that is left out keeps what an earlier reply set.
    /// ZavoMetaData and the timer get the whole reply, the other two only their own object.
    /// </summary>
    private static void ApplyServerWideParts(JObject reply)
    {
        ApplyMetaData(reply);
        if (reply.ContainsKey("ZavoMetaData"))
            ZavoMetaData.UpdateMetaData(reply);
        ApplyTimerData(reply);
        if (reply["objectiveNews"] is JObject news)
            ZavoController.Instance.UpdateUserObjectives(news);
    }

    private static void ApplyMetaData(JObject reply)
    {
        if (reply["metadata"] is JObject metaData)
            CustomerDataController.Instance.UpdateMetaData(metaData);
    }

    private static void ApplyTimerData(JObject reply)
    {
        if (reply.ContainsKey("timerData"))
            CustomerDataController.Instance.UpdateTimerData(reply);
    }

    /// <summary>Some replies say nothing about success; having come is theirs.</summary>
    private static bool IsRefused(JObject reply) => reply["success"] is JValue { Value: false };

    private string ReportFailure(FinishedRequest request, string name)
    {
        Debug.LogError("Failed server call : " + name);
        return MessageOf(request, name);
    }

    /// <summary>
    /// Serves failures and refusals alike. With the error "x", status 409 gives "x" as message and
    /// as ReasonForPlayer; status 403 gives the same message but a null ReasonForPlayer. Status
    /// becomes 0 when nobody answered.
    /// </summary>
    private string MessageOf(FinishedRequest request, string name)
    {
        ReasonForPlayer = request.ReasonForPlayer;
        Status = (HttpStatusCode)request.Status;
        return request.Refusal ?? "Server Call Error : " + name;
    }
}
