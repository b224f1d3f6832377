/*
 * Steers one shared value towards the side the ball is on and turns spine, neck and head by their
 * own share of it. After the pose is made, OnLateUpdate has Aim set the wanted value from the
 * ball's place a little ahead in time, and Drive moves CurrentVal towards it and hands each bone
 * its angle. When switched off, the wanted value becomes 0 until CurrentVal is near it, and after
 * that the bones are barred from altering the pose.
 */
namespace VisualEngine;

/// <summary>Turns a player's trunk and head after the ball. The scene switches it off for the man who has it.</summary>
public sealed class RIKBoneController(Skeleton skeleton, Bone referenceBone) : Component
{
    private const float LookAheadSeconds = 0.1f;

    /// <summary>The chest is left out, so that it goes on swinging against the hips.</summary>
    private static readonly (Bone Bone, float Degrees)[] turningBones = [(Bone.Spine, 12), (Bone.Neck, 22), (Bone.Head, 30)];

    private RIKBone[] RIKBones = [];

    public bool CanUseRIK { get; private set; } = true;
    public bool BlendingBack { get; private set; }

    /// <summary>From -1, turned fully right, to 1, turned fully left; it follows <see cref="ForwardsDot"/>.</summary>
    public float CurrentVal { get; private set; }

    public float ForwardsDot { get; private set; }
    public Vector3 DirToBall { get; private set; }
    public Vector3 Direction { get; private set; }
    public Vector3 BallLocal { get; private set; }
    public float horizontalAngle { get; private set; }
    public float verticalAngle { get; private set; }
    public float RawForward { get; private set; }
    public float LastUpdate { get; private set; }

    public static RIKBoneController AddTo(Skeleton skeleton)
    {
        // The bounds run from plus to minus, so a higher value gives a lower angle. For the head
        // at 0.5 the place between the bounds is 0.75, and the angle is 30 - 0.75 * 60 = -15
        // degrees.
        foreach ((Bone bone, float degrees) in turningBones)
        {
            skeleton.Object.Add(new RIKBone(skeleton, bone)
            {
                CanAlterX = true, OffsetLowerBound = new Vector3(degrees, 0, 0), OffsetUpperBound = new Vector3(-degrees, 0, 0),
            });
        }
        return skeleton.Object.Add(new RIKBoneController(skeleton, Bone.Chest));
    }

    public void EnableRIK() => (CanUseRIK, BlendingBack) = (true, false);

    public void DisableRIK() => (CanUseRIK, BlendingBack) = (false, true);

    public bool IsRIKActive() => CanUseRIK;

    /// <summary>Turns a new pose as far as the last one, for whoever asks where the limbs are before this frame's turn.</summary>
    public void KeepTurn()
    {
        // It uses the targets that the last Drive left in the bones; a bone that may not be
        // altered ignores the call.
        foreach (RIKBone bone in RIKBones)
            bone.UpdateBone();
    }

    protected override void OnCreated()
    {
        List<RIKBone> found = [];
        Object.CollectInChildren(found);
        RIKBones = [.. found];
    }

    protected override void OnLateUpdate()
    {
        if (CanUseRIK && VisualEngineManager.instance is { } manager)
        {
            LastUpdate = manager.m_LastUpdateTime;
            Aim(manager.GetBallTimeline().GetPosition(LastUpdate + LookAheadSeconds, considerHolding: false));
            Drive();
        }
        else if (BlendingBack)
        {
            ForwardsDot = 0;
            Drive();
            // Drive moves in whole steps and can pass 0, so a test for exactly 0 might not be met.
            BlendingBack = MathF.Abs(CurrentVal) >= 0.05f;
        }
        else
        {
            foreach (RIKBone bone in RIKBones)
                bone.CanAlterBone = false;
        }
    }

    private void Aim(Vector3 ball)
    {
        Quaternion frame = skeleton.WorldRotation(referenceBone) * Skeleton.AlongBone;
        Vector3 toBall = ball - skeleton.WorldPosition(referenceBone);
        BallLocal = Vector3.Transform(toBall, Quaternion.Conjugate(frame));
        DirToBall = Rotations.Normalize(toBall);
        Direction = skeleton.Object.Right;
        horizontalAngle = Vector3.Dot(Direction, DirToBall);
        verticalAngle = Vector3.Dot(DirToBall, Vector3.Transform(Vector3.UnitY, frame));
        RawForward = Vector3.Dot(DirToBall, skeleton.Object.Forward);
        float ahead = Math.Clamp(RawForward, 0, 1);
        // A ball straight ahead gives 0. With RawForward at 0.6 the result is -0.4 when the ball's
        // local z is positive and 0.4 when it is not.
        ForwardsDot = BallLocal.Z > 0 && ahead > 0 ? ahead - 1 : 1 - ahead;
    }

    private void Drive()
    {
        // The value changes by Clock.Delta at most, so a ball that switches sides does not make
        // the head jump. The step is not cut to the gap that is left, so it can hover about the
        // target by less than one step.
        CurrentVal += CurrentVal < ForwardsDot ? Clock.Delta : CurrentVal > ForwardsDot ? -Clock.Delta : 0;
        foreach (RIKBone bone in RIKBones)
        {
            bone.SetBoneOffset(new Vector3(bone.ConvertXDotToAngle(CurrentVal), 0, 0));
            bone.UpdateBone();
            bone.CanAlterBone = CanUseRIK;
        }
    }
}
