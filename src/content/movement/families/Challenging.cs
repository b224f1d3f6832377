/*
 * Win, Lose and Block each build one motion against a ball that comes along z, with the man facing
 * the other way, and Entries spreads them over heights, speeds and reaches. Win takes its jump
 * from AerialKicks.Head, while the other two choose between a jump and a stand on the left leg by
 * the ball's height. RootShift sets the root apart from the body around contact, so that the root
 * lies where the contest needs it. Duel joins a winner and a loser by the names their entries
 * carry.
 */
using System.Numerics;
using VisualEngine;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Throwing oneself in the way of a ball that comes along z, and fighting another man for it.</summary>
internal static class Challenging
{
    private const float Contact = 0.3f, Length = 0.8f, Facing = 180;

    private static readonly Vector3 coming = new(0, 0, 12);

    public static IEnumerable<Entry> Entries =>
    [
        .. from height in new[] { 0.1f, 0.8f, 1.7f } from speed in new[] { 0, 3 }
           select new Entry(Lose(height, speed), Tag.Contest | Tag.Intercept) { HasPath = true, HasOutput = true },
        .. from height in new[] { 1.7f, 2.05f } select new Entry(Win(height), Tag.MultiCharacter2 | Tag.Header)
        {
            HasPath = true
        },
        .. from height in new[] { 0.2f, 0.8f, 1.5f } from reach in new[] { 0.3f, 0.9f }
           from run in new[]
           {
               ("Standing", Vector3.Zero), ("Forwards", Towards(Facing, 4)), ("Sideways", Towards(Facing + 90, 4))
           }
           select new Entry(Block(Named($"Block_{height}_{reach}_{run.Item1}"), height, reach, run.Item2), Tag.Block)
           {
               HasPath = true
           },
    ];

    /// <summary>The winner of a header and the man beside him.</summary>
    public static MultiCharacterAnimationMetaData Duel(Func<string, int> indexOf) => new(
    [
        new SingleCharacterAnimationData(indexOf("WinHeader_2.05"), 0, 0, 0, 0, 0),
        new SingleCharacterAnimationData(indexOf("LoseChallenge_1.7_0"), AerialKicks.HeadContact - Contact, -90, 45, 0, 1),
    ]);

    /// <summary>It plays on the spot, so the ball must be above the root.</summary>
    private static Motion Win(float height)
    {
        const float c = AerialKicks.HeadContact;
        // Duel looks up WinHeader_2.05 by name, so this pattern and the heights in Entries must
        // change together with it.
        var motion = new Motion(Named($"WinHeader_{height}"), 0.95f) { Root = RootPath.Steady(Vector3.Zero, Facing) };
        AerialKicks.Head(motion, height, new Vector3(0, -3, 8), Towards(Facing, 9));
        // Head has set Touch by now. The shift brings the root under the ball at contact, 0.26
        // ahead of him, and returns it to zero by the end.
        motion.RootShift = new VectorTrack((0, Vector3.Zero), (c, Flat(motion.Touch!.Ball)), (0.95f, Vector3.Zero));
        return motion;
    }

    /// <summary>He reaches from beside the winner's place, which is the root, and is shouldered off.</summary>
    private static Motion Lose(float height, float speed)
    {
        const float c = Contact;
        // Turned by 180 degrees, the offset becomes -0.5 along x. The root is shifted there at
        // contact, and the ball is placed 0.3 in front of that spot, not in front of his own body.
        Vector3 run = Towards(Facing, speed), beside = Turned(new Vector3(0.5f, 0, 0), Facing);
        var motion = new Motion(Named($"LoseChallenge_{height}_{speed}"), Length)
        {
            Root = new RootPath(c, new Track((0, Facing)), (0, run), (c, run * 0.6f), (Length, run * 0.4f)),
            RootShift = new VectorTrack((0, Vector3.Zero), (c, beside), (Length, Vector3.Zero)),
            Touch = new Touch(c, height > 1.2f ? Surface.Forehead : Surface.Inside,
                (beside + Towards(Facing, 0.3f)) with { Y = height })
            {
                In = coming, Out = coming * -0.4f, Meets = false,
            },
        };
        var body = new BodyKeys(motion);
        motion.LeftArm.Keep(c - 0.04f, c + 0.2f, 0.46f, -0.08f, 0.08f);
        motion.RightArm.Keep(c - 0.04f, c + 0.12f, 0.2f, -0.14f, 0.26f).Elbow(35);
        // The same limit of 1.2 picks the forehead as surface above, so the two must stay equal.
        // Of the heights in Entries only 1.7 passes it.
        if (height > 1.2f)
        {
            body.Jump(c + 0.03f, 0.14f, new Track((0.1f, 0), (c, -14), (0.6f, 6)), roll: 14);
            return body.Between(-0.05f, Length);
        }
        motion.OnLeftLeg(c - 0.22f, c, c + 0.22f);
        // The foot goes 0.25 below the ball but not under 0.15: a ball at 0.8 gives 0.55, one at
        // 0.1 gives 0.15.
        motion.Right.Pass(c, new Vector3(0.36f, MathF.Max(height - 0.25f, 0.15f), 0.36f), 10, 35);
        return body.At(c - 0.04f, (0, 0.86f, 0), (0, 0, 6), (12, 10, -12))
            .At(c + 0.18f, (0, 0.85f, 0), (4, -10, 8), (10, -16, 12))
            .Between(0, Length);
    }

