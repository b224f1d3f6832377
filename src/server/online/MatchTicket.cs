namespace Server;

/// <summary>One player's search for an opponent.</summary>
public sealed class MatchTicket(string user, bool isFriendly, DateTime now)
{
    public string ID { get; } = Guid.NewGuid().ToString("N");

    /// <summary>What the player shows the match host.</summary>
    public string PlayerSession { get; } = Guid.NewGuid().ToString("N");

    public string User { get; } = user;

    /// <summary>A friendly is only played with somebody who wants one too.</summary>
    public bool IsFriendly { get; } = isFriendly;

    public DateTime Since { get; } = now;

    public DateTime LastAsked { get; set; } = now;

    public TicketState State { get; set; }

    public MatchTicket? Opponent { get; set; }

    /// <summary>Since when the pair has been waiting for a host.</summary>
    public DateTime PairedAt { get; set; }

    public MatchHost? Host { get; set; }
}
