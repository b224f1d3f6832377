namespace ME;

/// <summary>A constant-acceleration piece of a run, from its start time on.</summary>
public struct cRunEntry : SearchableStartTime
{
    public float StartTime { get; set; }
    public v3d Pos;
    public v3d Vel;
    public v3d Acc;

    public cRunEntry(float t, v3d pos, v3d vel, v3d acc)
    {
        StartTime = t;
        Pos = pos;
        Vel = vel;
        Acc = acc;
    }

    public override readonly string ToString() => $"t:{StartTime:F3} | p:{Pos} v:{Vel} a:{Acc}";
}
