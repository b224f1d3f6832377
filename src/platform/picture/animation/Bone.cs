namespace Platform;

/// <summary>The bones of a figure, left before right. Clips, masks and meshes know them by number.</summary>
public enum Bone : byte
{
    Hips = 0,
    LeftUpperLeg = 1, RightUpperLeg = 2,
    LeftLowerLeg = 3, RightLowerLeg = 4,
    LeftFoot = 5, RightFoot = 6,
    Spine = 7, Chest = 8, Neck = 9, Head = 10,
    LeftShoulder = 11, RightShoulder = 12,
    LeftUpperArm = 13, RightUpperArm = 14,
    LeftLowerArm = 15, RightLowerArm = 16,
    LeftHand = 17, RightHand = 18,
    LeftToes = 19, RightToes = 20,
}

/// <summary>A set of bones that a layer moves.</summary>
public readonly record struct BodyMask(uint Bones)
{
    public static readonly BodyMask All = new(uint.MaxValue);

    public static readonly BodyMask UpperBody = Of(Bone.Spine, Bone.Chest, Bone.Neck, Bone.Head,
        Bone.LeftShoulder, Bone.RightShoulder,
        Bone.LeftUpperArm, Bone.RightUpperArm, Bone.LeftLowerArm, Bone.RightLowerArm, Bone.LeftHand, Bone.RightHand);

    public static readonly BodyMask Trunk = Of(Bone.Spine, Bone.Chest, Bone.Neck, Bone.Head);

    public static BodyMask Of(params ReadOnlySpan<Bone> bones)
    {
        uint mask = 0;
        foreach (Bone bone in bones)
            mask |= 1u << (int)bone;
        return new BodyMask(mask);
    }

    public bool Has(int bone) => (Bones >> bone & 1) != 0;
}

public static class BoneSides
{
    /// <summary>The bones in the middle of the body are their own partners.</summary>
    public static Bone OtherSide(this Bone bone) =>
        bone is Bone.Hips or >= Bone.Spine and <= Bone.Head ? bone : (int)bone % 2 == 1 ? bone + 1 : bone - 1;
}
