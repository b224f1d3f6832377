using System.Numerics;
using Platform;
using static Content.Shaping;

namespace Content;

public sealed partial class Motion
{
    private const float CoverSeconds = 0.2f, LegLength = 0.841f, DeepestGive = 0.4f, GiveSeconds = 0.16f, AimSeconds = 0.35f;

    private const float FurthestAim = 0.25f, LowestAnkle = 0.12f;

    // How thick the body is around its joints.
    private static readonly (Bone Bone, float Radius)[] trunkJoints =
    [
        (Bone.Hips, 0.11f), (Bone.LeftUpperLeg, 0.08f), (Bone.RightUpperLeg, 0.08f), (Bone.Chest, 0.115f), (Bone.Neck, 0.08f),
        (Bone.LeftUpperArm, 0.06f), (Bone.RightUpperArm, 0.06f),
    ];

    private Track? sway, swing;

    /// <summary>What is added around the touch, so that the surface meets the ball.</summary>
    private Vector3 aim;

    /// <summary>The frames at which a leg is too short for the hips' height, and by how much.</summary>
    private readonly List<(float Time, float Metres)> shortfalls = [];

    public Clip Bake()
    {
        Left.Prepare();
        Right.Prepare();
        FindRhythm();
        if (Touch is { Meets: true })
            TakeAim(Touch);
        FindShortfalls(-GiveSeconds, Length + GiveSeconds);
        (Vector3 start, float startHeading) = (ClipRootAt(0), Root.HeadingAt(0));
        return Clip.Make(Name, Length, IsLooping, (pose, share) =>
        {
            float time = share * Length;
            Bend(pose, time);
            pose.Hips += Turned(Root.At(time) - ClipRootAt(time), -Root.HeadingAt(time));
            pose.Travel = Turned(ClipRootAt(time) - start, -startHeading);
            pose.TravelHeading = float.DegreesToRadians(Root.HeadingAt(time) - startHeading);
        }, IsUpperBody ? CoverSeconds : 0);
    }

    /// <summary>The root's acceleration as a share of gravity, eased off towards 1.</summary>
    internal Vector3 Push(float time)
    {
        Vector3 push = Root.AccelerationAt(time) / Gravity;
        return push / MathF.Sqrt(1 + push.LengthSquared());
    }

    internal float HipsHeadingAt(float time) => Root.GaitAt(time).OpeningDegrees * Sidestep + (Pelvis?.At(time).Y ?? 0);

    /// <summary>
    /// The body sways over each standing foot, and an arm is furthest ahead as the other side's foot comes down.
    /// </summary>
    private void FindRhythm()
    {
        (Stand Stand, int Side)[] steps =
            [.. Left.Stands.Select(stand => (stand, -1)), .. Right.Stands.Select(stand => (stand, 1))];
        sway = Beats(steps.Where(step => step.Stand.To - step.Stand.From < 1.2f).Select(step => (step.Stand.Middle, step.Side)));
        swing = Beats(steps.Select(step =>
        {
            Gait gait = Root.GaitAt(step.Stand.From);
            return (step.Stand.From - (gait.StepSeconds - gait.PlantedSeconds) / 2, step.Side);
        }));

        static Track Beats(IEnumerable<(float Time, int Side)> beats)
        {
            List<(float Time, float Value)> keys = [(-2 * Stand.Ever, 0)];
            foreach ((float time, int side) in beats.Order())
            {
                if (time - keys[^1].Time > 0.13f)
                    keys.Add((time, side));
            }
            return new Track([.. keys]);
        }
    }

    private void TakeAim(Touch touch)
    {
        var pose = new Pose();
        Vector3 ball = Root.Seen(touch.Time, touch.Ball);
        for (int round = 0; round < 12; round++)
        {
            FindShortfalls(touch.Time - GiveSeconds, touch.Time + GiveSeconds);
            pose.Reset();
            Bend(pose, touch.Time);
            Vector3 miss = ball - touch.Surface.BallOn(pose);
            if (miss.Length() < 0.002f)
                return;
            aim = Vector3.Clamp(aim + miss, new Vector3(-FurthestAim), new Vector3(FurthestAim));
        }
    }

