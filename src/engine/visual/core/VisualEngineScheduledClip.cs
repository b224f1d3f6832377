using ME;

namespace VisualEngine;

/// <summary>A clip that was chosen for one person, before it is cut into instructions.</summary>
public sealed class VisualEngineScheduledClip
{
    public EntityId entityId;
    public AnimationMetaData animationMetaData;
    public float animationStartTime;

    /// <summary>Where in the clip the event happens.</summary>
    public float EventOffset;
    public bool mirrorClip;
    public bool TorsoOnly;
    public bool ApplyRootMotion;
    public bool ApplyRootMotionRotation;
    public float Weight = 1;
    public float PlaybackSpeed = 1;
    public float BlendInSpeed = 1;
    public float BlendOutSpeed = 1;

    /// <summary>None means the curve of <see cref="VisualEngineVariables"/>.</summary>
    public Curve? BlendInCurve;
    public Curve? BlendOutCurve;
    public Quaternion StartRotation;
    public Quaternion EndRotation;
    public Vector3 EventPosition;
    public QueryInformation.FixedDirection FixedDirection;
    public bool CanOffsetBall = true;

    /// <summary>Shortly before the clip has faded in. Only for a clip with a path.</summary>
    public float GetSampleTime()
    {
        float blendIn = animationMetaData.RootMotionMovement!.BlendIn;
        return animationStartTime + blendIn - MathF.Min(blendIn / BlendInSpeed, 0.1f);
    }
}
