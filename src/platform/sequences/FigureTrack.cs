using System.Numerics;

namespace Platform;

/// <summary>Poses the figure that it is bound to, and carries it over the ground as far as the pose has travelled.</summary>
/// <param name="bend">Bends a resting body for a moment in seconds. Its travel counts from the figure's parent.</param>
public sealed class FigureTrack(string name, float length, Action<Pose, float> bend) : SequenceTrack(name)
{
    public override float Length => length;

    protected internal override void Apply(float seconds, object? bound)
    {
        if (bound is not SceneObject { IsAlive: true } figure || figure.GetInChildren<Skeleton>() is not { } skeleton)
            return;
        Pose pose = skeleton.Pose;
        pose.Reset();
        bend(pose, seconds);
        figure.LocalPosition = pose.Travel;
        figure.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, pose.TravelHeading);
        skeleton.MarkPosed();
    }
}
