using System.Numerics;
using Platform;
using static Content.Shaping;

namespace Content;

/// <summary>
/// What one arm does beside swinging with the legs. Each thing comes over the earlier ones, and goes, smoothly.
/// </summary>
public sealed class Arm(Motion motion, int side)
{
    private const float UpperLength = 0.285f, LowerLength = 0.255f, Shortest = 0.15f, HandAboveGrass = 0.045f;

    /// <summary>For a hand held out and forwards the elbow points down and out; elsewhere it is carried along.</summary>
    private static readonly Vector3 easyWay = Vector3.Normalize(new(0.5f, 0, 0.85f)), easyElbow = new(0.5f, -0.81f, -0.3f);

    private readonly List<Gesture> gestures = [];

    private enum Kind { FromShoulder, OnGrass, OnBall, Carrying }

    private sealed record Gesture(Kind Kind, float From, float To, Func<float, Vector3> Way)
    {
        public float FadeIn { get; init; } = 0.16f;
        public float FadeOut { get; init; } = 0.2f;
        public float ElbowDegrees { get; init; }
        public Vector3 Wrist { get; init; }
    }

    /// <summary>Leads the wrist through points seen from its shoulder: outwards, up and forwards of the chest.</summary>
    public Arm Move(params Moment[] points)
    {
        var way = new VectorTrack(points);
        var length = new Track([.. points.Select(point => (point.Time, point.Value.Length()))]);
        return Add(new Gesture(Kind.FromShoulder, points[0].Time, points[^1].Time,
            time => Rotations.Normalize(way.At(time)) * length.At(time)));
    }

    /// <summary>Keeps the wrist at one such point.</summary>
    public Arm Keep(float from, float to, float outwards, float up, float forwards) =>
        Move((from, outwards, up, forwards), (to, outwards, up, forwards));

    /// <summary>Props the hand, palm down, on points of the ground's space.</summary>
    public Arm Prop(params Moment[] points) =>
        Add(new Gesture(Kind.OnGrass, points[0].Time, points[^1].Time, new VectorTrack(points).At));

    /// <summary>Lays the palm on its side of a ball, whose way is given in the ground's space.</summary>
    public Arm Hold(float from, float to, Func<float, Vector3> ball) => Add(new Gesture(Kind.OnBall, from, to, ball));

    /// <summary>The same for a ball that is carried through points seen from the middle of the chest.</summary>
    public Arm Carry(params Moment[] points) =>
        Add(new Gesture(Kind.Carrying, points[0].Time, points[^1].Time, new VectorTrack(points).At));

    /// <summary>The seconds in which the last gesture comes and goes.</summary>
    public Arm Fading(float fadeIn, float fadeOut) => Change(gestures[^1] with { FadeIn = fadeIn, FadeOut = fadeOut });

    /// <summary>Lifts the elbow of the last gesture outwards; negative tucks it in.</summary>
    public Arm Elbow(float degrees) => Change(gestures[^1] with { ElbowDegrees = degrees });

    /// <summary>Degrees by which the last gesture turns the palm forwards, and bends the hand back.</summary>
    public Arm Wrist(float palmForwards, float bentBack = 0) =>
        Change(gestures[^1] with { Wrist = new Vector3(0, palmForwards, bentBack) });

    /// <param name="way">From the shoulder to the wrist, if no gesture comes.</param>
    /// <param name="forward">From -1 to 1: where the swing of the run has brought the arm.</param>
    internal void Place(Pose pose, float time, Gait gait, Vector3 way, float forward)
    {
        Bone upper = Bone.RightUpperArm.OnSide(side), hand = Bone.RightHand.OnSide(side);
        Quaternion chest = pose.PlaceOf(Bone.Chest).Rotation;
        Vector3 shoulder = pose.PlaceOf(upper).Position, mirror = new(side, 1, 1);
        Vector3 wrist = new(-6, -8, -5);
        float elbow = (8 - 8 * forward) * gait.Running, handShare = 0;
        Quaternion handTurn = Quaternion.Identity;
        foreach (Gesture gesture in gestures)
        {
            float share = Fade(gesture.From - gesture.FadeIn, gesture.From, gesture.To, gesture.To + gesture.FadeOut, time);
            if (share <= 0)
                continue;
            Vector3 wanted = gesture.Way(Math.Clamp(time, gesture.From, gesture.To));
            if (gesture.Kind != Kind.FromShoulder)
            {
                Vector3 point = gesture.Kind == Kind.Carrying
                    ? pose.PlaceOf(Bone.Chest).Position + Vector3.Transform(wanted, chest)
                    : motion.Root.Seen(Math.Clamp(time, gesture.From, gesture.To), wanted);
                Quaternion turn = gesture.Kind == Kind.OnGrass ? OnGrass(chest) : OnBall(pose, chest, gesture.Wrist.Y, ref point);
                handTurn = handShare > 0 ? Quaternion.Slerp(handTurn, turn, share) : turn;
                wanted = Vector3.Transform(point - shoulder, Quaternion.Conjugate(chest)) * mirror;
            }
            else
            {
                // A raised shoulder lengthens the arm.
                wanted.Y += 0.05f * Rise(0.3f, 0.52f, wanted.Y);
            }
            handShare = Mix(handShare, gesture.Kind == Kind.FromShoulder ? 0 : 1, share);
            way = Between(way, wanted, share);
            (elbow, wrist) = (Mix(elbow, gesture.ElbowDegrees, share), Vector3.Lerp(wrist, gesture.Wrist, share));
        }

        Vector3 along = Rotations.Normalize(way);
        Vector3 target = shoulder + Vector3.Transform(along * MathF.Max(way.Length(), Shortest) * mirror, chest);
        target.Y = MathF.Max(target.Y, HandAboveGrass);
        // The shoulder follows a hand that goes high or far ahead.
        pose[Bone.RightShoulder.OnSide(side)] =
            Euler(0, -side * 40 * Math.Clamp(way.Z - 0.2f, -0.2f, 0.35f) * Rise(-0.45f, -0.1f, way.Y),
            side * 20 * Rise(-0.1f, 0.5f, way.Y));
        Reach(pose, target, Vector3.Transform(ElbowFor(along, elbow) * mirror, chest));
        pose[Bone.RightLowerArm.OnSide(side)] *= Euler(0, side * wrist.Y * 0.5f, 0);
        pose[hand] = Euler(wrist.X, side * wrist.Y * 0.5f, side * wrist.Z);
        if (handShare > 0)
            pose.TurnTo(hand, Quaternion.Slerp(pose.PlaceOf(hand).Rotation, handTurn, handShare));
        KeepFingersAboveGrass(pose, hand);
    }

