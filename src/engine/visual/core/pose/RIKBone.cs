namespace VisualEngine;

/// <summary>A bone that is turned towards the ball after the figure was posed. Its x axis lies along the bone.</summary>
public sealed class RIKBone(Skeleton skeleton, Bone bone) : Component
{
    public readonly Bone Bone = bone;
    public bool CanAlterBone, CanAlterX, CanAlterY, CanAlterZ;

    /// <summary>Degrees at the drive values -1 and 1; only x counts.</summary>
    public Vector3 OffsetLowerBound, OffsetUpperBound;

    public Vector3 currentTarget;

    public float LastDot { get; private set; }
    public float LastLerp { get; private set; }
    public float LastVal { get; private set; }
    public Vector3 lastRotation { get; private set; }

    public void SetBoneOffset(Vector3 wantedRot) => currentTarget = wantedRot;

    public float ConvertXDotToAngle(float dot)
    {
        (LastDot, LastLerp) = (dot, Math.Clamp((dot + 1) * 0.5f, 0, 1));
        return LastVal = OffsetLowerBound.X + LastLerp * (OffsetUpperBound.X - OffsetLowerBound.X);
    }

    public void UpdateBone()
    {
        if (!CanAlterBone)
            return;
        lastRotation = Rotations.ToEulerDegrees(skeleton.GetTurnAlong(Bone));
        var degrees = new Vector3(
            (CanAlterX ? currentTarget : lastRotation).X,
            (CanAlterY ? currentTarget : lastRotation).Y,
            (CanAlterZ ? currentTarget : lastRotation).Z);
        skeleton.SetTurnAlong(Bone, Rotations.FromEulerDegrees(degrees));
    }
}
