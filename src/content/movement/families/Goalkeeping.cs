/*
 * Builds the saves of a goalkeeper: parries and catches by height and distance, and a dive at a
 * forward's feet. Save chooses between Dive and OnHisFeet, and these, like Smother, work alike.
 * They place the ball in the keeper's own directions, set a root path that brings him there at
 * Contact, and call Meet, which turns that place into the clip's directions and sets the touch,
 * the hands and the root's shift. Body keys and feet follow. Meet reads motion.Root, so the path
 * must be set before it.
 */
using System.Numerics;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Parries and catches of a ball that comes along z. The keeper faces it and goes to his right.</summary>
internal static class Goalkeeping
{
    /// <summary>
    /// The ball travels along z and he looks the other way, so his right is towards negative x.
    /// </summary>
    private const float Contact = 0.45f, Facing = 180;

    /// <summary>The same in every save, so that no score prefers one for it.</summary>
    private const float RootToBall = 0.19f;

    /// <summary>How far before his hips a keeper at full stretch has the ball.</summary>
    private const float NearestBall = 0.22f;

    /// <summary>
    /// How far to his right the save has to carry the root by the contact.
    /// </summary>
    private static readonly float[] ways = [0, 0.7f, 1.4f, 2.2f];

    // By the ball's height: how far a diver's body is from upright, and the hips and the bow of a keeper on his feet.
    private static readonly Track diveDegrees = new((0.25f, 96), (0.9f, 78), (1.5f, 60), (2.1f, 40), (2.4f, 30));
    private static readonly Track hipsHeight = new((0.25f, 0.56f), (0.8f, 0.82f), (1.35f, 0.89f), (1.9f, 0.94f));
    private static readonly Track bowDegrees = new((0.25f, 76), (0.8f, 38), (1.35f, 14), (1.9f, 2));

    /// <summary>
    /// Built anew on each read: 16 parries, 20 catches and 2 smothers. The catches are tagged by
    /// height: 0.25 is a scoop, 0.8 and 1.35 go to the chest, and 1.9 and 2.4 are jump catches.
    /// </summary>
    public static IEnumerable<Entry> Entries =>
    [
        .. from height in new[] { 0.3f, 0.9f, 1.5f, 2.1f } from way in ways
           select new Entry(Save(Named($"Parry_{height}_{way}"), height, way, holds: false),
               Tag.GoalKeeper | Tag.Punch | Tag.Intercept)
           {
               HasPath = true, BlendLead = 9,
           },
        .. from height in new[] { 0.25f, 0.8f, 1.35f, 1.9f, 2.4f } from way in ways
           let kind = height < 0.5f ? Tag.Scoop : height < 1.5f ? Tag.ChestCatch : Tag.JumpCatch
           select new Entry(Save(Named($"Catch_{height}_{way}"), height, way, holds: true), Tag.GoalKeeper | kind)
           {
               HasPath = true, BlendLead = 9,
           },
        .. from speed in new[] { 2, 5 }
           select new Entry(Smother(speed), Tag.GoalKeeper | Tag.Scoop | Tag.Intercept) { HasPath = true, BlendLead = 9 },
    ];

    /// <summary>
    /// Far balls need a dive, and so does a low one even at 0.7, where the same distance higher up
    /// is reached with a step. Straight at him he stays on his feet.
    /// </summary>
    private static Motion Save(string name, float height, float way, bool holds) =>
        way > 1 || (way > 0 && height < 0.5f) ? Dive(name, height, way, holds) : OnHisFeet(name, height, way, holds);

