using System.Net;
using System.Security.Cryptography;
using System.Text;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>A client with an account, speaking HTTP.</summary>
public sealed class Player
{
    private static readonly RSA MatchKey = RSA.Create(2048);

    private static int lastSeed = 1000;

    private readonly HttpClient http;

    public Player(string address, string? login = null)
    {
        http = new HttpClient { BaseAddress = new Uri(address) };
        var body = new JObject { ["login"] = login, ["matchKey"] = MatchKey.ExportSubjectPublicKeyInfoPem() };
        JObject reply = Send("SignIn", body.ToString());
        Assert.Equal(HttpStatusCode.OK, Status);
        (User, Token, Login) = ((string)reply["uid"]!, (string)reply["token"]!, (string)reply["login"]!);
        HostToken = (string)reply["hostToken"]!;
    }

    public string User { get; set; }
    public string Token { get; set; }
    public string HostToken { get; }
    public string Login { get; }
    public HttpStatusCode Status { get; private set; }

    public JObject Account => (JObject)Do("RetrieveUserData")["userdata"]!;

    public int[] Cards => [.. ((JObject)Account["Zavo_Players"]!).Properties().Select(card => int.Parse(card.Name))];

    public JObject Get(string path)
    {
        using HttpResponseMessage response = http.Send(new HttpRequestMessage(HttpMethod.Get, path));
        return Read(response);
    }

    public JObject Do(string path, object? fields = null, string? key = null)
    {
        JObject body = JObject.FromObject(fields ?? new { });
        body["uid"] = User;
        body["token"] = Token;
        body["version"] = "1.0";
        return Send(path, body.ToString(), request => request.Headers.Add("Idempotency-Key", key ?? ""));
    }

    public JObject DoForMatch(string path, object fields, RSA? key = null, string? opponent = null)
    {
        string token = new JsonWebTokenHandler().CreateToken(new SecurityTokenDescriptor
        {
            Claims = new Dictionary<string, object> { ["homeUID"] = User, ["awayUID"] = opponent ?? "" },
            Expires = new DateTime(2099, 1, 1, 0, 0, 0, DateTimeKind.Utc),
            SigningCredentials = new SigningCredentials(new RsaSecurityKey(key ?? MatchKey), SecurityAlgorithms.RsaSha256),
        });
        return Send(path, JsonConvert.SerializeObject(fields), request => request.Headers.Authorization = new("Bearer", token));
    }

    public JObject BeginMatch(RSA? key = null) => DoForMatch("ZavoPreMatch", new { isBot = true, matchType = 0 }, key);

    public JObject EndMatch(int scored, int conceded, int seed = 1, object? players = null, object? ratings = null) =>
        DoForMatch("ZavoMatchEnd", new
        {
            homeData = new { uid = User, name = "", goals = scored, players = players ?? new { }, ratings, disconnected = false },
            awayData = new { goals = conceded, name = "", disconnected = false },
            isBot = true,
            seed,
            matchType = 0,
        });

    public JObject PlayMatch(int scored, int conceded)
    {
        BeginMatch();
        return EndMatch(scored, conceded, Interlocked.Increment(ref lastSeed));
    }

    public JObject Send(string path, string body, Action<HttpRequestMessage>? with = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, path)
        {
            Content = new StringContent(body, Encoding.UTF8, "application/json"),
        };
        with?.Invoke(request);
        using HttpResponseMessage response = http.Send(request);
        return Read(response);
    }

    private JObject Read(HttpResponseMessage response)
    {
        Status = response.StatusCode;
        using var reader = new StreamReader(response.Content.ReadAsStream());
        return JObject.Parse(reader.ReadToEnd());
    }
}
