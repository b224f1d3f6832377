/*
 * Measures how one figure is drawn, frame after frame, against its simulated run and against its
 * own last pose, and puts what it finds into the shared table. Watch is called once for a seen
 * frame: it compares the places, then the pace, root, joints and feet, and last stores the pose
 * and places that the next call compares with. When the frame before was not seen, Forget drops
 * the trail, the stances and the known pace, so nothing is measured across a gap. SlideOf answers
 * later questions from the trail that Watch has gathered.
 */
using System.Numerics;
using Content;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>Measures one figure from frame to frame.</summary>
internal sealed class FigureWatch(AnimationPlayerNode node, MovementTable table, int seed)
{
    /// <summary>
    /// LongestStride is metres in one frame: 0.3 at sixty frames a second is 18 metres a second.
    /// </summary>
    private const float RunningFrom = 2.2f, StandingBelow = 0.015f, SettlingSeconds = 0.15f, LongestStride = 0.3f;
    private const float LongestWayBack = 1;
    private const float FrameSeconds = 1f / 60, FastestRun = 10, DeadStop = 5;

    private static readonly Dictionary<AnimationLibraryTag, string> familyNames = [];

    private readonly Pose before = new();
    /// <summary>
    /// Places of the toes on the ground plane, oldest first, in running and standing frames alike,
    /// as a kick may ask for either.
    /// </summary>
    private readonly List<(float Time, Vector3 Left, Vector3 Right)> trail = [];
    /// <summary>
    /// Left foot first, then right. Null means that the foot has not been seen in the air since the
    /// last clearing; an empty list means that it is in the air.
    /// </summary>
    private readonly List<Vector3>?[] stances = [null, null];
    private Vector3 drawnBefore, simulatedBefore, drawnPace, simulatedPace;
    private float offBefore;
    private bool isPaceKnown;

    private PlayableGraphController Graph => node.PlayableGraphController;
    private Skeleton Skeleton => Graph.LegacyAnimatorController;

    public static string FamilyOf(in AnimationMetaData record)
    {
        AnimationLibraryTag tags = record.TagContainer.Tags;
        // The assignment also yields the name it stores, so a set of tags is turned into text only
        // once.
        return familyNames.TryGetValue(tags, out string? name) ? name : familyNames[tags] = tags.ToString().Replace(",", "");
    }

    /// <param name="follows">The frame before was seen and lies one frame back.</param>
    public void Watch(float time, bool follows, float steeredAt)
    {
        Vector3 drawn = node.PlayerTransform.Position, simulated = node.RunTimeline.GetPositionAtTime(time);
        AnimationMetaData playing = Playing(time);
        var where = new Sighting(seed, time, playing.Clip == null ? "running" : FamilyOf(playing),
            playing.Clip?.Name ?? "running",
            node.EntityID.GetIDVal())
        {
            Speed = new Vector2(Graph.Strafe, Graph.ForwardSpeed),
        };
        // One sum tests all three numbers, since a single NaN or infinity makes the whole sum not
        // finite.
        if (!float.IsFinite(drawn.Length() + Skeleton.WorldPosition(Bone.LeftToes).Y + Skeleton.WorldPosition(Bone.RightHand).Y))
            table.Errors.Add(1, where);
        if (!follows)
            Forget();

        bool isOnPath = node.OverrideRunTimeline.HasRunAtTime(time);
        float off = Vector3.Distance(drawn, simulated);
        // Whom a press has taken from his clip far from his simulated place runs back there.
        bool isOnWayBack = off < offBefore && time < steeredAt + LongestWayBack;
        // Half a frame more, or rounding would decide about the last one.
        bool isSettling = time <= steeredAt + SettlingSeconds + FrameSeconds / 2;
        // Stored only after isOnWayBack has compared it, for that test asks whether the distance
        // shrank since the last call.
        offBefore = off;
        if (isOnPath)
            table.OffOnPath.Add(off, where);
        else if (off > 0.001f && !isSettling && !isOnWayBack)
            table.OffElsewhere.Add(off, where);
        (string joint, float degrees, float limit) = ClipFaults.Joints(Skeleton.Pose)
            .MaxBy(static one => one.Degrees - one.Limit);
        // A figure within its limits adds 0 instead of nothing, so the row knows the good frames
        // as well as the bad ones.
        table.PastLimit.Add(MathF.Max(degrees - limit, 0), where with { Joint = joint });
        table.InGrass.Add(MathF.Max(ClipFaults.FootDepth(Skeleton.Pose) * node.PlayerHeightScale, 0), where);

        if (follows)
            WatchPace((drawn - drawnBefore) / FrameSeconds, (simulated - simulatedBefore) / FrameSeconds, where);
        if (follows && (isOnPath || playing.Clip != null))
            WatchRoot(Vector3.Distance(drawn, drawnBefore), Vector3.Distance(simulated, simulatedBefore), where);
        if (follows)
            WatchJoints(where);
        WatchFeet(time, where);
        // Must come after WatchJoints, which needs the last frame's pose here and this frame's in
        // the skeleton.
        before.CopyFrom(Skeleton.Pose);
        (drawnBefore, simulatedBefore) = (drawn, simulated);
    }

