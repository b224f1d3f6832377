/*
 * Builds the gestures of joy, anger and disappointment, and files each under the emotion or
 * celebration by which it is looked up. Nearly all start from Gesture, which makes an upper-body
 * motion with an attitude of trunk and head that comes and goes. The builder then adds arms,
 * through Held for a pose or Beat for a repeated movement, and replaces the trunk or head track
 * where one attitude is not enough. The public builders take a name, so other code can make its
 * own clips from the same gestures.
 */
using System.Numerics;
using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>What arms, trunk and head say while the legs run on.</summary>
public static class Feelings
{
    private const float Seconds = 2, JoySeconds = 4, FadedIn = 0.5f;

    /// <summary>
    /// Built anew on each read. Several clips share one emotion or celebration type, which leaves a
    /// choice between them. The protest alone has a Cue.
    /// </summary>
    internal static IEnumerable<Entry> Entries =>
    [
        Feeling(Emotion.Angry, Rage()),
        Feeling(Emotion.Disappointed, HandsOnHead("Emotion_HandsOnHead")),
        Feeling(Emotion.Disappointed, FaceInHands()),
        Feeling(Emotion.Disappointed, HandsOnHips()),
        Feeling(Emotion.Disappointed, EyesToHeaven()),
        Feeling(Emotion.Frustrated, WavingItAway()),
        Feeling(Emotion.Happy, FistPump("Emotion_Happy", Seconds)),
        Feeling(Emotion.Relieved, WipedBrow()),
        Feeling(Emotion.Sad, Slump("Emotion_Sad")),
        Feeling(Emotion.Surprised, Shrug()),
        Feeling(Emotion.Denial, Protest()) with { Cue = FadedIn },
        Joy(CelebrationType.Scorer, ArmsAloft("Celebrate_ArmsAloft", JoySeconds)),
        Joy(CelebrationType.Scorer, Aeroplane()),
        Joy(CelebrationType.Scorer, FingerUp()),
        Joy(CelebrationType.Scorer, Roar()),
        Joy(CelebrationType.Background, Applause("Celebrate_Applause", JoySeconds)),
        Joy(CelebrationType.Background, FistPump("Celebrate_FistPump", JoySeconds)),
        Joy(CelebrationType.Background, ArmsAloft("Celebrate_Cheer", 2.5f)),
    ];

    /// <summary>
    /// The arms pump between two heights, y 0.48 and 0.36, twice a second, while trunk and head
    /// lean back.
    /// </summary>
    public static Motion ArmsAloft(string name, float length) =>
        Gesture(name, length, trunk: new(-8, 0, 0), head: new(-12, 0, 0))
            .Arms(arm => Beat(arm, length, 0.5f, new(0.22f, 0.48f, 0.06f), new(0.22f, 0.36f, 0.1f)).Wrist(40));

    /// <summary>
    /// One lambda serves both arms, and a negative x brings a hand inwards, so at -0.155 the palms
    /// meet and at 0 they part. A clap comes every 0.34 s.
    /// </summary>
    public static Motion Applause(string name, float length) =>
        Gesture(name, length, trunk: new(-4, 0, 0), head: new(-6, 0, 0))
            .Arms(arm => Beat(arm, length, 0.34f, new(-0.155f, 0.43f, 0.24f), new(0, 0.41f, 0.24f)));

    /// <summary>
    /// The negative second wrist angle and the raised elbow go with hands that lie behind the brow;
    /// they apply to the hold just made.
    /// </summary>
    public static Motion HandsOnHead(string name) =>
        Gesture(name, Seconds + 0.5f, trunk: new(-6, 0, 0), head: new(-8, 0, 0))
            .Arms(arm => Held(arm, Seconds + 0.5f, new(-0.01f, 0.32f, -0.06f)).Elbow(15).Wrist(0, -35));

    public static Motion Slump(string name) =>
        Gesture(name, Seconds + 0.5f, trunk: new(16, 0, 0), head: new(34, 0, 0))
            .Arms(arm => Held(arm, Seconds + 0.5f, new(0.03f, -0.5f, 0.14f)));

    /// <summary>Goes into an attitude of trunk and head, stays, and comes out.</summary>
    internal static Motion Gesture(string name, float length, Vector3 trunk = default, Vector3 head = default) =>
        Standing.Rooted(new Motion(name, length)
        {
            IsUpperBody = true,
            Trunk = new VectorTrack((0, Vector3.Zero), (0.4f, trunk), (length - 0.45f, trunk * 0.85f), (length, Vector3.Zero)),
            Head = new VectorTrack((0, Vector3.Zero), (0.45f, head), (length - 0.45f, head), (length, Vector3.Zero)),
        });

