using System.Numerics;

namespace Platform;

/// <summary>
/// After each frame's pose, turns the head of the skeleton on its object towards a target, as far as a neck goes.
/// </summary>
public sealed class LookSolver : Component
{
    private const float FurthestAsideRadians = 1.2f, FurthestDownRadians = 0.6f;

    private Quaternion posed, turned;

    public SceneObject? Target { get; set; }
    public float Weight { get; set; } = 1;

    protected override void OnLateUpdate()
    {
        if (!Target.Exists())
            return;
        Skeleton skeleton = Get<Skeleton>()!;
        ref Quaternion head = ref skeleton.Pose[Bone.Head];
        // In a frame without a new pose the head is still as this left it.
        if (head != turned)
            posed = head;
        Quaternion neck = skeleton.Pose.PlaceOf(Bone.Neck).Rotation;
        Vector3 way = Object.ToLocal(Target.Position) - skeleton.Pose.PlaceOf(Bone.Head).Position;
        way = Rotations.Normalize(Vector3.Transform(way, Quaternion.Inverse(neck)));
        float aside = Math.Clamp(MathF.Atan2(way.X, way.Z), -FurthestAsideRadians, FurthestAsideRadians);
        float down = Math.Clamp(-MathF.Asin(way.Y), -FurthestDownRadians, FurthestDownRadians);
        // What passes behind him would flip the head from one shoulder to the other.
        float inView = Math.Clamp(1 + way.Z * 1.2f, 0, 1);
        head = turned = Rotations.Blend(posed, Quaternion.CreateFromYawPitchRoll(aside, down, 0), Weight * inView);
        skeleton.MarkPosed();
    }
}
