namespace Server;

/// <summary>The last result and the answer it got, for when it is sent again.</summary>
public sealed record BookedMatch(string Fingerprint, string Reply);
