/*
 * Adds test movements to RAnimationBallMoniter when generate is set, in one of three ways that
 * OnUpdate picks by the flags. The first two also give playback's ball the same flight, work out
 * from it where a figure must stand to meet the ball, and hand clip, start time and place to
 * Debug_PlayAnimationAtTime. The third strings random straight movements together. The scene must
 * hold a monitor, and the first two need a running VisualEngineManager.
 */
namespace VisualEngine;

/// <summary>Fills the ball's movements on request: with a touch from the library, with kick-ups, or at random.</summary>
public sealed class GenerateDebugBallPositions : Component
{
    private const string KickUps = "Kick Ups";
    private const float LinesStaySeconds = 999;

    /// <summary>A request, cleared when it is served.</summary>
    public bool generate;

    /// <summary>The three kinds, tried in this order.</summary>
    public bool queryTest, animatedPath, randomPoints;
    public int pointsToGenerate = 10, areaRange = 10;
    public float height = 2;
    public AnimationLibraryTag tags;
    public Foot footToUse;
    public QueryResultStore? results;

    private static RAnimationBallMoniter Balls => RAnimationBallMoniter.Instance!;

    private static Debug_PlayAnimationAtTime? Character => Scenes.FindFirst<Debug_PlayAnimationAtTime>();

    protected override void OnUpdate()
    {
        if (!generate)
            return;
        if (queryTest)
        {
            // Without a movement that fits, the next frame tries other balls.
            generate = !ReceiveAndSendOn();
            return;
        }
        generate = false;
        if (animatedPath)
            FollowRecordedPath();
        else if (randomPoints)
            WanderAbout();
    }

    private bool ReceiveAndSendOn()
    {
        BallTimeline ball = VisualEngineManager.instance!.GetBallTimeline();
        Character?.Object.LocalScale = footToUse == Foot.Left ? new Vector3(-1, 1, 1) : Vector3.One;
        (Vector3 from, Vector3 to, float arrival) = (Anywhere(10, height), Anywhere(10, height), Chance.Range(3f, 10));
        Vector3 away = Direction(new Vector3(Chance.Range(-1f, 1), 0, Chance.Range(-1f, 1))) * Chance.Range(3f, 10);
        Vector3 incoming = Direction(to - from);
        // A ball that leaves with part of its incoming direction is intercepted on its way,
        // otherwise it is sent back: incoming (1, 0, 0) and away (3, 0, 4) give 3, so it goes on.
        bool goesOn = Vector3.Dot(away, incoming) > 0;
        // The figure looks along the ball's way if it goes on and towards the ball if not, then
        // turns up to 90 degrees to either side.
        Quaternion facing = Rotations.Look(goesOn ? incoming : -incoming, Vector3.UnitY)
            * Rotations.FromEulerDegrees(new Vector3(0, Chance.Range(-90, 90), 0));

        var positions = new QueryPositionData(default, default, default, facing, 1, default);
        // The query takes the leaving velocity relative to the figure, so the inverse of its
        // facing takes it out of world space.
        var leaving = new QueryOutputVelocity(Vector3.Transform(away, Quaternion.Inverse(facing)), 1);
        results = QueryRunner.RunQuery(
            new Query(positions, leaving, tags, QueryKickData.NoKick(footToUse)), new QueryWeights(), false, -1);
        if (results.m_results is not [{ m_metadata: { Clip: { } clip, InputContact.contactData: { } input } }, ..])
            return false;

        // Nothing is added to the monitor before this point, so a failed try leaves its movements
        // as they were.
        Balls.AddBallMovement(0, arrival, from, to);
        Fly(ball, from, to, arrival);
        BallContactData contact = input.GetFootContact(footToUse);
        Vector3 place = goesOn
            ? BallContactHelpers.CalculatePositionForInterceptInputBasedOnBallDirection(contact, ball, arrival)
            : BallContactHelpers.CalculatePositionForInputBasedOnBallDirection(contact, ball, arrival);
        Quaternion rotation = goesOn
            ? BallContactHelpers.CalculateRotationForInterceptInputBasedOnBallDirection(contact, ball, arrival)
            : BallContactHelpers.CalculateRotationForInputBasedOnBallDirection(contact, ball, arrival);
        Vector3 unturned = place + contact.GetCombinedPosition();
        Vector3 touch = BallContactHelpers.RotatePointAroundPivot(unturned, place, rotation);
        DrawUpright(unturned, goesOn ? new Colour(0, 1, 0) : new Colour(0, 1, 1));
        DrawUpright(touch, goesOn ? new Colour(0, 0, 1) : new Colour(1, 0, 1));

        // Ends the incoming movement at the touch, and must come before the next movement is
        // added, since it changes the last one.
        Balls.UpdateLastEndPosition(touch);
        // The clip starts early enough for its contact to fall on the arrival: arrival 5 and
        // contact time 0.4 give 4.6.
        Show(clip, arrival - input.m_ContactTime, place, rotation);
        // Lasts one second, so away is also the speed; a zero away gives a movement of no length.
        Balls.AddBallMovement(arrival, arrival + (away == Vector3.Zero ? 0 : 1), touch, touch + away);
        return true;
    }

