namespace Zavo;

/// <summary>The complete ones first, then those nearest to their target, then the unclaimed.</summary>
public sealed class ChallengeComparer : IComparer<Challenge>
{
    public int Compare(Challenge? x, Challenge? y) => Rank(x!).CompareTo(Rank(y!));

    /// <summary>Nothing to reach counts as reached.</summary>
    private static (bool, float, bool) Rank(Challenge objective) =>
        (!objective.complete, objective.Target < 1 ? -1 : -(float)objective.ProgressValue / objective.Target, objective.claimed);
}
