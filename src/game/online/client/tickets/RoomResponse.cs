namespace Zavo;

/// <summary>The answer to the start of a search.</summary>
public sealed class RoomResponse
{
    public MatchmakingTicketClass? MatchmakingTicket { get; set; }

    public string? GetTicketId() => MatchmakingTicket?.TicketId;

    public string? GetStatus() => MatchmakingTicket?.Status;

    public string? GetPlayerId() => MatchmakingTicket?.Players?.FirstOrDefault()?.PlayerId;

    public override string ToString() =>
        $"RoomResponse:\n\tPlayerID: {GetPlayerId()}\n\tTicket: {GetTicketId()}\n\tStatus: {GetStatus()}\n";
}