    /// <summary>
    /// The hand drifts to 98% of the point instead of standing quite still. The fades are as long
    /// as the time before the first key and after the last, so the arm is free again at both ends
    /// of the clip. Returning the arm lets callers add elbow and wrist.
    /// </summary>
    internal static Arm Held(Arm arm, float length, Vector3 point) =>
        arm.Move((0.42f, point), (length - 0.45f, point * 0.98f)).Fading(0.42f, 0.45f);

    /// <summary>To and fro between two points for as long as the clip lasts.</summary>
    internal static Arm Beat(Arm arm, float length, float period, Vector3 first, Vector3 second) => arm.Move(
        [.. Enumerable.Range(0, (int)((length - 0.8f) / period * 2) + 1)
            .Select(i => new Moment(0.4f + i * period / 2, i % 2 == 0 ? first : second))])
        .Fading(0.4f, 0.4f);

    private static Entry Feeling(Emotion emotion, Motion motion) =>
        new(motion, Tag.Reaction) { Data = [(QueryDataType.Emotion, new EmotionData { m_myEmotion = emotion })] };

    /// <summary>
    /// Joy is marked for the upper body in its data, so that the legs can go on running, and tagged
    /// as belonging to a goal.
    /// </summary>
    private static Entry Joy(CelebrationType type, Motion motion) => new(motion, Tag.Goal | Tag.Reaction)
    {
        Data = [(QueryDataType.Celebration, new CelebrationMetadata { CelebrationType = type, ToPlayOn = AnimationBody.Upper })],
    };

    private static Motion Rage()
    {
        // No attitude is passed, because both tracks are replaced: he draws himself up until 0.45
        // s and then throws the trunk down to 20 degrees.
        Motion motion = Gesture("Emotion_Angry", Seconds);
        motion.Trunk = new VectorTrack((0, 0, 0, 0), (0.45f, -10, 0, 0), (0.7f, 20, 0, 0), (1.4f, 12, 0, 0), (Seconds, 0, 0, 0));
        motion.Head = new VectorTrack((0, 0, 0, 0), (0.45f, -14, 0, 0), (0.7f, -10, 0, 0), (Seconds, 0, 0, 0));
        // The fists drop from 0.14 to -0.42 within a quarter of a second, in time with the trunk.
        return motion.Arms(
            arm => arm.Move((0.45f, 0.14f, 0.14f, 0.24f), (0.68f, 0.22f, -0.42f, 0.1f), (1.5f, 0.2f, -0.38f, 0.14f))
                .Fading(0.4f, 0.45f));
    }

    private static Motion FaceInHands() => Gesture("Emotion_FaceInHands", Seconds, trunk: new(10, 0, 0), head: new(20, 0, 0))
        .Arms(arm => Held(arm, Seconds, new(-0.13f, 0.06f, 0.19f)).Elbow(-25).Wrist(55));

    private static Motion HandsOnHips()
    {
        Motion motion = Gesture("Emotion_HandsOnHips", 2.5f, trunk: new(8, 0, 0));
        // The head stays bowed at 26 degrees and turns 20, -20 and 14, a slow shake that dies
        // away.
        motion.Head = new VectorTrack((0, 0, 0, 0), (0.5f, 26, 0, 0), (0.85f, 26, 20, 0), (1.25f, 26, -20, 0),
            (1.65f, 26, 14, 0), (2.5f, 0, 0, 0));
        // The hands stay from 0.4 s until 0.4 s before the end.
        Standing.HandsOnHips(motion, 0.4f, 2.1f);
        return motion;
    }

    private static Motion EyesToHeaven() => Gesture("Emotion_EyesToHeaven", Seconds, trunk: new(-12, 0, 0), head: new(-34, 0, 0))
        .Arms(arm => Held(arm, Seconds, new(0.27f, -0.32f, 0.16f)).Wrist(75));

    private static Motion WavingItAway()
    {
        Motion motion = Gesture("Emotion_Frustrated", 1.6f, trunk: new(6, -14, 0), head: new(10, -28, 0));
        // Only the right arm acts: up beside the head, then flung down by 0.82 s. Its fade of 0.6
        // s is over at 1.42 s, within the clip of 1.6 s.
        motion.RightArm.Move((0.4f, 0.08f, 0.2f, 0.26f), (0.6f, 0.14f, 0.26f, 0.2f), (0.82f, 0.28f, -0.42f, 0.08f))
            .Fading(0.4f, 0.6f).Wrist(-40);
        return motion;
    }

