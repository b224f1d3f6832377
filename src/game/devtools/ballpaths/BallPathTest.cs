/*
 * Builds a ball path from two curves, a throw and a roll, and plays it in a loop of three seconds.
 * OnStart sets up the throw, searches it for the moment of landing and adds the roll from there;
 * OnUpdate then reads the position and rotation for the current time.
 */
namespace VisualEngine;

/// <summary>Throws a ball into the air and lets it roll on, over and over.</summary>
public sealed class BallPathTest : Component
{
    private const float RoundSeconds = 3, StepSeconds = 0.001f, LongestFlightSeconds = 30;

    public SceneObject? ball;
    public float time;

    private readonly PhysicsBallPathTimeline pathTimeline = new(null);

    protected override void OnStart()
    {
        ball ??= Scenes.Find("ball");
        var flight = new TravelSection();
        flight.AddCurve(new CurveSection(0, default, new Vector3(1, 5, -1), new Vector3(0, -9.8f, 1), Quaternion.Identity,
            0.1f, 0, drawTrajectory: false, collision: false, person: null));
        // The path is set while it holds just the throw, because the landing's time, place and
        // speed are read through the timeline.
        pathTimeline.OverrideBallTravelPath([flight]);
        float landing = FindLanding();
        (Vector3 place, Vector3 velocity) = (pathTimeline.Position(landing), pathTimeline.Velocity(landing));
        // Height and vertical speed are zeroed so that the ball rolls on level ground instead of
        // carrying its fall along.
        flight.AddCurve(new CurveSection(landing, place with { Y = 0 }, velocity with { Y = 0 }, default,
            pathTimeline.Rotation(landing), 0.2f, 0, drawTrajectory: false, collision: false, person: null));
    }

    protected override void OnUpdate()
    {
        time += Clock.Delta;
        if (time > RoundSeconds)
            time = 0;
        ball?.Position = pathTimeline.Position(time);
        ball?.Rotation = pathTimeline.Rotation(time);
    }

    /// <summary>The path never sinks below the ball's own radius. It also starts there, so the ball must rise first.</summary>
    private float FindLanding()
    {
        bool hasRisen = false;
        // Going by 5 up and 9.8 down alone, the throw is back at its start height after 2 × 5 /
        // 9.8, about 1.02 seconds, so the search ends shortly before step 1020.
        for (int step = 1; step * StepSeconds < LongestFlightSeconds; step++)
        {
            bool isUp = pathTimeline.Position(step * StepSeconds).Y > MatchConst.k_BallRadius;
            if (hasRisen && !isUp)
                return step * StepSeconds;
            hasRisen |= isUp;
        }
        return LongestFlightSeconds;
    }
}
