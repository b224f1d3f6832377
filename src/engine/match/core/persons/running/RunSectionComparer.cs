namespace ME;

/// <summary>Orders the sections of a run by their start.</summary>
public class RunSectionComparer : IComparer<cRunSection>
{
    public int Compare(cRunSection x, cRunSection y) => x.StartTime.CompareTo(y.StartTime);
}
