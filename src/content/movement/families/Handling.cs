using System.Numerics;
using VisualEngine;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>The ball in a player's hands while play stands. These play in stride, for the match does not stop him.</summary>
internal static class Handling
{
    private const float FadedIn = 0.5f, Release = 0.9f, ReleaseHeight = 2.05f;

    public static IEnumerable<Entry> Entries =>
    [
        .. from distance in Enum.GetValues<ThrowInDistance>()
           select new Entry(Throw(distance), Tag.ThrowIn)
           {
               Cue = FadedIn, HasOutput = true,
               Data = [(QueryDataType.ThrowInData, new ThrowInData { ThrowInStep = ThrowInStep.Throw, Distance = distance })],
           },
        Stooping(MiscFlag.PickUpBall, held: (FadedIn, Stand.Ever)),
        Stooping(MiscFlag.PlaceBall, held: (-1, FadedIn)),
    ];

    /// <summary>The ball goes back behind the head over an arched back, and trunk and arms whip it out above the root.</summary>
    private static Motion Throw(ThrowInDistance distance)
    {
        const float r = Release, length = 1.6f;
        float force = 0.6f + 0.25f * (int)distance;
        var motion = new Motion($"ThrowIn_{distance}", length)
        {
            Root = new RootPath(r, new Track((0, 0)), (r - 0.2f, Towards(0, 2)), (r + 0.1f, Towards(0, 0.9f)),
                (length, Towards(0, 1.2f))),
            Touch = new Touch(r, Surface.Palm, new Vector3(0, ReleaseHeight, 0)) { Out = new Vector3(0, 2.5f, 11 * force) },
            Held = (-1, r),
            Attention = new Track((0, 0)),
        };
        motion.RunIn(-1, r - 0.44f);
        motion.Right.Plant(r - 0.46f, r + 0.06f, new Vector3(0.12f, 0, -0.32f), 10);
        motion.Left.Plant(r - 0.13f, r + 0.42f, new Vector3(-0.12f, 0, 0.3f), -6);
        motion.RunOn(1, r + 0.36f);
        motion.Arms(arm => arm.Move((r + 0.16f, -0.02f, 0.22f, 0.46f), (r + 0.36f, 0.05f, -0.22f, 0.42f)).Fading(0.1f, 0.3f)
            .Carry((0, 0, 0.1f, 0.34f), (0.22f, 0, 0.42f, 0.36f), (0.42f, 0, 0.72f, 0.04f),
                (r - 0.22f, 0, 0.56f, -0.26f), (r - 0.14f, 0, 0.58f, -0.25f),
                (r, 0, 0.84f, 0)).Fading(0.1f, 0.16f).Elbow(-15));
        return new BodyKeys(motion).At(0.3f, (0, 0.93f, 0), (2, 0, 0), (-2, 0, 0))
            .At(r - 0.2f, (0, 0.9f, 0.07f * force), (-7 * force, 0, 0), (-16 * force, 0, 0))
            .At(r, (0, 0.95f, 0), (2, 0, 0), (0, 0, 0))
            .At(r + 0.17f, (0, 0.91f, -0.04f), (10 * force, 0, 0), (16 * force, 0, 0)).Between(0, length);
    }

    private static Entry Stooping(MiscFlag flag, (float, float) held)
    {
        const float c = FadedIn, length = 1.2f;
        var motion = new Motion(flag.ToString(), length)
        {
            Root = new RootPath(c, new Track((0, 0)), (0, Towards(0, 1.6f)), (c, Towards(0, 1)), (length, Towards(0, 1.6f))),
            Touch = new Touch(c, Surface.Palm, new Vector3(0.17f, Touch.BallRadius, 0.36f)),
            Held = held,
            Attention = new Track((c, 0.8f), (c + 0.3f, 0)),
        };
        motion.RunIn(-1, -0.05f);
        motion.Right.Step(-0.08f, c + 0.12f);
        motion.Left.Plant(c - 0.24f, c + 0.5f, new Vector3(-0.17f, 0, 0.3f), -10);
        motion.RunOn(1, c + 0.44f);
        motion.RightArm.Hold(c, c + 0.01f, _ => motion.Touch.Ball).Fading(0.35f, 0.4f);
        motion.LeftArm.Keep(c - 0.1f, c + 0.1f, 0.03f, -0.26f, 0.24f).Fading(0.3f, 0.3f);
        new BodyKeys(motion).At(c, (0, 0.56f, -0.12f), (40, -8, -8), (46, -14, -6)).Between(0, length - 0.1f);
        return new Entry(motion, Tag.Idle) { Data = [(QueryDataType.MiscFlag, new MiscFlagData { MyData = flag })] };
    }
}
