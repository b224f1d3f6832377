namespace ME;

public partial class cMatch
{
    /// Writes what a shown state held into the match's event log.
    public void ProcessStatChanges(cState state)
    {
    }
}
