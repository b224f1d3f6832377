namespace Server;

public enum TicketState
{
    /// <summary>Nobody else is there yet.</summary>
    Waiting,

    /// <summary>Both are there, and a host is wanted.</summary>
    Paired,
    Succeeded,
    Cancelled,
    TimedOut,
}
