using ME;

namespace VisualEngine;

/// <summary>Hands every flight and every hold of the engine's ball to the shown ball, as soon as the engine makes it.</summary>
public sealed class BallTranslater
{
    private const float HoldFriction = 0.1f;

    public BallTranslater() =>
        (cBall.OnSectionAdded, cBall.OnSectionRemoved, cBall.OnHoldAdded) = (OnSegmentAdded, OnSegmentRemoved, OnHoldAdded);

    private static VisualEngineManager Visuals => VisualEngineManager.instance!;

    public void OnTrimSegment(float timeToTrim) => Visuals.GetBallTimeline().PhysicsBallPathTimeline.ChopEnd(timeToTrim);

    private static void OnSegmentAdded(p3d added)
    {
        if (SeController.instance?.match is not { } match)
            return;
        var kick = new BallActionEvent(match.time);
        kick.TravelSection.TrajectoryDestination = SeController.pitchToScreen(added.TrajectoryDestination, useHeight: false);
        for (int i = 0; i < added.sections.Count; i++)
        {
            cCurveSection section = added.sections[i];
            // The engine's own test: with another, the shown ball would roll on further than the real one.
            bool rolls = p3d.IsOnGround(section.pos, section.vel, section.force);
            kick.TravelSection.AddCurve(new CurveSection(
                section.t + added.t, section.pos.ToScreen(true), section.vel.ToScreen(true), section.force.ToScreen(true),
                Quaternion.Identity, rolls ? added.friction : added.airFriction, i, added.drawTrajectory, section.collision,
                added.player?.m_Pointer));
        }
        Visuals.ActionEventTimeline.AddEvent(kick);
    }

    /// <summary>The shown ball cuts its own path when the flight that replaces this one comes.</summary>
    private static void OnSegmentRemoved(int index) { }

    private static void OnHoldAdded(float time, v3d position, v3d velocity, v3d accel)
    {
        var hold = new BallActionEvent(cMatch.instance.time);
        hold.TravelSection.AddCurve(new CurveSection(
            time, position.ToScreen(true), velocity.ToScreen(true), accel.ToScreen(true), Quaternion.Identity, HoldFriction,
            kickIndex: 0, drawTrajectory: false, collision: false, person: null));
        Visuals.ActionEventTimeline.AddEvent(hold);
    }
}