    /// <summary>Leg or chest goes out to the ball, the face turns away, and the arms stay out of it.</summary>
    private static Motion Block(string name, float height, float reach, Vector3 run)
    {
        const float c = Contact;
        // Height 1.5 is taken on the chest. Height 0.8 goes to the thigh at reach 0.3 but to the
        // shin at 0.9, and 0.2 goes to the shin. The limb covers "own", and the body must cover
        // the rest: 0.9 on the shin is 0.52 of leg and 0.38 of throw.
        bool isFar = reach > 0.5f;
        (Surface surface, float own) = height > 1.2f ? (Surface.Chest, 0.14f)
            : height > 0.5f && !isFar ? (Surface.Thigh, 0.18f) : (Surface.Shin, MathF.Min(reach, 0.52f));
        // What the limb cannot reach, the body makes up by throwing itself beside its root.
        Vector3 thrown = Turned(new Vector3(reach - own, 0, 0), Facing);
        // The shift takes the throw out of the root again at contact. The ball, placed "own"
        // beside the body, thus lies at the full reach from the root.
        var motion = new Motion(name, Length)
        {
            Root = new RootPath(c, new Track((0, Facing)), (0, run * 0.9f), (c - 0.1f, run * 0.4f + thrown * 3.4f),
                (c + 0.12f, run * 0.35f + thrown), (Length, run * 0.4f)),
            RootShift = new VectorTrack((0, Vector3.Zero), (c, -thrown), (Length, Vector3.Zero)),
            Head = new VectorTrack((0.1f, 0, 0, 0), (c, 8, -34, 0), (0.65f, 0, 0, 0)),
            Attention = new Track((0.1f, 1), (c - 0.05f, 0), (c + 0.2f, 0), (Length, 1)),
            Sidestep = 0.15f,
        };
        motion.Touch =
            new Touch(c, surface, motion.Root.OnGround(c, new Vector3(own, height, surface == Surface.Chest ? 0.2f : 0.36f)))
            {
                In = coming, Out = new Vector3(-2, 1, -4),
            };
        motion.Arms(arm => arm.Keep(c - 0.1f, c + 0.14f, 0.04f, -0.44f, -0.18f).Elbow(30));
        var body = new BodyKeys(motion);
        if (surface == Surface.Chest)
        {
            body.Jump(c, 0.14f, new Track((0, 0), (c, -4), (0.6f, 8)), twist: -12, roll: -16);
            return body.Between(-0.05f, Length);
        }
        motion.OnLeftLeg(c - 0.23f, c - 0.03f, c + (height > 0.5f ? 0.26f : 0.16f));
        // The shin's ankle goes 0.08 wider than the ball and 0.16 lower, but not under 0.12, which
        // is what a ball at 0.2 gets.
        Vector3 ankle = surface == Surface.Thigh ? new Vector3(0.16f, 0.34f, 0)
            : new Vector3(own + 0.08f, MathF.Max(height - 0.16f, 0.12f), height > 0.5f ? 0.32f : 0.2f);
        // The same place is passed twice, which holds the leg in the ball's way for 0.07 s.
        motion.Right.Pass(c, ankle, 10, 16).Pass(c + 0.07f, ankle, 10, 16);
        // A far shin block at 0.8 leans by 0.52 * 40 = 20.8 degrees; at height 0.2 it leans 9.4,
        // and the hips sink to about 0.74 instead. The trunk bends back by 0.6 of the lean.
        float lean = own * (height > 0.5f ? 40 : 18), hips = height < 0.5f ? 0.9f - own * 0.3f : 0.89f;
        return body.At(c - 0.04f, (0, hips, 0), (4, 0, lean), (12, -8, -lean * 0.6f))
            .At(c + 0.1f, (0, hips, 0), (6, 0, lean), (16, -12, -lean * 0.6f))
            .Between(0, Length - 0.1f);
    }
}
