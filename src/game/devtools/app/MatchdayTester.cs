/*
 * Runs one or more simulated matches in sequence, each with two server calls: the first fetches
 * both teams, the second reports a drawn score and brings back the rewards. The two public
 * Simulate methods lead to Start, which stores the run's settings and callbacks in fields;
 * SimMatch then chains the calls, and MatchComplete either begins the next match or ends the run.
 * An instance handles one run at a time, guarded by simRunning. Every error after the start goes
 * through Fail, which ends the run.
 */
using DataTitles = Zavo.AjaxRequest.DataTitles;

namespace Zavo;

/// <summary>Books matches that nobody plays. The server gives both sides and the reward, chance gives the score.</summary>
public sealed class MatchdayTester
{
    private const int MostGoals = 4;

    /// <summary>
    /// Empty callbacks stand in for missing ones, so the fields can be invoked without a null
    /// check.
    /// </summary>
    private static readonly MatchCompleteDelegate noMatchComplete = static (_, _, _, _, _) => { };
    private static readonly SimCompleteDelegate noSimComplete = static () => { };
    private static readonly ErrorDelegate noError = static _ => { };

    private ErrorDelegate simErrorCallback = noError;
    private MatchCompleteDelegate matchCompleteCallback = noMatchComplete;
    private SimCompleteDelegate simCompleteCallback = noSimComplete;
    private int matchCounter, numberOfSimMatches, forceResult;
    private string? uid;
    private bool simRunning;

    /// <summary>Home first.</summary>
    private TeamData?[] teamData = new TeamData?[2];

    public delegate void SimCompleteDelegate();

    public delegate void ErrorDelegate(string errorMessage);

    public delegate void MatchCompleteDelegate(
        int homeScore, int awayScore, TeamData homeTeamData, TeamData awayTeamData, ResultData resultData);

    /// <summary>
    /// Puts back the empty callbacks and zero counts, and takes a fresh team array so that no side
    /// of an earlier run remains.
    /// </summary>
    public void Reset()
    {
        (simErrorCallback, matchCompleteCallback, simCompleteCallback) = (noError, noMatchComplete, noSimComplete);
        (forceResult, matchCounter, numberOfSimMatches, uid, simRunning) = (0, 0, 0, null, false);
        teamData = new TeamData?[2];
    }

    /// <param name="forceResult">1 for a win, 0 for a draw, -1 for a defeat; any other leaves it to chance.</param>
    public void SimulateSingleMatch(
        string uid, int forceResult, MatchCompleteDelegate matchCompleteCallback, SimCompleteDelegate simCompleteCallback,
        ErrorDelegate errorCallback) =>
        Start(uid, 1, forceResult, matchCompleteCallback, simCompleteCallback, errorCallback);

    /// <summary>
    /// Reports only the end of the whole run, as the callback for single matches is the empty one.
    /// </summary>
    public void SimulateMultipleMatches(
        string uid, int numOfMatches, int forceResult, SimCompleteDelegate completeCallback, ErrorDelegate errorCallback) =>
        Start(uid, numOfMatches, forceResult, noMatchComplete, completeCallback, errorCallback);

    /// <summary>
    /// Has the shape of ErrorDelegate, so it can be passed as the error callback; it also takes
    /// away the waiting spinner, which would otherwise stay open after a failure.
    /// </summary>
    public static void ShowError(string error)
    {
        Debug.LogError(error);
        UIController.Instance.ShowToast("Sim Errror: " + error);
        ModalController.Instance.HideSpinnerModal();
    }

    /// <summary>The goals of both sides, home first.</summary>
    public static (int Home, int Away) DrawScore(int forceResult)
    {
        // A forced winner scores from 1 upwards against 0, so the result can't slip into a draw; a
        // forced draw draws one number and uses it twice, for example 3 and 3.
        switch (forceResult)
        {
            case -1:
                return (0, Chance.Range(1, MostGoals + 1));
            case 0:
                int each = Chance.Range(0, MostGoals + 1);
                return (each, each);
            case 1:
                return (Chance.Range(1, MostGoals + 1), 0);
            default:
                return (Chance.Range(0, MostGoals + 1), Chance.Range(0, MostGoals + 1));
        }
    }

    private void Start(
        string user, int matches, int result, MatchCompleteDelegate matchComplete, SimCompleteDelegate simComplete,
        ErrorDelegate error)
    {
        // A second start is refused before Reset, and the refusal goes to the new caller's
        // callback, so the run in progress keeps its own settings and callbacks.
        if (simRunning)
        {
            error("Sim already running.");
            return;
        }
        // Must come before the assignments below, which it would otherwise wipe out.
        Reset();
        (uid, numberOfSimMatches, forceResult) = (user, matches, result);
        (matchCompleteCallback, simCompleteCallback, simErrorCallback) = (matchComplete, simComplete, error);
        SimMatch();
    }

