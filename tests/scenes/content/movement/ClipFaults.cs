using System.Numerics;
using Platform;
using VisualEngine;
using static Content.Shaping;

namespace Content;

/// <summary>What a body cannot do, found from a baked clip and its record alone.</summary>
public static class ClipFaults
{
    /// <summary>The height of the toes' joint in a foot that stands.</summary>
    public const float StandingToes = Footing.Ground;

    private const float Slack = 1.5f;

    /// <summary>For each kind of fault its worst case.</summary>
    public static IEnumerable<string> Of(Clip clip) =>
        from fault in Enumerable.Range(0, clip.LastFrame + 1).SelectMany(frame => InFrame(clip, frame)).Concat(Slides(clip))
        where !(fault.Value <= fault.Limit)
        group fault by fault.What into kind
        let worst = kind.MaxBy(fault => fault.Value)
        select $"{clip.Name}: {worst.What} {worst.Value:0.###} at {worst.Time:0.00} s";

    /// <summary>
    /// Metres between the ball and the touching bone when the clip is placed by its record, as a match places it.
    /// </summary>
    public static float GapToBall(AnimationMetaData record, bool isMirrored, float size)
    {
        BallContactData contact = (record.OutputContact ?? record.InputContact)!.contactData!;
        var ball = new Vector3(12, MathF.Max(contact.BallIdealHeight * size, Touch.BallRadius), -7);
        (Vector3 root, Quaternion facing) = record.RootMotionMovement == null
            ? (Flat(ball) - Flat(contact.GetCombinedPosition(size)), Quaternion.Identity)
            : BallContactData.GetWorldRootMotionPositionAtTime(
                contact.ContactTime, 0, isMirrored, Flat(ball), 130, record, size, QueryInformation.FixedDirection.BallIn);
        var pose = new Pose();
        (isMirrored ? record.MirroredClip : record.Clip)!.Sample(contact.ContactTime, pose);
        Vector3 seen = Vector3.Transform(ball - root, Quaternion.Conjugate(facing)) / size;
        return GapToBall(pose, (isMirrored ? contact.MirroredContactData : contact).m_ContactBone, seen, size);
    }

    /// <summary>How deep the lower boot is in the grass; negative above it.</summary>
    public static float FootDepth(Pose pose) => Limb.All
        .Where(static bar => bar.Bone is Bone.LeftFoot or Bone.RightFoot or Bone.LeftToes or Bone.RightToes)
        .Max(bar => Ends(pose, bar) is var (from, to) ? bar.Radius - MathF.Min(from.Y, to.Y) : 0);

    /// <summary>Metres between a bone of any pose and a ball that is given in the figure's own space.</summary>
    public static float GapToBall(Pose pose, Bone touching, Vector3 seen, float size)
    {
        return Limb.All
            .Where(bar => bar.Bone == touching || bar.Bone == touching + 14 && touching is Bone.LeftFoot or Bone.RightFoot)
            .Min(bar =>
        {
            (Vector3 from, Vector3 to) = Ends(pose, bar);
            float share = Math.Clamp(Vector3.Dot(seen - from, to - from) / (to - from).LengthSquared(), 0, 1);
            return (Vector3.Distance(seen, Vector3.Lerp(from, to, share)) - bar.Radius) * size - Touch.BallRadius;
        });
    }

    /// <summary>
    /// The part of a body that a ball on its way between two places, given in the figure's own space, goes into deepest, and
    /// how deep.
    /// </summary>
    public static (Bone Bone, float Depth) DeepestHit(Pose pose, Vector3 ballFrom, Vector3 ballTo, float size)
    {
        (Bone, float Depth) deepest = (Bone.Hips, float.MinValue);
        foreach (Limb bar in Limb.All)
        {
            float gap = Limb.Between(Ends(pose, bar), (ballFrom, ballTo)).Length();
            float depth = (bar.Radius - gap) * size + Touch.BallRadius;
            if (depth > deepest.Depth)
                deepest = (bar.Bone, depth);
        }
        return deepest;
    }

    /// <summary>Which limbs of two people are deepest in each other, and how deep; below zero they are apart.</summary>
    public static (Bone One, Bone Other, float Depth) DeepestOverlap(Skeleton one, float size, Skeleton other, float otherSize)
    {
        (Bone, Bone, float Depth) deepest = (Bone.Hips, Bone.Hips, float.MinValue);
        (Limb, (Vector3, Vector3))[] others = [.. Limb.All.Select(limb => (limb, limb.EndsIn(other, otherSize)))];
        foreach (Limb limb in Limb.All)
        {
            (Vector3, Vector3) ends = limb.EndsIn(one, size);
            foreach ((Limb met, (Vector3, Vector3) metEnds) in others)
            {
                float depth = limb.Radius * size + met.Radius * otherSize - Limb.Between(ends, metEnds).Length();
                if (depth > deepest.Depth)
                    deepest = (limb.Bone, met.Bone, depth);
            }
        }
        return deepest;
    }

