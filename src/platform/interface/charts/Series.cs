using System.Numerics;

namespace Platform;

/// <summary>One named row of values in a chart.</summary>
public sealed class Series(string name, Colour colour)
{
    internal readonly List<Vector2> Points = [];

    public string Name { get; } = name;
    public Colour Colour { get; } = colour;
    public bool IsShown { get; internal set; } = true;
}
