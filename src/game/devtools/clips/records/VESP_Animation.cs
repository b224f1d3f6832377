/*
 * Keeps an animation piece as plain numbers, a weight curve and the clip's name, since the clip
 * itself stays in the animation library. Of takes these from a live piece, and ConvertToOriginal
 * looks the name up again to build a new one.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>One timed piece of a clip.</summary>
public sealed class VESP_Animation
{
    public float Duration, StartWeight, EndWeight, StartAnimTime, EndAnimTime;

    /// <summary>Under which the library knows the clip.</summary>
    public string AnimationName = "";
    public bool MirrorAnimation;
    public float PlaybackSpeed, StartTime;
    public VESP_AnimationCurve WeightCurve = new();

    /// <summary>
    /// A piece without a clip is stored under an empty name.
    /// </summary>
    public static VESP_Animation Of(PlayableGraphClipInstruction piece) => new()
    {
        Duration = piece.Duration, StartWeight = piece.StartWeight, EndWeight = piece.EndWeight,
        StartAnimTime = piece.StartAnimTime, EndAnimTime = piece.EndAnimTime, AnimationName = piece.GetClip()?.Name ?? "",
        MirrorAnimation = piece.MirrorAnimation, PlaybackSpeed = piece.PlaybackSpeed, StartTime = piece.StartTime,
        WeightCurve = VESP_AnimationCurve.Of(piece.WeightCurve),
    };

    /// <summary>Has no clip where the library lacks one of this name.</summary>
    public PlayableGraphClipInstruction ConvertToOriginal()
    {
        // With no library running, the record is the default one. Rebuild tests GetClip
        // afterwards, so a piece without a clip does no harm here.
        AnimationMetaData record = AnimationLibraryService.Instance?.GetAnimationWithName(AnimationName) ?? default;
        // EndAnimTime is set after the constructor has run, so the recorded value has the last
        // word.
        return new PlayableGraphClipInstruction(0, record, StartTime, StartAnimTime, Duration, StartWeight, EndWeight, null,
            MirrorAnimation, PlaybackSpeed, WeightCurve.ConvertToOriginal())
        {
            EndAnimTime = EndAnimTime,
        };
    }
}
