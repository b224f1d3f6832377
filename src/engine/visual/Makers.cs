using Assets.Character;
using Platform;

namespace VisualEngine;

/// <summary>What the engine shows but cannot model itself. The content registers a maker under each of these names.</summary>
public static class Makers
{
    public const string Figure = "Makers/Figure", Stadium = "Makers/Stadium", Clips = "Makers/Clips";

    /// <param name="isNear">With all detail, for a camera that comes close.</param>
    public delegate SceneObject MakeFigure(PersonLook person, KitLook kit, bool isNear);

    public delegate SceneObject MakeStadium(int spectators, Colour[] home, Colour[] away);

    public delegate IReadOnlyList<Clip> MakeClips();
}