    private static IEnumerable<(string What, float Value, float Limit, float Time)> InFrame(Clip clip, int frame)
    {
        float time = clip.TimeOf(frame);
        (Pose pose, Pose before) = (new(), new());
        // A hair before a loop's end, so that the step from there to its start shows whether it closes.
        clip.Sample(MathF.Min(time, clip.Length - 1e-4f), pose);
        clip.Sample(frame > 0 ? clip.TimeOf(frame - 1) : clip.IsLooping ? clip.Length - 1e-4f : 0, before);
        for (int bone = 0; bone < Pose.BoneCount; bone++)
        {
            float turn = Degrees(2 * MathF.Acos(MathF.Min(MathF.Abs(Quaternion.Dot(pose.Turns[bone], before.Turns[bone])), 1)));
            yield return (frame == 0 ? $"{(Bone)bone} does not close by" : $"{(Bone)bone} jumps",
                turn, frame == 0 ? 1 : 45, time);
        }
        yield return ("hips jump", Vector3.Distance(pose.Hips, before.Hips), frame == 0 ? 0.002f : 0.09f, time);
        foreach (Limb bar in Limb.All)
        {
            (Vector3 from, Vector3 to) = Ends(pose, bar);
            yield return ($"{bar.Bone} sinks", bar.Radius - MathF.Min(from.Y, to.Y), 0.02f, time);
        }
        foreach ((string joint, float degrees, float limit) in Joints(pose))
            yield return (joint, degrees, limit + Slack, time);
    }

    /// <summary>Each joint's angle in each direction, with how far it may go.</summary>
    public static IEnumerable<(string Joint, float Degrees, float Limit)> Joints(Pose pose)
    {
        foreach (int side in new[] { -1, 1 })
        {
            string name = side < 0 ? "left" : "right";
            Vector3 thigh = Down(Bone.RightUpperLeg), shin = Down(Bone.RightLowerLeg), forearm = Down(Bone.RightLowerArm);
            Vector3 foot = Down(Bone.RightFoot);
            float forwards = Degrees(MathF.Atan2(thigh.Z, -thigh.Y)), ankle = Degrees(MathF.Atan2(-foot.Z, -foot.Y));
            yield return ($"{name} hip forwards", forwards, 125);
            yield return ($"{name} hip back", forwards < 0 ? Degrees(MathF.Asin(-thigh.Z)) : 0, 35);
            yield return ($"{name} hip out", Degrees(MathF.Asin(side * thigh.X)), 60);
            yield return ($"{name} knee", MathF.Abs(Degrees(MathF.Atan2(-shin.Z, -shin.Y)) - 75) + 75, 150);
            yield return ($"{name} knee sideways", Degrees(MathF.Asin(MathF.Abs(shin.X))), 0);
            yield return ($"{name} elbow", MathF.Abs(Degrees(MathF.Atan2(forearm.Z, -forearm.Y)) - 75) + 75, 150);
            yield return ($"{name} elbow sideways", Degrees(MathF.Asin(MathF.Abs(forearm.X))), 0);
            yield return ($"{name} ankle up", -ankle, 30);
            yield return ($"{name} ankle down", ankle, 55);

            Vector3 Down(Bone bone) => Vector3.Transform(-Vector3.UnitY, pose[bone.OnSide(side)]);
        }
        yield return ("trunk twist", Twist(pose[Bone.Spine] * pose[Bone.Chest]), 45);
        yield return ("head turn", Twist(pose[Bone.Neck] * pose[Bone.Head]), 80);
    }

    /// <summary>How far the ball of a foot has gone since it came to stand.</summary>
    private static IEnumerable<(string What, float Value, float Limit, float Time)> Slides(Clip clip)
    {
        var pose = new Pose();
        foreach (Bone toes in new[] { Bone.LeftToes, Bone.RightToes })
        {
            Vector3? stood = null;
            for (int frame = 0; frame <= clip.LastFrame; frame++)
            {
                float time = MathF.Min(clip.TimeOf(frame), clip.Length - 1e-5f);
                clip.Sample(time, pose);
                (Vector3 travel, float heading) = clip.TravelAt(time);
                Vector3 place = travel + Turned(pose.PlaceOf(toes).Position, Degrees(heading));
                stood = MathF.Abs(place.Y - Footing.Ground) < 0.0003f ? stood ?? place : null;
                if (stood is { } first)
                    yield return ($"{toes} slides", Vector3.Distance(first, place), 0.01f, time);
            }
        }
    }

    private static (Vector3, Vector3) Ends(Pose pose, Limb bar)
    {
        (Vector3 joint, Quaternion turn) = pose.PlaceOf(bar.Bone);
        return (joint + Vector3.Transform(bar.From, turn), joint + Vector3.Transform(bar.To, turn));
    }

    private static float Twist(Quaternion turn) => Degrees(2 * MathF.Atan2(MathF.Abs(turn.Y), MathF.Abs(turn.W)));

    private static float Degrees(float radians) => float.RadiansToDegrees(radians);
}
