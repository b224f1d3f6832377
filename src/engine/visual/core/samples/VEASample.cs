namespace VisualEngine;

/// <summary>A short passage of play, as a list of actions.</summary>
public sealed class VEASample
{
    public readonly List<VEA> VEAs = [];
}
