namespace Zavo;

/// <summary>The match that is being prepared or played against the server's clubs.</summary>
public sealed class OfflineMatchLoader
{
    public static OfflineMatchLoader Instance { get; } = new();

    /// <summary>The user's side first.</summary>
    public TeamData[] teamData { get; } = [new(), new()];

    /// <summary>Both sides are known and the match may begin.</summary>
    public Action<object>? PreMatchCallSuccessCallback { get; set; }

    /// <summary>The result is booked.</summary>
    public Action<ResultData>? MatchEnd { get; set; }
}