    /// <summary>A side step, a push from the near leg, hands first, and down on forearm, hip and shoulder.</summary>
    private static Motion Dive(string name, float height, float way, bool holds)
    {
        const float c = Contact, length = c + 1.3f;
        // Hips and ball are 1.03 apart along the leaning body, so sine and cosine of the lean give
        // the ball's distance aside and above the hips. At height 0.9 the lean is 78 degrees: the
        // ball is 1.01 aside and the hips are at 0.69.
        float degrees = diveDegrees.At(height);
        (float aside, float up) = MathF.SinCos(float.DegreesToRadians(degrees));
        var ball = new Vector3(aside * 1.03f, height, NearestBall);
        // The hips stay at 0.3 or higher, which also keeps the root below positive. Landing
        // follows from a free fall to 0.17, cut to 85% of the time for balls no higher than 1.2.
        float hips = MathF.Max(height - up * 1.03f, 0.3f), landing = c
            + MathF.Sqrt(2 * (hips - 0.17f) / Gravity) * (height > 1.2f ? 1 : 0.85f);
        // The root runs up to pace over 0.25 s and keeps it for 0.2 s, which covers 0.325 times
        // the pace. Way 2.2 at height 0.9 leaves 2.2 + 0.19 - 1.01 = 1.38, so the pace is 4.25.
        // The least distance of 0.15 stops a near ball from sending him backwards.
        float pace = MathF.Max(way + RootToBall - ball.X, 0.15f) / 0.325f;
        var motion = new Motion(name, length)
        {
            Root = new RootPath(c, new Track((0, Facing)), (0, Vector3.Zero), (c - 0.2f, Side(pace)), (c, Side(pace)),
                (landing, Side(pace * 0.45f)), (landing + 0.14f, Vector3.Zero)),
            Attention = new Track((c, 1), (c + 0.15f, 0), (length - 0.4f, 0), (length, holds ? 0 : 0.7f)),
        };
        Meet(motion, ball, new Vector3(RootToBall, 0, 0), landing + 0.25f, holds, palmForwards: 42);
        // The near leg pushes off between 0.2 s and 0.15 s before the contact, earlier for a
        // faster dive.
        float push = c - Mix(0.2f, 0.15f, Rise(4, 1.5f, pace));
        motion.Left.Plant(-1, 0.12f, motion.Root.OnGround(0, new Vector3(-0.2f, 0, 0.08f)), Facing - 12);
        motion.Right.Plant(-1, -0.06f, motion.Root.OnGround(0, new Vector3(0.2f, 0, 0.08f)), Facing + 12)
            .Plant(0.1f, push, motion.Root.OnGround(0.16f, new Vector3(0.16f, 0, 0.1f)), Facing + 30);
        motion.Left.Pass(push, new Vector3(-0.42f, 0.28f, 0.04f), 25);

        BodyKeys body = new BodyKeys(motion).At(0, (0, 0.84f, -0.04f), (16, 0, 0), (10, 0, 0))
            .At(c - 0.27f, (0, Mix(0.66f, 0.78f, Rise(0.3f, 1.5f, height)), 0), (14, 0, -degrees * 0.3f), (10, 0, -8))
            .At(c, (0, hips, 0), (0, 0, 7 - degrees), (4, 0, -10)).Legs((-0.2f, -0.66f, 0.06f), (0.08f, -0.85f, -0.1f), 40)
            .At(landing, (0, 0.18f, 0), (0, 0, -92), (6, 0, 8)).Legs((-0.34f, -0.7f, 0.05f), (0.02f, -0.82f, -0.1f), 40);
        // After a parry the empty hands go ahead of him to the ground; with a catch they stay with
        // the ball, and no hand is free for getting up.
        if (!holds)
            motion.Arms(arm => arm.Keep(c + 0.2f, landing + 0.15f, -0.04f, 0.34f, 0.32f));
        Rising.FromRightSide(body, landing + 0.14f, length - 0.06f, hasHandFree: !holds);
        return body.Between(-0.3f, length);
    }

    private static Motion OnHisFeet(string name, float height, float way, bool holds)
    {
        const float c = Contact, length = c + 0.8f;
        // What the reach of a standing man leaves over has to be jumped. At 2.1 this is 0.12
        // straight up and 0.18 to the side, while 1.9 gives less than zero.
        float rise = height - (way > 0 ? 1.92f : 1.98f), bow = bowDegrees.At(height), roll = way > 0 ? -20 : 0;
        var ball =
            new Vector3(way > 0 ? 0.42f : 0, height, height > 1.7f ? NearestBall : Mix(0.42f, 0.48f, Rise(0.3f, 1.3f, height)));
        // As in the dive, but with a slower start, the path covers about 0.33 times the pace: (0.7
        // + 0.19 - 0.42) / 0.33 = 1.42.
        Vector3 pace = Side(way > 0 ? (way + RootToBall - ball.X) / 0.33f : 0);
        var motion = new Motion(name, length)
        {
            Root = new RootPath(c, new Track((0, Facing)), (0, Vector3.Zero), (c - 0.24f, pace),
                (c, pace * 0.9f), (c + 0.35f, Vector3.Zero)),
            Attention = new Track((c, 1), (c + 0.15f, holds ? 0 : 0.5f)),
            Sidestep = 0,
        };
        // The root ends 0.19 from the ball in both cases, beside it for a step and behind it for a
        // ball straight at him.
        Meet(motion, ball, way > 0 ? new Vector3(RootToBall, 0, 0) : new Vector3(0, 0, RootToBall),
            length, holds, height > 1.7f ? 40 : 0);
        var body = new BodyKeys(motion);
        // A jump sets its own body keys, so the wide stance below is only for a man who stays on
        // the ground.
        if (rise > 0.1f)
        {
            body.Jump(c, rise, roll: roll);
            return body.Between(-0.1f, length - 0.1f);
        }
        // The lower the ball, the wider the feet and the lower the hips.
        float apart = Mix(0.32f, 0.2f, Rise(0.3f, 1.2f, height)), hips = hipsHeight.At(height);
        Wide(-1, -1, way > 0 ? c - 0.1f : c + 0.4f, way > 0 ? 0.2f : 0);
        Wide(1, -1, way > 0 ? 0.04f : c + 0.4f, 0);
        if (way > 0)
            Wide(1, 0.26f, Stand.Ever, c + 0.12f);
        motion.Left.Step(way > 0 ? c + 0.18f : length - 0.12f, Stand.Ever);
        if (way == 0)
            motion.Right.Plant(c + 0.41f, Stand.Ever, motion.Root.OnGround(0, new Vector3(apart, 0, 0.1f)), Facing + 18);
        // The bow is shared, 42% to the first lean and 58% to the second, and the hips go back by
        // 0.002 for each degree. At height 0.25 this is 76 degrees and 0.15 back.
        return body.At(0.08f, (0, 0.85f, -0.04f), (16, 0, 0), (10, 0, 0))
            .At(c, (0, hips, -bow * 0.002f), (bow * 0.42f, 0, roll * 0.5f), (bow * 0.58f, 0, roll * 0.5f))
            .At(c + 0.18f, (0, hips - 0.02f, -bow * 0.002f - 0.04f), (bow * 0.4f + 3, 0, roll * 0.3f),
                (bow * 0.5f + 10, 0, roll * 0.2f))
            .Between(-0.2f, length);

        // Plants one foot beside the place the root has at the time under, mirrored by side, with
        // the toes turned out by 18 degrees.
        void Wide(int side, float from, float to, float under) =>
            motion.Foot(side)
                .Plant(from, to, motion.Root.OnGround(under, new Vector3(side * apart, 0, 0.1f)), Facing + side * 18);
    }

