using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// A part of the body that plays the ball: a bone, and where in its frame the ball's centre is when they touch.
/// </summary>
public sealed record Surface(Bone Bone, Vector3 BallCentre)
{
    public static readonly Surface Inside = new(Bone.RightFoot, new Vector3(-0.147f, -0.06f, 0.07f));
    public static readonly Surface Outside = new(Bone.RightFoot, new Vector3(0.132f, 0, 0.184f));
    public static readonly Surface Instep = new(Bone.RightFoot, new Vector3(-0.035f, 0.084f, 0.185f));

    /// <summary>Near the grass, which bends the toes up towards the ball.</summary>
    public static readonly Surface LowInstep = new(Bone.RightFoot, new Vector3(-0.035f, 0.106f, 0.165f));

    public static readonly Surface Laces = new(Bone.RightFoot, new Vector3(0, 0.057f, 0.261f));
    public static readonly Surface BigToe = new(Bone.RightFoot, new Vector3(-0.132f, 0, 0.184f));
    public static readonly Surface Shin = new(Bone.RightLowerLeg, new Vector3(-0.05f, -0.28f, 0.153f));
    public static readonly Surface Thigh = new(Bone.RightUpperLeg, new Vector3(0, -0.28f, 0.181f));
    public static readonly Surface Chest = new(Bone.Chest, new Vector3(0, 0.12f, 0.225f));
    public static readonly Surface Forehead = new(Bone.Head, new Vector3(0, 0.195f, 0.185f));

    /// <summary>Where the match puts a held ball, so that it does not jump when it is caught.</summary>
    public static readonly Surface Palm =
        new(Bone.RightHand, Skeleton.Grip + Vector3.Transform(new Vector3(0, -0.04f, -0.1f), Skeleton.AlongBone));

    public bool IsOnLeg => Bone is Bone.RightFoot or Bone.RightLowerLeg or Bone.RightUpperLeg;

    public Vector3 BallOn(Pose pose)
    {
        (Vector3 position, Quaternion rotation) = pose.PlaceOf(Bone);
        return position + Vector3.Transform(BallCentre, rotation);
    }
}
