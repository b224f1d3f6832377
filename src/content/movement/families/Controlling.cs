/*
 * Meet lays the common ground for every motion here: a path that slows for the ball, bends into
 * the new direction and turns the body with it. WithFoot, WithThigh and WithChest then add the
 * touch through Arriving and shape the limbs around the shared contact time. Motions combines runs
 * and turns, and Entries tags the results. Directions are in degrees, 0 along z, so a ball coming
 * along z is faced at 180.
 */
using System.Numerics;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Taking a ball that comes along z with foot, thigh or chest, and going after it.</summary>
internal static class Controlling
{
    private const float Contact = 0.3f, Length = 38f / 60, LeavingSpeed = 3;

    private static readonly float[] sides = [0, 90, 180, 270];

    public static IEnumerable<Entry> Entries =>
        from motion in Motions select new Entry(motion, Tag.Control | Tag.Intercept) { HasPath = true };

    /// <summary>
    /// Two speeds in four directions and one stand make 9 runs, so the foot gets 45 motions; thigh
    /// and chest get 15 each from 5 runs.
    /// </summary>
    private static IEnumerable<Motion> Motions =>
    [
        .. from run in Runs(3, 6.5f) from turn in new[] { 0, 45, 90, 135, 180 } select WithFoot(run, turn),
        .. from run in Runs(3) from turn in new[] { 0, 90, 180 } select WithThigh(run, turn),
        .. from run in Runs(3) from turn in new[] { 0, 90, 180 } select WithChest(run, turn),
    ];

    /// <summary>
    /// Standing is listed once, because a direction would mean nothing at speed 0 and would only
    /// repeat the same motion.
    /// </summary>
    private static IEnumerable<(float Speed, float Degrees)> Runs(params float[] speeds) =>
        [(0, 0), .. from speed in speeds from side in sides select (speed, side)];

    /// <param name="early">The share of his turn after the ball that is done when it arrives.</param>
    private static Motion Meet(string part, (float Speed, float Degrees) run, float turn, float early)
    {
        // Slow players face the ball, fast ones their way.
        float facing = run.Speed < 4 ? 180 : run.Degrees, swing = Wrapped(turn - facing);
        // A half turn may come out of the wrapping with either sign; this makes it +180, so that
        // all half turns go round the same way.
        swing = MathF.Abs(swing) > 179 ? 180 : swing;
        Vector3 coming = Towards(run.Degrees, run.Speed), going = Towards(turn, LeavingSpeed);
        // He slows to 0.6 of his run, at most 3.3: 3 becomes 1.8, and 6.5 would be 3.9 but is held
        // at 3.3. A small part of the new direction is mixed in already.
        Vector3 atBall = Towards(run.Degrees, MathF.Min(run.Speed * 0.6f, 3.3f)) + going * 0.08f;
        // Standing with a turn of 90, he faces 180 and has -90 to go. With early at 0.3 he faces
        // 153 at contact and about 97 at the end, where 8 percent of the turn is still left.
        var heading = new Track((0.02f, facing), (Contact, facing + swing * early), (Length + 0.04f, facing + swing * 0.92f));
        return new Motion(Named($"{part}_{run.Speed}_{run.Degrees}_{turn}"), Length)
        {
            Root = new RootPath(Contact, heading, (0, coming), (Contact, atBall), (Length + 0.03f, going)), Sidestep = 0.25f,
        };
    }

    /// <summary>
    /// A ball above 0.5 comes down and drops off him, while a lower one arrives and leaves level
    /// with the ground.
    /// </summary>
    private static Touch Arriving(Motion motion, Surface surface, Vector3 ball, float turn) =>
        new(Contact, surface, motion.Root.OnGround(Contact, ball))
        {
            In = new Vector3(0, ball.Y > 0.5f ? -4 : 0, 9), Out = Towards(turn, 3.5f) with { Y = ball.Y > 0.5f ? -2.2f : 0 },
        };

