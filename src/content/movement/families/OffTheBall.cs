using System.Numerics;
using Platform;
using VisualEngine;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Waiting, turning, feinting, standing in a wall and keeping the ball up.</summary>
internal static class OffTheBall
{
    public const string KickUpsName = "Kick Ups";

    private const float FadedIn = 0.5f, WaitSeconds = 3, KickUpSeconds = 0.6f;
    private const int KickUpCount = 6;

    public static readonly float[] TurnDegrees = [45, 90, 135, 180];

    public static IEnumerable<Entry> Entries =>
    [
        .. from motion in new[] { LookRound(), CatchBreath(), Akimbo() }
           select new Entry(motion, Tag.Idle | Tag.Reaction) { HasPath = true, Cue = FadedIn },
        new Entry(Wall("Wall_Jump", rise: 0.34f, twist: 0), Tag.Wall) { Cue = 0.3f },
        new Entry(Wall("Wall_Flinch", rise: 0.16f, twist: 38), Tag.Wall) { Cue = 0.3f },
        new Entry(Feint("Feint_Right", 1), Tag.Feint) { Cue = 0.4f },
        new Entry(Feint("Feint_Left", -1), Tag.Feint) { Cue = 0.4f },
        new Entry(Officiating.Pointing(SignalActionEvent.Pointing, new(0.24f, -0.06f, 0.47f)), Tag.Signal),
        new Entry(KickUps(), Tag.Flourish),
    ];

    /// <summary>To the left, on the spot. The eyes go first and the shoulders follow.</summary>
    public static Entry Turn(float degrees)
    {
        int steps = degrees > 120 ? 4 : 2;
        float length = steps == 4 ? 1.1f : 0.7f, each = (length - 0.16f) / steps;
        var motion = new Motion(Named($"Turn_{degrees}"), length)
        {
            Root = new RootPath(0, new Track((0, 0), (length - 0.06f, -degrees)), (0, Vector3.Zero)),
            Hips = new VectorTrack((0, 0, 0, 0), (length / 2, 0, -0.035f, 0), (length, 0, 0, 0)),
            Trunk = new VectorTrack((0, 0, 0, 0), (length * 0.4f, 4, -14, 0), (length, 0, 0, 0)),
            Head = new VectorTrack((0, 0, 0, 0), (length * 0.3f, 0, -34, 0), (length, 0, 0, 0)),
        };
        for (int step = -2; step < steps; step++)
        {
            int side = step % 2 == 0 ? -1 : 1;
            float heading = -degrees * (step + 2 - (step + 2) % 2) / steps;
            motion.Foot(side).Plant(step < 0 ? -Stand.Ever : 0.04f + (step + 1) * each,
                step + 2 < steps ? 0.06f + (step + 2) * each : Stand.Ever,
                Turned(new Vector3(side * 0.13f, 0, 0.1f), heading), heading + side * 12);
        }
        return new Entry(motion, Tag.None) { Cue = 0.3f };
    }

    /// <summary>The ball's way, from where the baked foot sends it up to where it meets it again.</summary>
    public static AnimatedBallPathSO BallPath(Clip kickUps)
    {
        var path = new AnimatedBallPathData(kickUps);
        var pose = new Pose();
        for (int i = 0; i < KickUpCount; i++)
        {
            (float from, float to) = (i * KickUpSeconds, i + 1 < KickUpCount ? (i + 1) * KickUpSeconds : kickUps.Length);
            (Vector3 start, Vector3 end) = (OnFoot(from), OnFoot(to));
            // With its inner points so raised, a cubic is the parabola of a thrown ball.
            var lift = new Vector3(0, Gravity * KickUpSeconds * KickUpSeconds / 6, 0);
            path.AllPoints.Add(new BallPathPoint(from, to, start, end, isBezier: true)
            {
                LerpCurve = Curve.Line,
                bezierPoints = [start, Vector3.Lerp(start, end, 1f / 3) + lift, Vector3.Lerp(start, end, 2f / 3) + lift, end],
            });
        }
        path.IntoContactPoint = new BallContactData
        {
            m_ContactBone = Bone.RightFoot, m_BoneWorldPosition = path.PathStartPosition(), m_ContactTime = path.StartTime,
        };
        return new AnimatedBallPathSO(path);

        Vector3 OnFoot(float time)
        {
            kickUps.Sample(time, pose);
            return Surface.Instep.BallOn(pose);
        }
    }

