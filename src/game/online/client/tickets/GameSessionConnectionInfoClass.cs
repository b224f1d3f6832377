namespace Zavo;

/// <summary>Where a match is played.</summary>
public sealed class GameSessionConnectionInfoClass
{
    public string DnsName { get; set; } = "";
    public string GameSessionArn { get; set; } = "";
    public string IpAddress { get; set; } = "";
    public int Port { get; set; }
    public MatchedPlayerSessionsClass[]? MatchedPlayerSessions { get; set; }

    /// <summary>Another name for the same.</summary>
    [JsonProperty("Players")]
    private MatchedPlayerSessionsClass[] Players { set => MatchedPlayerSessions = value; }

    private MatchedPlayerSessionsClass? First => MatchedPlayerSessions?.FirstOrDefault();

    public bool HasConnectionDetails() => !string.IsNullOrEmpty(IpAddress) && Port != 0;

    public bool HasMatchedPlayer() => !string.IsNullOrEmpty(First?.playerSessionId);

    public override string ToString() =>
        $"\tGameSessionConnectionInfo:\n\t\tDnsName: {DnsName}\n\t\tGameSessionArn: {GameSessionArn}\n"
        + $"\t\tIpAddress: {IpAddress}\n\t\tPort: {Port}\n"
        + $"\t\tPlayerId: {First?.playerId ?? "null"}\n\t\tPlayerSessionId: {First?.playerSessionId ?? "null"}\n";

    public sealed class MatchedPlayerSessionsClass
    {
        public string playerId { get; set; } = "";
        public string playerSessionId { get; set; } = "";
    }
}
