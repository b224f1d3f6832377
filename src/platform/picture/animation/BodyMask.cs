/*
 * Holds one bit for each bone, at the bone's number, so that a pose can ask bone by bone whether a
 * blend applies.
 */
namespace Platform;

/// <summary>A set of bones that a layer moves.</summary>
public readonly record struct BodyMask(uint Bones)
{
    public static readonly BodyMask All = new(uint.MaxValue);

    public static readonly BodyMask UpperBody = Of(Bone.Spine, Bone.Chest, Bone.Neck, Bone.Head,
        Bone.LeftShoulder, Bone.RightShoulder,
        Bone.LeftUpperArm, Bone.RightUpperArm, Bone.LeftLowerArm, Bone.RightLowerArm, Bone.LeftHand, Bone.RightHand);

    public static readonly BodyMask Trunk = Of(Bone.Spine, Bone.Chest, Bone.Neck);

    public static BodyMask Of(params ReadOnlySpan<Bone> bones)
    {
        uint mask = 0;
        // Spine (7) and Chest (8) give 128 + 256 = 384; no bones give an empty mask.
        foreach (Bone bone in bones)
            mask |= 1u << (int)bone;
        return new BodyMask(mask);
    }

    public bool Has(int bone) => (Bones >> bone & 1) != 0;
}
