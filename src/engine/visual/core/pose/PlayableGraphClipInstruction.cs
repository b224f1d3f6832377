/*
 * Carries the times, clip span and weights that the pose controller reads when it mixes a frame.
 * Pieces sort by start and then by end, so a scan in queue order may stop at the first one that
 * starts too late. Game time is mapped to clip time through the start and end clip times, which
 * are reckoned at construction and already contain the playback speed.
 */
namespace VisualEngine;

/// <summary>One timed piece of a clip on a person: its fade-in, its middle or its fade-out.</summary>
public struct PlayableGraphClipInstruction(
    int groupID, AnimationMetaData metaData, float startTime, float animationStartTime, float duration, float startWeight,
    float endWeight, ActionEvent? associatedEvent, bool mirrorAnim, float playbackSpeed, Curve? weightCurve)
    : IComparable<PlayableGraphClipInstruction>, IEquatable<PlayableGraphClipInstruction>
{
    public int GroupID = groupID;

    public float StartTime { get; set; } = startTime;
    public float Duration { get; set; } = duration;
    public AnimationMetaData AnimationMetadata { get; set; } = metaData;
    public Clip? Clip { get; set; } = metaData.Clip;
    public float StartWeight { get; set; } = startWeight;
    public float EndWeight { get; set; } = endWeight;
    public float StartAnimTime { get; set; } = animationStartTime;
    /// <summary>
    /// A piece with clip start 0.2, duration 0.5 and speed 2 ends at 0.2 + 0.5 * 2 = 1.2. Setting
    /// Duration or PlaybackSpeed later does not move this value.
    /// </summary>
    public float EndAnimTime { get; set; } = animationStartTime + duration * playbackSpeed;
    public ActionEvent? AssociatedActionEvent { get; } = associatedEvent;

    /// <summary>The place between the lower and the higher weight, so the curve of a fade-out falls by itself.</summary>
    public Curve? WeightCurve { get; set; } = weightCurve;

    public bool MirrorAnimation { get; set; } = mirrorAnim;
    public float PlaybackSpeed { get; set; } = playbackSpeed;

    public readonly float EndTime => StartTime + Duration;

    public readonly bool PlaysMirroredClip => MirrorAnimation && AnimationMetadata is { Clip: not null, MirroredClip: not null };

    public readonly Clip? GetClip() => AnimationMetadata.Clip ?? Clip;

    public readonly Clip? GetClipToPlay() => PlaysMirroredClip ? AnimationMetadata.MirroredClip : GetClip();

    /// <summary>
    /// A piece without length gives its last clip time, which avoids a division by zero. The lerp
    /// is not clamped, so a time outside the piece gives a clip time outside its span.
    /// </summary>
    public readonly AnimatorStateInfo StateAt(float time) =>
        new(GetClipToPlay(), Duration > 0 ? float.Lerp(StartAnimTime, EndAnimTime, (time - StartTime) / Duration) : EndAnimTime);

    public readonly int CompareTo(PlayableGraphClipInstruction other) =>
        (StartTime, EndTime).CompareTo((other.StartTime, other.EndTime));

    public readonly bool Equals(PlayableGraphClipInstruction other) => Identity == other.Identity;

    public override readonly bool Equals(object? obj) => obj is PlayableGraphClipInstruction other && Equals(other);

    public override readonly int GetHashCode() => Identity.GetHashCode();

    public override readonly string ToString() => $"{Clip?.Name}Times:{StartTime}:{EndTime}Weights:{StartWeight}:{EndWeight}";

    /// <summary>
    /// Group, event, mirroring and curve do not count, so removal by value also takes pieces that
    /// differ only in these.
    /// </summary>
    private readonly (float, float, float, float, float, float, Clip?) Identity =>
        (StartTime, Duration, StartWeight, EndWeight, StartAnimTime, EndAnimTime, Clip);
}
