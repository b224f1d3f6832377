namespace Platform;

/// <summary>What a driving script did not find or did not see.</summary>
public sealed class DriverException(string message) : Exception(message);
