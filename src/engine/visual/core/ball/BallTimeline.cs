namespace VisualEngine;

/// <summary>Where the ball is at any time: in a hand, else on a blend to a contact, else on its flight.</summary>
public sealed class BallTimeline
{
    public static bool AllowTimelineOverrides = true;

    public readonly List<BallContactDebugData> DebugContactPoints = [];

    public BallTimeline()
    {
        PhysicsBallPathTimeline = new PhysicsBallPathTimeline(this);
        ContactBallPathTimeline = new ContactBallTimeline(this);
    }

    public PhysicsBallPathTimeline PhysicsBallPathTimeline { get; }
    public ContactBallTimeline ContactBallPathTimeline { get; }

    public Vector3 GetPosition(float time, bool considerBlending = true, bool considerHolding = true, bool skipOverrides = false)
    {
        Vector3 inFlight = PhysicsBallPathTimeline.Position(time);
        if (!AllowTimelineOverrides || skipOverrides)
            return inFlight;
        PlayerVisuals? onBall = VisualEngineManager.GetPlayerOnBallVisuals();
        if (considerHolding && VisualEngineManager.instance?.m_HoldBallManager is { } holds && holds.IsAnyoneHoldingBall(time))
            return holds.GetPosition(time, onBall);
        if (considerBlending && ContactBallPathTimeline.AreWeBlendingToContact(time))
            return ContactBallPathTimeline.GetPosition(time);
        return inFlight;
    }

    /// <summary>That of the flight, whatever is asked about blending.</summary>
    public Vector3 GetVelocity(float time, bool considerBlending = false) => PhysicsBallPathTimeline.Velocity(time);

    public Quaternion GetRotation(float time) => PhysicsBallPathTimeline.Rotation(time);

    public void ChopStart(float time) => PhysicsBallPathTimeline.ChopStart(time);

    /// <summary>Flights stay until the simulation sends those that replace them.</summary>
    public void RollbackBallTimeline(float time) => ContactBallPathTimeline.ChopEnd(time);

    public record struct BallContactDebugData(Vector3 Position, Vector3 DesiredPlayerPosition, string PlayerOnBall, float Time);
}
