namespace Assets.Character;

/// <summary>The named bones of a character, as objects that go with the skeleton on the same object.</summary>
public sealed class BoneReferences : Component
{
    public Curve? LastFootCurve;

    public Skeleton Skeleton => field ??= Get<Skeleton>()!;

    public SceneObject Root => Object;
    public SceneObject Head => Skeleton.Attach(Bone.Head);

    // The skeleton has one bone for the neck and none for the jaw.
    public SceneObject Jaw => Head;
    public SceneObject Neck_A => Skeleton.Attach(Bone.Neck);
    public SceneObject Neck_B => Neck_A;

    public SceneObject Spine_B => Skeleton.Attach(Bone.Chest);
    public SceneObject Spine_A => Skeleton.Attach(Bone.Spine);
    public SceneObject Hips => Skeleton.Attach(Bone.Hips);
    public SceneObject RightShoulder => Skeleton.Attach(Bone.RightShoulder);
    public SceneObject RightArm => Skeleton.Attach(Bone.RightUpperArm);
    public SceneObject RightHand => field ??= Skeleton.Holder(Bone.RightHand);
    public SceneObject RightElbow => Skeleton.Attach(Bone.RightLowerArm);
    public SceneObject LeftHand => Skeleton.Attach(Bone.LeftHand);
    public SceneObject RightUpperLeg => Skeleton.Attach(Bone.RightUpperLeg);
    public SceneObject RightFoot => Skeleton.Attach(Bone.RightFoot);
    public SceneObject LeftUpperLeg => Skeleton.Attach(Bone.LeftUpperLeg);
    public SceneObject LeftFoot => Skeleton.Attach(Bone.LeftFoot);
}
