namespace Zavo;

public sealed class MatchmakingTicketClass
{
    public string TicketId { get; set; } = "";
    public string ConfigurationName { get; set; } = "";
    public string ConfigurationArn { get; set; } = "";
    public string Status { get; set; } = "";

    /// <summary>"Opponent"; "Host" while all hosts play, "AnyHost" where none takes the server's players; else empty.</summary>
    public string WaitsFor { get; set; } = "";

    public string StartTime { get; set; } = "";
    public Player[]? Players { get; set; }
    public GameSessionConnectionInfoClass? GameSessionConnectionInfo { get; set; }

    public sealed class Player
    {
        public string PlayerId { get; set; } = "";
        public string Team { get; set; } = "";
        public string PlayerSessionId { get; set; } = "";
    }
}