    /// <summary>How far a foot's toes went between two times just past; none when those frames were not seen.</summary>
    public float? SlideOf(Bone toes, float from, float to)
    {
        // The trail must reach back to the start of the span, or the first place would be taken
        // too late and the slide come out too short.
        if (trail.Count == 0 || trail[0].Time > from)
            return null;
        Vector3[] places =
            [.. trail.Where(at => at.Time >= from && at.Time <= to).Select(at => toes == Bone.LeftToes ? at.Left : at.Right)];
        // The farthest place counts, not the last, so a foot that slides out and back is still
        // caught.
        return places.Max(place => Vector3.Distance(place, places[0]));
    }

    private void Forget()
    {
        isPaceKnown = false;
        trail.Clear();
        Array.Clear(stances);
    }

    /// <summary>Of the clips on the body now, the one that began last.</summary>
    private AnimationMetaData Playing(float time)
    {
        // The last piece in list order whose span holds the time wins, and one from
        // m_ClipInstructions replaces one from the torso queue. With none, the default record has
        // no clip, which Watch reads as running.
        AnimationMetaData playing = default;
        foreach (PlayableGraphClipInstruction piece in Graph.m_UpperTorsoLayer.PlayQueue)
            playing = piece.StartTime <= time && time <= piece.EndTime ? piece.AnimationMetadata : playing;
        foreach (PlayableGraphClipInstruction piece in Graph.m_ClipInstructions)
            playing = piece.StartTime <= time && time <= piece.EndTime ? piece.AnimationMetadata : playing;
        return playing;
    }

    private void WatchRoot(float way, float simulatedWay, in Sighting where)
    {
        table.RootWay.Add(way, where);
        // A drawn step of 0.4 is a leap when the simulated one is 0.1, but not when it is 0.35,
        // for then the simulation jumped itself.
        if (way > LongestStride && simulatedWay <= LongestStride)
            table.RootLeaps.Add(way, where);
    }

    /// <summary>Where the simulation itself runs so fast, or stops so hard, it is not the picture's fault.</summary>
    private void WatchPace(Vector3 drawn, Vector3 simulated, in Sighting where)
    {
        float most = MathF.Max(simulated.Length(), simulatedPace.Length());
        if (most < FastestRun)
            table.Pace.Add(drawn.Length(), where);
        // Only what the figure loses beyond the simulation counts. Drawn from 9 to 2 while
        // simulated from 8 to 5 gives 7 - 3 = 4, below DeadStop. A simulation that gains speed
        // excuses nothing.
        float loss = drawnPace.Length() - drawn.Length() - MathF.Max(simulatedPace.Length() - simulated.Length(), 0);
        if (isPaceKnown && loss > DeadStop)
            table.Stops.Add(loss, where);
        (drawnPace, simulatedPace, isPaceKnown) = (drawn, simulated, true);
    }

    private void WatchJoints(Sighting where)
    {
        Span<float> turns = stackalloc float[Pose.BoneCount];
        float most = 0;
        for (int bone = 0; bone < Pose.BoneCount; bone++)
        {
            // A quaternion and its negative are the same turn, hence Abs; rounding can lift the
            // product above 1, where Acos gives NaN, hence Min. A product of 0.5 means 2 * 60 =
            // 120 degrees.
            float cosine = MathF.Min(MathF.Abs(Quaternion.Dot(before.Turns[bone], Skeleton.Pose.Turns[bone])), 1);
            most = MathF.Max(most, turns[bone] = float.RadiansToDegrees(2 * MathF.Acos(cosine)));
        }
        where = where with { Joint = ((Bone)turns.IndexOf(most)).ToString() };
        // The turns of all bones go in, under the name of the one that turned most.
        table.JointTurn.Add(turns, where);
        if (most > 60)
            table.JointLeaps.Add(most, where);
    }

    private void WatchFeet(float time, in Sighting where)
    {
        Vector3 left = Skeleton.WorldPosition(Bone.LeftToes), right = Skeleton.WorldPosition(Bone.RightToes);
        trail.Add((time, left with { Y = 0 }, right with { Y = 0 }));
        // Twenty frames are a third of a second, which must stay longer than the span that SlideOf
        // is asked for.
        if (trail.Count > 20)
            trail.RemoveAt(0);
        if (Graph.LocomotionWeight < 1 || where.Speed.Length() < RunningFrom)
        {
            // Back to null, so a stance that is cut off here is not joined to a later one.
            Array.Clear(stances);
            return;
        }
        WatchStance(ref stances[0], left, where);
        WatchStance(ref stances[1], right, where);
    }

    /// <summary>A stance counts only when the foot was seen to come down.</summary>
    private void WatchStance(ref List<Vector3>? stance, Vector3 toes, in Sighting where)
    {
        // The height above the root is divided by the figure's scale, so that tall and short
        // people share one threshold.
        if ((toes.Y - node.PlayerTransform.Position.Y) / node.PlayerHeightScale < ClipFaults.StandingToes + StandingBelow)
        {
            stance?.Add(toes with { Y = 0 });
            return;
        }
        if (stance is { Count: > 2 })
            table.StepSlide.Add(Vector3.Distance(Along(stance, 0.1f), Along(stance, 0.9f)), where);
        (stance ??= []).Clear();

        static Vector3 Along(List<Vector3> places, float share)
        {
            // Both shares lie inside the list, so the next index exists from two places on. With
            // 11 places they are the second and the tenth, which leaves out landing and lift-off.
            float at = share * (places.Count - 1);
            return Vector3.Lerp(places[(int)at], places[(int)at + 1], at - (int)at);
        }
    }
}
