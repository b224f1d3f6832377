/*
 * Builds the clips of a runner touching, turning and tricking with the ball, and lists them with
 * their tags for the animation library. Entries crosses tables of speeds and angles and hands each
 * pair to one of three builders. A builder first sets the root's path and the touch, then adds
 * foot, ankle and arm keys that are timed from the same contact, so the steps after the
 * initializer depend on Root and Touch being there. Angles are in degrees, and a positive one goes
 * to his right.
 */
using System.Numerics;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Touches of the man who runs with the ball, which comes along z.</summary>
internal static class Dribbling
{
    /// <summary>Touches follow each other this fast, and each is one step.</summary>
    private const float StepSeconds = 0.4f;

    /// <summary>
    /// Push touches at 13/60 s of a clip of 0.5 s; the two slower builders, Hook and StepOver,
    /// share a contact at 0.3 s and a length of 38/60 s.
    /// </summary>
    private const float Contact = 13f / 60, Length = 0.5f, TurnContact = 0.3f, TurnLength = 38f / 60;

    private static readonly (float, float) ballSpeed = (0, 14);

    /// <summary>
    /// The list is built anew on each read, motions included. Three speeds by seven turns give 21
    /// pushes, and with six turns, four tricks and the quick one it has 32 entries.
    /// </summary>
    public static IEnumerable<Entry> Entries =>
    [
        .. from speed in new[] { 2.5f, 4.5f, 6.5f }
           from turn in new[] { 0, 20, -20, 45, -45, 80, -80 }
           select new Entry(Push(Named($"Dribble_{speed}_{turn}"), Length, speed, turn), Tag.Dribble)
           {
               HasPath = true, BallSpeed = ballSpeed, BlendLead = 2,
           },
        .. from speed in new[] { 2.5f, 5.5f }
           from turn in new[] { 100, 135, 170 }
           select new Entry(Hook(Named($"TurnWithBall_{speed}_{turn}"), speed, turn, atBall: 0.9f, after: 2.2f),
               Tag.Dribble | Tag.Movement)
           {
               // Hook is given positive turns only and negates them itself, so these clips all go
               // to his left.
               HasPath = true, BallSpeed = ballSpeed,
           },
        .. from speed in new[] { 3f, 6 }
           from trick in new[] { StepOver(speed), Hook(Named($"Chop_{speed}"), speed, 45, speed * 0.5f, speed * 0.8f) }
           select new Entry(trick, Tag.Dribble | Tag.Trick) { HasPath = true, BallSpeed = ballSpeed },
        new Entry(Push("DribbleRunFwd_Quick", Contact + StepSeconds, 3.5f, 0), Tag.Dribble | Tag.Quick) { HasOutput = true },
    ];

    /// <summary>The right foot meets the ball late in its swing and lands; the left then begins the same.</summary>
    private static Motion Push(string name, float length, float speed, float turn)
    {
        // A sharper way costs more speed: at 80 degrees he leaves with 70% of it, so 4.5 becomes
        // 3.15, and straight on he loses nothing.
        float sharp = MathF.Abs(turn) / 80, leaving = speed * (1 - 0.3f * sharp);
        var motion = new Motion(name, length)
        {
            Root = new RootPath(Contact, new Track((0.04f, 0), (Contact, turn * 0.3f), (Length, turn)),
                (0.08f, Towards(0, speed)), (Contact + 0.22f, Towards(turn, leaving))),
            Touch = new Touch(Contact, turn > 20 ? Surface.Outside : turn < -20 ? Surface.BigToe : Surface.Laces,
                new Vector3(0, Touch.BallRadius, 0.56f))
            {
                In = Towards(0, speed * 0.8f), Out = Towards(turn, leaving + 1.5f),
            },
            Hips = new VectorTrack((0, 0, -0.03f, 0)),
            Pelvis = new VectorTrack((0, 2, 0, 0), (Contact, 0, -8, 0), (Length, 2, 0, 0)),
            Trunk = new VectorTrack((0, 7, 0, 0), (Contact, 9, turn * 0.15f, 0), (Length, 7, 0, 0)),
            Attention = new Track((0, 0.75f)),
        };
        // The foot lands 0.075 s after the touch. Time on the ground shrinks with speed, 0.8 / 4.5
        // = 0.18 s, and is capped at 0.29 s, so that 2.5 does not get its 0.32 s.
        float landing = Contact + 0.075f, planted = MathF.Min(0.8f / speed, 0.29f);
        // Steps run well past both ends of the clip, from -0.91 s to 1.49 s, so that each foot has
        // a stride to come from and one to go to at the edges.
        for (int step = -3; step <= 3; step++)
        {
            // Even steps are the right foot's, which makes step 0 the landing after the touch.
            int side = step % 2 == 0 ? 1 : -1;
            float down = landing + step * StepSeconds, lift = Rise(2, 7, speed);
            motion.Foot(side).Step(down, down + planted);
            // The same foot last stood two steps ago, so it left the ground at that landing plus
            // the time planted. The passes below lie between this moment and the next landing, and
            // the cap on the planted time keeps them in order.
            float up = down - 2 * StepSeconds + planted;
            motion.Foot(side).Pass(up + 0.13f, new Vector3(side * 0.07f, Mix(0.33f, 0.5f, lift), -0.52f), 28);
            motion.Foot(side).Pass(down - 0.22f, new Vector3(side * 0.09f, Mix(0.27f, 0.42f, lift), -0.1f), 30);
            // For step 0 this moment is exactly Contact, where the foot belongs to the ball, so
            // the ordinary swing key is left out and FootToBall sets it instead.
            if (step != 0)
                motion.Foot(side).Pass(down - 0.075f, new Vector3(side * 0.04f, 0.21f, 0.3f), 40);
        }
        // The foot's angles follow the surface chosen for the touch, with the same limits: turns
        // of 20 either way still count as straight.
        motion.FootToBall(turn is > 20 or < -20 ? 32 : 42, turn > 20 ? -18 : turn < -20 ? 22 : -4);
        // The arms open for balance as the way bends.
        if (sharp > 0.5f)
            motion.ArmOn(turn > 0 ? -1 : 1).Move((Contact, 0.34f, -0.3f, 0.14f), (Contact + 0.08f, 0.34f, -0.28f, 0.16f));
        return motion;
    }

