using System.Net;
using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>What players and match hosts ask before they meet.</summary>
public sealed class OnlinePlay(Matchmaking matchmaking, Tokens tokens, string hostSecret, TimeProvider clock)
{
    /// <summary>Whoever signs with one of these is a match host.</summary>
    public IReadOnlyList<string> HostKeys() => matchmaking.HostKeys();

    /// <summary>Nothing when the path is none of these.</summary>
    public async Task<object?> Answer(string path, Fields body, IPAddress caller)
    {
        switch (path)
        {
            case "GetMatchmakingStatus":
                return matchmaking.Describe(body);
            case "RegisterMatchHost":
                return matchmaking.Register(ReadHost(body, caller));
            case "CheckToken":
                await tokens.CheckForHost(body.Text("token", longest: 2000), body.Text("uid"));
                return new { };
            case not ("StartMatchmaking" or "AcceptMatch" or "CancelMatchmaking"):
                return null;
        }
        string user = body.Text("uid");
        await tokens.Check(body.Text("token", longest: 2000), user);
        return path switch
        {
            "StartMatchmaking" => matchmaking.Start(user, body),
            "AcceptMatch" => matchmaking.Accept(user, body),
            _ => matchmaking.Cancel(user, body),
        };
    }

    /// <summary>A host that names no address is where its request comes from.</summary>
    private MatchHost ReadHost(Fields body, IPAddress caller)
    {
        byte[] given = Encoding.UTF8.GetBytes(body.Text("secret"));
        if (!CryptographicOperations.FixedTimeEquals(given, Encoding.UTF8.GetBytes(hostSecret)))
            throw new Refusal("This match host is not known here.", Refusal.NotSignedIn);
        return new MatchHost
        {
            Session = body.Text("session"),
            Address = body.OptionalText("address") ?? (caller.IsIPv4MappedToIPv6 ? caller.MapToIPv4() : caller).ToString(),
            Port = body.Number("port"),
            Key = Tokens.ReadPublicKey(body.Text("matchKey", longest: 2000)),
            Since = clock.GetUtcNow().UtcDateTime,
            IsPlaying = body.Flag("isPlaying"),
            IsLocal = body.Flag("isLocal"),
            Missed = body.Has("missed") ? body.Texts("missed", most: 2) : [],
        };
    }
}
