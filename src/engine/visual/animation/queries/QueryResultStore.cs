using System.Runtime.InteropServices;
using System.Text;

namespace VisualEngine;

/// <summary>
/// The results of one query, best first. Given to the next query, it is filled again without making anything new.
/// </summary>
public sealed class QueryResultStore
{
    private const float EqualWeight = 0.001f;
    private const float EqualWayMetres = 0.01f;

    public readonly List<QueryPotentialResult> m_results = [];

    private readonly List<QueryPotentialResult> pool = [];

    public QueryResultStore() { }

    /// <summary>Made while the match loads, with a result for each clip of these tags and for its mirror.</summary>
    internal QueryResultStore(AnimationLibraryTag anyOfTags)
    {
        var weights = new QueryWeights();
        foreach (AnimationMetaData record in AnimationLibraryService.Instance?.GetMetaDataList() ?? [])
        {
            for (int side = 0; side < 2 && record.TagContainer.IsPartialMatch(anyOfTags); side++)
                pool.Add(new QueryPotentialResult(record, weights) { PlayerRootMotionPath = new(), BallMotionPath = new() });
        }
        m_results.Capacity = pool.Count;
    }

    /// <summary>The best result, or an empty one when there is none or even the best is hopeless.</summary>
    public QueryPotentialResult BestOrEmpty() => IsUsable ? m_results[0] : QueryPotentialResult.Empty();

    public bool IsUsable => m_results.Count > 0 && m_results[0].m_weight > -100;

    public void SortResultsByWeight() => SortResultsByWeight(Foot.Neither);

    public void MergeForHighest(QueryResultStore other)
    {
        m_results.AddRange(other.m_results);
        SortResultsByWeight();
    }

    /// <summary>One of those within a twentieth of the best weight.</summary>
    public QueryPotentialResult GetPorportionallyRandomResult()
    {
        float least = m_results[0].m_weight - 0.05f * MathF.Abs(m_results[0].m_weight);
        int count = 1;
        while (count < m_results.Count && m_results[count].m_weight >= least)
            count++;
        return m_results[Chance.Range(0, count)];
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        for (int i = 0; i < m_results.Count; i++)
        {
            QueryPotentialResult result = m_results[i];
            text.Append(result.m_metadata is { Clip: { } clip, InputContact.contactData: { } contact }
                ? $"\n    {clip.Name}  W:{result.m_weight}  M:{result.m_mirrorResult} F:{contact.m_ContactBone}"
                : $"Error adding data to ToString call for result {i}");
        }
        return text.ToString();
    }

    internal QueryPotentialResult Add(in AnimationMetaData metadata, QueryWeights weights, int order)
    {
        if (m_results.Count >= pool.Count)
            pool.Add(new QueryPotentialResult(metadata, weights));
        QueryPotentialResult result = pool[m_results.Count];
        (result.m_metadata, result.Weights, result.Order) = (metadata, weights, order);
        (result.m_weight, result.m_mirrorResult, result.AnimationPathOffset, result.BallContact) = (0, false, Vector3.Zero, null);
        m_results.Add(result);
        return result;
    }

    /// <summary>
    /// A tie for first place goes to the way to the ball that is most like the player's, then to the foot that did not
    /// touch last, then by the catalogue. No score tells a parry to the left from one to the right; this does.
    /// </summary>
    internal void SortResultsByWeight(Foot footThatTouchedLast)
    {
        m_results.Sort(static (a, b) => a.m_weight == b.m_weight ? a.Order.CompareTo(b.Order) : b.m_weight.CompareTo(a.m_weight));
        int tied = 0;
        float leastMiss = float.MaxValue;
        while (tied < m_results.Count && m_results[0].m_weight - m_results[tied].m_weight <= EqualWeight)
            leastMiss = MathF.Min(leastMiss, WayMiss(m_results[tied++]));

        int winner = 0;
        (bool, int) bestRank = (true, int.MaxValue);
        for (int i = 0; i < tied; i++)
        {
            QueryPotentialResult result = m_results[i];
            bool isSameFoot = footThatTouchedLast != Foot.Neither
                && QueryHelpers.FootOf(result.BallContact) == footThatTouchedLast;
            if (WayMiss(result) - leastMiss <= EqualWayMetres && (isSameFoot, result.Order).CompareTo(bestRank) < 0)
                (winner, bestRank) = (i, (isSameFoot, result.Order));
        }
        Span<QueryPotentialResult> results = CollectionsMarshal.AsSpan(m_results);
        for (int i = winner; i > 0; i--)
            (results[i], results[i - 1]) = (results[i - 1], results[i]);
    }

    private static float WayMiss(QueryPotentialResult result) =>
        result.PlayerRootMotionPath is not { } path ? 0 : Vector3.Distance(
        path.AnimPositionAtContact - path.AnimPositionsBefore[0], path.CharPositionAtContact - path.CharPositionsBefore[0]);
}
