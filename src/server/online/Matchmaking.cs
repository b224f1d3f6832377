namespace Server;

/// <summary>
/// Brings two players who search together and names them a match host. All of it is about the next minute, so nothing is
/// kept beyond the process.
/// </summary>
public sealed class Matchmaking(TimeProvider clock)
{
    /// <summary>Whoever is silent for so long has gone. Clients ask twice a second and hosts every few seconds.</summary>
    private static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(15);

    /// <summary>A closed game takes nothing back, so nobody is paired with who was silent for longer.</summary>
    private static readonly TimeSpan longestPauseOfSearcher = TimeSpan.FromSeconds(3);

    private static readonly TimeSpan longestWaitForHost = TimeSpan.FromSeconds(10);

    /// <summary>Longer than a match lasts, since a host may hang.</summary>
    private static readonly TimeSpan longestWaitForBusyHost = TimeSpan.FromMinutes(10);

    private readonly Lock gate = new();
    private readonly List<MatchTicket> tickets = [];
    private readonly List<MatchHost> hosts = [];

    private DateTime Now => clock.GetUtcNow().UtcDateTime;

    /// <summary>One that plays takes the next pair when it is done.</summary>
    private bool IsHostBusy => hosts.Exists(static host => host is { IsFree: false, IsLocal: false });

    /// <summary>A player has one search at a time.</summary>
    public object Start(string user, Fields body)
    {
        lock (gate)
        {
            foreach (MatchTicket older in tickets.Where(ticket => ticket.User == user).ToList())
                End(older, TicketState.Cancelled);
            var ticket = new MatchTicket(user, isFriendly: !body.Has("divid"), Now);
            tickets.Add(ticket);
            Arrange();
            return new { data = new { MatchmakingTicket = Show(ticket) } };
        }
    }

    /// <summary>
    /// Nobody can guess a ticket's name, so it is proof enough. One that was forgotten has run out, and the client takes another.
    /// </summary>
    public object Describe(Fields body)
    {
        lock (gate)
        {
            MatchTicket ticket = tickets.Find(known => known.ID == body.Text("ticketid") && known.User == body.Text("uid"))
                ?? new MatchTicket(body.Text("uid"), isFriendly: false, Now) { State = TicketState.TimedOut };
            ticket.LastAsked = Now;
            Arrange();
            return new { data = new { TicketList = new[] { Show(ticket) } } };
        }
    }

    /// <summary>A host takes every pair, so the players need not agree; but one of them may decline.</summary>
    public object Accept(string user, Fields body) =>
        body.Text("acceptance") == "REJECT" ? Cancel(user, body) : new { data = new { } };

    public object Cancel(string user, Fields body)
    {
        lock (gate)
        {
            if (tickets.Find(known => known.ID == body.Text("ticketid") && known.User == user) is { } ticket)
                End(ticket, TicketState.Cancelled);
            return new { data = new { } };
        }
    }

    /// <summary>A host says that it is there, and hears who is on the way to it.</summary>
    public object Register(MatchHost host)
    {
        lock (gate)
        {
            MatchHost? known = hosts.Find(other => other.Session == host.Session);
            if (known == null)
            {
                hosts.RemoveAll(other => other.Address == host.Address && other.Port == host.Port);
                hosts.Add(known = host);
            }
            (known.LastHeard, known.IsPlaying, known.Missed) = (Now, host.IsPlaying, host.Missed);
            Arrange();
            return new
            {
                players = known.Players.Select(static ticket => new
                {
                    PlayerId = ticket.User, PlayerSessionId = ticket.PlayerSession
                }),
            };
        }
    }

    /// <summary>The public keys of all hosts that are there, busy or not.</summary>
    public IReadOnlyList<string> HostKeys()
    {
        lock (gate)
        {
            ForgetSilentHosts(Now);
            return [.. hosts.Select(static host => host.Key).Distinct()];
        }
    }

