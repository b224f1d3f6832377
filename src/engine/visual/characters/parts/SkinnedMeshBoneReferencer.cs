namespace Assets.Character;

/// <summary>The bones of one body part, each given by the way that leads to it from the part's root bone.</summary>
public sealed class SkinnedMeshBoneReferencer : Component
{
    /// <summary>Which child to take at each step; -1 ends the way.</summary>
    public sealed record BoneReference(params int[] lookupIndexes);

    public BoneReference[] bones = [];
    public BoneReferences? rootBones;

    public void SetBoneReferences(BoneReferences boneReferences) => rootBones = boneReferences;

    public Bone[] GetBonesArray() => GenerateBonesArray(Get<SkinnedModel>()!.RootBone);

    /// <param name="rootBone">None for the rig itself, whose only child is the hips.</param>
    public Bone[] GenerateBonesArray(Bone? rootBone) => Array.ConvertAll(bones, bone => bone.lookupIndexes
        .TakeWhile(static index => index != -1).Aggregate(rootBone, static (at, index) => ChildrenOf(at)[index]) ?? Bone.Hips);

    public void PrintValues() =>
        Log.Info(string.Concat(bones.Select(static bone => $"[{string.Join(", ", bone.lookupIndexes)}]\n")));

    public static Bone[] ChildrenOf(Bone? bone) =>
        Array.FindAll(Enum.GetValues<Bone>(), child => Pose.ParentOf((int)child) == ((int?)bone ?? -1));
}
