using Assets.Character;

namespace VisualEngine;

/// <summary>What the engine shows but cannot model itself. The content registers a maker under each of these names.</summary>
public static class Makers
{
    public const string Kit = "Makers/Kit";

    /// <summary>The texture that a kit material wears. The parts of a character are resources of their own.</summary>
    public delegate Picture MakeKit(KitLook kit);
}
