using System.Numerics;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Going for another man's ball, on a run along z.</summary>
internal static class Tackling
{
    private const float Contact = 0.3f, SlideContact = 0.35f;

    /// <summary>The rules keep him from moving for so long after the contact.</summary>
    private const float BeatenSeconds = 2, SlidPastSeconds = 1.95f;

    private static readonly float[] speeds = [2.5f, 5.5f, 8.3f], lostSpeeds = [2.5f, 5.5f, 7], sides = [0, 35, 70];

    public static IEnumerable<Entry> Entries =>
    [
        .. from speed in speeds from side in sides select new Entry(Won(speed, side), Tag.Tackle) { HasPath = true },
        .. from speed in lostSpeeds from side in sides
           select new Entry(Failed(speed, side), Tag.Contest | Tag.Reaction | Tag.Tackle) { HasPath = true },
        .. from speed in speeds[1..] from side in sides[..2]
           select new Entry(Slide(speed, side), Tag.Intercept | Tag.Tackle) { HasPath = true },
        .. from speed in speeds[1..] from side in sides[..2]
           select new Entry(SlidePast(speed, side), Tag.Intercept | Tag.Reaction | Tag.Tackle) { HasPath = true },
        new Entry(GetLow(), Tag.Signal),
        new Entry(Reach(VisualEngine.SignalActionEvent.ReachingRight, 1), Tag.Signal),
        new Entry(Reach(VisualEngine.SignalActionEvent.ReachingLeft, -1), Tag.Signal),
    ];

    /// <summary>Over running legs: down with the shoulders and out with the arms, before he goes in.</summary>
    private static Motion GetLow()
    {
        const float length = 0.8f, low = 0.16f, up = 0.5f;
        return Standing.Rooted(new Motion(VisualEngine.SignalActionEvent.GettingLow, length)
        {
            IsUpperBody = true,
            Trunk = new VectorTrack((0, 0, 0, 0), (low, 32, 0, 0), (up, 28, 0, 0), (length, 0, 0, 0)),
            Head = new VectorTrack((0, 0, 0, 0), (low, -18, 0, 0), (up, -16, 0, 0), (length, 0, 0, 0)),
        }).Arms(arm => arm.Keep(low, up, 0.4f, -0.26f, 0.12f).Elbow(10).Fading(low, length - up));
    }

    /// <summary>Over running legs: he throws himself round to a ball that passes at his side, too late.</summary>
    private static Motion Reach(string name, int side)
    {
        const float length = 0.7f, there = 0.18f, back = 0.36f;
        return Standing.Rooted(new Motion(name, length)
        {
            IsUpperBody = true,
            Trunk = new VectorTrack((0, 0, 0, 0), (there, 22, side * 38, -side * 20), (back, 18, side * 42, -side * 16),
                (length, 0, 0, 0)),
            Head = new VectorTrack((0, 0, 0, 0), (there, 4, side * 24, 0), (back, 0, side * 40, 0), (length, 0, 0, 0)),
        }).Arms(arm => arm.Keep(there, back, 0.42f, -0.2f, 0.06f).Elbow(10).Fading(there, length - back));
    }

    private static Motion Won(float speed, float side)
    {
        const float length = 38f / 60;
        Motion motion = Lunge(Named($"Tackle_{speed}_{side}"), length, speed, side, leaving: 2);
        motion.Touch = motion.Touch! with { Out = Towards(side * 0.3f, 3) };
        motion.RunOn(1, Contact + 0.09f);
        return Low(motion, side).Between(0, length + 0.05f);
    }

    /// <summary>The same lunge for a ball that is gone; it brings him down on his knee, and he gathers himself.</summary>
    private static Motion Failed(float speed, float side)
    {
        const float c = Contact, length = c + BeatenSeconds;
        Motion motion = Lunge(Named($"FailedTackle_{speed}_{side}"), length, speed, side, leaving: 0);
        Vector3 reached = motion.Touch!.Ball;
        motion.Touch = motion.Touch with { Ball = reached + Towards(side, 0.3f), Meets = false, Out = Towards(side + 80, 4) };
        Vector3 foot = reached + Towards(side, 0.1f);
        motion.Right.Plant(c + 0.09f, Stand.Ever, foot, side * 0.5f + 25);
        BodyKeys body = Low(motion, side).At(c + 0.3f, (0, 0.66f, 0), (20, 0, -4), (26, 10, 0));
        // The harder he went in, the longer he needs.
        Gather(body, foot, c + 0.46f, c + 0.8f + speed * 0.03f, length - 0.12f);
        return body.Between(0, length);
    }

