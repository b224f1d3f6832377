namespace ME;

/// <summary>What developers may do to a running match.</summary>
public partial class cMatch
{
    private bool endsNow;

    /// <summary>Leaves the pitch from the shown moment on, whatever was played ahead of it.</summary>
    public void EndNow()
    {
        endsNow = true;
        RollBackStates(seController.time);
    }
}
