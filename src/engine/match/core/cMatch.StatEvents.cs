namespace ME;

public partial class cMatch
{
    /// <summary>Writes what a shown state held into the match's event log.</summary>
    public void ProcessStatChanges(cState state)
    {
    }
}
