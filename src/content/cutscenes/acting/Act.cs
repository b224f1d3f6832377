using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// What one person does in a staged scene: the way he goes, where he faces, and the gestures laid over his steps.
/// Places are metres on the stage, headings degrees; 180 faces the main stand.
/// </summary>
internal sealed class Act
{
    private const float Tick = 1 / 30f, FadeSeconds = 0.3f, WalksFrom = 0.5f;

    private readonly Track x, z;
    private readonly List<(float From, float To, float Degrees)> facings = [];
    private readonly List<(float From, float To, Gesture Gesture)> gestures = [];
    private readonly Pose gestured = new();
    private readonly float breath = Chance.Range(0f, 6);
    private (float Heading, float Phase, float Pace)[] steps = [];

    /// <summary>Nobody claps or jumps exactly as quickly as the man beside him.</summary>
    private float tempo = Chance.Range(0.88f, 1.12f);

    /// <param name="way">Where he is at which second. A first one before 0 has him running when the scene opens.</param>
    public Act(params (float Time, float X, float Z)[] way) =>
        (x, z) = (new Track([.. way.Select(static at => (at.Time, at.X))]),
            new Track([.. way.Select(static at => (at.Time, at.Z))]));

    /// <param name="seconds">Since the gesture began.</param>
    public delegate void Gesture(Pose pose, float seconds);

    public static Act Standing(float x, float z, float degrees = 180) => new Act((0, x, z)).Facing(-1, degrees);

    /// <summary>Whenever no facing is given, he faces the way he goes.</summary>
    public Act Facing(float from, float degrees, float to = float.MaxValue)
    {
        facings.Add((from, to, degrees));
        return this;
    }

    public Act Doing(Gesture gesture, float from = -1, float to = float.MaxValue)
    {
        gestures.Add((from, to, gesture));
        return this;
    }

    /// <summary>For two whose hands must meet.</summary>
    public Act InStep()
    {
        tempo = 1;
        return this;
    }

    public FigureTrack ToTrack(string name, float length) => new(name, length, (pose, seconds) => Bend(pose, seconds, length));

    /// <param name="length">Of the whole act.</param>
    public void Bend(Pose pose, float seconds, float length)
    {
        if (steps.Length == 0)
            PlanSteps(length);
        Bend(pose, seconds);
    }

    private Vector3 PlaceAt(float seconds) => new(x.At(seconds), 0, z.At(seconds));

    private void PlanSteps(float length)
    {
        steps = new (float, float, float)[(int)(length / Tick) + 2];
        (float heading, float turning, float phase) = (180, 0, breath);
        for (int i = 0; i < steps.Length; i++)
        {
            float seconds = i * Tick;
            Vector3 velocity = (PlaceAt(seconds + Tick) - PlaceAt(seconds - Tick)) / (2 * Tick);
            float wanted = velocity.Length() > WalksFrom ? float.RadiansToDegrees(MathF.Atan2(velocity.X, velocity.Z)) : heading;
            foreach ((float from, float to, float degrees) in facings)
                wanted = from <= seconds && seconds < to ? degrees : wanted;
            heading = i == 0 ? wanted : Smoothing.DampAngle(heading, wanted, ref turning, 0.22f, Tick);
            // Who turns on the spot takes small steps.
            float pace = MathF.Max(velocity.Length(), MathF.Min(MathF.Abs(turning) / 250, 0.7f));
            steps[i] = (float.DegreesToRadians(heading), phase, pace);
            phase += Tick / Strides.PeriodAt(pace);
        }
    }

    private void Bend(Pose pose, float seconds)
    {
        int index = Math.Min((int)(seconds / Tick), steps.Length - 2);
        float share = seconds / Tick - index;
        var (before, after) = (steps[index], steps[index + 1]);
        Strides.Bend(pose, float.Lerp(before.Pace, after.Pace, share), float.Lerp(before.Phase, after.Phase, share),
            seconds + breath);
        foreach ((float from, float to, Gesture gesture) in gestures)
        {
            float weight = Math.Clamp(MathF.Min(seconds - from, to - seconds) / FadeSeconds, 0, 1);
            if (weight == 0)
                continue;
            gestured.CopyFrom(pose);
            gesture(gestured, (seconds - from) * tempo);
            pose.BlendTowards(gestured, weight * weight * (3 - 2 * weight), BodyMask.All);
        }
        KeepOutOfGrass(pose);
        (pose.Travel, pose.TravelHeading) = (PlaceAt(seconds), float.Lerp(before.Heading, after.Heading, share));
    }

    /// <summary>Half way between running and kneeling a leg would reach into the ground.</summary>
    private static void KeepOutOfGrass(Pose pose)
    {
        float Clearance(Bone bone, float thickness) => pose.PlaceOf(bone).Position.Y - thickness;
        float toes = MathF.Min(Clearance(Bone.LeftToes, Footing.Ground), Clearance(Bone.RightToes, Footing.Ground));
        float knees = MathF.Min(Clearance(Bone.LeftLowerLeg, 0.055f), Clearance(Bone.RightLowerLeg, 0.055f));
        pose.Hips.Y -= MathF.Min(MathF.Min(toes, knees), 0);
    }
}