    /// <summary>Down on a knee and a hand, round after the man who is past, and up with a push on the other knee.</summary>
    private static void Gather(BodyKeys body, Vector3 foot, float down, float pushes, float sets)
    {
        Motion motion = body.Motion;
        float turns = Mix(down, pushes, 0.55f), half = Mix(pushes, sets, 0.45f), straight = Mix(pushes, sets, 0.75f);
        body.At(down, (0, 0.5f, -0.1f), (30, -4, 0), (34, -8, 0))
            .At(turns, (0, 0.53f, -0.12f), (4, 12, 0), (2, 28, 4))
            .At(pushes, (0.02f, 0.54f, -0.06f), (26, 6, 0), (34, 6, 0))
            .At(half, (0.02f, 0.76f, 0), (30, 0, 0), (26, 0, 0))
            .At(straight, (0, 0.9f, 0), (10, 4, 0), (8, 10, 0))
            .At(sets, (0, 0.88f, 0.04f), (14, 0, 0), (14, 0, 0));
        foreach (float time in new[] { down, pushes })
            motion.Left.Pass(time, new Vector3(-0.14f, 0.17f, -0.56f), 0);
        motion.Left.Pass(half, new Vector3(-0.14f, 0.22f, -0.4f), 10);
        Rising.Stay(motion, -1, Mix(half, straight, 0.9f), new Vector3(-0.135f, 0, 0.08f));

        Vector3 grass = motion.Root.OnGround(down, new Vector3(-0.3f, 0.04f, 0.34f)), knee = foot with { Y = 0.56f };
        motion.LeftArm.Prop((down - 0.02f, grass), (down + 0.08f, grass)).Fading(0.16f, 0.2f)
            .Move((turns, 0.3f, -0.4f, 0.06f), (pushes, 0.22f, -0.4f, 0.2f), (half, 0.3f, -0.42f, -0.1f)).Fading(0.16f, 0.25f);
        motion.RightArm.Prop((turns, knee), (half, knee)).Fading(0.2f, 0.22f);
    }

    private static Motion Lunge(string name, float length, float speed, float side, float leaving)
    {
        const float c = Contact;
        float atBall = MathF.Min(speed * 0.7f, 2.6f);
        var motion = new Motion(name, length)
        {
            Root = new RootPath(c,
                new Track((0.05f, 0), (c, side * 0.45f), (MathF.Min(length, 1.2f), side * (leaving > 0 ? 0.3f : 0.8f))),
                (-0.05f, Towards(0, speed)), (c - 0.05f, Towards(side * 0.3f, atBall)),
                (c + 0.32f, Towards(side * 0.4f, leaving))),
            Touch = new Touch(c, Surface.Inside, Towards(side, 0.72f) with { Y = Touch.BallRadius })
            {
                In = Towards(side + 150, 2)
            },
            Sidestep = 0.1f,
        };
        motion.RunIn(1, c - 0.24f);
        motion.Left.Plant(c - 0.2f, c + 0.1f, motion.Root.OnGround(c - 0.07f, new Vector3(-0.13f, 0, 0.03f)), side * 0.1f - 10);
        Vector3 ankle = motion.FootToBall(4, 44);
        motion.Right.Pass(c - 0.1f, new Vector3(ankle.X * 0.7f + 0.08f, 0.24f, 0.1f), 5, 32);
        motion.LeftArm.Move((c - 0.06f, 0.4f, -0.16f, 0.2f), (c + 0.14f, 0.36f, -0.24f, 0.24f));
        motion.RightArm.Move((c - 0.06f, 0.32f, -0.36f, -0.1f), (c + 0.14f, 0.34f, -0.36f, -0.02f));
        return motion;
    }

    private static BodyKeys Low(Motion motion, float side) => new BodyKeys(motion)
        .At(Contact - 0.1f, (0, 0.8f, 0), (4, 0, 3), (14, 0, 0))
        .At(Contact + 0.03f, (0, 0.73f, 0), (0, -8, 6 + side * 0.08f), (24, 14, -6))
        .At(Contact + 0.16f, (0, 0.73f, 0), (14, -4, 0), (20, 6, 0));

