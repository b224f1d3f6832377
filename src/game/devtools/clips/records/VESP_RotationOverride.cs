/*
 * Turns live override rotations into plain records and builds them again. The timeline record
 * holds the turns and adds them to a live timeline one by one, while each turn converts its own
 * sections and passes its blends through VESP_Blend. Sections are in radians, rotation targets in
 * degrees.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>A turn that an action lays over the natural facing.</summary>
public sealed class VESP_RotationOverride
{
    public float StartTime, EndTime, EventTime;
    public List<VESP_RotationAccelerationChange> Sections = [];
    public VESP_Blend? BlendIn, BlendOut;

    public static VESP_RotationOverride Of(OverrideRotationTimeline.Rotation turn) => new()
    {
        StartTime = turn.StartTime, EndTime = turn.EndTime, EventTime = turn.EventTime,
        Sections = [.. turn.Sections.Select(VESP_RotationAccelerationChange.Of)],
        BlendIn = VESP_Blend.Of(turn.BlendIn), BlendOut = VESP_Blend.Of(turn.BlendOut),
    };

    public OverrideRotationTimeline.Rotation ConvertToOriginal()
    {
        // The record keeps no source, so Unknown is given; a missing blend stays null.
        var turn = new OverrideRotationTimeline.Rotation(StartTime, EndTime, EventTime, PlayerMovementLogicSourceType.Unknown)
        {
            BlendIn = BlendIn?.ConvertToRotationBlend(), BlendOut = BlendOut?.ConvertToRotationBlend(),
        };
        turn.Sections.AddRange(Sections.Select(static section => section.ConvertToOriginal()));
        return turn;
    }
}

public sealed class VESP_RotationOverrideTimeline
{
    public VESP_RotationOverride[] Timeline = [];

    /// <summary>
    /// Target is not cleared first, so a caller who wants only these turns must empty it
    /// beforehand.
    /// </summary>
    public void PopulateOverrideRotationTimeline(OverrideRotationTimeline target)
    {
        foreach (VESP_RotationOverride turn in Timeline)
            target.AddRotation(turn.ConvertToOriginal());
    }
}

/// <summary>In radians.</summary>
public sealed class VESP_RotationAccelerationChange
{
    public float StartTime, ang, vel, acc;

    public static VESP_RotationAccelerationChange Of(RotationAccelerationChange section) =>
        new() { StartTime = section.StartTime, ang = section.ang, vel = section.vel, acc = section.acc };

    /// <summary>
    /// Source is Unknown here too, as for the turn that contains the section.
    /// </summary>
    public RotationAccelerationChange ConvertToOriginal() =>
        new(StartTime, ang, vel, acc, PlayerMovementLogicSourceType.Unknown);
}

public sealed class VESP_RotationTarget
{
    /// <summary>Degrees.</summary>
    public float Angle;
    public float Time;

    public RotationTimeline.RotationTarget ConvertToOriginal() => new(Angle, Time);
}
