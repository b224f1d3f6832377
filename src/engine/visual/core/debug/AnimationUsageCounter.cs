/*
 * Counts how often each clip name is reported, and rebuilds a readable list of the counts in every
 * update.
 */
namespace VisualEngine;

public sealed class AnimationUsageCounter : Component
{
    internal static AnimationUsageCounter? instance;

    public readonly Dictionary<string, int> animUseCount = [];
    public List<string> animsDisplay = [];

    public static AnimationUsageCounter Instance => DebugObject.Keep(ref instance, "Animation useage counter");

    /// <summary>
    /// An unknown name counts as 0, so its first use gives 1.
    /// </summary>
    public void AddAnimUsage(string clipName) => animUseCount[clipName] = animUseCount.GetValueOrDefault(clipName) + 1;

    protected override void OnUpdate() => animsDisplay = [.. animUseCount.Select(use => $"{use.Key}:{use.Value}")];
}
