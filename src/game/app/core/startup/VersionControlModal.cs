namespace Zavo;

/// <summary>Stands in the splash and is shown when this version can't play any more.</summary>
public sealed class VersionControlModal : Component;
