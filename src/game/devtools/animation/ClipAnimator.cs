namespace Zavo;

/// <summary>Plays one clip on a figure and carries the figure along the clip's way over the ground.</summary>
public sealed class ClipAnimator : Component
{
    private const float StandingFoot = 0.125f, FootLift = 8;

    public Clip? clip;
    public float speed = 1;

    /// <summary>After each step that has moved the figure.</summary>
    public event Action? Moved;

    /// <summary>Shares of the clip's length; beyond 1 in further rounds of a loop.</summary>
    public float NormalisedTime { get; private set; }

    /// <summary>Of the last step, in the scene.</summary>
    public Vector3 DeltaPosition { get; private set; }
    public Quaternion DeltaRotation { get; private set; } = Quaternion.Identity;

    /// <summary>0 while the left foot carries the body, 1 while the right one does.</summary>
    public float PivotWeight { get; private set; }

    /// <summary>Shows a moment of the clip, and leaves the figure where it is.</summary>
    public void Play(float normalisedTime)
    {
        NormalisedTime = normalisedTime;
        if (clip == null || Object.GetInChildren<Skeleton>() is not { } skeleton)
            return;
        clip.Sample(normalisedTime * clip.Length, skeleton.Pose);
        skeleton.MarkPosed();
        PivotWeight = 0.5f + (Lift(Bone.LeftFoot) - Lift(Bone.RightFoot)) / 2;

        float Lift(Bone foot) => Math.Clamp((skeleton.Pose.PlaceOf(foot).Position.Y - StandingFoot) * FootLift, 0, 1);
    }

    protected override void OnUpdate()
    {
        if (clip == null)
            return;
        (Vector3 place, float heading) = clip.TravelAt(NormalisedTime * clip.Length);
        float next = NormalisedTime + Clock.Delta * speed / clip.Length;
        Play(clip.IsLooping ? next : Math.Clamp(next, 0, 1));
        (Vector3 newPlace, float newHeading) = clip.TravelAt(NormalisedTime * clip.Length);

        Quaternion start = Object.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitY, -heading);
        DeltaPosition = Vector3.Transform(newPlace - place, start);
        DeltaRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, newHeading - heading);
        Object.Position += DeltaPosition;
        Object.Rotation *= DeltaRotation;
        Moved?.Invoke();
    }
}