    /// <summary>The last of the slide stands him up again.</summary>
    private static Motion Slide(float speed, float side)
    {
        // His next touch may follow 0.4 s after this one, and cuts the rest off.
        const float c = SlideContact, length = 1.05f, up = c + 0.14f, stands = c + 0.53f;
        var motion = new Motion(Named($"Slide_{speed}_{side}"), length)
        {
            Root = new RootPath(c, new Track((0.05f, 0), (c, side * 0.7f), (length, side * 0.3f)),
                (0, Towards(0, speed)), (c, Towards(0, speed * 0.68f)), (up + 0.12f, Towards(0, 1.5f)), (length, Towards(0, 2))),
            Sidestep = 0,
        };
        BodyKeys body = GoDown(motion, side, up);
        motion.Right.Step(up + 0.1f, stands);
        motion.RunOn(-1, length - 0.03f);
        motion.LeftArm.Move((c - 0.08f, 0.26f, -0.4f, -0.2f), (up, 0.28f, -0.42f, -0.12f)).Wrist(-60, 40);
        motion.RightArm.Move((c - 0.08f, 0.47f, 0, 0.16f), (up, 0.38f, -0.12f, 0.24f)).Fading(0.2f, 0.3f);
        Rising.UpOverFoldedLeg(body, up, stands);
        return body.Between(0, length + 0.05f);
    }

    /// <summary>The same slide where no ball stops him: he sits up on the grass, and rises in his own time.</summary>
    private static Motion SlidePast(float speed, float side)
    {
        const float c = SlideContact, length = c + SlidPastSeconds, past = c + 0.3f, sits = c + 0.65f, stands = length - 0.15f;
        var motion = new Motion(Named($"LateSlide_{speed}_{side}"), length)
        {
            Root = new RootPath(c, new Track((0.05f, 0), (c, side * 0.7f), (length, side * 0.3f)),
                (0, Towards(0, speed)), (c, Towards(0, speed * 0.68f)), (sits, Vector3.Zero)),
            Sidestep = 0,
        };
        BodyKeys body = GoDown(motion, side, past).At(sits, (0, 0.18f, 0), (-34, -8, 16), (38, 8, -4));
        motion.Touch = motion.Touch! with { Meets = false };
        Rising.Stay(motion, 1, Mix(sits, stands, 0.3f), new Vector3(0.18f, 0, 0.38f));
        motion.Left.Pass(sits, new Vector3(0.12f, 0.09f, 0.1f), 40, 62);
        Rising.Stay(motion, -1, Mix(sits, stands, 0.95f), new Vector3(-0.135f, 0, 0.08f));
        motion.LeftArm.Move((c - 0.08f, 0.26f, -0.4f, -0.2f), (sits, 0.28f, -0.42f, -0.12f)).Wrist(-60, 40);
        motion.RightArm.Move((c - 0.08f, 0.47f, 0, 0.16f), (past, 0.38f, -0.12f, 0.24f), (sits, 0.3f, -0.34f, 0.2f))
            .Fading(0.2f, 0.3f);
        Rising.UpOverFoldedLeg(body, sits, stands);
        return body.Between(0, length);
    }

    /// <summary>Down on the left hip over the folded leg, the right one long, and so until a time.</summary>
    private static BodyKeys GoDown(Motion motion, float side, float until)
    {
        const float c = SlideContact;
        Vector3 ball = Towards(side, 0.92f) with { Y = Touch.BallRadius };
        motion.Touch = new Touch(c, Surface.Inside, ball) { Out = Towards(side - 20, 8) };
        motion.RunIn(-1, 0.09f);
        motion.Left.Pass(0.2f, new Vector3(-0.1f, 0.22f, -0.3f), 40, 20);
        motion.Right.Pass(0.17f, new Vector3(0.14f, 0.3f, 0.55f), 10, 10);
        Vector3 ankle = motion.FootToBall(25, 20);
        motion.Right.Pass(until, ankle with { Y = 0.13f, Z = 0.72f }, 20, 15);
        foreach (float time in new[] { c - 0.03f, until })
            motion.Left.Pass(time, new Vector3(0.12f, 0.09f, 0.1f), 40, 62);
        return new BodyKeys(motion).At(0.1f, (0, 0.8f, 0), (-8, 0, 6), (6, 0, 0))
            .At(c - 0.01f, (0, 0.2f, 0), (-56, -8, 20), (22, 8, 0)).At(until, (0, 0.19f, 0), (-46, -8, 18), (32, 8, -4));
    }
}
