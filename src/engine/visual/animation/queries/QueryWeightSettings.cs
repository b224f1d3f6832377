/*
 * Holds the kick interpreter's query weights, loaded from the resources on first use and then
 * kept; while loading yields null, each read tries again.
 */
namespace VisualEngine;

public sealed class QueryWeightSettings(QueryWeights kickInterpreterQueryWeights)
{
    public const string ResourceName = "QueryWeightSettings";

    [ME.OutlivesMatch]
    private static QueryWeightSettings? instance;

    public static QueryWeightSettings? Instance => instance ??= Resources.Load<QueryWeightSettings>(ResourceName);

    public QueryWeights KickInterpreterQueryWeights { get; } = kickInterpreterQueryWeights;
}
