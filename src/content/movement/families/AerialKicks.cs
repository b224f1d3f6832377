/*
 * Each motion here is built around one moment of contact: the root's path comes first, then the
 * touch, then the limbs and body keys timed from that moment. Entries lists the finished motions
 * with their tags. Volley and Punt borrow approach, plant and timing from GroundKicks, while
 * Header and Overhead lay out their own root paths. Head is shared with Challenging, which uses it
 * for the winner of a header.
 */
using System.Numerics;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>
/// Volleys, headers and the keeper's kick from his hands. The ball leaves along z; the run comes from its left.
/// </summary>
internal static class AerialKicks
{
    /// <summary>
    /// Challenging times its winner by this as well and takes the difference from its own contact,
    /// 0.45 - 0.3 = 0.15, for the pair in Duel.
    /// </summary>
    public const float HeadContact = 0.45f;

    private const float Contact = GroundKicks.Contact, HeadLength = 0.95f, ForeheadStanding = 1.71f;

    private static readonly float[] speeds = [1, 4];

    /// <summary>
    /// The combinations give 12 volleys, 16 headers and 3 punts besides the two single flourishes.
    /// Height, speed and angle go into the names, so a new value in a list brings new names with
    /// it.
    /// </summary>
    public static IEnumerable<Entry> Entries =>
    [
        .. from height in new[] { 0.6f, 1 } from speed in speeds from angle in new[] { 0, 60, 120 }
           select new Entry(Volley(height, speed, angle), Tag.KickBall) { HasPath = true, Data = GroundKicks.Data },
        .. from height in new[] { 1.7f, 2.05f } from speed in speeds from angle in new[] { 0, 60, 120, 180 }
           select new Entry(Header(Named($"Header_{height}_{speed}_{angle}"), height, speed, angle), Tag.KickBall | Tag.Header)
           {
               HasPath = true,
           },
        new Entry(Header("Shoot_Header_Upper", 2.25f, 4, 0), Tag.Flourish) { HasPath = true },
        new Entry(Overhead(), Tag.Flourish) { HasPath = true },
        .. from speed in new[] { 2, 6, 10 } select new Entry(Punt(speed), Tag.GoalKeeper | Tag.KickBall) { HasPath = true },
    ];

    /// <summary>The jump, the trunk that whips from an arch, and the arms that pull it through.</summary>
    /// <param name="twist">Degrees by which the shoulders turn to send the ball aside.</param>
    public static Motion Head(Motion motion, float height, Vector3 coming, Vector3 going, float twist = 0)
    {
        const float c = HeadContact;
        var body = new BodyKeys(motion);
        // A ball at 2.05 asks for a rise of 0.34. One at 1.7 lies just below the standing
        // forehead, so the floor of 0.09 still gives a small jump and keeps the root below
        // positive.
        float rise = MathF.Max(height - ForeheadStanding, 0.09f);
        // The arch of -24 degrees comes earlier the higher the jump: about 0.07 s before contact
        // for a rise of 0.09, and 0.13 s for 0.34. That moment must stay later than c - 0.35, or
        // the keys would be out of order.
        body.Jump(c, rise,
            new Track((c - 0.35f, 0), (c - MathF.Sqrt(rise / 19), -24), (c, 8), (c + 0.1f, 22), (c + 0.45f, 4)), twist);
        // The ball lies 0.26 ahead of the root, turned with the shoulders, and only its height is
        // replaced by the one asked for. The root must therefore be set before Head is called.
        motion.Touch = new Touch(c, Surface.Forehead, motion.Root.OnGround(c, Towards(twist, 0.26f)) with { Y = height })
        {
            In = coming, Out = going,
        };
        motion.Head = new VectorTrack((c - 0.3f, 0, 0, 0), (c - 0.1f, -12, 0, 0), (c, -4, twist * 0.9f, 0),
            (c + 0.1f, 14, twist, 0), (c + 0.4f, 0, 0, 0));
        motion.Attention = new Track((c - 0.15f, 0.8f), (c - 0.05f, 0), (c + 0.15f, 0), (c + 0.35f, 0.8f));
        motion.Arms(
            arm => arm.Move((c - 0.33f, 0.14f, -0.44f, -0.1f), (c - 0.14f, 0.38f, 0.06f, 0.14f),
                (c + 0.05f, 0.33f, -0.18f, 0.02f), (c + 0.25f, 0.32f, -0.34f, 0.06f)).Elbow(25).Fading(0.14f, 0.25f));
        return body.Between(0, c + 0.55f);
    }

