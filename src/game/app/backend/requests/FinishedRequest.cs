using System.Net;

namespace Zavo;

/// <summary>What came of a request. Without an answer, <paramref name="Status"/> is 0.</summary>
public sealed record FinishedRequest(int Status, string Body, string? Error)
{
    private const int TooEarly = 425;

    /// <summary>None when the body is anything but a JSON object.</summary>
    public JObject? Reply { get; } = Read(Body);

    public bool WasAnswered => Status != 0;

    public bool IsServersMistake => Status >= (int)HttpStatusCode.InternalServerError;

    public bool HasFailed => Error != null || Reply == null;

    /// <summary>What the server says about a refusal.</summary>
    public string? Refusal => (Reply?["error"] as JValue)?.Value?.ToString();

    /// <summary>The server's disk is full, and somebody may make room.</summary>
    public bool IsOutOfRoom => Status == (int)HttpStatusCode.InsufficientStorage;

    /// <summary>The same request is taken once there is room again, or once the match may be over.</summary>
    public bool IsForLater => IsOutOfRoom || Status == TooEarly;

    /// <summary>
    /// The refusal when it is about the game's rules or the disk; any other tells of a fault that the player can't mend.
    /// </summary>
    public string? ReasonForPlayer =>
        Status is (int)HttpStatusCode.OK or (int)HttpStatusCode.Conflict || IsOutOfRoom ? Refusal : null;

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
