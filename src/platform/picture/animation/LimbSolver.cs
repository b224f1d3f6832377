using System.Numerics;

namespace Platform;

/// <summary>After each frame's pose, brings the end of an arm or a leg of the skeleton on its object to a target.</summary>
public sealed class LimbSolver(Bone upper, Bone lower, Bone end) : Component
{
    public SceneObject? Target { get; set; }

    /// <summary>An elbow points back and a knee forwards, so both bend only in their own plane.</summary>
    protected override void OnLateUpdate()
    {
        if (!Target.Exists())
            return;
        Skeleton skeleton = Get<Skeleton>()!;
        Pose pose = skeleton.Pose;
        Vector3 target = Object.ToLocal(Target.Position);
        Vector3 front = Vector3.Transform(Vector3.UnitZ, pose.PlaceOf((Bone)Pose.ParentOf((int)upper)).Rotation);
        if (upper is Bone.LeftUpperArm or Bone.RightUpperArm)
            pose.ReachWithArm(upper, lower, end, target, -front);
        else
            pose.Reach(upper, lower, end, target, front);
        skeleton.MarkPosed();
    }
}
