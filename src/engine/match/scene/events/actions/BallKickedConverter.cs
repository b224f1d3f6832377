/*
 * Turns a kick into a ball event that has no subject, only a flight path made of the engine's
 * curves in their order.
 */
using VisualEngine;

namespace ME;

internal sealed class BallKickedConverter() : METoAEConverter<BallMEEvent>(MEEventType.BallKicked)
{
    protected override ActionEvent Convert(BallMEEvent e)
    {
        var kick = new BallActionEvent(e.StartTime);
        GetBallCurves(e).ForEach(kick.TravelSection.AddCurve);
        return kick;
    }

    /// <summary>
    /// Copies each curve value by value, with the drawing of its trajectory turned off.
    /// </summary>
    private static List<CurveSection> GetBallCurves(BallMEEvent e) => e.CurveSections.ConvertAll(static curve => new CurveSection(
        curve.StartTime, curve.StartPosition, curve.StartVelocity, curve.Force, curve.StartRotation, curve.Friction,
        curve.KickIndex, drawTrajectory: false, curve.Collision, curve.Person));
}
