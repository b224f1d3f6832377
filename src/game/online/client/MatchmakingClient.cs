using MatchType = Zavo.ZavoConstants.MatchType;
using Titles = Zavo.AjaxRequest.DataTitles;

namespace Zavo;

/// <summary>
/// Looks for an opponent and a match host through the game server. It asks between frames, so nothing waits for it; whoever
/// wants to know how it stands reads <see cref="status"/> and <see cref="failed"/>.
/// </summary>
public static class MatchmakingClient
{
    public enum Acceptance { ACCEPT, REJECT }

    private const int ReplacementTickets = 3;
    private const string StressTestSetting = "StressTest";

    /// <summary>Of the search under way. A new one ends it, and its late answers count for nothing.</summary>
    private static CancellationTokenSource? worker;

    public static MatchmakingStatus status { get; set; }

    /// <summary>Whom the search lacks, as the server says.</summary>
    public static string WaitsFor { get; private set; } = "";

    /// <summary>That may take long, so the user can go meanwhile.</summary>
    public static bool LacksSomebody =>
        status is MatchmakingStatus.QUEUED or MatchmakingStatus.SEARCHING
        || status == MatchmakingStatus.PLACING && WaitsFor != "";

    /// <summary>How many more times a failed ticket is replaced.</summary>
    public static int retry { get; private set; } = ReplacementTickets;

    /// <summary>The search has been given up.</summary>
    public static bool failed { get; set; }

    public static bool cancel { get; private set; }

    /// <summary>Where the match is, once the search has succeeded.</summary>
    public static ConnectionInfoData? Found { get; private set; }

    public static TimeSpan PauseBetweenPolls { get; set; } = TimeSpan.FromMilliseconds(500);

    /// <summary>Ends any search, and forgets how it went.</summary>
    public static void Reset()
    {
        TerminateThread();
        (status, retry, failed, cancel, Found) = (MatchmakingStatus.QUEUED, ReplacementTickets, false, false, null);
        WaitsFor = "";
    }

    public static void FindGame(MatchType matchType)
    {
        Reset();
        worker = new CancellationTokenSource();
        _ = Search(matchType, Settings.GetInt(StressTestSetting) == 1, worker.Token);
        AnalyticsEventLogger.LogEvent("matchMakingSearch", false);
    }

    public static void CancelFindingGame() => cancel = true;

    /// <summary>At once, and without a word to the server.</summary>
    public static void TerminateThread() => worker?.Cancel();

    private static async Task Search(MatchType matchType, bool isStressTest, CancellationToken ended)
    {
        try
        {
            while (await FollowTicket(await StartMatchmaking(matchType, isStressTest), ended))
                retry--;
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or SignInException)
        {
            if (!ended.IsCancellationRequested)
                GiveUp("The search for an opponent failed.", fault.Message);
        }
    }

    /// <summary>Returns whether another ticket is to be tried.</summary>
    private static async Task<bool> FollowTicket(RoomResponse? room, CancellationToken ended)
    {
        if (ended.IsCancellationRequested)
            return false;
        if (room?.GetTicketId() is not { } ticket)
        {
            failed = true;
            return false;
        }
        while (true)
        {
            GameDescription? description = await DescribeMatchmaking(ticket);
            if (ended.IsCancellationRequested)
                return false;
            if (cancel)
            {
                await Withdraw(ticket, room.GetPlayerId() ?? "");
                return false;
            }
            WaitsFor = description?.GetWaitsFor() ?? WaitsFor;
            switch (description?.GetStatus())
            {
                case "MatchmakingSearching":
                    status = MatchmakingStatus.PLACING;
                    break;
                case "MatchmakingSucceeded":
                    Succeed(description);
                    return false;
                case "MatchmakingFailed" or "MatchmakingCancelled" or "MatchmakingTimedOut" when retry >= 1:
                    status = MatchmakingStatus.QUEUED;
                    return true;
                case "MatchmakingFailed" or "MatchmakingCancelled" or "MatchmakingTimedOut":
                    GiveUp("Server not available.",
                        $"gameDescription.GetStatus() == {description.GetStatus()}, retry = {retry})");
                    return false;
            }
            await Task.Delay(PauseBetweenPolls);
        }
    }

    private static void Succeed(GameDescription description)
    {
        status = MatchmakingStatus.COMPLETED;
        if (!description.HasConnectionInfo())
        {
            GiveUp("Error connecting to server", "The ticket succeeded, but it doesn't say where the match host is.");
            return;
        }
        Found = new ConnectionInfoData(
            description.GetIP(), $"{description.GetPort()}", description.GetPlayerSessionId() ?? "");
        AnalyticsEventLogger.LogEvent("matchMakingFound", false);
    }

    private static void GiveUp(string title, string detail)
    {
        Debug.LogError($"{title} {detail}");
        failed = true;
    }

    /// <summary>Once opponent and host are there, it is too late.</summary>
    private static Task Withdraw(string ticket, string player) => status switch
    {
        _ when LacksSomebody => CancelMatchmaking(ticket),
        MatchmakingStatus.REQUIRES_ACCEPTANCE => AcceptGame(ticket, player, Acceptance.REJECT),
        _ => Task.CompletedTask,
    };

    private static async Task<RoomResponse?> StartMatchmaking(MatchType matchType, bool isStressTest)
    {
        var body = new OrderedDictionary<string, object?>();
        if (matchType != MatchType.Friendly)
            body["divid"] = ZavoController.Zavoaccount.Division.DivisionID;
        if (isStressTest)
            body["stressTest"] = true;
        return Read<RoomResponse>(await Post(Titles.fleetStart, body, isSignedIn: true));
    }

    private static async Task<GameDescription?> DescribeMatchmaking(string ticket) => Read<GameDescription>(
        await Post(Titles.fleetGetMatchmakingStatus, new() { ["ticketid"] = ticket.Trim() }, isSignedIn: false));

    private static Task<string> AcceptGame(string ticket, string player, Acceptance acceptance) => Post(
        Titles.fleetAccept,
        new() { ["ticketid"] = ticket, ["playerid"] = player, ["acceptance"] = $"{acceptance}" }, isSignedIn: true);

    private static Task<string> CancelMatchmaking(string ticket) =>
        Post(Titles.fleetCancel, new() { ["ticketid"] = ticket }, isSignedIn: true);

    private static Task<string> Post(Titles title, OrderedDictionary<string, object?> body, bool isSignedIn) =>
        new AjaxRequest().MatchmakingPostSync(body, title, isSignedIn);

    /// <summary>None when the reply holds no data, or can't be read.</summary>
    private static T? Read<T>(string reply) where T : class
    {
        try
        {
            return JObject.Parse(reply)["data"] is JObject data ? data.ToObject<T>(TicketJson.Reader) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
