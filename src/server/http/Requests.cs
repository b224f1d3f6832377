using System.Net;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>
/// Takes every request: finds out who asks and what, runs it as one change and answers. A request that carries the header
/// Idempotency-Key is done once; sent again with the same key it gets the same answer.
/// </summary>
public sealed class Requests(World world, Store store, Calendar calendar, Tokens tokens, OnlinePlay onlinePlay)
{
    private const string Bearer = "Bearer ";
    private const int LongestKey = 100;

    public Predicate<string> IsOwnName { get; set; } = static name => name == "localhost";

    /// <summary>Of the certificate that it shows on a network.</summary>
    public string Fingerprint { get; set; } = "";

    private readonly Catalogue catalogue = new(world, calendar);
    private readonly SignIn signIn = new(world, store, calendar, tokens);

    public async Task Answer(HttpContext context)
    {
        (int status, JObject reply) = await AnswerTo(context.Request);
        context.Response.StatusCode = status;
        context.Response.ContentType = "application/json; charset=utf-8";
        await context.Response.WriteAsync(reply.ToString(Formatting.None));
    }

    private async Task<(int Status, JObject Reply)> AnswerTo(HttpRequest request)
    {
        try
        {
            return (StatusCodes.Status200OK, Succeeded(await Run(request)));
        }
        catch (Refusal refusal)
        {
            return (refusal.Status, Failed(refusal.Message));
        }
        catch (BadHttpRequestException unreadable)
        {
            return (unreadable.StatusCode, Failed("The request can't be read."));
        }
        catch (SqliteException failing) when (Store.IsDiskTrouble(failing))
        {
            Console.Error.WriteLine($"{request.Path} changed nothing, for the accounts can't be written: {failing.Message}");
            return (Refusal.OutOfRoom, Failed(Refusal.NoRoom().Message));
        }
        catch (Exception fault)
        {
            Console.Error.WriteLine($"{request.Path} failed and changed nothing: {fault}");
            return (StatusCodes.Status500InternalServerError, Failed("The server made a mistake. Nothing was changed."));
        }
    }

    private async Task<JObject> Run(HttpRequest request)
    {
        string path = request.Path.Value!.Trim('/');
        // A web page could else reach the server through a name of its own that it points at this machine.
        if (!IsOwnName(request.Host.Host) && !IPAddress.TryParse(request.Host.Host.Trim('[', ']'), out _))
            throw new Refusal("This server answers only under its address.", Refusal.Unreadable);
        if (HttpMethods.IsGet(request.Method))
            return Json.From(
                Operations.Public.GetValueOrDefault(path)?.Invoke(catalogue) ?? DataPacks.File(world, path)
                    ?? throw NotOffered(path));
        if (!HttpMethods.IsPost(request.Method) || !request.HasJsonContentType())
            throw new Refusal("Send JSON with POST.", Refusal.Unreadable);

        JObject json = await ReadBody(request);
        IPAddress caller = request.HttpContext.Connection.RemoteIpAddress!;
        var body = new Fields(json);
        if (path == "SignIn")
        {
            // A server that many share may run for months.
            Privacy.DeleteWhatIsDue(store, calendar);
            return Json.From(signIn.Enter(body, caller));
        }
        if (path == "ProveServer")
            return Json.From(tokens.Prove(body.Text("question"), SealOf(request)));
        if (path == "DeleteUser")
            return await DeleteUser(body);
        if (Operations.OfMatches.ContainsKey(path) || Operations.OfHosts.ContainsKey(path))
            return await RunForMatch(request, body, path);
        if (await onlinePlay.Answer(path, body, caller) is { } answer)
            return Json.From(answer);

        string operation = body.OptionalText("method") is { } method ? $"{path} {method}" : path;
        if (!Operations.OfPlayers.TryGetValue(operation, out Func<Call, object>? run))
            throw NotOffered(operation);
        run = Objectives.Telling(run);
        string user = body.Text("uid");
        await tokens.Check(body.Text("token", longest: 2000), user);
        string key = request.Headers["Idempotency-Key"].ToString();
        if (key.Length > LongestKey)
            throw new Refusal("The request's key is too long.", Refusal.Unreadable);
        return store.Change(() => key == "" || Operations.IsRepeatable(operation, body)
            ? Change(user, body, run)
            : ChangeOnce(user, $"{operation} {key}", json, run));
    }

