namespace ME;

/// <summary>Constant angular acceleration from a start time on, in radians and seconds.</summary>
public struct cRotSection : SearchableStartTime
{
    /// <summary>Holds sections to use again.</summary>
    [OutlivesMatch] public static readonly cRotSectionCache cache = new();

    public float StartTime { get; set; }
    public float ang;
    public float vel;
    public float acc;
    public sectionModes mode;

    public cRotSection(float t, float ang, float vel, float acc)
    {
        StartTime = t;
        this.ang = ang;
        this.vel = vel;
        this.acc = acc;
    }

    public readonly float EvaluateAngle(float time)
    {
        float dt = time - StartTime;
        return cRot.clamp(ang + vel * dt + dt * (acc * 0.5f * dt));
    }

    public readonly float EvaluateAngularVelocity(float time) => vel + (time - StartTime) * acc;

    public override readonly string ToString() => $"T: {StartTime}, Ang: {ang}, Vel: {vel}, Acc: {acc}, Mode: {mode}";
}