    /// <summary>Head first at a forward's feet.</summary>
    private static Motion Smother(float speed)
    {
        const float c = Contact, length = c + 1.3f;
        // A run of 5 is braked to 3.4 before the contact, while 2 stays as it is; both end 0.25 s
        // after it.
        var motion = new Motion(Named($"Smother_{speed}"), length)
        {
            Root = new RootPath(c, new Track((0, Facing)), (0, Towards(Facing, speed)),
                (c - 0.1f, Towards(Facing, MathF.Min(speed, 3.4f))),
                (c + 0.25f, Vector3.Zero)),
            Attention = new Track((c, 1), (c + 0.15f, 0)),
        };
        // The ball is far in front of him, so he gets 0.6 s instead of 0.3 s to gather it in.
        Meet(motion, new Vector3(0, Touch.BallRadius, 0.88f), new Vector3(0, 0, 0.5f), c + 0.7f,
            holds: true, palmForwards: 0, gatherSeconds: 0.6f);
        motion.RunIn(1, c - 0.22f);
        BodyKeys body = new BodyKeys(motion).At(c - 0.28f, (0, 0.74f, 0), (34, 0, 0), (16, 0, 0))
            .At(c, (0, 0.32f, 0), (84, 0, -6), (4, 0, 0)).Legs((-0.14f, -0.72f, -0.1f), (0.15f, -0.8f, 0.1f), 40)
            .Prone(c + 0.14f, raised: 8);
        Rising.FromFront(body, c + 0.28f, length - 0.05f);
        return body.Between(0, length);
    }

    /// <summary>Both hands go to the ball and the clip's root with them; the hips catch up with it by the given time.</summary>
    private static void Meet(
        Motion motion, Vector3 ball, Vector3 fromRoot, float caughtUp, bool holds, float palmForwards, float gatherSeconds = 0.3f)
    {
        const float c = Contact;
        // Ball is given as he sees it, and this is the same place in the clip at the contact.
        Vector3 place = motion.Root.OnGround(c, ball);
        motion.Touch = new Touch(c, Surface.Palm, place)
        {
            In = new Vector3(0, 0, 14), Out = holds ? default : new Vector3(-5, 1, -5)
        };
        // The root starts equally far from the ball at every height, or that would outweigh the height in the choice.
        Vector3 start = Towards(Facing, MathF.Min(ball.Z - NearestBall, 0.3f));
        // At the contact the shifted root lies exactly fromRoot away from the ball, however far
        // the hips still are; then the shift fades to nothing by caughtUp.
        motion.RootShift = new VectorTrack((0, start), (c, Turned(Flat(ball) - fromRoot, Facing)),
            (caughtUp, Vector3.Zero));
        motion.Held = holds ? (c, Stand.Ever) : null;
        motion.Arms(arm =>
        {
            arm.Keep(0, 0.12f, 0.16f, -0.28f, 0.3f).Wrist(30).Fading(0.2f, 0.33f);
            // The fade of 0.33 s before the contact begins at 0.12 s, just where the ready pose
            // ends. The place is asked for at each time, so the hands move with the root.
            arm.Hold(c, c + 0.02f, time => motion.Root.OnGround(time, ball)).Wrist(palmForwards)
                .Fading(0.33f, holds ? 0.6f : 0.3f);
            // The carry fades in from the moment the hold ends, 0.02 s after the contact, and
            // brings the ball to his chest.
            if (holds)
                arm.Carry((c + gatherSeconds, 0, 0.02f, 0.3f), (motion.Length, 0, -0.06f, 0.27f))
                    .Fading(gatherSeconds - 0.02f, 0.2f);
        });
    }

    private static Vector3 Side(float speed) => Towards(Facing + 90, speed);
}
