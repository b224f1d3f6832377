namespace Platform;

public static class BoneSides
{
    /// <summary>A bone of the body's middle is its own partner.</summary>
    public static Bone OtherSide(this Bone bone) =>
        bone is Bone.Hips or (>= Bone.Spine and <= Bone.Head) ? bone : (int)bone % 2 == 1 ? bone + 1 : bone - 1;

    /// <summary>For a bone of the right side: itself, or its partner when the side is negative.</summary>
    public static Bone OnSide(this Bone rightBone, int side) => side < 0 ? rightBone.OtherSide() : rightBone;
}