    private void Arrange()
    {
        DateTime now = Now;
        ForgetSilentHosts(now);
        foreach (MatchTicket ticket in tickets.Where(ticket => ticket.LastAsked < now - longestSilence).ToList())
        {
            End(ticket, TicketState.TimedOut);
            tickets.Remove(ticket);
        }
        // Whoever is missed in a match goes back there first.
        foreach (MatchTicket ticket in tickets.Where(static ticket => ticket.State == TicketState.Waiting))
            if (hosts.Find(host => host.Missed.Contains(ticket.User)) is { } host)
                (ticket.Host, ticket.State) = (host, TicketState.Succeeded);
        List<MatchTicket> searching = [.. tickets.Where(ticket => ticket.State == TicketState.Waiting && IsThere(ticket, now))];
        foreach (MatchTicket ticket in searching)
            if (ticket.State == TicketState.Waiting && searching.Find(other => other != ticket
                && other.State == TicketState.Waiting && other.IsFriendly == ticket.IsFriendly) is { } opponent)
                Pair(ticket, opponent, now);
        foreach (MatchTicket ticket in tickets.Where(static ticket => ticket.State == TicketState.Paired).ToList())
            if (ticket.State == TicketState.Paired)
                Place(ticket, now);
    }

    private void ForgetSilentHosts(DateTime now) => hosts.RemoveAll(host => host.LastHeard < now - longestSilence);

    private static bool IsThere(MatchTicket ticket, DateTime now) => ticket.LastAsked >= now - longestPauseOfSearcher;

    private static void Pair(MatchTicket first, MatchTicket second, DateTime now)
    {
        (first.Opponent, second.Opponent) = (second, first);
        (first.State, second.State) = (TicketState.Paired, TicketState.Paired);
        (first.PairedAt, second.PairedAt) = (now, now);
    }

    private void Place(MatchTicket ticket, DateTime now)
    {
        MatchTicket[] pair = [ticket, ticket.Opponent!];
        MatchHost? host = pair.All(player => IsThere(player, now))
            ? hosts.Where(static host => host.IsFree).MinBy(static host => host.Since)
            : null;
        if (host == null && now - ticket.PairedAt < (IsHostBusy ? longestWaitForBusyHost : longestWaitForHost))
            return;
        host?.Players = pair;
        foreach (MatchTicket player in pair)
            (player.Host, player.State) = (host, host == null ? TicketState.TimedOut : TicketState.Succeeded);
    }

    /// <summary>Whoever was paired with him waits for somebody else.</summary>
    private static void End(MatchTicket ticket, TicketState state)
    {
        if (ticket.State == TicketState.Paired)
            (ticket.Opponent!.State, ticket.Opponent.Opponent, ticket.Opponent) = (TicketState.Waiting, null, null);
        if (ticket.State is TicketState.Waiting or TicketState.Paired)
            ticket.State = state;
    }

    private object Show(MatchTicket ticket) => new
    {
        TicketId = ticket.ID,
        Status = ticket.State switch
        {
            // The client lets its user go back until it hears that a host is being looked for.
            TicketState.Waiting => "MatchmakingQueued",
            TicketState.Paired => "MatchmakingSearching",
            TicketState.Succeeded => "MatchmakingSucceeded",
            TicketState.Cancelled => "MatchmakingCancelled",
            _ => "MatchmakingTimedOut",
        },
        WaitsFor = ticket.State switch
        {
            TicketState.Waiting => "Opponent",
            TicketState.Paired when IsHostBusy => "Host",
            TicketState.Paired when hosts.TrueForAll(static host => host.IsLocal) => "AnyHost",
            _ => null,
        },
        StartTime = ticket.Since.ToString("O"),
        Players = new[] { new { PlayerId = ticket.User, PlayerSessionId = ticket.PlayerSession } },
        GameSessionConnectionInfo = ticket.Host is not { } host ? null : new
        {
            IpAddress = host.Address,
            host.Port,
            MatchedPlayerSessions = host.Players.Select(static player => new
            {
                playerId = player.User, playerSessionId = player.PlayerSession
            }),
        },
    };
}