    private static void FollowRecordedPath()
    {
        if (AnimatedBallPathManager.Instance?.GetBallPathForAnimation(KickUps) is not { IntoContactPoint: { } contact } path)
        {
            Debug.LogError($"The scene has no recorded ball path \"{KickUps}\".");
            return;
        }
        BallTimeline ball = VisualEngineManager.instance!.GetBallTimeline();
        (Vector3 from, Vector3 to, float arrival) = (Anywhere(10, 0), Anywhere(10, 0), Chance.Range(3f, 7));
        Balls.AddBallMovement(0, arrival, from, to);
        Fly(ball, from, to, arrival);
        Vector3 place = BallContactHelpers.CalculatePositionForInputBasedOnBallDirection(contact, ball, arrival);
        Quaternion rotation = BallContactHelpers.CalculateRotationForInputBasedOnBallDirection(contact, ball, arrival);
        var recorded = new BallMovementFromAnimation(path, place, rotation, arrival);
        // Made while the flight is still the last movement, because the blend leads from that one
        // into the recording.
        var blend = new BallMovementBlend(Balls.GetLastBallMovement()!, recorded, path.TransitionIn);
        Show(path.clip, blend.StartTime, place, rotation);
        // Added ahead of the recording, because a lookup takes the first movement in the list that
        // covers the time.
        Balls.AddBallMovement(blend);
        Balls.AddBallMovement(recorded);
    }

    private void WanderAbout()
    {
        float time = GameTimer.Instance!.GameTime;
        for (int i = 0; i < pointsToGenerate; i++)
        {
            float end = time + Chance.Range(1f, 4);
            // Each movement starts where and when the one before it ends; ten points at 1 to 4
            // seconds each last 10 to 40 seconds.
            Balls.AddBallMovement(time, end, Balls.GetLastBallPosition(), Anywhere(areaRange, 0));
            time = end;
        }
    }

    private static void Show(Clip clip, float start, Vector3 place, Quaternion rotation)
    {
        if (Character is not { } character)
            return;
        (character.toPlay, character.timeToPlay) = (clip, start);
        (character.Object.Position, character.Object.Rotation) = (place, rotation);
    }

    /// <summary>The contact is worked out from playback's own ball, which must therefore come the same way.</summary>
    private static void Fly(BallTimeline ball, Vector3 from, Vector3 to, float seconds)
    {
        var flight = new TravelSection();
        flight.AddCurve(new CurveSection(0, from, (to - from) / seconds, default, Quaternion.Identity, 0, 0, false, false, null));
        ball.PhysicsBallPathTimeline.OverrideBallTravelPath([flight]);
    }

    private static Vector3 Anywhere(int range, float height) =>
        new(Chance.Range(-range, range), height, Chance.Range(-range, range));

    /// <summary>
    /// Normalising a zero vector would give NaN, so a way too short to have a direction gives zero.
    /// </summary>
    private static Vector3 Direction(Vector3 way) => way.Length() > 0.00001f ? Vector3.Normalize(way) : Vector3.Zero;

    private static void DrawUpright(Vector3 at, Colour colour) =>
        Debug.DrawLine(at, at + Vector3.UnitY, colour, LinesStaySeconds);
}
