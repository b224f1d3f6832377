/*
 * Keeps the latest clip queries, each with the last interpreted time at the moment it was added.
 * The list grows to its limit and then overwrites its oldest entry, with m_lastQueryIndex on the
 * newest.
 */
namespace VisualEngine;

/// <summary>A ring of the latest clip queries.</summary>
public sealed class DebugQueryDisplay : Component
{
    public const int k_MaxQueries = 50;

    internal static DebugQueryDisplay? instance;

    public QueryResultStore? m_result;
    public readonly List<QueryResultWithStack> m_QueryResults = [];

    /// <summary>
    /// Starts at -1 so that the first query lands on index 0.
    /// </summary>
    private int m_lastQueryIndex = -1;

    public static DebugQueryDisplay Instance => DebugObject.Keep(ref instance, "Query result debug data");

    public void AddQueryResult(QueryResultStore toAdd)
    {
        var entry = new QueryResultWithStack(toAdd, SoccerActionInterpreter.s_lastInterpretedTime);
        // Wraps from 49 to 0, so the 51st query replaces the first. Until the list is full, the
        // index equals the place where Add puts the entry.
        m_lastQueryIndex = (m_lastQueryIndex + 1) % k_MaxQueries;
        if (m_QueryResults.Count < k_MaxQueries)
            m_QueryResults.Add(entry);
        else
            m_QueryResults[m_lastQueryIndex] = entry;
    }

    public int GetLastQueryIndex() => m_lastQueryIndex;

    public void Cleanup()
    {
        m_result = null;
        m_QueryResults.Clear();
        Object.Destroy();
    }

    /// <param name="time">When the event that asked starts.</param>
    public sealed record QueryResultWithStack(QueryResultStore results, float time);
}