    private static Motion WithFoot((float Speed, float Degrees) run, float turn)
    {
        Motion motion = Meet("Control", run, turn, early: 0.3f);
        float facing = motion.Root.HeadingAt(Contact);
        // The boot faces between where the ball comes from and where it is to go.
        float face = Wrapped(DegreesOf(Towards(turn, 1.15f) - Vector3.UnitZ) - facing);
        // A turn of 180 from standing gives a face of 0, so the inside is used, opened to the
        // limit of 56 degrees. A turn of 0 gives about 126, which only the outside can meet. The
        // length 1.15 keeps the sum above from vanishing at turn 0, where it would have no
        // direction.
        bool isOutside = face is > 55 and < 150;
        float turnedOut = isOutside ? -14 : face >= 150 ? 5 : Math.Clamp(face + 90, 5, 56);
        motion.Touch = Arriving(motion, isOutside ? Surface.Outside : Surface.Inside,
            new Vector3(isOutside ? 0.22f : 0.08f, Touch.BallRadius, 0.46f), turn);
        motion.OnLeftLeg(Contact - 0.21f, Contact, Contact + 0.17f);

        // The ball's way, seen from the body, gives 0.07 of yielding. The foot waits that far
        // towards the ball before contact and goes back as far after it, which takes the speed out
        // of the ball.
        Vector3 ankle = motion.FootToBall(isOutside ? 26 : -2, turnedOut), yielding = Towards(-facing, 0.07f);
        motion.Right.Pass(Contact - 0.07f, ankle - yielding + new Vector3(0.02f, 0.07f, -0.05f), 0, turnedOut * 0.85f);
        motion.Right.Pass(Contact + 0.08f, ankle + yielding + new Vector3(0, 0.03f, -0.1f), 0, turnedOut * 0.7f);
        motion.Stride = new Track((0, 1), (Contact - 0.05f, 0.5f), (Length, 1));
        motion.Hips = new VectorTrack((0, 0, 0, 0), (Contact + 0.03f, -0.02f, -0.05f, 0), (Length, 0, -0.03f, 0));
        motion.Pelvis = new VectorTrack((0, 0, 0, 0), (Contact, 3, turnedOut * 0.2f, 4), (Length, 2, 0, 0));
        motion.Trunk = new VectorTrack((0, 2, 0, 0), (Contact + 0.03f, 12, -turnedOut * 0.15f, -3), (Length, 8, 0, 0));
        motion.LeftArm.Move((Contact - 0.06f, 0.36f, -0.3f, 0.14f), (Contact + 0.08f, 0.34f, -0.3f, 0.19f));
        motion.RightArm.Move((Contact - 0.06f, 0.27f, -0.4f, 0.06f), (Contact + 0.08f, 0.28f, -0.39f, 0));
        return motion;
    }

    private static Motion WithThigh((float Speed, float Degrees) run, float turn)
    {
        Motion motion = Meet("Thigh", run, turn, early: 0.18f);
        motion.Touch = Arriving(motion, Surface.Thigh, new Vector3(0.11f, 0.8f, 0.33f), turn);
        motion.OnLeftLeg(Contact - 0.23f, Contact, Contact + 0.21f);
        // The ankle sinks from 0.43 through 0.34 to 0.22 while the hips drop by 0.05, so the thigh
        // gives way under the ball.
        motion.Right.Pass(Contact - 0.07f, new Vector3(0.11f, 0.43f, 0.08f), 35)
            .Pass(Contact, new Vector3(0.11f, 0.34f, -0.02f), 35)
            .Pass(Contact + 0.1f, new Vector3(0.11f, 0.22f, 0.02f), 20);
        motion.Arms(arm => arm.Keep(Contact - 0.08f, Contact + 0.06f, 0.33f, -0.26f, 0.16f));
        return new BodyKeys(motion).At(Contact - 0.07f, (0, 0.92f, 0), (-6, 0, 3), (4, 0, -3))
            .At(Contact + 0.06f, (0, 0.87f, 0), (-2, 0, 3), (12, 0, -3)).Between(0, Length);
    }

    private static Motion WithChest((float Speed, float Degrees) run, float turn)
    {
        Motion motion = Meet("Chest", run, turn, early: 0.15f);
        motion.Touch = Arriving(motion, Surface.Chest, new Vector3(0, 1.35f, 0.17f), turn);
        motion.Head = new VectorTrack((0.1f, 0, 0, 0), (Contact, 14, 0, 0), (Length, 0, 0, 0));
        motion.OnLeftLeg(Contact - 0.13f, Contact - 0.04f, Contact + 0.08f);
        motion.Arms(arm => arm.Move((Contact - 0.08f, 0.3f, -0.16f, 0.14f), (Contact + 0.08f, 0.27f, -0.18f, 0.2f)).Elbow(25));
        // The trunk stays arched back through contact while the hips sink and draw back, and it
        // bends forward only 0.24 s later, when he goes after the ball.
        return new BodyKeys(motion).At(Contact - 0.06f, (0, 0.92f, 0.06f), (-6, 0, 0), (-14, 0, 0))
            .At(Contact + 0.07f, (0, 0.87f, 0.02f), (-7, 0, 0), (-16, 0, 0))
            .At(Contact + 0.24f, (0, 0.89f, 0), (6, 0, 0), (10, 0, 0)).Between(0, Length);
    }
}
