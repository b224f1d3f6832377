using System.Numerics;
using Platform;
using static Content.Shaping;

namespace Content;

/// <summary>
/// For the time in which a body leaves its run to jump, dive or lie: hips, trunk and legs moment by moment, in the figure's own
/// space. The places are led through, never the joints' angles.
/// </summary>
public sealed class BodyKeys(Motion motion)
{
    private readonly List<(float Time, Vector3 Hips, Vector3 Pelvis, Vector3 Trunk)> keys = [];
    private readonly List<(float Time, float Speed)> climbs = [];

    public Motion Motion => motion;

    /// <summary>The hips' place above the ground, their pitch, heading and roll, and the chest's against them.</summary>
    public BodyKeys At(float time, (float X, float Y, float Z) hips, (float X, float Y, float Z) pelvis,
        (float X, float Y, float Z) trunk)
    {
        keys.Add((time, Vector(hips), Vector(pelvis), Vector(trunk)));
        return this;
    }

    /// <summary>The ankles at the last moment, seen from the hips as they are turned.</summary>
    public BodyKeys Legs((float X, float Y, float Z) left, (float X, float Y, float Z) right, float toesDown = 30)
    {
        (float time, Vector3 hips, Vector3 pelvis, _) = keys[^1];
        motion.Left.Pass(time, hips + Vector3.Transform(Vector(left), Euler(pelvis)), toesDown, 8);
        motion.Right.Pass(time, hips + Vector3.Transform(Vector(right), Euler(pelvis)), toesDown, 8);
        return this;
    }

    /// <summary>How fast the hips rise at the last moment; in flight they then follow a parabola.</summary>
    public BodyKeys Climbing(float metresPerSecond)
    {
        climbs.Add((keys[^1].Time, metresPerSecond));
        return this;
    }

    /// <summary>A dip, a push from both feet and a flight with its top at a time. Gives the time of the landing.</summary>
    /// <param name="bow">Degrees by which the trunk bends forwards, over time.</param>
    public float Jump(float top, float rise, Track? bow = null, float twist = 0, float roll = 0)
    {
        const float Tall = 0.955f;
        float flight = MathF.Sqrt(2 * rise / Gravity), off = top - flight, down = top + flight, dip = 0.06f + rise * 0.3f;
        Key(off - 0.11f, Tall - dip, 0, dip * 100);
        Key(off, Tall - 0.01f, 0.3f, 4).Climbing(Gravity * flight);
        Key(top - flight / 2, Tall + rise * 0.75f, 0.6f, 0).Climbing(Gravity * flight / 2);
        Legs((-0.11f, -0.85f, -0.14f), (0.12f, -0.82f + rise * 0.2f, -0.2f));
        Key(top, Tall + rise, 1, 0).Legs((-0.13f, -0.84f + rise * 0.25f, -0.12f), (0.14f, -0.8f + rise * 0.55f, -0.2f));
        Key(top + flight / 2, Tall + rise * 0.75f, 0.9f, 0).Climbing(-Gravity * flight / 2);
        Legs((-0.13f, -0.85f, 0.04f), (0.14f, -0.82f + rise * 0.2f, -0.02f), toesDown: 20);
        Key(down, Tall - 0.01f, 0.5f, 4).Climbing(-Gravity * flight);
        Key(down + 0.1f, Tall - dip, 0.2f, dip * 90);

        motion.Left.Step(off - 0.2f, off);
        motion.RunIn(1, off - 0.02f);
        motion.Left.Step(down, down + 0.24f);
        motion.RunOn(1, down + 0.03f);
        return down;

        BodyKeys Key(float time, float height, float turned, float crouch)
        {
            float bent = bow?.At(time) ?? 0;
            return At(time, (0, height, -bent * 0.003f), (crouch + bent * 0.35f, twist * turned * 0.3f, roll * turned * 0.6f),
                (crouch * 0.4f + bent * 0.65f, twist * turned * 0.7f, roll * turned * 0.4f));
        }
    }

    /// <summary>Hands the moments to the movement: it leaves the run at the one time and has it back at the other.</summary>
    public Motion Between(float from, float to)
    {
        (from, to) = (MathF.Min(from, keys[0].Time - 0.05f), MathF.Max(to, keys[^1].Time + 0.05f));
        motion.Stride = new Track((from, 1), (keys[0].Time, 0), (keys[^1].Time + 0.001f, 0), (to, 1));
        motion.Hips = Through(key => key.Hips - Pose.StandingHips);
        motion.Pelvis = Through(static key => key.Pelvis);
        motion.Trunk = Through(static key => key.Trunk);
        foreach ((float time, float speed) in climbs)
            motion.Hips.Sloping(time, new Vector3(0, speed, 0));
        return motion;

        VectorTrack Through(Func<(float Time, Vector3 Hips, Vector3 Pelvis, Vector3 Trunk), Vector3> value) =>
            new([new Moment(from, default), .. keys.Select(key => new Moment(key.Time, value(key))), new Moment(to, default)]);
    }

    private static Vector3 Vector((float X, float Y, float Z) numbers) => new(numbers.X, numbers.Y, numbers.Z);
}
