namespace Zavo;

/// <summary>Writes version and user on its children.</summary>
public sealed class VersionControlInfo : Component;