    private void SimMatch()
    {
        simRunning = true;
        // The second call needs the teams that the first one stores, so it is made only from the
        // first one's completion.
        CallPreMatch(() => CallPostMatch(MatchComplete));
    }

    private void CallPreMatch(Action preMatchCompleteCallback) => Call(
        DataTitles.fleetPrematch, new() { ["homeUID"] = uid }, new() { ["isBot"] = true },
        reply =>
        {
            // Both sides must be in the reply; CallPostMatch reads their names without checking
            // for null.
            teamData[0] = Member(reply, "homeData").Read<TeamData>();
            teamData[1] = Member(reply, "awayData").Read<TeamData>();
        },
        preMatchCompleteCallback);

    private void CallPostMatch(Action postMatchCompleteCallback)
    {
        (int home, int away) = DrawScore(forceResult);
        // Filled by the reply handler below. The completion, which runs only after a successful
        // request, is the first to read it.
        ResultData result = null!;
        // The home players are sent with empty statistics under their ids, leaving out the last
        // entry of the list and any null: twelve filled entries give eleven records.
        Call(
            DataTitles.fleetEndMatch, new() { ["homeUID"] = uid, ["awayUID"] = null },
            new()
            {
                ["homeData"] = new OrderedDictionary<string, object?>
                {
                    ["uid"] = uid, ["name"] = teamData[0]!.Name, ["goals"] = home,
                    ["players"] = (teamData[0]!.PlayerData ?? []).SkipLast(1).OfType<PlayerData>()
                        .ToDictionary(static player => player.PlayerID, static _ => new PlayerStatsData()),
                },
                ["awayData"] = new OrderedDictionary<string, object?> { ["goals"] = away, ["name"] = teamData[1]!.Name },
                ["isBot"] = true,
                ["seed"] = 0,
            },
            reply => result = TakeResult(Member(reply, "resultData")),
            () =>
            {
                // The caller hears of this match before the counter moves on, so its result
                // arrives ahead of the next match or the end of the run.
                matchCompleteCallback(home, away, teamData[0]!, teamData[1]!, result);
                postMatchCompleteCallback();
            });
    }

    private void MatchComplete()
    {
        // With three matches asked for, counts 1 and 2 start another match and count 3 ends the
        // run.
        matchCounter++;
        if (matchCounter < numberOfSimMatches)
        {
            SimMatch();
            return;
        }
        // Cleared before the callback, so that the callback itself may start a new run.
        simRunning = false;
        simCompleteCallback();
    }

    /// <summary>All is looked for first, so that an incomplete reply changes nothing.</summary>
    private static ResultData TakeResult(JToken told)
    {
        var result = Member(told, "homeRewards").Read<ResultData>();
        // The value isn't used here; the call only makes sure that the line-up is present before
        // the account is touched.
        Member(told, "TacticsLineUp");
        ZavoAccount account = ZavoController.Zavoaccount;
        // Updated players are optional, unlike the members above, and a reply without them still
        // counts.
        if (told.TryRead("UpdatedPlayerData", out List<Player> players))
            account.AddPlayers(players);
        MatchEndServerCall.ApplySquad(account, told);
        return result;
    }

    /// <summary>
    /// Sends one request and gives the reply to take, then runs complete only if that succeeded. It
    /// returns to its caller at the first real wait, so later steps belong in complete and not
    /// after the call.
    /// </summary>
    private async void Call(
        DataTitles title, Dictionary<string, object?> claims, OrderedDictionary<string, object?> body, Action<JObject> take,
        Action complete)
    {
        try
        {
            var headers = new Dictionary<string, string> { ["Authorization"] = "Bearer " + MatchKey.JWTFactory(claims) };
            bool isDone = await new AjaxRequest().PostAsyncServerZavo(headers, body, title, (reply, _) => take(reply),
                failure =>
                {
                    // Prefers the server's refusal, then the transport error, then a fixed
                    // sentence.
                    string error = failure.Refusal ?? failure.Error ?? "The server's answer can't be read.";
                    Debug.LogError(error);
                    Debug.LogError(failure.Body);
                    Fail(error);
                });
            // The failure handler above does the reporting, so this only stops the chain.
            if (!isDone)
                return;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            // Also covers the exception that Member throws, since JsonSerializationException is a
            // JsonException.
            Debug.LogError(exception.Message);
            Fail(exception.Message);
            return;
        }
        // Outside the try, so an exception from a caller's callback isn't taken for a bad reply.
        complete();
    }

    /// <summary>The run is over; what it has booked before stays.</summary>
    private void Fail(string error)
    {
        // Cleared first, so that the error callback may start another run.
        simRunning = false;
        simErrorCallback(error);
    }

    /// <summary>
    /// A missing member comes back as a C# null and an explicit JSON null as a token of type Null;
    /// both are turned down.
    /// </summary>
    private static JToken Member(JToken reply, string name) =>
        reply[name] is { Type: not JTokenType.Null } member
            ? member
            : throw new JsonSerializationException($"The server's answer has no \"{name}\".");
}
