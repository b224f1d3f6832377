namespace VisualEngine;

/// <summary>The ball's way through one clip, in clip times and relative to the player.</summary>
public sealed class AnimatedBallPathData
{
    public string AnimationBallPathName;
    public Clip clip;
    public Curve TransitionIn = Straight(), TransitionOut = Straight();
    public float TransitionInDuration, TransitionOutDuration;
    public BallContactData? IntoContactPoint, OutroContactPoint;
    public List<BallPathPoint> AllPoints = [];

    /// <summary>A path takes its times from its points, of which it has none yet.</summary>
    public AnimatedBallPathData(Clip clip) => (AnimationBallPathName, this.clip) = (clip.Name, clip);

    public float StartTime
    {
        get => AllPoints.Count == 0 ? 0 : AllPoints[0].StartTime;
        set => AllPoints.FirstOrDefault()?.StartTime = value;
    }

    public float EndTime
    {
        get => LastPoint()?.EndTime ?? 0;
        set => LastPoint()?.EndTime = value;
    }

    public BallPathPoint? LastPoint() => AllPoints.Count == 0 ? null : AllPoints[^1];

    public Vector3 PathStartPosition() => AllPoints[0].GetStart();

    public Vector3 PathEndPosition() => AllPoints[^1].GetEnd();

    public bool DoesPathHaveIntoBlend() => StartTime != 0;

    public bool DoesPathHaveOutroBlend() => EndTime != clip.Length;

    public Vector3 SamplePath(float sampleTime) => PointAt(sampleTime)?.SamplePosition(sampleTime) ?? Vector3.Zero;

    public Vector3 SampleVelocity(float sampleTime) => PointAt(sampleTime)?.SampleVelocity(sampleTime) ?? Vector3.Zero;

    public Vector3 SampleAngularVelocity(float sampleTime) =>
        PointAt(sampleTime)?.SampleRotationVelocity(sampleTime) ?? Vector3.Zero;

    public Vector3 SamplePathWithOffset(float sampleTime, Vector3 position, Quaternion rotation, float newStart) =>
        BallContactHelpers.RotatePointAroundPivot(position + SamplePath(sampleTime - newStart), position, rotation);

    public Vector3 SamplePathVelocityWithOffset(float sampleTime, Quaternion rotation, float newStart) =>
        Vector3.Transform(SampleVelocity(sampleTime - newStart), rotation);

    public void SetObjectToFollowPath(float t, SceneObject g)
    {
        g.Position = SamplePath(t);
        g.LocalRotation *= Rotations.FromEulerDegrees(SampleAngularVelocity(t) * Clock.Delta);
    }

    public void CreateNewPathPoint()
    {
        Vector3 start = LastPoint()?.EndPosition ?? Vector3.Zero;
        AllPoints.Add(new BallPathPoint(EndTime, EndTime + 1, start, start + Vector3.UnitY, false));
    }

    public void SplitPoint(float lerp, int index) => AllPoints.Insert(index + 1, AllPoints[index].SplitThisPoint(lerp));

    public void DeletePoint(int index) => AllPoints.RemoveAt(index);

    public AnimatedBallPathData Duplicate() => new(clip)
    {
        TransitionIn = TransitionIn,
        TransitionOut = TransitionOut,
        IntoContactPoint = IntoContactPoint,
        OutroContactPoint = OutroContactPoint,
        AllPoints = AllPoints.ConvertAll(point => point.Duplicate()),
    };

    public void GenerateBallPointBetweenTwoCachedPositions(CachedPosition pos1, CachedPosition pos2, float time)
    {
        var point = new BallPathPoint(EndTime, time, pos1.pos, pos2.pos, false) { LerpCurve = Straight() };
        if (LastPoint() is { } last)
            point.StartRotVelocity = last.EndRotVelocity;
        else if (time != 0)
            point.StartRotVelocity = point.EndRotVelocity = (pos2.rot - pos1.rot) / time;
        AllPoints.Add(point);
    }

    private static Curve Straight() => new([.. Curve.Line.Keys]);

    private BallPathPoint? PointAt(float time)
    {
        foreach (BallPathPoint point in AllPoints)
        {
            if (point.IsTimeInRange(time))
                return point;
        }
        return null;
    }

    /// <summary>Where an object was, and its Euler angles in degrees.</summary>
    public readonly record struct CachedPosition(Vector3 pos, Vector3 rot)
    {
        public CachedPosition(SceneObject item) : this(item.Position, Rotations.ToEulerDegrees(item.Rotation)) { }
    }
}
