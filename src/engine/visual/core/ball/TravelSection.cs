/*
 * Holds one flight as a list of curve sections, with corrections of its height beside them.
 * PhysicsBallPathTimeline picks the flight for a time, and the flight then picks the piece. The
 * lookup needs the curves in order of their start times, and AddCurve does not sort them. The
 * start values are read from the first curve, so they follow it when it changes.
 */
using ME;

namespace VisualEngine;

/// <summary>One flight of the ball, from a touch to the next.</summary>
public sealed class TravelSection
{
    public enum CreationSource
    {
        Undefined = -1, Default = 0, BallActionEvent = 1, FixBlends = 2, AdjustNewPosition = 3, AdjustNewHeight = 4,
    }

    /// <summary>
    /// FixBlends leaves a flight with this flag alone; otherwise it joins the flight to the one
    /// before if that has EndModified set.
    /// </summary>
    public bool StartModified;
    public bool EndModified;
    public Vector3 TrajectoryDestination;
    public CreationSource Source = CreationSource.Undefined;

    public TravelSection() { }

    /// <summary>An empty flight towards the same aim.</summary>
    public TravelSection(TravelSection toCopy) => TrajectoryDestination = toCopy.TrajectoryDestination;

    public List<CurveSection> Curves { get; } = [];
    public List<HeightOffsetSection> HeightOffsets { get; } = [];
    public int TotalCurves => Curves.Count;

    public float StartTime => First?.StartTime ?? 0;
    public Vector3 StartPosition => First?.StartPosition ?? Vector3.Zero;
    public Vector3 StartForce => First?.Force ?? Vector3.Zero;
    public Quaternion StartRotation => First?.StartRotation ?? Quaternion.Identity;
    public float StartFriction => First?.Friction ?? 0;
    public Person? StartPerson => First?.Person;

    private CurveSection? First => Curves.Count == 0 ? null : Curves[0];

    public void AddCurve(CurveSection curve) => Curves.Add(curve);

    public void AddOffset(HeightOffsetSection offset) => HeightOffsets.Add(offset);

    public int GetSectionIndexAtTime(float time)
    {
        // With pieces that start at 1, 2 and 3, time 2 gives index 1, and a time before 1 gives 0.
        for (int i = Curves.Count - 1; i > 0; i--)
        {
            if (Curves[i].StartTime <= time)
                return i;
        }
        return 0;
    }

    /// <summary>
    /// Needs at least one curve, because index 0 is also the answer for an empty flight.
    /// </summary>
    public CurveSection GetSectionAtTime(float time) => Curves[GetSectionIndexAtTime(time)];

    public float GetHeightOffsetAtTime(float time)
    {
        // Offsets are not summed: where two overlap, the one added last counts.
        for (int i = HeightOffsets.Count - 1; i >= 0; i--)
        {
            if (HeightOffsets[i].StartTime <= time && time <= HeightOffsets[i].EndTime)
                return HeightOffsets[i].GetOffsetAtTime(time);
        }
        return 0;
    }

    /// <summary>Each piece takes up the ball as the path has turned it by then.</summary>
    public void UpdateRotations(PhysicsBallPathTimeline pathTimeline)
    {
        foreach (CurveSection curve in Curves)
            curve.StartRotation = pathTimeline.Rotation(curve.StartTime);
    }

    public override string ToString() =>
        $"TravelSection - [{(StartModified ? "T" : "F")}|{(EndModified ? "T" : "F")}] "
        + $"Start:{StartTime:F3},  Pos:{StartPosition}, Total:{TotalCurves}, Source:{Source}";
}
