namespace ME;

/// <summary>A stretch of a flight in which the ball follows one formula.</summary>
public class cCurveSection
{
    /// <summary>Seconds since the kick.</summary>
    public float t;
    public v3d pos;
    public v3d vel;
    public v3d force;
    public bool grounded;
    public bool collision;
    public bool DrawTrajectory;

    public cCurveSection(float t, v3d pos, v3d vel, v3d force)
    {
        cDebugMatch.checkNaNReport(t, "cCurveSection time");
        this.t = t;
        this.pos = pos;
        this.vel = vel;
        this.force = force;
    }

    /// <summary>The rise above the section's start.</summary>
    public float maxHeight()
    {
        float pull = -2 * force.vz;
        return pull > 0 ? vel.vz * vel.vz / pull : 0;
    }
}
