namespace Assets.Character;

/// <summary>The bones of one body part, each given by the way that leads to it from the part's root bone.</summary>
public sealed class SkinnedMeshBoneReferencer : Component
{
    /// <summary>Which child to take at each step; -1 ends the way.</summary>
    public sealed record BoneReference(params int[] lookupIndexes);

    /// <summary>By the parent's number plus one; the first are the rig's own.</summary>
    private static readonly Bone[][] children = [.. Enumerable.Range(-1, Pose.BoneCount + 1).Select(parent =>
        Array.FindAll(Enum.GetValues<Bone>(), child => Pose.ParentOf((int)child) == parent))];

    public BoneReference[] bones = [];
    public BoneReferences? rootBones;

    public void SetBoneReferences(BoneReferences boneReferences) => rootBones = boneReferences;

    public Bone[] GetBonesArray() => GenerateBonesArray(Get<SkinnedModel>()!.RootBone);

    /// <param name="rootBone">None for the rig itself, whose only child is the hips.</param>
    public Bone[] GenerateBonesArray(Bone? rootBone)
    {
        var found = new Bone[bones.Length];
        for (int i = 0; i < found.Length; i++)
        {
            Bone? at = rootBone;
            foreach (int index in bones[i].lookupIndexes)
            {
                if (index == -1)
                    break;
                at = ChildrenOf(at)[index];
            }
            found[i] = at ?? Bone.Hips;
        }
        return found;
    }

    public void PrintValues() =>
        Log.Info(string.Concat(bones.Select(static bone => $"[{string.Join(", ", bone.lookupIndexes)}]\n")));

    public static Bone[] ChildrenOf(Bone? bone) => children[((int?)bone ?? -1) + 1];
}
