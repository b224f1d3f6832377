namespace VisualEngine;

/// <summary>One clip of the library and all that is known about it. The empty record stands for no animation.</summary>
public struct AnimationMetaData
{
    public AnimationMetaDataScriptableObject? ParentSO;
    public Clip? Clip;
    public Clip? MirroredClip;
    public AnimationTagContainer TagContainer;
    public BallContactDataSO? InputContact;
    public BallContactDataSO? OutputContact;
    public AnimatedBallPathSO? BallPath;
    public RootMotionMovementSO? RootMotionMovement;
    public LocomotionMetaData LocomotionMetaData;

    /// <summary>The last foot falls, which the run that follows takes up.</summary>
    public LocomotionMetaData LocomotionEndMetaData;

    public QueryDataStore? QueryData;

    /// <summary>Seconds from the clip's start until the ball arrives; 0 without an input contact.</summary>
    public readonly float InputContactTime => InputContact?.contactData?.ContactTime ?? 0;

    /// <summary>Seconds of clip that are left when the ball has arrived.</summary>
    public readonly float LengthAfterInputContact => (Clip?.Length ?? 0) - (InputContact?.contactData?.m_ContactTime ?? 0);

    public readonly T? GetQueryData<T>(QueryDataType type) where T : QueryData =>
        QueryData?.DeserializeData().GetValueOrDefault(type) as T;
}
