namespace Zavo;

/// <summary>Ends the whole flow, whatever steps are left in it.</summary>
public sealed class OnCompletedCheckpoint : EventBase;
