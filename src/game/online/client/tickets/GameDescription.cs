namespace Zavo;

/// <summary>How a search stands. There is one ticket in it.</summary>
public sealed class GameDescription
{
    public MatchmakingTicketClass[]? TicketList { get; set; }

    private MatchmakingTicketClass? First => TicketList?.FirstOrDefault();

    private GameSessionConnectionInfoClass? Connection => First?.GameSessionConnectionInfo;

    public string? GetTicketId() => First?.TicketId;

    public string? GetStatus() => First?.Status;

    public string? GetWaitsFor() => First?.WaitsFor;

    public string? GetPlayerId() => First?.Players?.FirstOrDefault()?.PlayerId;

    public string? GetPlayerSessionId() => First?.Players?.FirstOrDefault()?.PlayerSessionId;

    public bool HasConnectionInfo() => Connection != null;

    /// <summary>Only after <see cref="HasConnectionInfo"/>, like the port.</summary>
    public string GetIP() => Connection!.IpAddress;

    public int GetPort() => Connection!.Port;

    public override string ToString() =>
        $"GameDescription:\n\tPlayerID: {GetPlayerId()}\n\tTicket: {GetTicketId()}\n\tStatus: {GetStatus()}\n{Connection}";
}
