namespace ME;

/// <summary>Lines for incidents that have every bit of the flags, and no other bit of the mask.</summary>
public sealed record cNewComm(int flags, int mask, string[] keys);
