/*
 * Keeps debug lines in named categories that all callers share. AddLine makes a category on first
 * use, and OnUpdate draws the lines that may be drawn, then the focused one. SetTime gives the
 * moment with which time-based lines are compared.
 */
using ME;

namespace VisualEngine;

/// <summary>Lines that a developer wants drawn in every frame, by category.</summary>
[OutlivesMatch]
public static class DebugLineDrawrer
{
    public const float s_timeRangeFloor = -10;
    public const float s_timeRangeCiel = 10;

    public static readonly Dictionary<string, LineCategory> lines = [];
    public static Action? onAddLine;

    /// <summary>Is drawn even while it is hidden.</summary>
    public static DebugLine? focusedOn;

    private static float s_currentTime;

    public static float GetTime() => s_currentTime;

    public static void SetTime(float time) => s_currentTime = time;

    /// <summary>
    /// One end inside the window is enough. At time 50 the window runs from 40 to 60, both
    /// included, so a line from 30 to 45 passes.
    /// </summary>
    public static bool IsTimeInRange(float startTime, float endTime) => IsNear(startTime) || IsNear(endTime);

    public static void AddLine(string categoryName, DebugLine toAdd)
    {
        if (!lines.TryGetValue(categoryName, out LineCategory? category))
            category = lines[categoryName] = new LineCategory(categoryName);
        category.AddLine(toAdd);
        // Raised after the line is stored, so that a listener finds it there.
        onAddLine?.Invoke();
    }

    public static void RemoveCategory(string name) => lines.Remove(name);

    /// <summary>
    /// An unknown id is ignored.
    /// </summary>
    public static void HideLine(string id) => lines.GetValueOrDefault(id)?.SetLinesVisible(false);

    public static void OnUpdate()
    {
        foreach (LineCategory category in lines.Values)
            category.DrawLines();
        focusedOn?.DrawLine();
    }

    private static bool IsNear(float time) => s_currentTime + s_timeRangeFloor <= time && time <= s_currentTime + s_timeRangeCiel;
}
