/*
 * Gathers one player's run, animation and rotation timelines into plain records. Of reads them
 * from a live animation node, and TrimStart later cuts off their beginning through
 * VESP_Event.From. The entries convert themselves back; this class only holds them.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>One person's timelines.</summary>
public sealed class VESP_Player
{
    public uint ID;
    public VESP_RunAccelerationChange[] vESP_RunAccelerationChanges = [];
    public VESP_Run[] vESP_Runs = [];
    public VESP_Animation[] vESP_Animations = [];
    public VESP_RotationAccelerationChange[] vESP_RotationAccelerationChanges = [];
    public VESP_RotationTarget[] vESP_RotationTargets = [];
    public VESP_RotationOverrideTimeline OverrideRotations = new();
    public VESP_OverrideSegmentInfo[] RunOverrideInfo = [], RotOverrideInfo = [];

    /// <summary>
    /// The lists follow different window rules. Run sections and rotation targets count by their
    /// time with the bounds included, rotation sections with the bounds excluded, runs by their end
    /// alone, and override turns only when wholly inside. For 10 to 14, a run from 8 to 11 is kept
    /// but a turn from 8 to 11 is not. Clip instructions and override segments are taken whatever
    /// their times.
    /// </summary>
    public static VESP_Player Of(AnimationPlayerNode node, float start, float end) => new()
    {
        ID = node.EntityID.GetIDVal(),
        vESP_RunAccelerationChanges =
        [
            .. node.RunTimeline.GetSections().Where(section => start <= section.StartTime && section.StartTime <= end)
                .Select(VESP_RunAccelerationChange.Of),
        ],
        vESP_Runs =
            [.. node.OverrideRunTimeline.Runs.Where(run => start <= run.EndTime && run.EndTime <= end).Select(VESP_Run.Of)],
        vESP_Animations = [.. node.PlayableGraphController.m_ClipInstructions.Select(VESP_Animation.Of)],
        vESP_RotationAccelerationChanges =
        [
            .. node.RotationTimeline.sections.Where(section => start < section.StartTime && section.StartTime < end)
                .Select(VESP_RotationAccelerationChange.Of),
        ],
        vESP_RotationTargets =
        [
            .. node.RotationTimeline.rotationTargets.Where(target => start <= target.Time && target.Time <= end)
                .Select(static target => new VESP_RotationTarget { Angle = target.Angle, Time = target.Time }),
        ],
        OverrideRotations = new VESP_RotationOverrideTimeline
        {
            Timeline =
            [
                .. node.OverrideRotationTimeline.Rotations.Where(turn => turn.StartTime >= start && turn.EndTime <= end)
                    .Select(VESP_RotationOverride.Of),
            ],
        },
        RunOverrideInfo = [.. node.OverrideSegments.Select(VESP_OverrideSegmentInfo.Of)],
        RotOverrideInfo = [.. node.OverrideRotationSegments.Select(VESP_OverrideSegmentInfo.Of)],
    };

    /// <summary>
    /// From keeps the tail that begins at the first later entry, so the lists must be in time
    /// order. Starts of 1, 3 and 5 cut at 3 leave only 5; cut at 5, all three stay.
    /// </summary>
    public void TrimStart(float startTime)
    {
        vESP_RunAccelerationChanges =
            VESP_Event.From(vESP_RunAccelerationChanges, startTime, static section => section.StartTime);
        // Of chose runs by their end, but here the start decides, so a run under way at startTime
        // goes if a later one follows.
        vESP_Runs = VESP_Event.From(vESP_Runs, startTime, static run => run.StartTime);
        vESP_Animations = VESP_Event.From(vESP_Animations, startTime, static clip => clip.StartTime);
        vESP_RotationAccelerationChanges =
            VESP_Event.From(vESP_RotationAccelerationChanges, startTime, static section => section.StartTime);
        RunOverrideInfo = VESP_Event.From(RunOverrideInfo, startTime, static segment => segment.StartTime);
        RotOverrideInfo = VESP_Event.From(RotOverrideInfo, startTime, static segment => segment.StartTime);
    }
}
