namespace ME;

/// <summary>A part of a goal's mouth that a swipe can end on: an upright rectangle around its object.</summary>
public sealed class SwipeKickShootZone(SwipeKickShoot.eShotTarget target, float width, float height) : Component
{
    public SwipeKickShoot.eShotTarget ColliderTarget => target;

    public Vector3? Meet(Vector3 origin, Vector3 direction)
    {
        Vector3 centre = Object.Position;
        float along = (centre.X - origin.X) / direction.X;
        Vector3 point = origin + direction * along;
        return IsActiveAndEnabled && along > 0 && point.Y >= 0
            && MathF.Abs(point.Z - centre.Z) <= width / 2 && MathF.Abs(point.Y - centre.Y) <= height / 2 ? point : null;
    }
}
