/*
 * Builds the clips in which a man loses the ball, is pushed or fouled, falls, lies hurt and gets
 * up. Each builder makes a Motion with its path and feet, wraps it in BodyKeys to place hips,
 * trunk and legs over time, and ends with Between, which gives the motion back. Most falls share
 * GoDown, which calls Drop for the way to the ground and the Rising helpers for the way up. The
 * injured clips meet in one pose made by Curl and Clutch, so that one can follow another.
 */
using System.Numerics;
using VisualEngine;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Being robbed, brought down and hurt.</summary>
internal static class Falling
{
    /// <summary>
    /// Robbed is the moment of the tackle, and RisingSeconds the time from the ground to his feet.
    /// StandingSeconds is what several clips leave at their end after he is up.
    /// </summary>
    private const float Robbed = 0.15f, FadedIn = 0.5f, RisingSeconds = 1.3f, StandingSeconds = 0.6f;

    /// <summary>With the moment of the tackle, as long as the rules keep a robbed man from moving.</summary>
    private const float RobbedLength = Robbed + 3.5f;

    /// <summary>
    /// FallSeconds is the time from the first key of Drop to the body on the ground, whatever the
    /// height he falls from.
    /// </summary>
    private const float FouledLength = 4.9f, PushContact = 0.3f, FallSeconds = 0.5f;

    /// <summary>
    /// Angles between the way he runs and the way the ball leaves, from the same way to the
    /// opposite one.
    /// </summary>
    private static readonly float[] runs = [0, 45, 90, 135, 180];

    /// <summary>
    /// Built anew on each read. Stumble and Trip come once for each run, and the with expression
    /// gives both their path in one place. The Cue of each other entry is the moment its builder is
    /// timed around, or FadedIn where the clip has no contact.
    /// </summary>
    public static IEnumerable<Entry> Entries =>
    [
        .. from run in runs
           from entry in new[] { new Entry(Stumble(run), Tag.Fouled | Tag.Reaction), new Entry(Trip(run), Tag.Fouled) }
           select entry with { HasPath = true },
        new Entry(Fall(2.9f), Tag.Fouled) { Cue = FadedIn },
        new Entry(Fall(4.9f), Tag.Fouled) { Cue = FadedIn },
        new Entry(BroughtDown(), Tag.Signal) { HasPath = true, Cue = Robbed },
        new Entry(BroughtDownHurt(), Tag.Signal) { HasPath = true, Cue = Robbed },
        new Entry(PushedBackwards(), Tag.Signal) { HasPath = true, Cue = Robbed },
        new Entry(Push(), Tag.Signal) { HasPath = true, Cue = PushContact },
        new Entry(FallFromJump(), Tag.Fouled | Tag.Header) { Cue = AerialKicks.HeadContact },
        new Entry(Hurt(), Tag.Fouled | Tag.Injured) { Cue = FadedIn },
        new Entry(GetUpHurt(), Tag.Injured) { Cue = FadedIn },
        new Entry(GetUp(), Tag.Fouled) { Cue = FadedIn },
    ];

    /// <summary>The ball leaves along z, and he runs on without it.</summary>
    private static Motion Dispossessed(string kind, float run, float stopTime) =>
        new(Named($"{kind}_{run}"), RobbedLength)
        {
            Root = new RootPath(Robbed, new Track((0, run)), (0.05f, Towards(run, 3.2f)), (stopTime, Vector3.Zero)),
            Touch = new Touch(Robbed, Surface.Laces, Towards(run, 0.5f) with { Y = Touch.BallRadius })
            {
                // The ball comes with him but leaves along z whatever the run, so run alone
                // decides how far the two part. Meets is off, and the builders using this put no
                // foot to the ball.
                In = Towards(run, 3), Out = Towards(0, 5), Meets = false,
            },
            Attention = new Track((Robbed, 0.7f), (0.4f, 0), (RobbedLength - 0.9f, 0), (RobbedLength - 0.5f, 0.8f)),
        };

