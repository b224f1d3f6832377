namespace VisualEngine;

/// <summary>Says once, and not with every event, that a step was left out for want of something that it needs.</summary>
internal static class MissingPartners
{
    [ME.OutlivesMatch]
    private static readonly HashSet<string> reported = [];

    public static void Report(string text)
    {
        if (reported.Add(text))
            Debug.LogWarning($"[VisualEngine] {text}");
    }
}
