namespace Zavo;

/// <summary>A formation was pressed, and is not confirmed yet.</summary>
public sealed class ChangedFormationEvent(int newFormationID) : EventBase
{
    public readonly int newFormationID = newFormationID;
}
