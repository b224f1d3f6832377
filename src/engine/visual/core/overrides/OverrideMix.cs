/*
 * Decides which overlapping spans count at a moment. Collect gathers those at work or bridging a
 * gap, then Weigh walks them and fills Shares and Sum, or sets Bridge. The results last until the
 * next Weigh.
 */
namespace VisualEngine;

/// <summary>Which overrides of one person count at a time, and how much. Runs and facings share these rules.</summary>
internal sealed class OverrideMix<T, TBlend> where T : OverrideSpan<TBlend> where TBlend : OverrideBlend
{
    private readonly List<T> active = [];

    /// <summary>Those with a weight above 0, in the order in which they are applied.</summary>
    public List<(T Override, float Weight)> Shares { get; } = [];

    public float Sum { get; private set; }

    /// <summary>When set, nothing else counts.</summary>
    public (T From, T To, float Progress)? Bridge { get; private set; }

    public static T? FirstAt(List<T> all, float time)
    {
        foreach (T span in all)
        {
            if (span.IsOccuringAtTime(time, useBlends: true))
                return span;
        }
        return null;
    }

    public void Weigh(List<T> all, float time)
    {
        Collect(all, time);
        Shares.Clear();
        (Sum, Bridge) = (0, null);
        T? previous = null;
        float previousWeight = 0;
        foreach (T span in active)
        {
            float weight = span.GetWeight(time);
            // A span still blending in shuts out those after it.
            if (previous?.IsDuringBlendIn(time) == true)
                return;
            if (previous?.BridgesTo(span, time) == true)
            {
                // Shares may already hold earlier spans, so callers have to look at Bridge first.
                Bridge = (previous, span, Spans.Progress(previous.LeavesFor(span), span.StartTime, time));
                return;
            }
            // A span in full force is not disturbed by one that holds only in part.
            if (previousWeight == 1 && weight is > 0 and < 1)
                return;
            if (weight > 0)
                Shares.Add((span, weight));
            // Overlapping spans can bring this above 1.
            Sum += weight;
            (previous, previousWeight) = (span, weight);
        }
    }

    private void Collect(List<T> all, float time)
    {
        active.Clear();
        for (int i = 0; i < all.Count; i++)
        {
            T span = all[i];
            if (i + 1 < all.Count && span.HasGivenWayTo(all[i + 1], time))
                continue;
            // In a gap the earlier span may no longer be at work, while the later was added one
            // step before. The earlier then goes in just ahead of it, as Weigh expects the pair in
            // that order.
            if (i > 0 && all[i - 1].BridgesTo(span, time) && !active.Contains(all[i - 1]))
                active.Insert(active.Contains(span) ? active.Count - 1 : active.Count, all[i - 1]);
            if (span.IsOccuringAtTime(time, useBlends: true) && !active.Contains(span))
                active.Add(span);
            if (i + 1 < all.Count && span.BridgesTo(all[i + 1], time))
                active.Add(all[i + 1]);
        }
    }
}
