namespace ME;

public partial class cRot
{
    public static readonly RotSectionComparer s_TimeComparer = new();

    public void SetCapacity(int capacity) => sections.EnsureCapacity(capacity);

    /// <summary>Reports where another rotation differs.</summary>
    public void equals(cRot other)
    {
        cMatch.compare(m_Stop, other.m_Stop);
        cMatch.compare(sections.Count, other.sections.Count);
        for (int i = 0; i < Math.Min(sections.Count, other.sections.Count); i++)
            cMatch.compare(sections[i], other.sections[i]);
    }

    /// <summary>Orders the sections of a rotation by their start.</summary>
    public class RotSectionComparer : IComparer<cRotSection>
    {
        public int Compare(cRotSection x, cRotSection y) => x.StartTime.CompareTo(y.StartTime);
    }
}
