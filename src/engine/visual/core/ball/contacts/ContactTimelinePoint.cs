/*
 * Marks a kick or a check point on a ball's timeline, put in order by its time.
 */
namespace VisualEngine;

public sealed class ContactTimelinePoint(ContactTimelinePoint.PointType type, float time, Vector3 position,
    BallTimeline ballTimeline)
    : IComparable<ContactTimelinePoint>, IEquatable<ContactTimelinePoint>
{
    public enum PointType { Kick = 0, CheckPoint = 1 }

    public PointType Type = type;
    public float Time = time;
    public float EndTme;
    public Vector3 Position = position;
    public BallTimeline BallTimeline = ballTimeline;
    public bool UseFakeBounce;

    public int CompareTo(ContactTimelinePoint? other) => Time.CompareTo(other!.Time);

    /// <summary>
    /// Only the time is compared, so two points at one moment are equal whatever their type or
    /// position.
    /// </summary>
    public bool Equals(ContactTimelinePoint? other) => Time == other?.Time;
}
