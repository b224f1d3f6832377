/*
 * Follows each pair of shown people through the frames in which their limbs overlap and notes one
 * entry for each lasting meeting. WatchPair opens a meeting at the first deep overlap, keeps its
 * worst moment while it goes on, and adds it to the table only after the two have been apart for
 * long enough. Watch must therefore go on being called after they part.
 */
using System.Numerics;
using Content;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>Looks for people whose limbs are in one another for so long that one sees it, by what both are doing.</summary>
internal sealed class LimbWatch(MovementTable table, int seed)
{
    /// <summary>Less is a touch of cloth; what lasts shorter is over before one has looked.</summary>
    private const float Deep = 0.05f, SeenSeconds = 0.05f;

    /// <summary>Who is out of the other for so long has passed him.</summary>
    private const float ApartSeconds = 0.1f;

    private const float Reach = 2.5f, LyingBelow = 0.75f, CrouchingBelow = 1.15f;

    /// <summary>
    /// The key has an order, the later one in shown first, so a meeting is found again only while
    /// that order holds.
    /// </summary>
    private readonly Dictionary<(AnimationPlayerNode, AnimationPlayerNode), Meeting> meetings = [];
    private readonly List<AnimationPlayerNode> shown = [];

    public void Watch(float time)
    {
        shown.Clear();
        shown.AddRange(VisualEngineManager.instance!.m_AnimationPlayerNodeRepository.GetNodes().Values
            .Where(static node => node.PlayerTransform.IsActive));
        // Each pair comes up once: three people give 1-0, 2-0 and 2-1.
        for (int i = 1; i < shown.Count; i++)
        {
            for (int j = 0; j < i; j++)
                WatchPair(shown[i], shown[j], time);
        }
    }

    private void WatchPair(AnimationPlayerNode one, AnimationPlayerNode other, float time)
    {
        (Bone Bone, Bone Other, float Depth) deepest = default;
        // Beyond reach the depth stays 0, which counts as apart and lets an open meeting end.
        if (Vector3.DistanceSquared(one.PlayerTransform.Position, other.PlayerTransform.Position) < Reach * Reach)
            deepest = ClipFaults.DeepestOverlap(BodyOf(one), one.PlayerHeightScale, BodyOf(other), other.PlayerHeightScale);
        Meeting? meeting = meetings.GetValueOrDefault((one, other));
        if (deepest.Depth > Deep)
        {
            meeting ??= meetings[(one, other)] = new Meeting { From = time };
            meeting.Until = time;
            // Only a deeper overlap replaces the stored moment, so the sighting shows the meeting
            // at its worst.
            if (deepest.Depth <= meeting.Depth)
                return;
            string[] doing = [DoingOf(one), DoingOf(other)];
            // Sorted, so that the same two postures make one family whichever person comes first.
            Array.Sort(doing, StringComparer.Ordinal);
            meeting.Depth = deepest.Depth;
            meeting.Where = new Sighting(seed, time, string.Join(" and ", doing),
                $"{deepest.Bone} in {deepest.Other} of person {other.EntityID}", one.EntityID.GetIDVal());
        }
        else if (meeting != null && MathF.Abs(time - meeting.Until) > ApartSeconds)
        {
            // A parting of up to ApartSeconds does not end a meeting, so limbs that part for a
            // frame or two and meet again count once.
            meetings.Remove((one, other));
            if (meeting.Until - meeting.From >= SeenSeconds)
                table.Entangled.Add(meeting.Depth, meeting.Where);
        }
    }

    private static Skeleton BodyOf(AnimationPlayerNode node) => node.PlayableGraphController.LegacyAnimatorController;

    private static string DoingOf(AnimationPlayerNode node)
    {
        float neck = BodyOf(node).WorldPosition(Bone.Neck).Y;
        // By the neck's height above the ground: 0.6 is lying, 0.9 crouching, 1.15 and more
        // upright.
        return neck < LyingBelow ? "lying" : neck < CrouchingBelow ? "crouching" : "upright";
    }

    private sealed class Meeting
    {
        public float From, Until, Depth;
        public Sighting Where;
    }
}
