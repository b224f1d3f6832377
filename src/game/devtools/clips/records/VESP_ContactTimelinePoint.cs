/*
 * Copies a contact point's type, times and position into plain fields, and rebuilds the point for
 * whichever ball the caller passes in.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_ContactTimelinePoint
{
    public ContactTimelinePoint.PointType Type;
    public float Time, EndTme;
    public VESP_Vector3 Position = new();

    public static VESP_ContactTimelinePoint Of(ContactTimelinePoint point) =>
        new() { Type = point.Type, Time = point.Time, EndTme = point.EndTme, Position = VESP_Vector3.Of(point.Position) };

    public ContactTimelinePoint ConvertToOriginal(BallTimeline ball) => new(Type, Time, Position.ToVector3(), ball);
}
