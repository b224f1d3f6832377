namespace Platform;

/// <summary>The player reads of coins and gems.</summary>
public enum Currency { Cash, Credits }
