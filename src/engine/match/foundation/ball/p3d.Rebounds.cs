namespace ME;

public partial class p3d
{
    private const float BallSize = 0.1f;

    // Right after a rebound the ball still touches the surface it left.
    private const float BallSizeAfterRebound = 0.05f;

    /// <summary>
    /// Looks for the first surface that the ball meets, in straight steps along its curve. On a hit the duration ends at
    /// the contact.
    /// </summary>
    private void FindRebound(v3d pos, v3d vel, v3d force, float step, float searchEnd, ref v3d? lastSurface,
        cHitRes hit, ref float duration)
    {
        if (StaysClear(pos, vel, force, MathF.Max(step, searchEnd)))
        {
            lastSurface = null;
            return;
        }

        float from = 0;
        float to = step;
        do
        {
            v3d first = PlannedPosition(pos, vel, force, from);
            v3d last = PlannedPosition(pos, vel, force, to);
            Vector3 start = first.ToScreen(true);
            Vector3 way = last.ToScreen(true) - start;
            float length = way.Length();
            Vector3 direction = length > 0.00001f ? way / length : Vector3.Zero;
            float size = lastSurface == null ? BallSize : BallSizeAfterRebound;

            bool isClear = BallColliders.IsClear(first, 0) && BallColliders.IsClear(last, 0);
            if (!isClear
                && BallColliders.Cast(start, direction, length, size, lastSurface?.ToScreen(true), out BallContact contact))
            {
                hit.hasHit = true;
                hit.minHitPos = new v3d(contact.Centre);
                hit.minNorm = v3d.normalize(new v3d(contact.Normal));
                hit.restitution = contact.Collider.Restitution;
                hit.dampening = contact.Collider.Dampening;
                lastSurface = hit.minNorm;
                duration = from + (to - from) * Vector3.Dot(contact.Centre - start, way) / way.LengthSquared();
                return;
            }
            from += step;
            to = MathF.Min(to + step, searchEnd);
            lastSurface = null;
        }
        while (from < searchEnd);
    }

    /// <summary>
    /// A side force bends the way by no more than its own reach, so two ends well inside the pitch clear it all.
    /// </summary>
    private bool StaysClear(v3d pos, v3d vel, v3d force, float time)
    {
        float reach = MathF.Min(time, mass / MathF.Min(friction, airFriction));
        float bend = MathF.Max(MathF.Abs(force.vx), MathF.Abs(force.vy)) * reach * reach / 8;
        return BallColliders.IsClear(pos, bend) && BallColliders.IsClear(PlannedPosition(pos, vel, force, time), bend);
    }
}
