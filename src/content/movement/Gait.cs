using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// Walking and running, from the few numbers in which they differ. A step begins when the left foot comes down; the foot
/// on the ground goes back exactly as fast as the body goes forward.
/// </summary>
public sealed record Gait
{
    public required float Speed { get; init; }
    public required float Period { get; init; }

    /// <summary>The share of the period for which a foot is on the ground: above a half is walking.</summary>
    public required float Stance { get; init; }

    public float HipDrop { get; init; } = 0.035f;
    public float Bob { get; init; } = 0.02f;
    public float Lift { get; init; } = 0.1f;
    public float StrikeDegrees { get; init; } = -16;
    public float PushOffDegrees { get; init; } = 48;
    public float KickUpDegrees { get; init; } = 55;
    public float LeanDegrees { get; init; } = 3;
    public float ArmSwingDegrees { get; init; } = 22;
    public float ElbowDegrees { get; init; } = 22;
    public float PelvisDegrees { get; init; } = 7;

    /// <summary>How far before the hips the middle of the ground contact lies.</summary>
    public float Ahead { get; init; } = 0.06f;

    public float FootApart { get; init; } = 0.075f;

    private bool IsRun => Stance < 0.5f;

    public Clip ToClip(string name) => Clip.Make(name, Period, isLooping: true, Bend);

    public void Bend(Pose pose, float phase)
    {
        float wave = MathF.Cos(phase * MathF.Tau), beat = -MathF.Cos((phase - (IsRun ? Stance / 2 : 0)) * 2 * MathF.Tau);
        pose.Travel = new Vector3(0, 0, Speed * Period * phase);
        pose.Hips += new Vector3(-MathF.Sin(phase * MathF.Tau) * (IsRun ? 0.008f : 0.018f), beat * Bob - HipDrop, 0);
        pose[Bone.Hips] = Euler(LeanDegrees * 0.4f, PelvisDegrees * wave, MathF.Sin(phase * MathF.Tau) * 2.5f);
        pose[Bone.Spine] = Euler(LeanDegrees * 0.35f, -PelvisDegrees * 0.9f * wave, -MathF.Sin(phase * MathF.Tau) * 2);
        pose[Bone.Chest] = Euler(LeanDegrees * 0.35f, -PelvisDegrees * 1.1f * wave, 0);
        pose[Bone.Neck] = Euler(-LeanDegrees * 0.5f, PelvisDegrees * 0.6f * wave, 0);
        pose[Bone.Head] = Euler(-LeanDegrees * 0.4f, PelvisDegrees * 0.4f * wave, 0);
        MoveArm(pose, -1, -wave);
        MoveArm(pose, 1, wave);
        MoveFoot(pose, -1, phase);
        MoveFoot(pose, 1, phase + 0.5f);
    }

    /// <summary>An arm is in front while the other side's foot is.</summary>
    private void MoveArm(Pose pose, int side, float forward)
    {
        (Bone upper, Bone lower, Bone hand) = side < 0
            ? (Bone.LeftUpperArm, Bone.LeftLowerArm, Bone.LeftHand) : (Bone.RightUpperArm, Bone.RightLowerArm, Bone.RightHand);
        // Who runs drives the elbows back; in front the hands come no higher than the chest.
        float swing = forward * ArmSwingDegrees - (IsRun ? 16 : 0);
        pose[upper] = Euler(-swing, side * -forward * (IsRun ? 12 : 3), side * (IsRun ? 13 : 7));
        pose[lower] = Euler(-ElbowDegrees - forward * ArmSwingDegrees * (IsRun ? 0.35f : 0.5f), side * -(IsRun ? 22 : 8), 0);
        pose[hand] = Euler(-6, 0, side * -6);
    }

    private void MoveFoot(Pose pose, int side, float phase)
    {
        phase -= MathF.Floor(phase);
        float contact = Speed * Period * Stance, front = contact / 2 + Ahead + 0.1f, back = front - contact;
        float x = side * FootApart;
        if (phase < Stance)
        {
            float u = phase / Stance;
            float pitch = u < 0.2f ? StrikeDegrees * (1 - u / 0.2f) : PushOffDegrees * Loft.Rise(IsRun ? 0.45f : 0.55f, 1.05f, u);
            Footing.Place(pose, side, new Vector3(x, Footing.Ground, front - contact * u), pitch, side * 5);
            return;
        }
        float s = (phase - Stance) / (1 - Stance), s2 = s * s, s3 = s2 * s;
        // Leaves and meets the ground with part of the ground's own speed.
        float drag = -Speed * Period * (1 - Stance) * 0.45f;
        float z = (2 * s3 - 3 * s2 + 1) * back + (s3 - 2 * s2 + s) * drag + (3 * s2 - 2 * s3) * front + (s3 - s2) * drag;
        float height = Footing.Ground + Lift * MathF.Sin(MathF.PI * MathF.Pow(s, 0.8f)) * (1 - 0.35f * s);
        float turn = s < 0.3f ? PushOffDegrees + (KickUpDegrees - PushOffDegrees) * Loft.Rise(0, 0.3f, s)
            : KickUpDegrees + (StrikeDegrees - KickUpDegrees) * Loft.Rise(0.3f, 0.95f, s);
        Footing.Place(pose, side, new Vector3(x, height, z), turn, side * 5);
    }

    private static Quaternion Euler(float x, float y, float z) => Rotations.FromEulerDegrees(new Vector3(x, y, z));
}