    /// <summary>Out of his stride, down on one knee, and slowly up again.</summary>
    private static Motion Stumble(float run)
    {
        // His path stops at 0.8 s, the same moment at which the right foot comes to stay and the
        // body reaches its lowest key here.
        Motion motion = Dispossessed("Stumble", run, stopTime: 0.8f);
        motion.RunIn(-1, 0.17f);
        motion.Right.Pass(Robbed, new Vector3(0.1f, 0.25f, -0.12f), 35).Step(0.29f, 0.62f);
        Rising.Stay(motion, 1, 0.8f, new Vector3(0.16f, 0, 0.24f));
        // The left foot trails high behind him and comes down at 0.52 s, before the right leaves
        // at 0.62 s, so he has a foot on the ground when he changes over.
        motion.Left.Pass(0.33f, new Vector3(-0.12f, 0.42f, -0.45f), 30).Step(0.52f, 0.86f);
        motion.LeftArm.Move((0.25f, 0.34f, -0.1f, 0.36f), (0.45f, 0.48f, 0.06f, 0.1f));
        motion.RightArm.Move((0.25f, 0.42f, -0.2f, -0.16f), (0.45f, 0.36f, -0.12f, 0.34f));
        // The hips sink from 0.9 to 0.7 while the trunk pitches forward and partly recovers, which
        // shows the lost balance before the knee goes down.
        BodyKeys body = new BodyKeys(motion).At(Robbed, (0, 0.9f, 0), (14, 0, 0), (8, 0, 0))
            .At(0.4f, (0, 0.76f, 0), (32, 10, -8), (22, -12, 0))
            .At(0.8f, (0, 0.7f, 0), (26, -4, 4), (24, 6, 0));
        // The middle time grows with the angle, from 2 s at run 0 to 2.6 s at 180, so the clips do
        // not all rise alike. It has to stay between 1.15 s and the last time, 3.45 s.
        Rising.FromKnee(body, 1.15f, 2 + run / 300, RobbedLength - 0.2f);
        return body.Between(0, RobbedLength);
    }

    private static Motion Trip(float run)
    {
        Motion motion = Dispossessed("Trip", run, stopTime: 0.7f);
        motion.RunIn(-1, 0.2f);
        // Falling starts at 0.12 s, so he lands at 0.62 s, begins to rise at 2.2 s and is up at
        // 3.5 s.
        return GoDown(new BodyKeys(motion), 0.12f, upAgain: RobbedLength - 0.15f).Between(0, RobbedLength);
    }

    private static Motion Fall(float length)
    {
        // No path is given, so this fall happens on the spot, and the length alone decides how
        // long he lies.
        var motion = new Motion(Named($"Fall_{length}"), length);
        // Both feet stand from before the clip begins. The right leaves first because Drop swings
        // it back at 0.14 s.
        motion.Left.Step(-1, 0.14f);
        motion.Right.Step(-1, 0.02f);
        return GoDown(new BodyKeys(motion), 0.06f, length - StandingSeconds).Between(0, length - StandingSeconds + 0.1f);
    }

    /// <summary>The same fall with the way that he was going, or is pushed.</summary>
    private static Motion BroughtDown()
    {
        var motion = new Motion(FallOverActionEvent.Forwards, FouledLength)
        {
            Root = new RootPath(Robbed, new Track((0, 0)), (0.05f, Towards(0, 2.4f)), (0.7f, Vector3.Zero)),
        };
        motion.RunIn(-1, 0.2f);
        return GoDown(new BodyKeys(motion), 0.1f, FouledLength - StandingSeconds).Between(0, FouledLength);
    }

