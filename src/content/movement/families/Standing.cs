using System.Numerics;

namespace Content;

/// <summary>Ways to stand and wait: breath, the weight going from foot to foot, a look around.</summary>
public static class Standing
{
    private const float Seconds = 5;

    /// <summary>All with hanging arms: a player who turns round passes through standing within three frames.</summary>
    internal static Motion[] Ways => [AtEase(), Alert(), Winded(), Shifting()];

    /// <summary>A keeper whose goal is in danger: knees bent, weight on his toes, hands before his hips.</summary>
    internal static Motion Ready()
    {
        const float beat = 0.7f;
        return Rooted(new Motion("Stand_Ready", 4 * beat)
        {
            IsLooping = true,
            Hips = new VectorTrack((0, -0.03f, -0.12f, -0.09f), (beat, 0, -0.095f, -0.085f), (2 * beat, 0.03f, -0.12f, -0.09f),
                (3 * beat, 0, -0.095f, -0.085f), (4 * beat, -0.03f, -0.12f, -0.09f)),
            Pelvis = new VectorTrack((0, 18, 0, 0), (4 * beat, 18, 0, 0)),
            Trunk = new VectorTrack((0, 16, 0, 2), (2 * beat, 16, 0, -2), (4 * beat, 16, 0, 2)),
            Head = new VectorTrack((0, -20, 0, 0), (4 * beat, -20, 0, 0)),
        }, apart: 0.23f).Arms(arm => arm.Move((0, 0.15f, -0.36f, 0.25f), (2 * beat, 0.17f, -0.33f, 0.27f),
            (4 * beat, 0.15f, -0.36f, 0.25f)));
    }

    public static Motion AtEase(string name = "Stand_AtEase") => Breathing(name, sway: 0.018f, crouch: 0, look: 7);

    /// <summary>Both feet down for ever, where a standing man has them.</summary>
    public static Motion Rooted(Motion motion, float apart = 0.135f)
    {
        motion.Left.Plant(-Stand.Ever, Stand.Ever, new Vector3(-apart, 0, 0.08f), -13);
        motion.Right.Plant(-Stand.Ever, Stand.Ever, new Vector3(apart, 0, 0.125f), 13);
        return motion;
    }

    /// <summary>Wrists on the hip bones, elbows out.</summary>
    public static void HandsOnHips(Motion motion, float from, float to) => motion.Arms(arm =>
        arm.Keep(from, to, 0.02f, -0.39f, 0.02f).Elbow(58).Wrist(-30, -25).Fading(0.4f, 0.4f));

    private static Motion Alert()
    {
        Motion motion = Breathing("Stand_Alert", sway: 0.012f, crouch: 0.04f, look: 4);
        return motion.Arms(
            arm => arm.Move((0, 0.1f, -0.45f, 0.16f), (2.5f, 0.11f, -0.43f, 0.18f), (Seconds, 0.1f, -0.45f, 0.16f)));
    }

    private static Motion Winded()
    {
        Motion motion = Breathing("Stand_Winded", sway: 0.025f, crouch: 0.02f, look: 10);
        return motion.Arms(
            arm => arm.Move((0, 0.1f, -0.49f, 0.04f), (2.5f, 0.12f, -0.47f, 0.08f), (Seconds, 0.1f, -0.49f, 0.04f)));
    }

    private static Motion Shifting() => Breathing("Stand_Shifting", sway: 0.05f, crouch: 0.012f, look: 14);

    private static Motion Breathing(string name, float sway, float crouch, float look) => Rooted(
        new Motion(name, Seconds)
        {
            IsLooping = true,
            Hips = new VectorTrack((0, -sway, -crouch, -crouch), (2.6f, sway, -crouch, -crouch),
                (Seconds, -sway, -crouch, -crouch)),
            Pelvis = new VectorTrack(
                (0, crouch * 180, 2, -sway * 90), (2.6f, crouch * 180, -2, sway * 90), (Seconds, crouch * 180, 2, -sway * 90)),
            Trunk = new VectorTrack((0, 3, -2, sway * 120), (1.2f, 0, 0, 0), (2.6f, 3, 3, -sway * 120), (3.8f, 0, 0, 0),
                (Seconds, 3, -2, sway * 120)),
            Head = new VectorTrack((0, 0, 0, 0), (0.9f, -1, look, 0), (2, 0, look, 0), (2.8f, 1, -look, 0), (4, 0, -look, 0),
                (Seconds, 0, 0, 0)),
        },
        apart: 0.135f + crouch);
}
