using System.Numerics;
using VisualEngine;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Passes and shots with the ball on the grass. The ball leaves along z; the run comes from its left.</summary>
public static class GroundKicks
{
    public const float Contact = 0.3f, Length = 0.8f;

    private static readonly float[] speeds = [1, 3, 5, 7.5f], angles = [0, 30, 60, 90, 130, 170];

    /// <param name="Power">0 for a push, 1 for all that the leg has.</param>
    /// <param name="TurnedOut">Degrees by which the leg is turned out at the ball.</param>
    private sealed record Style(
        string Name, AnimationLibraryTag Tags, (float, float) BallSpeed, Surface Surface, float Power,
        float TurnedOut, float ToesDown);

    private static readonly Style sideFoot = new("SideFoot", Tag.KickBall, (0, 15), Surface.Inside, 0, 68, -10);
    private static readonly Style driven = new("Driven", Tag.KickBall, (15, 24), Surface.LowInstep, 0.65f, 16, 42);
    private static readonly Style shot = new("Shot", Tag.KickBall | Tag.Shot, (22, 40), Surface.LowInstep, 1, 8, 46);

    internal static (QueryDataType, QueryData)[] Data => [(QueryDataType.KickData, new KickMetaData { KickFoot = Foot.Right })];

    internal static IEnumerable<Entry> Entries =>
        from style in new[] { sideFoot, driven, shot }
        from speed in speeds
        from angle in angles
        select new Entry(Kick(style, speed, angle), style.Tags) { HasPath = true, BallSpeed = style.BallSpeed, Data = Data };

    public static Motion Shot(float speed) => Kick(shot, speed, 0);

    /// <summary>Brakes for the standing foot, turns to the ball's line, and goes on along the run.</summary>
    internal static RootPath Approach(float speed, float angle, float turnedShare = 0.35f)
    {
        float atBall = MathF.Min(speed * 0.75f, 3.5f) * (1 - angle / 500), facing = angle * turnedShare;
        var heading = new Track((0, angle * 0.92f), (Contact + 0.08f, facing * 0.8f),
            (Length, angle * Mix(0.2f, 0.62f, Rise(3, 5, speed))));
        return new RootPath(Contact, heading, (0, Towards(angle, speed)), (Contact - 0.07f, Towards(angle * 0.9f, atBall)),
            (Contact + 0.1f, Towards(angle * 0.9f, atBall * 0.95f)), (Length - 0.05f, Towards(angle, speed * 2 / 3)));
    }

    private static Motion Kick(Style style, float speed, float angle)
    {
        var motion = new Motion(Named($"{style.Name}_{speed}_{angle}"), Length)
        {
            Root = Approach(speed, angle), Sidestep = 0.15f
        };
        float power = style.Power, line = motion.Root.HeadingAt(Contact) * 0.4f;
        Vector3 ball = Turned(new Vector3(Mix(0.09f, 0.15f, power), Touch.BallRadius, Mix(0.37f, 0.31f, power)), line);
        motion.Touch = new Touch(Contact, style.Surface, ball) { Out = Towards(0, Mix(10, 26, power)) };

        Vector3 beside = ball + Turned(new Vector3(-Mix(0.22f, 0.28f, power), 0, Mix(-0.1f, -0.08f, power)), line);
        float landing = PlantBeside(motion, beside, line, power);
        SwingLeg(motion, style, line, landing);
        Wind(motion, power, line);
        return motion;
    }

    /// <summary>Sets the standing foot and the steps around it; gives the time at which the kicking foot comes down.</summary>
    internal static float PlantBeside(Motion motion, Vector3 place, float heading, float power)
    {
        float pace = motion.Root.VelocityAt(Contact).Length(), slow = Rise(2.2f, 0.7f, pace);
        float plant = Contact - Mix(0.115f, 0.25f, slow) + 0.02f * Rise(2.8f, 3.5f, pace);
        float landing = Contact + Mix(0.27f, 0.36f, power) + 0.04f * slow;
        // A full swing lifts the man off his standing foot.
        float leave = MathF.Min(Contact + 0.42f / pace, Mix(landing + 0.05f, Contact + 0.2f, Rise(0.7f, 1, power)));
        motion.Left.Plant(plant, leave, place, heading);
        motion.RunIn(1, Contact - 0.24f);
        motion.Right.Step(landing, landing + MathF.Min(motion.Root.GaitAt(landing).PlantedSeconds, 0.4f));
        motion.RunOn(-1, MathF.Max(leave + 0.3f, landing + MathF.Min(motion.Root.GaitAt(landing).StepSeconds, 0.3f) * 0.85f));
        return landing;
    }

