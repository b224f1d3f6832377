using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>What the server remembers of a player and never sends.</summary>
public sealed class Ledger
{
    /// <summary>The public key of the client's match tokens.</summary>
    public string MatchKey { get; set; } = "";

    public int LastLoginDay { get; set; }
    public int ObjectivesDay { get; set; }

    /// <summary>The objectives that have moved since the client was last told.</summary>
    public HashSet<int> MovedObjectives { get; set; } = [];

    /// <summary>Those told after the last match; that answer may be asked for again.</summary>
    public HashSet<int> MatchObjectives { get; set; } = [];

    /// <summary>The match that was begun and has no result yet.</summary>
    public OpenMatch? OpenMatch { get; set; }

    public BookedMatch? LastMatch { get; set; }

    /// <summary>The match against another player, whose result only its host may report.</summary>
    public OpenMatch? HostedMatch { get; set; }

    public BookedMatch? LastHostedMatch { get; set; }

    /// <summary>The cards whose last match that was; the client hears of them on its way back.</summary>
    public List<int>? ExpiredInHostedMatch { get; set; }

    /// <summary>What the last match paid, until an advert has paid it again.</summary>
    public int MatchCashToDouble { get; set; }

    public int AdvertsDay { get; set; }
    public Dictionary<string, int> AdvertsWatched { get; set; } = [];

    public long CopyLastsUntil { get; set; }
    public long? DeleteAt { get; set; }

    /// <summary>How the last season ended, for the pages that show it.</summary>
    public JObject? SeasonRecap { get; set; }

    /// <summary>That of the last major season, whose reward may wait while other seasons end.</summary>
    public JObject? MajorSeasonRecap { get; set; }

    /// <summary>Of the major season's minor ones that are over.</summary>
    public SeasonResults MajorSeason { get; set; } = new();

    /// <summary>Since the major season began.</summary>
    public int HighestDivision { get; set; }

    /// <summary>The recap waits in the account, which the client has not downloaded since.</summary>
    public bool HasMissedSeasonEnd { get; set; }

    /// <summary>The clubs of the division that are still to come, the next one first.</summary>
    public List<int> Opponents { get; set; } = [];
}