    private static Motion Header(string name, float height, float speed, float angle)
    {
        // At 120 degrees he begins facing 96, faces 54 at contact and ends at 48, while he still
        // travels along 120. A run of 4 is held to 2.3 in the air, and a run of 1 stays 1.
        float facing = angle * 0.45f, flying = MathF.Min(speed, 2.3f);
        var heading = new Track((0, angle * 0.8f), (HeadContact, facing), (HeadLength, angle * 0.4f));
        var motion = new Motion(name, HeadLength)
        {
            Root = new RootPath(HeadContact, heading, (-0.1f, Towards(angle, speed)), (0.18f, Towards(angle, flying)),
                (0.75f, Towards(angle, flying)), (HeadLength, Towards(angle, speed * 2 / 3))),
            Sidestep = 0.15f,
        };
        // The ball comes against the way he faces and leaves along z. The shoulders turn back
        // towards z by 0.55 of the facing, about 30 degrees at an angle of 120; at 180 the limit
        // of 36 takes hold.
        return Head(motion, height, Towards(facing, -8) with { Y = -3 }, Towards(0, 11), twist: -MathF.Min(facing * 0.55f, 36));
    }

    /// <summary>The body falls away from the ball, the higher it is, so that the leg can come round at its height.</summary>
    private static Motion Volley(float height, float speed, float angle)
    {
        var motion = new Motion(Named($"Volley_{height}_{speed}_{angle}"), GroundKicks.Length)
        {
            Root = GroundKicks.Approach(speed, angle, turnedShare: 0.25f), Sidestep = 0.15f,
        };
        // Height 0.6 gives 0 and so the first number of each Mix below, height 1 gives the second:
        // the lean away from the ball grows from 8 to 22 degrees.
        float high = Rise(0.6f, 1, height), facing = motion.Root.HeadingAt(Contact);
        Vector3 ball = motion.Root.OnGround(Contact, new Vector3(Mix(0.34f, 0.42f, high), height, Mix(0.7f, 0.78f, high)));
        motion.Touch = new Touch(Contact, Surface.Instep, ball) { In = new Vector3(-3, -3, -3), Out = Towards(0, 20) };
        // The time of landing comes back from the plant, and the follow-through below is timed by
        // it, so this call has to come first.
        float landing = GroundKicks.PlantBeside(motion, Turned(new Vector3(-0.04f, 0, 0.14f), facing), facing - 12, power: 0.7f);
        motion.Right.Pass(Contact - 0.13f, new Vector3(0.3f, Mix(0.45f, 0.62f, high), -0.36f), 40, 10)
            .Pass(Contact - 0.06f, new Vector3(Mix(0.42f, 0.55f, high), Mix(0.5f, 0.74f, high), 0.02f), 46, 10);
        // Only angles are passed, so the ball must be known to the motion already; Touch is set
        // above for that reason.
        motion.FootToBall(46, 0);
        motion.Right.Pass(Contact + 0.1f, new Vector3(0.04f, height + 0.08f, 0.8f), 36)
            .Pass(landing - 0.1f, new Vector3(-0.02f, 0.36f, 0.45f));
        GroundKicks.Wind(motion, 0.8f, facing, awayDegrees: Mix(8, 22, high));
        return motion;
    }