    /// <summary>The heel goes up behind, the thigh leads, the shin whips through and the leg goes on after the ball.</summary>
    private static void SwingLeg(Motion motion, Style style, float line, float landing)
    {
        (float power, float turnedOut, float toes) = (style.Power, style.TurnedOut, style.ToesDown);
        Pass(-0.11f, new Vector3(0.15f, Mix(0.4f, 0.62f, power), -Mix(0.42f, 0.5f, power)), 0.25f,
            Mix(10, 40, power), turnedOut * 0.45f);
        Pass(-0.05f, new Vector3(0.2f, Mix(0.25f, 0.42f, power), -Mix(0.27f, 0.35f, power)), 0.7f, toes, turnedOut * 0.8f);
        Pass(0, new Vector3(Mix(0.13f, 0.2f, power), Mix(0.14f, 0.2f, power), Mix(0.21f, 0.15f, power)), 1, toes, turnedOut);
        Pass(0.06f, new Vector3(0.04f, Mix(0.22f, 0.4f, power), Mix(0.5f, 0.68f, power)), 1.2f, toes * 0.8f, turnedOut);
        Pass(Mix(0.13f, 0.16f, power), new Vector3(-Mix(0.02f, 0.14f, power), Mix(0.33f, 0.8f, power), Mix(0.58f, 0.82f, power)),
            1.2f, toes * 0.6f, turnedOut * 0.8f);
        if (power > 0)
            motion.Right.Pass(landing - 0.09f, new Vector3(0, 0.34f, 0.4f), 12);

        void Pass(float seconds, Vector3 ankle, float alongLine, float toesDown, float turned)
        {
            float time = Contact + seconds, off = Math.Clamp((line - motion.Root.HeadingAt(time)) * alongLine, -42, 0);
            motion.Right.Pass(time, Turned(ankle, off), toesDown, turned + off * 0.5f, soleIn: -0.18f * turned);
        }
    }

    /// <summary>Hips and shoulders wind up against each other and let go; the far arm flies out and sweeps across.</summary>
    internal static void Wind(Motion motion, float power, float line, float awayDegrees = 0)
    {
        float force = Mix(0.45f, 1, power), away = Mix(5, 13, power) + awayDegrees;
        float across = (line - motion.Root.HeadingAt(Contact)) * 0.4f, open = Mix(16, -2, Rise(0, 0.5f, power));
        const float c = Contact;
        motion.Stride = new Track((0, 1), (c - 0.12f, 0.25f), (c + 0.15f, 0.25f), (Length - 0.1f, 1));
        motion.Hips = new VectorTrack((0, 0, 0, 0), (c - 0.06f, 0, -0.06f, 0), (c + 0.02f, 0, -0.06f, 0),
            (c + 0.2f, 0, Mix(-0.04f, 0.05f, Rise(0.7f, 1, power)), 0), (c + 0.4f, 0, -0.02f * power, 0), (Length, 0, 0, 0));
        motion.Pelvis = new VectorTrack((0, 0, 0, 0), (c - 0.11f, 8 * force, 24 * force, away * 0.6f),
            (c, -2, open + across, away),
            (c + 0.15f, -12 * force, open - 24 * power + across, away * 0.6f), (Length - 0.05f, 0, 0, 0));
        motion.Trunk = new VectorTrack((0, 0, 0, 0), (c - 0.09f, -14 * power, -34 * force, 2),
            (c + 0.02f, 14, -open - 4, -away * 0.25f),
            (c + 0.18f, 32 * force, 36 * power - open, -4), (Length, 2, 0, 0));
        motion.LeftArm.Move((c - 0.12f, 0.48f, Mix(-0.2f, 0.08f, power), 0.13f), (c, 0.44f, Mix(-0.2f, -0.04f, power), 0.22f),
            (c + 0.2f, Mix(0.26f, -0.02f, power), Mix(-0.26f, -0.14f, power), Mix(0.26f, 0.42f, power))).Fading(0.17f, 0.25f);
        motion.RightArm.Move((c - 0.12f, 0.14f, -0.42f, 0.14f), (c + 0.02f, 0.22f, -0.45f, -0.1f),
            (c + 0.2f, Mix(0.24f, 0.36f, power), Mix(-0.42f, -0.3f, power), -Mix(0.12f, 0.22f, power))).Fading(0.17f, 0.25f);
    }
}