    private void FindShortfalls(float from, float to)
    {
        shortfalls.Clear();
        // On the clip's own frames, for a loop's are not exactly a sixtieth apart.
        float step = Length / MathF.Max(1, MathF.Round(Length * Clip.FramesPerSecond));
        for (int frame = (int)MathF.Floor(from / step); frame * step <= to; frame++)
        {
            float time = frame * step, metres = 0;
            (Vector3 hips, Vector3 pelvis, _) = Carriage(time);
            for (int side = -1; side <= 1; side += 2)
            {
                FootGoal goal = GoalOf(side, time);
                bool touches = side > 0 && Touch is { Meets: true, Surface.Bone: Bone.RightFoot }
                    && MathF.Abs(time - Touch.Time) < step / 2;
                if (!goal.IsPlanted && !touches)
                    continue;
                if (touches)
                    goal = goal with { Ankle = goal.Ankle with { Y = MathF.Max(goal.Ankle.Y, LowestAnkle) } };
                Vector3 leg = hips + Vector3.Transform(Pose.OffsetOf(Bone.RightUpperLeg.OnSide(side)), Euler(pelvis))
                    - goal.Ankle;
                metres = MathF.Max(metres, leg.Y - MathF.Sqrt(MathF.Max(LegLength * LegLength - Flat(leg).LengthSquared(), 0)));
            }
            if (metres > 0)
                shortfalls.Add((time, MathF.Min(metres, DeepestGive)));
        }
    }

    /// <summary>The hips go down in good time for a leg that would not reach.</summary>
    private float GiveAt(float time)
    {
        float give = 0;
        foreach ((float when, float metres) in shortfalls)
        {
            if (MathF.Abs(time - when) < GiveSeconds)
                give = MathF.Max(give, metres * Rise(GiveSeconds, 0, MathF.Abs(time - when)));
        }
        return give;
    }

    private FootGoal GoalOf(int side, float time)
    {
        FootGoal goal = Foot(side).At(time);
        bool isAimed = side > 0 && Touch is { Surface.IsOnLeg: true } && !goal.IsPlanted;
        return isAimed ? goal with { Ankle = goal.Ankle + aim * Right.Around(Touch!.Time, time) } : goal;
    }

    /// <summary>The place of the hips, their turn and that of the chest against them.</summary>
    private (Vector3 Hips, Vector3 Pelvis, Vector3 Trunk) Carriage(float time)
    {
        Gait gait = Root.GaitAt(time);
        float stride = Stride?.At(time) ?? 1, over = sway!.At(time) * Rise(0, 0.3f, gait.Speed);
        float opening = gait.OpeningDegrees * Sidestep, twist = -swing!.At(time) * gait.TwistDegrees;
        // The chest answers the hips a moment later.
        float answer = swing.At(time - 0.03f) * gait.TwistDegrees * 2.1f;
        Vector3 push = Turned(Push(time), -Root.HeadingAt(time));
        Vector3 lean = gait.Direction * gait.LeanDegrees * Mix(0.35f, 1, gait.Forwards) + push * 15;
        lean = Turned(lean + new Vector3(0, 0, 2 + 9 * (1 - gait.Forwards) * Rise(0, 1.5f, gait.Speed)), -opening);

        var hips = new Vector3(over * Mix(0.02f, 0.008f, gait.Running), gait.Bob * (1 - 2 * over * over) - gait.Drop, 0);
        var pelvis = new Vector3(lean.Z * 0.55f, twist, -lean.X * 0.7f + over * 2.5f);
        var trunk = new Vector3(lean.Z * 0.45f, answer, -lean.X * 0.3f - over * 3.2f);
        hips = Pose.StandingHips + hips * stride + (Hips?.At(time) ?? default);
        if (Touch is { Surface.Bone: not (Bone.RightFoot or Bone.RightLowerLeg) })
            hips += aim * Fade(Touch.Time - AimSeconds, Touch.Time, Touch.Time, Touch.Time + AimSeconds, time);
        return (hips, pelvis * stride + new Vector3(0, opening, 0) + (Pelvis?.At(time) ?? default),
            trunk * stride - new Vector3(0, opening * 0.55f, 0) + (Trunk?.At(time) ?? default));
    }

