/*
 * Compares this run with another: first stop times and section counts, then the sections both
 * have, pair by pair.
 */
namespace ME;

public partial class cRun
{
    /// <summary>Reports where another run differs.</summary>
    public void equals(cRun run)
    {
        cMatch.compare(stop, run.stop);
        cMatch.compare(numSections, run.numSections);
        for (int i = 0; i < Math.Min(numSections, run.numSections); i++)
            sections[i].equals(run.sections[i]);
    }
}
