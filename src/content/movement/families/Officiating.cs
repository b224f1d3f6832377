using System.Numerics;
using Platform;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>The signals of the officials, all with the right arm, which holds card and flag; and the physio at work.</summary>
internal static class Officiating
{
    private const float Seconds = 2, FadedIn = 0.5f;

    public static IEnumerable<Entry> Entries =>
    [
        // First, because a signal without a clip of its own takes the first.
        new Entry(Whistle(), Tag.Referee),
        new Entry(Pointing("Referee_ThrowIn", new(0.42f, 0.33f, 0.05f)), Tag.Referee),
        new Entry(Pointing("Referee_Corner", new(0.22f, 0.34f, 0.35f)), Tag.Referee),
        new Entry(Pointing("Referee_FreeKick", new(0.1f, 0.1f, 0.52f)), Tag.Referee),
        new Entry(Beckoning(), Tag.Referee),
        new Entry(Pointing("Referee_GoalKick", new(0.14f, -0.2f, 0.48f)), Tag.Referee),
        new Entry(Pointing("Linesman_Offside", new(0.06f, 0.53f, 0.04f)), Tag.Referee),
        new Entry(Warning(), Tag.Referee | Tag.Warning),
        new Entry(Card(), Tag.Referee | Tag.ShowCard) { Cue = 0.6f },
        new Entry(Flag(), Tag.Linesman) { Cue = FadedIn },
        new Entry(RunWithBag(), Tag.Physio) { Cue = 0.1f },
        new Entry(Kneel(), Tag.Physio),
        new Entry(StandUp(), Tag.Physio),
    ];

    public static Motion Pointing(string name, Vector3 point)
    {
        float heading = DegreesOf(point) * Rise(0.5f, 0.3f, point.Y);
        Motion motion = Feelings.Gesture(name, Seconds, trunk: new(0, heading * 0.15f, 0), head: new(0, heading * 0.5f, 0));
        Feelings.Held(motion.RightArm, Seconds, point);
        return motion;
    }

    private static Motion Whistle()
    {
        Motion motion = Feelings.Gesture("Referee_Signal", Seconds);
        motion.RightArm.Move((0.35f, -0.14f, 0.05f, 0.2f), (0.7f, -0.14f, 0.05f, 0.2f),
            (1.05f, 0.06f, 0.52f, 0.1f), (1.55f, 0.06f, 0.52f, 0.1f))
            .Fading(0.35f, 0.45f);
        return motion;
    }

    private static Motion Beckoning()
    {
        Motion motion = Feelings.Gesture("Referee_Substitute", Seconds, head: new(0, 20, 0));
        Feelings.Beat(motion.RightArm, Seconds, 0.55f, new(0.3f, 0.2f, 0.36f), new(0.1f, 0.28f, 0.12f)).Wrist(60);
        return motion;
    }

    private static Motion Warning()
    {
        Motion motion = Feelings.Gesture("Referee_Warning", Seconds, trunk: new(8, -8, 0), head: new(-4, 8, 0));
        Feelings.Beat(motion.RightArm, Seconds, 0.36f, new(0.02f, 0.04f, 0.42f), new(0.17f, 0.04f, 0.39f)).Elbow(-20);
        return motion;
    }

    /// <summary>From the breast pocket, where the card appears, straight up.</summary>
    private static Motion Card()
    {
        const float length = 3;
        Motion motion = Feelings.Gesture("Referee_ShowCard", length, trunk: new(-3, -6, 3));
        motion.RightArm.Move((0.4f, -0.17f, -0.12f, 0.18f), (0.6f, -0.17f, -0.1f, 0.19f),
            (0.8f, 0.02f, 0.2f, 0.32f), (1, 0.04f, 0.52f, 0.14f),
            (length - 0.5f, 0.04f, 0.52f, 0.14f)).Fading(0.4f, 0.5f);
        return motion;
    }

    /// <summary>Up, and then out towards the place.</summary>
    private static Motion Flag()
    {
        Motion motion = Standing.Rooted(new Motion("Linesman_Flag", 3.5f), apart: 0.11f);
        motion.RightArm.Move((0.45f, 0.05f, 0.53f, 0.05f), (1.8f, 0.05f, 0.53f, 0.05f),
            (2.2f, 0.02f, 0, 0.535f), (3, 0.02f, 0, 0.535f))
            .Fading(0.45f, 0.5f);
        return motion;
    }

    /// <summary>A whole number of paces, so that one copy follows the other in step.</summary>
    private static Motion RunWithBag()
    {
        Vector3 velocity = Towards(0, 4);
        var motion = new Motion("Physio_Run", Frames((int)MathF.Round(6 * new Gait(velocity).StepSeconds * Clip.FramesPerSecond)))
        {
            Root = RootPath.Steady(velocity), Trunk = new VectorTrack((0, 0, 0, 4)),
        };
        motion.RightArm.Keep(0, motion.Length, 0.15f, -0.5f, 0.02f);
        return motion.RunOn(-1, -1.4f);
    }

    private static Motion Kneel()
    {
        const float length = 6;
        var motion = new Motion("Physio_Crouch", length) { Head = new VectorTrack((0, 0, 0, 0), (1, 14, 0, 0)) };
        motion.Left.Step(-Stand.Ever, 0.15f);
        motion.Right.Step(-Stand.Ever, Stand.Ever);
        Kneeling(new BodyKeys(motion), 0.9f, length).Between(0, length + 1);
        Tend(motion.LeftArm, 0.9f, 0.8f);
        Tend(motion.RightArm, 0.9f, 1.1f);
        return motion;

        static void Tend(Arm arm, float from, float period) => arm.Keep(from, length, -0.04f, -0.26f, 0.4f).Fading(0.6f, 0.2f)
            .Move(
                [.. Enumerable.Range(0, (int)(7 / period))
                    .Select(i => new Moment(1.6f + i * period / 2, new(-0.06f, -0.2f, i % 2 == 0 ? 0.47f : 0.36f)))])
            .Fading(0.5f, 0.5f);
    }

    /// <summary>Begins as the crouch ends, for the two play without a fade.</summary>
    private static Motion StandUp()
    {
        const float length = 1.4f;
        var motion = new Motion("Physio_Stand", length) { Head = new VectorTrack((0.1f, 14, 0, 0), (1, 0, 0, 0)) };
        motion.Left.Step(1.1f, Stand.Ever);
        motion.Right.Step(-Stand.Ever, Stand.Ever);
        motion.Arms(arm => arm.Keep(0, 0.1f, -0.04f, -0.26f, 0.4f).Fading(0.2f, 0.8f));
        return Kneeling(new BodyKeys(motion), 0, 0.15f).Between(-1, 1.2f);
    }

    private static BodyKeys Kneeling(BodyKeys body, float from, float to)
    {
        foreach (float time in new[] { from, to })
        {
            body.At(time, (0, 0.52f, -0.24f), (18, 0, 0), (32, 0, 0));
            body.Motion.Left.Pass(time, new Vector3(-0.14f, 0.18f, -0.6f), 0);
        }
        return body;
    }
}
