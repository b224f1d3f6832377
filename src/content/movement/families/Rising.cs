using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>Lying and getting up again, which falls, dives and slides share. The root has come to rest below the hips.</summary>
internal static class Rising
{
    public static BodyKeys Prone(this BodyKeys body, float time, float raised = 0) =>
        body.At(time, (0, 0.125f, 0), (86, 0, 0), (-14 - raised, 0, 0))
            .Legs((-0.17f, -0.83f, -0.05f), (0.17f, -0.76f, -0.12f - raised * 0.01f), toesDown: 48);

    public static BodyKeys OnRightSide(this BodyKeys body, float time, float curled = 0) =>
        body.At(time, (0, 0.17f, 0), (0, 0, -84), (8 + 20 * curled, 0, 10))
            .Legs((-0.08f, -0.7f + 0.25f * curled, 0.16f), (0.08f, -0.78f + 0.15f * curled, -0.08f));

    public static void PropBoth(Motion motion, float from, float to) => motion.Arms(arm =>
    {
        Vector3 place = motion.Root.OnGround(to, new Vector3(arm == motion.LeftArm ? -0.3f : 0.3f, 0.04f, 0.42f));
        arm.Prop((from, place), (to, place)).Fading(0.22f, 0.25f).Elbow(15);
    });

    /// <summary>Onto hands and knees, the right foot forward, and up over it.</summary>
    public static void FromFront(BodyKeys body, float from, float to)
    {
        Motion motion = body.Motion;
        body.Prone(from, raised: 6)
            .At(When(0.27f), (0, 0.43f, -0.1f), (66, 0, 0), (12, 0, 0)).Legs((-0.14f, -0.57f, 0.08f), (0.16f, -0.55f, 0.08f), 40)
            .At(When(0.52f), (0, 0.53f, -0.14f), (22, 0, 0), (34, 0, 0))
            .At(When(0.78f), (0, 0.76f, -0.06f), (24, 0, 0), (18, 0, 0));
        motion.Right.Pass(When(0.4f), new Vector3(0.24f, 0.22f, -0.25f), 15, 15);
        Stay(motion, 1, When(0.52f), new Vector3(0.16f, 0, 0.2f));
        motion.Left.Pass(When(0.56f), new Vector3(-0.14f, 0.17f, -0.58f), 0)
            .Pass(When(0.76f), new Vector3(-0.14f, 0.2f, -0.42f), 10);
        Stay(motion, -1, When(0.95f), new Vector3(-0.135f, 0, 0.08f));

        float When(float share) => Mix(from, to, share);
    }

    /// <summary>Down on the left knee for a while, and up over the right foot, which stands already.</summary>
    public static void FromKnee(BodyKeys body, float down, float from, float to)
    {
        Motion motion = body.Motion;
        body.At(down, (0, 0.53f, -0.1f), (24, 0, 0), (30, 0, 0))
            .At(Mix(down, from, 0.6f), (0, 0.51f, -0.1f), (16, 4, 0), (36, -6, 0))
            .At(from, (0, 0.53f, -0.1f), (20, 0, 0), (26, 0, 0))
            .At(Mix(from, to, 0.55f), (0, 0.76f, -0.05f), (24, 0, 0), (18, 0, 0));
        foreach (float time in new[] { down, from })
            motion.Left.Pass(time, new Vector3(-0.14f, 0.17f, -0.56f), 0);
        motion.Left.Pass(Mix(from, to, 0.5f), new Vector3(-0.14f, 0.2f, -0.42f), 10);
        Stay(motion, -1, Mix(from, to, 0.9f), new Vector3(-0.135f, 0, 0.08f));
        motion.RightArm.Move((down, 0.2f, -0.36f, 0.3f), (from, 0.2f, -0.36f, 0.3f), (to, 0.26f, -0.46f, 0.06f));
        motion.LeftArm.Move((down, 0.26f, -0.42f, 0.14f), (from, 0.24f, -0.42f, 0.16f), (to, 0.26f, -0.46f, 0.04f));
    }

    /// <summary>Up on the lower hand, onto the lower knee, and over the left foot.</summary>
    public static void FromRightSide(BodyKeys body, float from, float to, bool hasHandFree)
    {
        Motion motion = body.Motion;
        body.OnRightSide(from, curled: 0.3f)
            .At(When(0.3f), (0, 0.2f, 0), (8, 0, -48), (22, 0, 14)).Legs((-0.16f, -0.5f, 0.12f), (0.02f, -0.45f, -0.14f))
            .At(When(0.56f), (0.03f, 0.52f, -0.08f), (20, 0, -14), (28, 0, 0))
            .At(When(0.8f), (0, 0.77f, -0.05f), (22, 0, -3), (14, 0, 0));
        Stay(motion, -1, When(0.5f), new Vector3(-0.2f, 0, 0.2f));
        motion.Right.Pass(When(0.58f), new Vector3(0.04f, 0.17f, -0.48f), 5)
            .Pass(When(0.78f), new Vector3(0.12f, 0.2f, -0.35f), 10);
        Stay(motion, 1, When(0.96f), new Vector3(0.135f, 0, 0.12f));
        Vector3 place = motion.Root.OnGround(to, new Vector3(0.52f, 0.04f, 0.26f));
        if (hasHandFree)
            motion.RightArm.Prop((When(0.15f), place), (When(0.4f), place)).Fading(0.25f, 0.3f);

        float When(float share) => Mix(from, to, share);
    }

    /// <summary>Sits up, folds the left leg under and rocks forward onto the right foot.</summary>
    public static void FromBack(BodyKeys body, float from, float to)
    {
        Motion motion = body.Motion;
        body.At(from, (0, 0.13f, 0), (-80, 0, 4), (24, 0, 0)).Legs((-0.15f, -0.66f, 0.12f), (0.13f, -0.6f, 0.25f))
            .At(When(0.3f), (0, 0.15f, -0.05f), (-38, 0, 14), (36, 0, -6));
        motion.Left.Pass(When(0.3f), new Vector3(0.04f, 0.1f, 0.3f), 25, 55)
            .Pass(When(0.48f), new Vector3(0.12f, 0.1f, 0), 35, 50);
        UpOverFoldedLeg(body, When(0.3f), to);
        Stay(motion, 1, When(0.42f), new Vector3(0.18f, 0, 0.38f));
        Stay(motion, -1, When(0.95f), new Vector3(-0.135f, 0, 0.08f));
        Vector3 place = motion.Root.OnGround(to, new Vector3(-0.38f, 0.04f, -0.2f));
        motion.LeftArm.Prop((When(0.2f), place), (When(0.42f), place)).Fading(0.25f, 0.3f);

        float When(float share) => Mix(from, to, share);
    }

    public static void UpOverFoldedLeg(BodyKeys body, float from, float to)
    {
        body.At(Mix(from, to, 0.42f), (0, 0.5f, 0), (4, 0, 10), (32, 0, -4))
            .At(Mix(from, to, 0.75f), (0, 0.78f, 0), (16, 0, 0), (16, 0, 0));
        body.Motion.Left.Pass(Mix(from, to, 0.42f), new Vector3(0, 0.16f, -0.24f), 25, 24)
            .Pass(Mix(from, to, 0.68f), new Vector3(-0.12f, 0.24f, -0.3f), 15, 8);
    }

    public static void Stay(Motion motion, int side, float from, Vector3 place) => motion.Foot(side)
        .Plant(from, Stand.Ever, motion.Root.OnGround(motion.Length, place), motion.Root.HeadingAt(motion.Length) + side * 12);
}