    private static Motion LookRound() => Standing.Rooted(new Motion("Wait_LookRound", WaitSeconds)
    {
        Trunk = new VectorTrack((0.2f, 0, 0, 0), (0.9f, 0, 24, 0), (1.3f, 0, 24, 0), (2.1f, 0, -22, 0), (2.9f, 0, 0, 0)),
        Head = new VectorTrack((0.1f, 0, 0, 0), (0.7f, 0, 58, 0), (1.3f, 0, 58, 0), (1.95f, 0, -56, 0),
            (2.3f, 0, -50, 0), (2.9f, 0, 0, 0)),
    });

    private static Motion CatchBreath()
    {
        Motion motion = Standing.Rooted(new Motion("Wait_CatchBreath", WaitSeconds));
        var body = new BodyKeys(motion);
        for (int breath = 0; breath < 4; breath++)
            body.At(0.7f + breath * 0.5f, (0, 0.86f, -0.13f), (36, 0, 0), (breath % 2 == 0 ? 26 : 20, 0, 0));
        motion.Arms(arm => arm.Keep(0.7f, 2.2f, -0.02f, -0.44f, 0.26f).Elbow(25).Fading(0.6f, 0.6f));
        return body.Between(0, WaitSeconds - 0.1f);
    }

    private static Motion Akimbo()
    {
        Motion motion = Standing.Rooted(new Motion("Wait_Akimbo", WaitSeconds)
        {
            Hips = new VectorTrack((0, 0, 0, 0), (0.8f, 0.05f, -0.01f, 0), (2.2f, 0.05f, -0.01f, 0), (WaitSeconds, 0, 0, 0)),
            Trunk = new VectorTrack((0, 0, 0, 0), (0.8f, -3, 0, 5), (2.2f, -3, 0, 5), (WaitSeconds, 0, 0, 0)),
        });
        Standing.HandsOnHips(motion, 0.5f, WaitSeconds - 0.5f);
        return motion;
    }

    private static Motion Wall(string name, float rise, float twist)
    {
        var motion = new Motion(name, 1.3f) { Head = new VectorTrack((0.1f, 0, 0, 0), (0.45f, 16, twist, 0), (1.1f, 0, 0, 0)) };
        var body = new BodyKeys(motion);
        body.Jump(0.5f, rise, new Track((0.2f, 0), (0.5f, 10), (1, 0)), twist);
        motion.Arms(arm => arm.Keep(0, 1, -0.14f, -0.45f, 0.16f).Elbow(20).Fading(0.1f, 0.3f));
        return body.Between(0, 1.2f);
    }

    /// <summary>A wide step and a dropped shoulder, and away.</summary>
    private static Motion Feint(string name, int side)
    {
        var motion = new Motion(name, 0.9f)
        {
            Root = new RootPath(0, new Track((0, 0)), (0, 0, 0, 2.4f), (0.2f, side * 1.2f, 0, 1.8f),
                (0.55f, -side * 1.2f, 0, 1.8f), (0.9f, 0, 0, 2.6f)),
            Hips = new VectorTrack((0, 0, 0, 0), (0.38f, side * 0.1f, -0.1f, 0), (0.85f, 0, 0, 0)),
            Trunk = new VectorTrack((0, 0, 0, 0), (0.34f, 18, side * 22, -side * 26),
                (0.62f, 12, -side * 12, side * 8), (0.9f, 0, 0, 0)),
            Sidestep = 0,
        };
        motion.RunIn(-side, 0.2f).RunOn(-side, 0.56f);
        motion.Foot(side).Plant(0.24f, 0.54f, motion.Root.OnGround(0.39f, new Vector3(side * 0.38f, 0, 0.05f)), side * 20);
        return motion.Arms(arm => arm.Keep(0.3f, 0.5f, 0.34f, -0.32f, 0.1f));
    }

    private static Motion KickUps()
    {
        var motion = new Motion(KickUpsName, KickUpCount * KickUpSeconds)
        {
            Hips = new VectorTrack((0, -0.07f, -0.04f, 0)),
            Trunk = new VectorTrack((0, 12, 0, -2)),
            Ball = static time =>
            {
                float since = time % KickUpSeconds;
                return new Vector3(0.06f, 0.42f + Gravity / 2 * since * (KickUpSeconds - since), 0.5f);
            },
        };
        motion.Left.Step(-Stand.Ever, Stand.Ever);
        for (int i = 0; i <= KickUpCount; i++)
        {
            float touch = i * KickUpSeconds;
            motion.Right.Pass(touch - 0.22f, new Vector3(0.1f, 0.14f, 0.16f), 8).Pass(touch, new Vector3(0.09f, 0.3f, 0.36f), 10)
                .Pass(touch + 0.08f, new Vector3(0.09f, 0.36f, 0.42f), 8);
        }
        return motion.Arms(arm => arm.Keep(0, motion.Length, 0.26f, -0.36f, 0.12f));
    }
}
