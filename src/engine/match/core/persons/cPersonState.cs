namespace ME;

/// <summary>A person's timelines at the time of saving: the objects themselves, not copies.</summary>
public class cPersonState
{
    public cNewRun newRun = null!;
    public cRot rot = null!;
}
