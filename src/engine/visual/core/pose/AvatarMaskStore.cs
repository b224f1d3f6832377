/*
 * Offers a body mask through a scene component, searched for again only when the cached one no
 * longer exists.
 */
namespace VisualEngine;

public sealed class AvatarMaskStore : Component
{
    [ME.OutlivesMatch]
    private static AvatarMaskStore? instance;

    public BodyMask UpperBodyMask = BodyMask.UpperBody;

    public static AvatarMaskStore? Instance => instance.Exists() ? instance : instance = Scenes.FindFirst<AvatarMaskStore>();
}
