using System.Numerics;
using Platform;

namespace Content;

/// <summary>A movement told by a few poses and the moments at which they are reached. It begins and ends at ease.</summary>
public sealed class KeyPoses
{
    private readonly List<(float Time, Pose Pose)> keys = [];

    public KeyPoses() => Add(0, static _ => { });

    public KeyPoses Add(float time, Action<Pose> bend)
    {
        var pose = new Pose();
        StandMovement.Bend(pose, 0);
        bend(pose);
        keys.Add((time, pose));
        return this;
    }

    /// <summary>Goes on from the last pose.</summary>
    public KeyPoses Hold(float time)
    {
        keys.Add((time, keys[^1].Pose));
        return this;
    }

    public Clip ToClip(string name, float length)
    {
        Add(length, static _ => { });
        return Clip.Make(name, length, isLooping: false, (pose, share) => Bend(pose, share * length));
    }

    public static Quaternion Turn(float x, float y = 0, float z = 0) => Rotations.FromEulerDegrees(new Vector3(x, y, z));

    private void Bend(Pose pose, float time)
    {
        int next = Math.Max(1, keys.FindIndex(key => key.Time >= time));
        ((float from, Pose a), (float to, Pose b)) = (keys[next - 1], keys[next]);
        float t = Math.Clamp((time - from) / (to - from), 0, 1);
        pose.CopyFrom(a);
        pose.BlendTowards(b, t * t * (3 - 2 * t), BodyMask.All);
    }
}
