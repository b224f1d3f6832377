using System.Net;

namespace Zavo;

/// <summary>What came of a request. Without an answer, <paramref name="Status"/> is 0.</summary>
public sealed record FinishedRequest(int Status, string Body, string? Error)
{
    /// <summary>The server's words, which are also the key of their translation.</summary>
    public const string OutdatedKey = "What you saw was out of date, so nothing was bought or claimed.",
        NoRoomKey = "The disk that keeps the clubs is full or can't be written. Nothing is lost. Make room there and try again.";

    private const int TooEarly = 425;

    /// <summary>For what need not be sent, since the game itself knows that its pages are out of date.</summary>
    public static FinishedRequest Outdated { get; } = new(
        (int)HttpStatusCode.PreconditionFailed, JsonConvert.SerializeObject(new { error = OutdatedKey }), OutdatedKey);

    /// <summary>None when the body is anything but a JSON object.</summary>
    public JObject? Reply { get; } = Read(Body);

    public bool WasAnswered => Status != 0;

    /// <summary>False when nobody was there to take it.</summary>
    public bool WasSent { get; init; } = true;

    /// <summary>Whoever is there did not show the certificate of the server that was asked.</summary>
    public bool IsStranger { get; init; }

    /// <summary>The server may have done what it was asked for. After a mistake of its own it has changed nothing.</summary>
    public bool IsAnswerLost => WasSent && Reply == null && Status != (int)HttpStatusCode.InternalServerError;

    public bool IsServersMistake => Status >= (int)HttpStatusCode.InternalServerError;

    public bool HasFailed => Error != null || Reply == null;

    /// <summary>What the server says about a refusal.</summary>
    public string? Refusal => (Reply?["error"] as JValue)?.Value?.ToString();

    /// <summary>The user would have got less, or paid more, than he was shown.</summary>
    public bool IsOutdated => Status == (int)HttpStatusCode.PreconditionFailed;

    /// <summary>The server's disk is full, and somebody may make room.</summary>
    public bool IsOutOfRoom => Status == (int)HttpStatusCode.InsufficientStorage;

    /// <summary>The same request is taken once there is room again, or once the match may be over.</summary>
    public bool IsForLater => IsOutOfRoom || Status == TooEarly;

    /// <summary>
    /// The refusal when it is about the game's rules or the disk; any other tells of a fault that the player can't mend.
    /// </summary>
    public string? ReasonForPlayer =>
        Status is (int)HttpStatusCode.OK or (int)HttpStatusCode.Conflict || IsOutOfRoom || IsOutdated ? Refusal : null;

    private static JObject? Read(string body)
    {
        try
        {
            // Texts that look like dates stay texts.
            using var reader = new JsonTextReader(new StringReader(body)) { DateParseHandling = DateParseHandling.None };
            return JToken.ReadFrom(reader) as JObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
