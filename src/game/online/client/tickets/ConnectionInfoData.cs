namespace Zavo;

/// <summary>A match host, and what this player shows there.</summary>
public sealed record ConnectionInfoData(string ipAdress, string port, string playerSessionId);