    private static Motion FistPump(string name, float length)
    {
        // Used for two lengths, 2 s and 4 s. Beat fits the number of pumps to the length, so the
        // tempo is the same in both.
        Motion motion = Gesture(name, length, trunk: new(4, -10, 0), head: new(-6, 8, 0));
        Beat(motion.RightArm, length, 0.55f, new(0.14f, 0.12f, 0.27f), new(0.1f, -0.14f, 0.24f)).Elbow(-15).Wrist(45);
        Held(motion.LeftArm, length, new(0.08f, -0.3f, 0.18f));
        return motion;
    }

    private static Motion WipedBrow()
    {
        Motion motion = Gesture("Emotion_Relieved", Seconds, trunk: new(-5, 0, 0), head: new(-8, 0, 0));
        // The hand crosses the brow from the inner side outwards, x from -0.16 to 0.02, and is
        // then shaken off to the side at 1.3 s.
        motion.RightArm.Move((0.5f, -0.16f, 0.24f, 0.16f), (1, 0.02f, 0.25f, 0.12f), (1.3f, 0.3f, 0.02f, 0.16f))
            .Fading(0.5f, 0.6f).Elbow(20);
        return motion;
    }

    private static Motion Shrug() => Gesture("Emotion_Surprised", Seconds, trunk: new(-7, 0, 0), head: new(4, 0, 8))
        .Arms(arm => Held(arm, Seconds, new(0.3f, -0.16f, 0.2f)).Elbow(-35).Wrist(70, 15));

    /// <summary>"Who, me?" It also plays with its legs, for a man who is sent off.</summary>
    private static Motion Protest()
    {
        const float length = 2.6f;
        Motion motion = Gesture("Emotion_Denial", length, trunk: new(10, 0, 0));
        // The hips shift and sink a little and come back to zero at both ends. Since the clip can
        // also play with its legs, this gives them something to do.
        motion.Hips = new VectorTrack((0, 0, 0, 0), (0.6f, 0.02f, -0.05f, -0.04f), (1.3f, -0.02f, -0.02f, 0),
            (1.9f, 0, -0.05f, -0.03f), (length, 0, 0, 0));
        // Four turns of the head, each about 0.35 s after the last, say no; the chin stays up
        // meanwhile.
        motion.Head = new VectorTrack((0, 0, 0, 0), (0.5f, -10, 20, 0), (0.85f, -10, -20, 0),
            (1.2f, -10, 20, 0), (1.55f, -10, -18, 0), (2.2f, 0, 0, 0));
        // The hands go to the chest first and then open wide, twice. The last key at 2.05 s and
        // the fade of 0.5 s just fit into 2.6 s.
        return motion.Arms(
            arm => arm.Move((0.45f, -0.08f, -0.12f, 0.18f), (0.95f, 0.4f, -0.14f, 0.22f), (1.4f, 0.3f, -0.2f, 0.26f),
            (2.05f, 0.42f, -0.12f, 0.2f)).Fading(0.45f, 0.5f).Elbow(-20).Wrist(65));
    }

    private static Motion Aeroplane()
    {
        Motion motion = Gesture("Celebrate_Aeroplane", JoySeconds, head: new(-8, 0, 0));
        // Gesture can only hold one lean, so the banking from 18 degrees to -18 and back to 16
        // needs a track of its own.
        motion.Trunk = new VectorTrack((0, 0, 0, 0), (0.9f, 4, 0, 18), (2, 4, 0, -18), (3.1f, 4, 0, 16), (JoySeconds, 0, 0, 0));
        return motion.Arms(arm => Held(arm, JoySeconds, new(0.535f, 0.04f, -0.06f)));
    }

    private static Motion FingerUp()
    {
        Motion motion = Gesture("Celebrate_FingerUp", JoySeconds, trunk: new(-6, 0, 6), head: new(-14, 10, 0));
        // The arms have different periods, 0.7 s and 0.6 s, so they drift out of step and do not
        // look mechanical.
        Beat(motion.RightArm, JoySeconds, 0.7f, new(0.1f, 0.52f, 0.08f), new(0.14f, 0.46f, 0.14f));
        Beat(motion.LeftArm, JoySeconds, 0.6f, new(0.04f, -0.22f, 0.24f), new(0.08f, -0.38f, 0.02f));
        return motion;
    }

    private static Motion Roar() => Gesture("Celebrate_Roar", JoySeconds, trunk: new(-12, 0, 0), head: new(-18, 0, 0))
        .Arms(arm => Beat(arm, JoySeconds, 0.6f, new(0.3f, 0.14f, 0.12f), new(0.24f, -0.06f, 0.18f)).Elbow(-10).Wrist(40));
}
