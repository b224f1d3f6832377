using System.Numerics;

namespace Platform;

/// <summary>After each frame's pose, brings the end of an arm or a leg of the skeleton on its object to a target.</summary>
public sealed class LimbSolver(Bone upper, Bone lower, Bone end) : Component
{
    public SceneObject? Target { get; set; }

    /// <summary>The middle joint stays on the side to which the pose has bent it, so the limb does not twist.</summary>
    protected override void OnLateUpdate()
    {
        if (!Target.Exists())
            return;
        Skeleton skeleton = Get<Skeleton>()!;
        Pose pose = skeleton.Pose;
        Vector3 target = Object.ToLocal(Target.Position), root = pose.PlaceOf(upper).Position;
        float first = Pose.OffsetOf(lower).Length(), second = Pose.OffsetOf(end).Length();
        float distance = Math.Clamp(Vector3.Distance(root, target), 0.05f, first + second - 0.001f);
        Vector3 along = Rotations.Normalize(target - root), bent = pose.PlaceOf(lower).Position - root;
        Vector3 side = Rotations.Normalize(bent - along * Vector3.Dot(bent, along));
        float cosine = Math.Clamp((first * first + distance * distance - second * second) / (2 * first * distance), -1, 1);
        Point(pose, upper, lower, root + (along * cosine + side * MathF.Sqrt(1 - cosine * cosine)) * first);
        Point(pose, lower, end, target);
        skeleton.MarkPosed();
    }

    private static void Point(Pose pose, Bone bone, Bone child, Vector3 at)
    {
        (Vector3 joint, Quaternion turn) = pose.PlaceOf(bone);
        Vector3 now = Rotations.Normalize(pose.PlaceOf(child).Position - joint), wanted = Rotations.Normalize(at - joint);
        var swing = new Quaternion(Vector3.Cross(now, wanted), 1 + Vector3.Dot(now, wanted));
        if (swing.LengthSquared() > 1e-8f)
            pose.TurnTo(bone, Quaternion.Normalize(swing) * turn);
    }
}
