using System.Numerics;

namespace Platform;

/// <summary>A movement of the whole body over time, kept as poses at a steady rate. Compared by identity.</summary>
public sealed class Clip
{
    private const int FramesPerSecond = 30;

    private readonly Quaternion[] turns;
    private readonly Vector3[] hips;
    private readonly int lastFrame;

    private Clip(string name, float length, bool isLooping)
    {
        (Name, Length, IsLooping) = (name, length, isLooping);
        lastFrame = Math.Max(1, (int)MathF.Round(length * FramesPerSecond));
        turns = new Quaternion[(lastFrame + 1) * Pose.BoneCount];
        hips = new Vector3[lastFrame + 1];
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    public bool IsLooping { get; }

    /// <summary>Metres per second at which the feet hold the ground.</summary>
    public float GroundSpeed { get; init; }

    /// <summary>Makes a clip from a function that bends a resting body for each share of the length, 0 to 1.</summary>
    public static Clip Make(string name, float length, bool isLooping, Action<Pose, float> bend, float groundSpeed = 0)
    {
        var clip = new Clip(name, length, isLooping) { GroundSpeed = groundSpeed };
        var pose = new Pose();
        for (int frame = 0; frame <= clip.lastFrame; frame++)
        {
            pose.Reset();
            bend(pose, isLooping && frame == clip.lastFrame ? 0 : (float)frame / clip.lastFrame);
            clip.Keep(frame, pose);
        }
        return clip;
    }

    /// <summary>The same movement with left and right exchanged, as a clip of its own.</summary>
    public Clip Mirrored(string name)
    {
        return Make(name, Length, IsLooping, (pose, share) =>
        {
            var original = new Pose();
            Sample(share * Length, original);
            pose.Hips = original.Hips * new Vector3(-1, 1, 1);
            for (int bone = 0; bone < Pose.BoneCount; bone++)
            {
                Quaternion q = original.Turns[OtherSide(bone)];
                pose.Turns[bone] = new Quaternion(q.X, -q.Y, -q.Z, q.W);
            }
        }, GroundSpeed);
    }

    public void Sample(float seconds, Pose pose)
    {
        float at = seconds / Length;
        at = (IsLooping ? at - MathF.Floor(at) : Math.Clamp(at, 0, 1)) * lastFrame;
        int frame = Math.Min((int)at, lastFrame - 1);
        float share = at - frame;
        int first = frame * Pose.BoneCount, second = first + Pose.BoneCount;
        for (int bone = 0; bone < Pose.BoneCount; bone++)
            pose.Turns[bone] = Quaternion.Lerp(turns[first + bone], turns[second + bone], share);
        pose.Hips = Vector3.Lerp(hips[frame], hips[frame + 1], share);
    }

    private void Keep(int frame, Pose pose)
    {
        pose.Turns.CopyTo(turns, frame * Pose.BoneCount);
        hips[frame] = pose.Hips;
    }

    private static int OtherSide(int bone) => bone switch
    {
        0 or 7 or 8 or 9 or 10 => bone,
        _ => bone % 2 == 1 ? bone + 1 : bone - 1,
    };

    public override string ToString() => Name;
}
