namespace Zavo;

/// <summary>One match that the fleet wants played. The matchmaker tells who comes, as JSON.</summary>
public sealed record GameSession(string IpAddress, string GameSessionData, string MatchmakerData);