    private void Bend(Pose pose, float time)
    {
        (Vector3 hips, Vector3 pelvis, Vector3 trunk) = Carriage(time);
        trunk.Y = Math.Clamp(trunk.Y, -43, 43);
        pose.Hips = hips with { Y = hips.Y - GiveAt(time) };
        pose[Bone.Hips] = Euler(pelvis);
        pose[Bone.Spine] = Euler(trunk * new Vector3(0.55f, 0.4f, 0.5f));
        pose[Bone.Chest] = Euler(trunk * new Vector3(0.45f, 0.6f, 0.5f));
        if (pose.Hips.Y < 0.6f)
            pose.Hips.Y += trunkJoints.Max(joint => MathF.Max(joint.Radius - pose.PlaceOf(joint.Bone).Position.Y, 0));
        PlaceLegs(pose, time);
        TurnHead(pose, time);

        Gait gait = Root.GaitAt(time);
        // A man at the ball keeps his arms ready, however slow he is.
        float readiness = Touch == null ? 0 : 1;
        float stride = Stride?.At(time) ?? 1, forward = swing!.At(time - 0.015f) * stride;
        // Arms that do not swing hang by their weight.
        float hang = Math.Clamp(pelvis.X + trunk.X, 0, 60) * (1 - stride);
        LeftArm.Place(pose, time, gait, Arm.Swinging(gait, forward, readiness, hang), forward);
        RightArm.Place(pose, time, gait, Arm.Swinging(gait, -forward, readiness, hang), -forward);
    }

    private void PlaceLegs(Pose pose, float time)
    {
        (FootGoal left, FootGoal right) = (GoalOf(-1, time), GoalOf(1, time));
        float lying = Rise(0.4f, 0.2f, pose.Hips.Y);
        for (int round = 0; round < 8; round++)
        {
            Footing.Place(pose, -1, left);
            Footing.Place(pose, 1, right);
            (float leftSunk, float rightSunk) = (Sunk(Bone.LeftLowerLeg), Sunk(Bone.RightLowerLeg));
            if (MathF.Max(leftSunk, rightSunk) < 0.002f || round == 7)
                return;
            // A knee on the grass carries the hips of a man who kneels, and lifts the shin of one who lies.
            pose.Hips.Y += MathF.Max(leftSunk, rightSunk) * Mix(1.2f, 0.5f, lying);
            (left, right) = (Lifted(left, leftSunk * lying), Lifted(right, rightSunk * lying));
        }

        float Sunk(Bone knee) => MathF.Max(0.055f - pose.PlaceOf(knee).Position.Y, 0);

        static FootGoal Lifted(FootGoal goal, float metres) =>
            goal with { Ankle = goal.Ankle + Vector3.UnitY * metres * (1 - goal.Grip) };
    }

    /// <summary>
    /// The head keeps the horizon while the body is upright, and goes most of the way to the ball; the eyes do the rest.
    /// </summary>
    private void TurnHead(Pose pose, float time)
    {
        (Vector3 neck, Quaternion chest) = pose.PlaceOf(Bone.Neck);
        Vector3 up = Vector3.Transform(Vector3.UnitY, chest);
        float upright = Rise(0.3f, 0.85f, up.Y) * (IsUpperBody ? 0 : 0.75f);
        Vector3 turn = Facing(new Vector3(0, -0.04f, 1)) * upright;
        turn.Z =
            float.RadiansToDegrees(MathF.Asin(Math.Clamp(-Vector3.Transform(Vector3.UnitX, chest).Y, -1, 1))) * 0.6f * upright;
        // After a touch the eyes stay on the spot for a moment.
        float after = MathF.Max(time - (Touch?.Time ?? time), 0);
        if (BallAt(Ball == null ? time - after * 0.25f / (after + 0.25f) : time) is { } ball)
        {
            Vector3 seen = Root.Seen(time, ball) - neck, atBall = Facing(seen);
            float attention = (Attention?.At(time) ?? 1) * Rise(0.3f, 0.7f, seen.Length());
            turn = Vector3.Lerp(turn, (atBall * new Vector3(0.5f, 0.8f, 0)) with { Z = turn.Z }, attention);
        }
        turn = Vector3.Clamp(turn + (Head?.At(time) ?? default), new Vector3(-50, -62, -30), new Vector3(38, 62, 30));
        pose[Bone.Neck] = Euler(turn * 0.45f);
        pose[Bone.Head] = Euler(turn * 0.55f);

        Vector3 Facing(Vector3 way)
        {
            way = Rotations.Normalize(Vector3.Transform(way, Quaternion.Conjugate(chest)));
            // What is straight behind or below has no side to turn to.
            float heading = DegreesOf(way with { Z = way.Z + 0.35f * MathF.Abs(way.Y) });
            return new Vector3(-float.RadiansToDegrees(MathF.Asin(way.Y)), heading * Rise(178, 105, MathF.Abs(heading)), 0);
        }
    }
}