    /// <summary>He sinks on the left leg, and the right foot reaches round the ball and takes it back across him.</summary>
    private static Motion Hook(string name, float speed, float turn, float atBall, float after)
    {
        // Every key below is an offset from the touch, so moving TurnContact moves the whole
        // action.
        const float c = TurnContact;
        // The body lags behind the turn: for 170 degrees it has turned 56 at the touch and 161.5
        // at the end, while the ball already leaves at the full angle.
        var motion = new Motion(name, TurnLength)
        {
            Root = new RootPath(c, new Track((0.05f, 0), (c, -turn * 0.33f), (TurnLength, -turn * 0.95f)),
                (0, Towards(0, speed)), (c + 0.02f, Towards(-turn * 0.15f, atBall)), (TurnLength, Towards(-turn, after))),
            Touch = new Touch(c, Surface.Inside, new Vector3(0, Touch.BallRadius, 0.44f))
            {
                In = Towards(0, speed * 0.6f), Out = Towards(-turn, after + 1.5f),
            },
            Hips = new VectorTrack((0, 0, -0.03f, 0), (c + 0.05f, 0, -0.11f, 0), (TurnLength, 0, -0.04f, 0)),
            Trunk = new VectorTrack((0, 7, 0, 0), (c, 20, 12, 6), (c + 0.15f, 20, -16, 4), (TurnLength, 9, -4, 0)),
        };
        motion.OnLeftLeg(c - 0.22f, c - 0.02f, c + 0.13f);
        // The ankle's place at the touch is needed for the key before it, so this has to come
        // first and after Touch is set.
        Vector3 ankle = motion.FootToBall(2, 14);
        // A tenth of a second earlier the foot is further out and 0.16 further back, which makes
        // it reach round the ball before it pulls.
        motion.Right.Pass(c - 0.1f, new Vector3(ankle.X * 0.7f + 0.1f, 0.27f, ankle.Z - 0.16f), 10, 12);
        motion.RightArm.Move((c - 0.05f, 0.42f, -0.22f, 0.04f), (c + 0.1f, 0.3f, -0.22f, 0.24f));
        motion.LeftArm.Move((c - 0.05f, 0.32f, -0.34f, 0.1f), (c + 0.1f, 0.3f, -0.36f, -0.1f));
        return motion;
    }

    /// <summary>
    /// The left foot circles over the ball and sells that side; the outside of the right takes it the other way.
    /// </summary>
    private static Motion StepOver(float speed)
    {
        const float c = TurnContact;
        // He slows for the trick: 3 becomes 2.1, and 6 would be 4.2 but is held at 3.4.
        float pace = MathF.Min(speed * 0.7f, 3.4f);
        // Body and path first bend left, to -12 and -14 degrees, and then swing to 28, the way the
        // ball goes.
        var motion = new Motion(Named($"StepOver_{speed}"), TurnLength)
        {
            Root = new RootPath(c, new Track((0, 0), (0.16f, -12), (TurnLength, 28)),
                (0, Towards(0, speed * 0.85f)), (0.18f, Towards(-14, pace)), (TurnLength - 0.1f, Towards(28, speed))),
            Touch = new Touch(c, Surface.Outside, new Vector3(0.14f, Touch.BallRadius, 0.45f))
            {
                In = Towards(0, pace), Out = Towards(28, speed + 1.5f),
            },
            Hips = new VectorTrack((0, 0, -0.03f, 0), (0.22f, -0.05f, -0.1f, 0), (TurnLength, 0, -0.03f, 0)),
            Trunk = new VectorTrack((0, 9, 0, 0), (0.19f, 16, -18, 15), (c + 0.12f, 16, 12, -8), (TurnLength, 8, 0, 0)),
        };
        motion.RunIn(1, 0.09f).RunOn(1, c + 0.1f);
        // The left foot goes from inside to outside in front of him, x from 0.04 to -0.14, which
        // draws the circle.
        motion.Left.Pass(0.02f, new Vector3(0.04f, 0.33f, 0.2f), 20).Pass(0.09f, new Vector3(-0.14f, 0.3f, 0.42f), 15, 25);
        // It then stands from 0.17 s to 0.37 s, across the touch at 0.3 s, on a spot taken from
        // the root at 0.28 s. The spot is fixed, so the foot does not slide while the body passes
        // over it.
        motion.Left.Plant(0.17f, c + 0.07f, motion.Root.OnGround(0.28f, new Vector3(-0.3f, 0, 0.06f)), -22);
        motion.FootToBall(30, -18);
        motion.Arms(arm => arm.Keep(0.16f, c, 0.34f, -0.33f, 0.1f));
        return motion;
    }
}
