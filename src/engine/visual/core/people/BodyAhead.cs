namespace VisualEngine;

/// <summary>Where somebody's limbs are now and, as far as his clips tell, a moment later.</summary>
internal sealed class BodyAhead
{
    /// <summary>Of each moment: the middle of his trunk, then the ends that may reach out from it.</summary>
    public const int Spots = 8;

    /// <summary>
    /// Around each such end: of somebody on the ground, in whose way others stride, and of one who kicks or fends off.
    /// </summary>
    public const float LowRoom = 0.55f, UprightRoom = 0.3f;

    /// <summary>Whose neck is no higher kneels or lies, and his legs are in the way as much as his trunk.</summary>
    private const float LowNeck = 1.15f;

    /// <summary>Both ends of the trunk, then the others.</summary>
    private static readonly Bone[] ends =
    [
        Bone.Hips, Bone.Neck, Bone.Head, Bone.LeftLowerLeg, Bone.RightLowerLeg, Bone.LeftFoot, Bone.RightFoot,
        Bone.LeftHand, Bone.RightHand,
    ];

    private readonly Pose pose = new();
    private readonly Vector3[] joints = new Vector3[Pose.BoneCount];
    private readonly Quaternion[] turns = new Quaternion[Pose.BoneCount];

    /// <summary>Gives the spots from his place, seen from above, and the room around each end; none while he just runs.</summary>
    public float Find(AnimationPlayerNode node, float now, float time, Span<Vector3> spots)
    {
        PlayableGraphController graph = node.PlayableGraphController;
        AnimatorStateInfo playing = graph.StateAt(time);
        if (time > now && playing.Clip is { } clip)
        {
            clip.Sample(playing.Seconds, pose);
            pose.PlaceAll(joints, turns);
            Quaternion facing = node.GetRotation(time);
            foreach (Bone end in ends)
                joints[(int)end] = Vector3.Transform(joints[(int)end] * node.PlayerHeightScale, facing);
        }
        else if (time == now || graph.StateAt(now).Clip == null)
        {
            Vector3 place = node.PlayerTransform.Children[0].Position;
            foreach (Bone end in ends)
                joints[(int)end] = graph.LegacyAnimatorController.WorldPosition(end) - place;
        }
        else
        {
            // Back on his feet.
            spots.Clear();
            return 0;
        }
        spots[0] = ((joints[(int)Bone.Hips] + joints[(int)Bone.Neck]) * 0.5f) with { Y = 0 };
        for (int i = 1; i < Spots; i++)
            spots[i] = joints[(int)ends[i + 1]] with { Y = 0 };
        return joints[(int)Bone.Neck].Y < LowNeck ? LowRoom : playing.Clip != null ? UprightRoom : 0;
    }
}
