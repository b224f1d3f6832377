using System.Numerics;

namespace Platform;

/// <summary>A movement of the whole body over time, kept as poses at a steady rate. Compared by identity.</summary>
public sealed class Clip
{
    private const int FramesPerSecond = 60;

    private readonly Quaternion[] turns;
    private readonly Vector3[] hips;
    private readonly (Vector3 Position, float Heading)[] travel;
    private readonly int lastFrame;

    private Clip(string name, float length, bool isLooping)
    {
        (Name, Length, IsLooping) = (name, length, isLooping);
        lastFrame = Math.Max(1, (int)MathF.Round(length * FramesPerSecond));
        turns = new Quaternion[(lastFrame + 1) * Pose.BoneCount];
        hips = new Vector3[lastFrame + 1];
        travel = new (Vector3, float)[lastFrame + 1];
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    public bool IsLooping { get; }

    /// <summary>Metres per second forwards, on average, at which the feet hold the ground.</summary>
    public float GroundSpeed => travel[lastFrame].Position.Z / Length;

    /// <summary>Makes a clip from a function that bends a resting body for each share of the length, 0 to 1.</summary>
    public static Clip Make(string name, float length, bool isLooping, Action<Pose, float> bend)
    {
        var clip = new Clip(name, length, isLooping);
        var pose = new Pose();
        for (int frame = 0; frame <= clip.lastFrame; frame++)
        {
            pose.Reset();
            bend(pose, (float)frame / clip.lastFrame);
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
            (Vector3 position, float heading) = TravelAt(share * Length);
            (pose.Travel, pose.TravelHeading) = (position * new Vector3(-1, 1, 1), -heading);
        });
    }

    /// <summary>
    /// Where the figure has come since the start, for feet that hold the ground: place and heading in radians. A loop goes on.
    /// </summary>
    public (Vector3 Position, float Heading) TravelAt(float seconds)
    {
        float rounds = IsLooping ? MathF.Floor(seconds / Length) : 0;
        float at = Math.Clamp(seconds / Length - rounds, 0, 1) * lastFrame;
        int frame = Math.Min((int)at, lastFrame - 1);
        ((Vector3 a, float turnA), (Vector3 b, float turnB)) = (travel[frame], travel[frame + 1]);
        return (Vector3.Lerp(a, b, at - frame) + travel[lastFrame].Position * rounds, turnA + (turnB - turnA) * (at - frame));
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
        travel[frame] = (pose.Travel, pose.TravelHeading);
    }

    private static int OtherSide(int bone) => bone switch
    {
        0 or 7 or 8 or 9 or 10 => bone,
        _ => bone % 2 == 1 ? bone + 1 : bone - 1,
    };

    public override string ToString() => Name;
}
