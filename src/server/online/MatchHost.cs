namespace Server;

/// <summary>A process that plays one match for two clients.</summary>
public sealed class MatchHost
{
    /// <summary>New for each match, or a host that is free again would pass for one that doesn't know its players yet.</summary>
    public required string Session { get; init; }

    public required string Address { get; init; }

    public required int Port { get; init; }

    /// <summary>The public half of the pair with which it signs what it says about its match.</summary>
    public required string Key { get; init; }

    public required DateTime Since { get; init; }

    public DateTime LastHeard { get; set; }

    /// <summary>Who was sent to it.</summary>
    public MatchTicket[] Players { get; set; } = [];

    /// <summary>Players may also come by themselves, and the server may have been started anew since.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>Players come by its address only, so nobody waits for it.</summary>
    public bool IsLocal { get; init; }

    /// <summary>Players of the match under way who have lost their line and may come back.</summary>
    public string[] Missed { get; set; } = [];

    public bool IsFree => !IsPlaying && Players.Length == 0;
}