    /// <summary>Who runs drives the elbows back; in front the hand comes in towards the chest.</summary>
    internal static Vector3 Swinging(Gait gait, float forward, float readiness, float hangDegrees)
    {
        float upper = float.DegreesToRadians(hangDegrees + forward * gait.ArmSwingDegrees - Mix(7, 17, gait.Running));
        float elbow = MathF.Max(gait.ElbowDegrees, 62 * readiness);
        float lower = upper + float.DegreesToRadians(elbow + forward * gait.ArmSwingDegrees * 0.38f);
        float outwards = Mix(0.075f, 0.025f - 0.04f * forward, gait.Running) + 0.06f * (1 - gait.Forwards)
            + 0.04f * readiness;
        return new Vector3(outwards, -UpperLength * MathF.Cos(upper) - LowerLength * MathF.Cos(lower) + 0.005f,
            UpperLength * MathF.Sin(upper) + LowerLength * MathF.Sin(lower));
    }

    private Arm Add(Gesture gesture)
    {
        gestures.Add(gesture);
        return this;
    }

    private Arm Change(Gesture last)
    {
        gestures[^1] = last;
        return this;
    }

    /// <summary>Round the shoulder and by the front, not through the body.</summary>
    private static Vector3 Between(Vector3 from, Vector3 to, float share)
    {
        (Vector3 a, Vector3 b) = (Rotations.Normalize(from), Rotations.Normalize(to));
        Vector3 detour = easyWay * (2.4f * share * (1 - share) * Rise(0.2f, -0.9f, Vector3.Dot(a, b)));
        return Rotations.Normalize(Vector3.Lerp(a, b, share) + detour) * Mix(from.Length(), to.Length(), share);
    }

    private static Vector3 ElbowFor(Vector3 along, float liftDegrees)
    {
        Quaternion carried =
            Quaternion.Normalize(new Quaternion(Vector3.Cross(easyWay, along), 1.001f + Vector3.Dot(easyWay, along)));
        return Vector3.Transform(easyElbow, Quaternion.CreateFromAxisAngle(along, float.DegreesToRadians(liftDegrees)) * carried);
    }

    private void Reach(Pose pose, Vector3 target, Vector3 elbow)
    {
        (Bone upper, Bone lower) = (Bone.RightUpperArm.OnSide(side), Bone.RightLowerArm.OnSide(side));
        for (int round = 0; round < 6; round++)
        {
            pose.ReachWithArm(upper, lower, Bone.RightHand.OnSide(side), target, elbow);
            float sunk = 0.05f - pose.PlaceOf(lower).Position.Y;
            if (sunk < 0.004f)
                return;
            elbow.Y += sunk * 5;
        }
    }

    /// <summary>Moves the point from the ball's centre to the wrist.</summary>
    private Quaternion OnBall(Pose pose, Quaternion chest, float palmForwards, ref Vector3 point)
    {
        Vector3 between = pose.PlaceOf(Bone.Neck).Position - Vector3.Transform(new Vector3(0, 0.2f, 0), chest);
        Vector3 fingers = Rotations.Normalize(point - between);
        Quaternion turn = Rotations.Look(Vector3.Cross(Vector3.Transform(Vector3.UnitX, chest), -fingers), -fingers);
        turn *= Euler(0, side * palmForwards, 0);
        point -= Vector3.Transform(Surface.Palm.BallCentre * new Vector3(side, 1, 1), turn);
        return turn;
    }

    private Quaternion OnGrass(Quaternion chest)
    {
        Vector3 fingers = Rotations.Normalize(Flat(Vector3.Transform(new Vector3(side * 0.4f, 0.8f, 0.8f), chest)));
        return Rotations.Look(Vector3.Cross(Vector3.UnitY * side, -fingers), -fingers);
    }

    private static void KeepFingersAboveGrass(Pose pose, Bone hand)
    {
        (Vector3 wrist, Quaternion turn) = pose.PlaceOf(hand);
        Vector3 fingers = Vector3.Transform(-Vector3.UnitY, turn);
        float excess = MathF.Asin(Math.Clamp(-fingers.Y, -1, 1)) - MathF.Asin(Math.Clamp((wrist.Y - 0.02f) / 0.17f, 0, 1));
        if (excess > 0 && Rotations.Normalize(Vector3.Cross(fingers, Vector3.UnitY)) is var axis && axis != Vector3.Zero)
            pose.TurnTo(hand, Quaternion.CreateFromAxisAngle(axis, excess) * turn);
    }
}
