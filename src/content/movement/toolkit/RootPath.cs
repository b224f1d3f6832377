using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>The way of the point below the hips over the ground, from its velocities, and the way the figure faces.</summary>
public sealed class RootPath
{
    private const float StepSeconds = 1f / 120;

    private readonly VectorTrack velocity;
    private readonly Track heading;
    private readonly float firstTime;
    private readonly Vector3[] places;

    /// <summary>At <paramref name="originTime"/> the root is at the ground's origin.</summary>
    public RootPath(float originTime, Track heading, params Moment[] velocities)
    {
        (velocity, this.heading, firstTime) = (new VectorTrack(velocities), heading, velocities[0].Time);
        places = new Vector3[(int)((velocities[^1].Time - firstTime) / StepSeconds) + 2];
        for (int i = 1; i < places.Length; i++)
            places[i] = places[i - 1] + velocity.At(firstTime + (i - 0.5f) * StepSeconds) * StepSeconds;
        Vector3 origin = At(originTime);
        for (int i = 0; i < places.Length; i++)
            places[i] -= origin;
    }

    public static RootPath Still { get; } = Steady(Vector3.Zero);

    public static RootPath Steady(Vector3 velocity, float heading = 0) => new(0, new Track((0, heading)), (0, velocity));

    public Vector3 At(float time)
    {
        float at = (time - firstTime) / StepSeconds;
        int step = Math.Clamp((int)at, 0, places.Length - 1);
        return at < 0 || step == places.Length - 1
            ? places[step] + velocity.At(time) * ((at - step) * StepSeconds)
            : Vector3.Lerp(places[step], places[step + 1], at - step);
    }

    public float HeadingAt(float time) => heading.At(time);

    public Vector3 VelocityAt(float time) => velocity.At(time);

    /// <summary>Over a quarter of a second, which is about how a body answers it.</summary>
    public Vector3 AccelerationAt(float time) => (velocity.At(time + 0.15f) - velocity.At(time - 0.1f)) / 0.25f;

    public Gait GaitAt(float time) => new(Turned(velocity.At(time), -heading.At(time)));

    /// <summary>From the figure's own space at a time to the ground's.</summary>
    public Vector3 OnGround(float time, Vector3 seen) => At(time) + Turned(seen, heading.At(time));

    public Vector3 Seen(float time, Vector3 onGround) => Turned(onGround - At(time), -heading.At(time));
}
