using System.Diagnostics;
using System.Net;
using Zavo;
using DataTitles = Zavo.AjaxRequest.DataTitles;

namespace ME;

// What the host tells the game server, each time with a token that only it can sign.
public sealed partial class ServerSide
{
    private static readonly TimeSpan reportPatience = TimeSpan.FromMinutes(2), pauseBeforeRepeat = TimeSpan.FromSeconds(2);

    private readonly Dictionary<TeamID, List<int>> subsMade = new() { [TeamID.HOME] = [], [TeamID.AWAY] = [] };

    public async void FailMatch(string reason)
    {
        if (HasResult)
            return;
        matchEnd = true;
        // Only the away side came, so there is nothing to book.
        if (homeClubId == "")
        {
            End();
            return;
        }
        var body = new OrderedDictionary<string, object?>
        {
            ["isBot"] = isBotMatch, ["homesubs"] = subsMade[TeamID.HOME], ["awaysubs"] = subsMade[TeamID.AWAY],
        };
        string token = MatchKey.SignToken(homeClubId, isBotMatch ? null : awayClubId, reason);
        await new AjaxRequest().PostAsyncServerZavo(Header(token), body, DataTitles.fleetMatchFailure, static (_, _) => { },
            failure => Logger($"The failure was not booked: {failure.Error} {failure.Body}"));
        End();
    }

    /// <summary>Whether the server did it.</summary>
    /// <param name="refusedWords">Tell the players of a refusal, who then leave the match. Without them it is logged.</param>
    /// <param name="patience">For so long it is asked again when it does not answer, or has a fault that may pass.</param>
    private async Task<bool> Call(DataTitles title, Func<string> sign, OrderedDictionary<string, object?> body,
        Action<JObject> take, bool failMatch, string? refusedWords, string unreadableWords, TimeSpan patience = default)
    {
        try
        {
            for (var waited = Stopwatch.StartNew(); ;)
            {
                // A server that was started anew knows its hosts again only when they tell it.
                if (Fleet is { } fleet)
                    await fleet.Registration.Refresh();
                Logger("Server called URL: " + AjaxRequest.GetServerURL(title));
                FinishedRequest? failure = null;
                if (await new AjaxRequest().PostAsyncServerZavo(
                    Header(sign()), body, title, (reply, _) => take(reply), request => failure = request))
                    return true;
                if (!MayPass(failure!) || waited.Elapsed >= patience)
                {
                    string details = $"{failure!.Error} - {failure.Body}";
                    if (refusedWords == null)
                        Logger(details);
                    else
                        ReportErrorToClients(refusedWords, details, failMatch);
                    return false;
                }
                Logger($"{failure!.Error} It is tried again.");
                await Task.Delay(pauseBeforeRepeat);
            }
        }
        catch (Exception unreadable)
        {
            ReportErrorToClients(unreadableWords, unreadable.ToString(), failMatch: true);
            return false;
        }
    }

    /// <summary>A server that was started anew in this moment does not know its hosts yet.</summary>
    private static bool MayPass(FinishedRequest failure) =>
        !failure.WasAnswered || failure.IsServersMistake || failure.Status == (int)HttpStatusCode.Unauthorized;

    private static Dictionary<string, string> Header(string token) => new() { ["Authorization"] = "Bearer " + token };
}
