namespace VisualEngine;

/// <summary>Lists of sections in order of start time.</summary>
internal static class Sections
{
    public static int IndexAt<T>(this List<T> sections, float time) where T : SearchableStartTime =>
        SearchHelpers.BinarySearch.FindBeforeOrAtTime(sections, sections.Count, time);

    public static void DropLastStartingAt<T>(this List<T> sections, float time) where T : SearchableStartTime
    {
        if (sections.Count > 0 && sections[^1].StartTime == time)
            sections.RemoveAt(sections.Count - 1);
    }

    /// <summary>Replaces a last section that starts with it; goes before any other that does.</summary>
    public static void Put<T>(this List<T> sections, T section, IComparer<T> order) where T : SearchableStartTime
    {
        sections.DropLastStartingAt(section.StartTime);
        if (sections.Count == 0 || sections[^1].StartTime < section.StartTime)
        {
            sections.Add(section);
            return;
        }
        int index = sections.BinarySearch(section, order);
        sections.Insert(index >= 0 ? index : ~index, section);
    }
}