    /// <summary>He rolls onto his side and takes hold of his shin; the lying clip goes on from there.</summary>
    private static Motion BroughtDownHurt()
    {
        // Down on his front at 0.7 s, over to his right side at 1.1 s, and curled up from 1.5 s
        // on.
        const float fallen = 0.7f, curled = 1.5f, length = 2.6f;
        var motion = new Motion(FallOverActionEvent.Hurt, length)
        {
            Root = new RootPath(Robbed, new Track((0, 0)), (0.05f, Towards(0, 1.2f)), (0.6f, Vector3.Zero)),
        };
        motion.RunIn(-1, 0.2f);
        BodyKeys body = Drop(new BodyKeys(motion), 0.1f).Prone(fallen).OnRightSide(1.1f, curled: 0.4f);
        Rising.PropBoth(motion, 0.58f, 0.9f);
        // The same curl at both times holds the pose to the end. It is also the first pose of
        // Hurt, so a change to Curl or Clutch keeps the two joined, and a change made only here
        // would let the body jump.
        Curl(body, curled, 0);
        Curl(body, length, 0);
        Clutch(motion, curled, length);
        // The keys count until a second past the end, so the body is still fully down when the
        // next clip takes over.
        return body.Between(0, length + 1);
    }

    /// <summary>He staggers a step, sits down and lies on his back until it is time to rise.</summary>
    private static Motion PushedBackwards()
    {
        // The times are worked back from the end: up again at 4.3 s, so rising starts at 3 s.
        const float landed = 0.58f, lies = 0.85f, upAgain = FouledLength - StandingSeconds, rising = upAgain - RisingSeconds;
        // He faces along z and moves at 180 degrees to it, that is, backwards.
        var motion = new Motion(FallOverActionEvent.Backwards, FouledLength)
        {
            Root = new RootPath(Robbed, new Track((0, 0)), (0.05f, Towards(180, 1.8f)), (0.7f, Vector3.Zero)),
        };
        motion.RunIn(-1, 0.16f);
        motion.Right.Step(0.1f, 0.42f);
        // The trunk tips back from -8 to -80 degrees while the hips drop from 0.9 to 0.13. The
        // last two keys are nearly equal, so he lies almost still from 0.85 s to 2.6 s.
        var body = new BodyKeys(motion).At(0.1f, (0, 0.9f, 0), (-8, 0, 0), (-8, 0, 0))
            .At(0.32f, (0, 0.62f, -0.04f), (-24, 0, 4), (24, 0, 0))
            .At(landed, (0, 0.15f, 0), (-50, 0, 4), (34, 0, 0)).Legs((-0.15f, -0.6f, 0.5f), (0.13f, -0.55f, 0.55f))
            .At(lies, (0, 0.13f, 0), (-80, 0, 4), (12, 0, 0)).Legs((-0.15f, -0.78f, 0.1f), (0.13f, -0.5f, 0.04f))
            .At(rising - 0.4f, (0, 0.13f, 0), (-80, 0, 4), (18, 0, 0)).Legs((-0.15f, -0.76f, 0.1f), (0.13f, -0.46f, 0.04f));
        motion.Arms(arm => arm.Keep(0.14f, 0.3f, 0.36f, 0.02f, 0.3f));
        Rising.FromBack(body, rising, upAgain);
        return body.Between(0, FouledLength);
    }

