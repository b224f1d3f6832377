using System.Numerics;

namespace Platform;

/// <summary>A movement of the whole body over time, kept as poses at a steady rate. Compared by identity.</summary>
public sealed class Clip
{
    public const int FramesPerSecond = 60;

    private static readonly Vector3 mirror = new(-1, 1, 1);

    private readonly Quaternion[] turns;
    private readonly Vector3[] hips;
    private readonly (Vector3 Position, float Heading)[] travel;
    private readonly bool isMirrored;

    private Clip(string name, float length, bool isLooping)
    {
        (Name, Length, IsLooping) = (name, length, isLooping);
        LastFrame = Math.Max(1, (int)MathF.Round(length * FramesPerSecond));
        turns = new Quaternion[(LastFrame + 1) * Pose.BoneCount];
        hips = new Vector3[LastFrame + 1];
        travel = new (Vector3, float)[LastFrame + 1];
    }

    private Clip(string name, Clip original)
    {
        (Name, Length, IsLooping, LastFrame) = (name, original.Length, original.IsLooping, original.LastFrame);
        (turns, hips, travel, isMirrored) = (original.turns, original.hips, original.travel, !original.isMirrored);
        CoverSeconds = original.CoverSeconds;
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    public bool IsLooping { get; }

    /// <summary>The frame at the clip's end; the first is 0.</summary>
    public int LastFrame { get; }

    /// <summary>On a layer, the clip comes over what lies below it in this time, and leaves it so.</summary>
    public float CoverSeconds { get; private init; }

    /// <summary>Metres per second forwards, on average, at which the feet hold the ground.</summary>
    public float GroundSpeed => travel[LastFrame].Position.Z / Length;

    /// <summary>Makes a clip from a function that bends a resting body for each share of the length, 0 to 1.</summary>
    public static Clip Make(string name, float length, bool isLooping, Action<Pose, float> bend, float coverSeconds = 0)
    {
        var clip = new Clip(name, length, isLooping) { CoverSeconds = coverSeconds };
        var pose = new Pose();
        for (int frame = 0; frame <= clip.LastFrame; frame++)
        {
            pose.Reset();
            bend(pose, (float)frame / clip.LastFrame);
            clip.Keep(frame, pose);
        }
        return clip;
    }

    /// <summary>The same movement with left and right exchanged: a clip of its own over the same frames.</summary>
    public Clip Mirrored(string name) => new(name, this);

    public float TimeOf(int frame) => frame == LastFrame ? Length : Length * frame / LastFrame;

    public float CoverAt(float seconds)
    {
        if (CoverSeconds <= 0)
            return 1;
        float share = Math.Clamp(MathF.Min(seconds, Length - seconds) / CoverSeconds, 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>
    /// Where the figure has come since the start, for feet that hold the ground: place and heading in radians. A loop goes on.
    /// </summary>
    public (Vector3 Position, float Heading) TravelAt(float seconds)
    {
        float rounds = IsLooping ? MathF.Floor(seconds / Length) : 0;
        float at = Math.Clamp(seconds / Length - rounds, 0, 1) * LastFrame;
        int frame = Math.Min((int)at, LastFrame - 1);
        ((Vector3 a, float turnA), (Vector3 b, float turnB)) = (travel[frame], travel[frame + 1]);
        Vector3 position = Vector3.Lerp(a, b, at - frame) + travel[LastFrame].Position * rounds;
        float heading = turnA + (turnB - turnA) * (at - frame);
        return isMirrored ? (position * mirror, -heading) : (position, heading);
    }

    public void Sample(float seconds, Pose pose)
    {
        float at = seconds / Length;
        at = (IsLooping ? at - MathF.Floor(at) : Math.Clamp(at, 0, 1)) * LastFrame;
        int frame = Math.Min((int)at, LastFrame - 1);
        float share = at - frame;
        int first = frame * Pose.BoneCount, second = first + Pose.BoneCount;
        for (int bone = 0; bone < Pose.BoneCount; bone++)
        {
            Quaternion turn = Quaternion.Lerp(turns[first + bone], turns[second + bone], share);
            if (isMirrored)
                pose[((Bone)bone).OtherSide()] = new Quaternion(turn.X, -turn.Y, -turn.Z, turn.W);
            else
                pose.Turns[bone] = turn;
        }
        pose.Hips = Vector3.Lerp(hips[frame], hips[frame + 1], share) * (isMirrored ? mirror : Vector3.One);
    }

    public override string ToString() => Name;

    private void Keep(int frame, Pose pose)
    {
        pose.Turns.CopyTo(turns, frame * Pose.BoneCount);
        hips[frame] = pose.Hips;
        travel[frame] = (pose.Travel, pose.TravelHeading);
    }
}
