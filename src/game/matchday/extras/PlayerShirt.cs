namespace Zavo;

/// <summary>Marks an object as a shirt.</summary>
public sealed class PlayerShirt : Component;