    /// <summary>Both hands into the man in front, and then up: nothing has happened.</summary>
    private static Motion Push()
    {
        const float c = PushContact, length = c + 1;
        // The trunk leans back at 0.18 s and is thrown forward to 20 degrees at 0.38 s, around the
        // contact at 0.3 s, while his run slows from 1.8 to nothing.
        var motion = new Motion(FallOverActionEvent.Pushing, length)
        {
            Root = new RootPath(c, new Track((0, 0)), (0, Towards(0, 1.8f)), (c, Towards(0, 1)), (c + 0.25f, Vector3.Zero)),
            Trunk = new VectorTrack((0, 0, 0, 0), (c - 0.12f, -6, 0, 0), (c + 0.08f, 20, 0, 0), (c + 0.45f, -2, 0, 0),
                (length, 0, 0, 0)),
        };
        motion.RunIn(1, c - 0.16f);
        // The right foot stays from just after contact. The left makes one more step and comes to
        // stay beside it at 0.68 s, so he ends on both feet.
        Rising.Stay(motion, 1, c + 0.04f, new Vector3(0.13f, 0, 0.2f));
        motion.Left.Step(c - 0.2f, c + 0.16f);
        Rising.Stay(motion, -1, c + 0.38f, new Vector3(-0.13f, 0, 0));
        // The hands are drawn in, meet the man at contact and go on through him until 0.1 s later.
        // The second move, with its own fades, brings them down and apart.
        return motion.Arms(arm => arm
            .Move((c - 0.12f, 0.1f, -0.16f, 0.2f), (c, 0.02f, -0.04f, 0.42f), (c + 0.1f, 0, -0.02f, 0.52f)).Wrist(60, 50)
            .Move((c + 0.36f, 0.3f, 0.02f, 0.26f), (c + 0.7f, 0.34f, 0, 0.24f)).Fading(0.2f, 0.25f).Wrist(60, 30));
    }

    private static Motion FallFromJump()
    {
        // The top of the jump is the moment the headers in AerialKicks use for the ball.
        const float length = 2.9f, top = AerialKicks.HeadContact;
        var motion = new Motion("Fall_Header", length);
        motion.Left.Step(-1, 0.2f);
        motion.Right.Step(-1, 0.2f);
        motion.Arms(arm => arm.Move((0.3f, 0.32f, 0.02f, 0.22f), (top, 0.42f, 0.1f, 0.1f)));
        // The hips reach 1.2 just before the top, and the same height goes to GoDown, so that the
        // fall begins where the jump has brought him.
        BodyKeys body = new BodyKeys(motion).At(0.1f, (0, 0.82f, 0), (14, 0, 0), (6, 0, 0))
            .At(top - 0.06f, (0, 1.2f, 0), (6, 0, 4), (-16, 0, 6)).Legs((-0.12f, -0.78f, -0.2f), (0.14f, -0.66f, -0.25f));
        return GoDown(body, top, length - StandingSeconds, fromHeight: 1.2f).Between(0, length - StandingSeconds + 0.1f);
    }

    /// <summary>He falls and lies until it is time to rise.</summary>
    private static BodyKeys GoDown(BodyKeys body, float time, float upAgain, float fromHeight = 0.9f)
    {
        // Rising is counted back from the end but kept at least 0.1 s after landing, so that a
        // short clip does not get up before it is down. With upAgain 2.3 and a fall at 0.06 s he
        // lands at 0.56 s and rises at 1 s.
        float landed = time + FallSeconds, rising = MathF.Max(upAgain - RisingSeconds, landed + 0.1f);
        Drop(body, time, fromHeight);
        // The two lying keys stand at landed + 0.3 and rising - 0.25, so they keep their order
        // only with enough time between. The fall of 2.9 s has too little and skips them; that of
        // 4.9 s lies from 0.86 s to 2.75 s.
        if (rising > landed + 0.6f)
            body.Prone(landed + 0.3f, raised: -6).Prone(rising - 0.25f, raised: 0);
        // The hands carry him from just before landing until a third of the way up.
        Rising.PropBoth(body.Motion, landed - 0.02f, Mix(rising, upAgain, 0.33f));
        Rising.FromFront(body, rising, upAgain);
        return body;
    }

