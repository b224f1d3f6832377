/*
 * Names the part of the goal that a screen point meets, or None without one.
 */
namespace ME;

public static partial class SwipeKickShoot
{
    public static eShotTarget GetShotTarget(SwipeInputData data, Vector2 screenPoint, Camera? camera) =>
        SwipeKickUtil.GetZoneHit(screenPoint, camera)?.Zone.ColliderTarget ?? eShotTarget.None;
}