    private static Motion Punt(float speed)
    {
        var motion = new Motion(Named($"KeeperKick_{speed}"), GroundKicks.Length)
        {
            Root = GroundKicks.Approach(speed, 0), Held = (-1, Contact),
            Touch = new Touch(Contact, Surface.Instep, new Vector3(0.1f, 0.5f, 0.62f)) { Out = new Vector3(0, 12, 20) },
        };
        float landing = GroundKicks.PlantBeside(motion, new Vector3(-0.1f, 0, 0.12f), -4, power: 1);
        motion.Right.Pass(Contact - 0.12f, new Vector3(0.12f, 0.55f, -0.46f), 40)
            .Pass(Contact - 0.055f, new Vector3(0.12f, 0.3f, -0.08f), 46);
        motion.FootToBall(46, 0);
        motion.Right.Pass(Contact + 0.15f, new Vector3(0, 1.08f, 0.76f), 35)
            .Pass(landing - 0.09f, new Vector3(0.04f, 0.4f, 0.45f));
        // Until just before contact the hands follow a place that moves with the root, sinking
        // from 1.1 to 0.84 and going forward from 0.42 to 0.6. The hold starts before time 0 so
        // that the clip opens with the ball in hand.
        motion.Arms(arm => arm.Move((Contact + 0.12f, 0.46f, -0.12f, 0.16f), (Contact + 0.26f, 0.4f, -0.26f, 0.02f))
            .Hold(-0.1f, Contact - 0.01f, time => motion.Root.OnGround(time,
                Vector3.Lerp(new Vector3(0.03f, 1.1f, 0.42f), new Vector3(0.08f, 0.84f, 0.6f), Rise(0, Contact, time))))
                    .Fading(0.1f, 0.13f));
        return new BodyKeys(motion).At(Contact - 0.12f, (0, 0.88f, 0), (12, 14, 3), (14, -14, 0))
            .At(Contact, (0, 0.87f, 0), (6, 0, 4), (34, 0, -4)).At(Contact + 0.17f, (0, 1.01f, 0), (-22, -12, 4), (24, 16, 0))
            .At(landing + 0.06f, (0, 0.9f, 0), (6, 0, 0), (8, 0, 0)).Between(0, GroundKicks.Length);
    }

    /// <summary>
    /// With his back to the goal: the left leg goes up first, and the right one scissors past it over his head.
    /// </summary>
    private static Motion Overhead()
    {
        // The hips land at 0.83 s, which leaves the greater part of the 2.2 s for getting up.
        const float c = HeadContact, length = 2.2f, landing = c + 0.38f;
        var motion = new Motion("OverheadKick", length)
        {
            Root = new RootPath(c, new Track((0, 180)), (0, Vector3.Zero), (0.25f, Towards(0, 1)),
                (landing, Towards(0, 1)), (1, Vector3.Zero)),
            Touch = new Touch(c, Surface.Instep, new Vector3(-0.07f, 1.8f, 0.04f))
            {
                In = new Vector3(4, -3, -3), Out = Towards(0, 18)
            },
            Attention = new Track((c, 0.8f), (landing, 0)),
        };
        // The left foot leaves the ground at 0.04 s and the right at 0.19 s, so the right one
        // gives the last push.
        motion.Left.Step(-1, 0.04f).Pass(0.17f, new Vector3(-0.12f, 0.6f, 0.55f));
        motion.Right.Step(-1, 0.19f);
        // The trunk tips back to -92 degrees at contact. Between 0.3 s and contact the legs change
        // roles: the left drops from -0.35 to -0.7 and the right rises from -0.74 to -0.16, which
        // is the scissor.
        BodyKeys body = new BodyKeys(motion).At(0.1f, (0, 0.8f, 0), (-6, 0, 0), (4, 0, 0))
            .At(0.3f, (0, 0.93f, 0), (-52, 0, 0), (4, 0, 0)).Legs((-0.11f, -0.35f, 0.7f), (0.11f, -0.74f, 0.1f))
            .At(c, (0, 0.92f, 0), (-92, 0, 4), (10, 0, 0)).Legs((-0.12f, -0.7f, -0.1f), (0.1f, -0.16f, 0.78f), toesDown: 20)
            .At(c + 0.16f, (0, 0.74f, 0), (-104, 0, 6), (20, 0, 0)).Legs((-0.13f, -0.62f, 0.1f), (0.1f, 0.02f, 0.82f))
            .At(landing, (0, 0.18f, 0), (-88, 0, 6), (22, 0, 0)).Legs((-0.14f, -0.6f, 0.2f), (0.12f, -0.45f, 0.55f));
        motion.Arms(arm => arm.Move((0.25f, 0.46f, 0, 0.1f), (c, 0.44f, -0.16f, -0.14f), (landing, 0.4f, -0.3f, -0.12f)));
        // Rising adds its keys to the same body, so it must run after the fall is laid down and
        // before Between closes the motion.
        Rising.FromBack(body, landing + 0.12f, length - 0.15f);
        return body.Between(0, length);
    }
}