    /// <summary>What the caller knows of this server by himself, and of nobody who might pass his question on.</summary>
    private string SealOf(HttpRequest request) =>
        request.IsHttps ? Fingerprint : $"{request.HttpContext.Connection.LocalPort}";

    /// <summary>No operation like the others: afterwards there is no account to keep changes of.</summary>
    private async Task<JObject> DeleteUser(Fields body)
    {
        string user = body.Text("uid");
        await tokens.Check(body.Text("token", longest: 2000), user);
        Privacy.Delete(store, user);
        return [];
    }

    private async Task<JObject> RunForMatch(HttpRequest request, Fields body, string path)
    {
        string header = request.Headers.Authorization.ToString();
        string token = header.StartsWith(Bearer, StringComparison.Ordinal) ? header[Bearer.Length..] : "";
        (string user, string opponent) = tokens.UsersOfMatch(token);
        if (await tokens.IsSignedByOneOf(onlinePlay.HostKeys(), token))
            return store.Change(() => ChangeForHost(user, opponent, body, Operations.OfHosts[path]));
        if (!Operations.OfMatches.TryGetValue(path, out Func<Call, object>? run))
            throw new Refusal("Only a match host may ask for this.", Refusal.NotSignedIn);
        await tokens.CheckMatch(token, store.Change(() => store.Read(user))?.Ledger.MatchKey ?? "");
        return store.Change(() => Change(user, body, run));
    }

    private JObject ChangeOnce(string user, string request, JObject json, Func<Call, object> run)
    {
        // A request that is sent again may carry a renewed token.
        json.Remove("token");
        string fields = Tokens.Hash(json.ToString(Formatting.None));
        if (store.Reply(user, request) is { } given)
            return given.Fields == fields
                ? (JObject)Json.Read(given.Reply)
                : throw new Refusal("This key was used for another request.");
        JObject reply = Change(user, new Fields(json), run);
        store.KeepReply(user, request, fields, reply.ToString(Formatting.None), calendar.Milliseconds);
        return reply;
    }

    private JObject Change(string user, Fields body, Func<Call, object> run)
    {
        Call call = Open(user, body);
        call.RefuseUnlessShown("shownSeason", call.Account.SeasonNumber);
        JObject reply = Json.From(run(call));
        store.Save(user, call.Account, call.Ledger);
        return reply;
    }

    private JObject ChangeForHost(string home, string away, Fields body, Func<Call, Call?, object> run)
    {
        if (home == away)
            throw new Refusal("Nobody plays against himself.");
        Call first = Open(home, body);
        Call? second = away == "" ? null : Open(away, body);
        JObject reply = Json.From(run(first, second));
        store.Save(home, first.Account, first.Ledger);
        if (second != null)
            store.Save(away, second.Account, second.Ledger);
        return reply;
    }

    private Call Open(string user, Fields body)
    {
        if (store.Read(user) is not var (account, ledger))
            throw new Refusal("This account is not here.", Refusal.NotSignedIn);
        var call = new Call(world, store, calendar, user, account, ledger, body);
        PassingTime.CatchUp(call);
        return call;
    }

    private static async Task<JObject> ReadBody(HttpRequest request)
    {
        using var reader = new StreamReader(request.Body);
        return Json.ReadStrictly(await reader.ReadToEndAsync()) as JObject
            ?? throw new Refusal("The request is no JSON object.", Refusal.Unreadable);
    }

    private JObject Succeeded(JObject reply)
    {
        reply.AddFirst(new JProperty("success", true));
        return WithTime(reply);
    }

    /// <summary>Each answer sets the client's clock, a repeated one and a refusal too.</summary>
    private JObject WithTime(JObject reply)
    {
        long seasonEnd = Calendar.ToMilliseconds(calendar.MajorSeasonEnd);
        reply["timerData"] = Json.From(new
        {
            SeasonPassFinishDate = seasonEnd,
            SeasonPassEndDate = seasonEnd,
            ServerTime = calendar.Milliseconds,
            maintenance = new { Enabled = false, Reason = "" },
        });
        return reply;
    }

    /// <summary>Some callers look for the message beside "success", others under "data".</summary>
    private JObject Failed(string error) => WithTime(Json.From(new { success = false, error, data = new { error } }));

    private static Refusal NotOffered(string operation) => new($"This server does not offer \"{operation}\".", Refusal.NotFound);
}
