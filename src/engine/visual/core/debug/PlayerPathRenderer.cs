/*
 * Samples a player's path in steps of 0.5 as time advances and hands each overridden step to
 * DebugLineDrawrer as two lines, in a category with the given name. Init has to come first,
 * because UpdateTime does nothing without a node. After that sampledUntil carries the progress
 * from call to call.
 */
namespace VisualEngine;

/// <summary>Where a clip moves a player, draws his simulated run in red and the shown one in magenta.</summary>
public sealed class PlayerPathRenderer
{
    public const float k_sampleInterval = 0.5f;

    private static readonly Colour Simulated = new(1, 0, 0), Shown = new(1, 0, 1);

    private float? sampledUntil;
    private string m_name = "";
    private AnimationPlayerNode? m_samplingFrom;
    private bool m_initialDisable;

    public void Init(AnimationPlayerNode sampleFrom, string name) => (m_samplingFrom, m_name) = (sampleFrom, name);

    /// <summary>Begins one step before the first time it is given.</summary>
    public void UpdateTime(float time)
    {
        // With a first time of 10, last is 9 and the loop covers 9 to 9.5. The step to 10 waits
        // until the time is past 10.
        float last = sampledUntil ?? time - 2 * k_sampleInterval;
        if (m_samplingFrom is not { } node || time <= last + k_sampleInterval)
            return;
        for (; last + k_sampleInterval < time; last += k_sampleInterval)
        {
            // Only the end of the step is tested, and a step that draws nothing still counts as
            // sampled.
            if (node.WillOverrideTimeline(last + k_sampleInterval, includesRotation: false))
                AddLines(node, last, last + k_sampleInterval);
        }
        sampledUntil = last;
        // The category exists only once a line was added, so hiding waits for that. It happens
        // once, so that a later choice to show the lines is kept.
        if (m_initialDisable || !DebugLineDrawrer.lines.ContainsKey(m_name))
            return;
        DebugLineDrawrer.HideLine(m_name);
        m_initialDisable = true;
    }

    private void AddLines(AnimationPlayerNode node, float from, float to)
    {
        Vector3 start = node.RunTimeline.GetPositionAtTime(from), end = node.RunTimeline.GetPositionAtTime(to);
        OverrideRunTimeline overrides = node.OverrideRunTimeline;
        DebugLineDrawrer.AddLine(m_name, new DebugLine(start, end, Simulated));
        DebugLineDrawrer.AddLine(
            m_name, new DebugLine(overrides.GetPositionAtTime(from, start), overrides.GetPositionAtTime(to, end), Shown));
    }
}
