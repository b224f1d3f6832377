/*
 * Keeps a set of switched-on features in one shared object that is created on first use. A feature
 * is off until it is added.
 */
namespace ME.Data;

/// <summary>The optional parts of match day that the running match has.</summary>
public sealed class MatchdayFeatures
{
    private static MatchdayFeatures? instance;
    private readonly HashSet<MatchdayFeature> features = [];

    public static MatchdayFeatures Instance => instance ??= new MatchdayFeatures();

    /// <summary>
    /// Drops the whole object; the next use of Instance starts with an empty set.
    /// </summary>
    public static void Reset() => instance = null;

    public bool ShouldUseFeature(MatchdayFeature feature) => features.Contains(feature);

    /// <summary>
    /// Adding a feature twice has no further effect, since a set holds it once.
    /// </summary>
    public void AddFeature(MatchdayFeature feature) => features.Add(feature);

    public void AddFeatures(MatchdayFeature[] added)
    {
        foreach (MatchdayFeature feature in added)
            AddFeature(feature);
    }
}
