using System.Diagnostics.CodeAnalysis;

namespace VisualEngine;

/// <summary>A stored ball path. Its working copies share its points.</summary>
public sealed class AnimatedBallPathSO
{
    public string AnimationBallPathName;
    public Clip clip;
    public float StartTime, EndTime;
    public List<BallPathPoint> AllPoints;
    public Curve transitionIn, transitionOut;
    public float transitionInDuration, transitionOutDuration;
    public BallContactData? intoContactPoint, outroContactPoint;

    public AnimatedBallPathSO(AnimatedBallPathData data) => SetData(data);

    public AnimatedBallPathData ToData() => new(clip)
    {
        AllPoints = AllPoints,
        TransitionIn = transitionIn,
        TransitionOut = transitionOut,
        TransitionInDuration = transitionInDuration,
        TransitionOutDuration = transitionOutDuration,
        IntoContactPoint = intoContactPoint,
        OutroContactPoint = outroContactPoint,
    };

    [MemberNotNull(nameof(AnimationBallPathName), nameof(clip), nameof(AllPoints), nameof(transitionIn), nameof(transitionOut))]
    public void SetData(AnimatedBallPathData data)
    {
        (AnimationBallPathName, clip, AllPoints) = (data.AnimationBallPathName, data.clip, data.AllPoints);
        (StartTime, EndTime) = (data.StartTime, data.EndTime);
        (transitionIn, transitionOut) = (data.TransitionIn, data.TransitionOut);
        (transitionInDuration, transitionOutDuration) = (data.TransitionInDuration, data.TransitionOutDuration);
        (intoContactPoint, outroContactPoint) = (data.IntoContactPoint, data.OutroContactPoint);
    }
}
