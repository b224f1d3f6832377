/*
 * Keeps a clip's data as two parallel lists, the JSON texts and their types, and turns them into
 * typed objects. DeserializeData builds the map on its first call and keeps it, so later changes
 * to the lists do not reach it. Of fills the lists and the map together from objects at hand.
 */
namespace VisualEngine;

/// <summary>A clip's query data: one JSON text for each type, read on first use unless the data is at hand.</summary>
public sealed class QueryDataStore
{
    /// <summary>
    /// Null is treated like an empty list.
    /// </summary>
    public List<string>? m_myData = [];
    /// <summary>
    /// Entry i is the type of text i, so this list must be at least as long as the texts.
    /// </summary>
    public List<QueryDataType> m_dataTypes = [];

    private Dictionary<QueryDataType, QueryData>? m_deserializedData;

    public static QueryDataStore Of(params (QueryDataType Type, QueryData Data)[] entries) => new()
    {
        m_myData = [.. entries.Select(entry => entry.Data.ToJSON())],
        m_dataTypes = [.. entries.Select(entry => entry.Type)],
        m_deserializedData = entries.ToDictionary(static entry => entry.Type, static entry => entry.Data),
    };

    /// <summary>
    /// A type without a case gives null, and its entries are then skipped.
    /// </summary>
    public static Type? GetTypeForQueryData(QueryDataType type) => type switch
    {
        QueryDataType.Default => typeof(QueryData),
        QueryDataType.Emotion => typeof(EmotionData),
        QueryDataType.MovementInitialVelocity or QueryDataType.MovementFinalVelocity => typeof(MovementVelocityData),
        QueryDataType.FootUsed => typeof(FootData),
        QueryDataType.MovementDirection => typeof(MovementDirectionData),
        QueryDataType.MiscFlag => typeof(MiscFlagData),
        QueryDataType.KickData => typeof(KickMetaData),
        QueryDataType.TackleData => typeof(TackleMetaData),
        QueryDataType.ThrowInData => typeof(ThrowInData),
        QueryDataType.DistanceToTarget => typeof(DistanceToTargetMetaData),
        QueryDataType.Celebration => typeof(CelebrationMetadata),
        QueryDataType.HandUsed => typeof(AnimHandData),
        _ => null,
    };

    public Dictionary<QueryDataType, QueryData> DeserializeData() => m_deserializedData ??= DeserializeDataInternal();

    /// <summary>
    /// Builds a new map on each call and leaves the kept one alone.
    /// </summary>
    public Dictionary<QueryDataType, QueryData> DeserializeDataInternal()
    {
        Dictionary<QueryDataType, QueryData> map = [];
        for (int i = 0; i < m_myData?.Count; i++)
        {
            // Add throws on a repeated type, so a clip may hold each type only once.
            if (GetTypeForQueryData(m_dataTypes[i]) is { } kind)
                map.Add(m_dataTypes[i], QueryData.FromJSON(m_myData[i], kind));
        }
        return map;
    }
}