    /// <summary>The legs are taken away behind him, and the hands go out first.</summary>
    private static BodyKeys Drop(BodyKeys body, float time, float fromHeight = 0.9f)
    {
        // The first key is at full height, and later ones scale with it: halfway down the hips are
        // at 0.61 from 0.9, and at 0.82 from a jump of 1.2. Landing is at 0.15 for both.
        body.At(time, (0, fromHeight, 0), (16, 0, 0), (0, 0, 0));
        body.Motion.Right.Pass(time + 0.08f, new Vector3(0.11f, fromHeight - 0.58f, -0.42f), 40);
        body.At(time + 0.25f, (0, fromHeight * 0.68f, 0), (58, 0, -6), (-10, 0, 0))
            .Legs((-0.13f, -0.8f, 0.02f), (0.15f, -0.62f, -0.3f), 40)
            .At(time + FallSeconds, (0, 0.15f, 0), (86, 0, -4), (-22, 0, 0))
            .Legs((-0.15f, -0.7f, -0.3f), (0.17f, -0.5f, -0.42f), 45);
        // The hands are out from 0.16 s to 0.3 s after the start, well before the body lands at
        // 0.5 s.
        body.Motion.Arms(arm => arm.Keep(time + 0.16f, time + 0.3f, 0.16f, 0.08f, 0.46f).Wrist(-70, 40));
        return body;
    }

    /// <summary>On his side, rocking, with both hands at the shin.</summary>
    private static Motion Hurt()
    {
        const float length = 12;
        var motion = new Motion("Injured_Lying", length) { Head = new VectorTrack((0, 14, 0, 12)) };
        var body = new BodyKeys(motion);
        // One key a second, rocked on the odd ones. The first and the last are both even, so the
        // clip ends in the pose it began with.
        for (int rock = 0; rock <= 12; rock++)
            Curl(body, rock, rock % 2);
        Clutch(motion, 0, length);
        // The range reaches a second past both ends, which keeps the lying pose whole at the
        // edges.
        return body.Between(-1, length + 1);
    }

    private static Motion GetUpHurt()
    {
        const float length = 3.4f;
        var motion = new Motion("GetUp_Injured", length);
        var body = new BodyKeys(motion);
        // Starts in the pose in which Hurt ends, and the hands let go of the shin after 0.1 s.
        Curl(body, 0, 0);
        Clutch(motion, 0, 0.1f);
        Rising.FromRightSide(body, 0.5f, 2.5f, hasHandFree: true);
        // Up at 2.5 s, he is still bent a little to one side, with the left hand held low from 1.7
        // s to 2.7 s.
        body.At(2.7f, (0.03f, 0.9f, -0.04f), (14, 0, 3), (18, 0, 0));
        motion.LeftArm.Keep(1.7f, 2.7f, 0, -0.46f, 0.22f).Fading(0.4f, 0.4f);
        return body.Between(-1, length - 0.2f);
    }

    private static Motion GetUp()
    {
        var motion = new Motion("GetUp", 2);
        // Rising starts at 0.15 s and ends at 1.45 s. The range begins before the clip, so he is
        // already down in its first frame.
        var body = new BodyKeys(motion);
        Rising.PropBoth(motion, 0, 0.6f);
        Rising.FromFront(body, 0.15f, 0.15f + RisingSeconds);
        return body.Between(-1, 1.6f);
    }

    /// <summary>
    /// He lies on his right side, rolled by -84 degrees. Here rocked goes from 0 to 1: at 1 the
    /// trunk turns by a further -18 and -22 degrees, and the bend eases from 40 to 32.
    /// </summary>
    private static void Curl(BodyKeys body, float time, float rocked) =>
        body.At(time, (0, 0.17f, 0), (-18 * rocked, -22 * rocked, -84), (40 - 8 * rocked, 0, 8))
            .Legs((-0.06f, -0.3f, 0.24f + 0.04f * rocked), (0.08f, -0.66f, -0.04f));

    /// <summary>
    /// The two points differ because each is measured from its own arm and both hands have to end
    /// at the same shin.
    /// </summary>
    private static void Clutch(Motion motion, float from, float until)
    {
        motion.LeftArm.Keep(from, until, -0.05f, -0.28f, 0.4f).Fading(0.1f, 0.4f);
        motion.RightArm.Keep(from, until, -0.18f, -0.26f, 0.38f).Fading(0.1f, 0.4f);
    }
}
