using Zavo;
using DataTitles = Zavo.AjaxRequest.DataTitles;

namespace ME;

// What the host tells the game server, each time with a token that only it can sign.
public sealed partial class ServerSide
{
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

    /// <summary>Whether the server did it. Its refusal is told to the players in few words.</summary>
    private async Task<bool> Call(DataTitles title, Func<string> sign, OrderedDictionary<string, object?> body,
        Action<JObject> take, bool failMatch, string refusedWords, string unreadableWords)
    {
        // A server that was started anew knows its hosts again only when they tell it.
        if (Fleet is { } fleet)
            await fleet.Registration.Refresh();
        Logger("Server called URL: " + AjaxRequest.GetServerURL(title));
        try
        {
            return await new AjaxRequest().PostAsyncServerZavo(Header(sign()), body, title, (reply, _) => take(reply),
                failure => ReportErrorToClients(refusedWords, $"{failure.Error} - {failure.Body}", failMatch));
        }
        catch (Exception unreadable)
        {
            ReportErrorToClients(unreadableWords, unreadable.ToString(), failMatch: true);
            return false;
        }
    }

    private static Dictionary<string, string> Header(string token) => new() { ["Authorization"] = "Bearer " + token };
}
