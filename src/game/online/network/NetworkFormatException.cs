namespace VelderSpace;

/// <summary>Bytes from the other side that can't be what they should be. Whoever sent them loses the connection.</summary>
public sealed class NetworkFormatException(string message) : Exception(message);
