/*
 * Answers queries by blending between neighbouring rotationTargets, which GenerateTargetsToTime
 * appends until one lies past the asked time. Each heading comes from the node's run, the pitch or
 * the ball, and is then limited against the target before it. ChopStart and ChopEnd trim this
 * list, so the next query works out afresh what was cut from its end. The list must stay in
 * ascending time, since FirstTargetAfter scans it from the end. addSection and DumpTimeline change
 * the separate sections list.
 */
using ME;

namespace VisualEngine;

/// <summary>
/// Which way one person faces. It follows from his motion and the ball, at targets a third of a second apart that are
/// worked out when first asked for. The engine's own turns are kept as sections, but steer nothing.
/// </summary>
public sealed class RotationTimeline
{
    public const float TargetInterval = 0.33f;
    /// <summary>
    /// In degrees: 72.6 in 0.33 seconds is a turning speed of 220 degrees a second.
    /// </summary>
    public const float maxChangePerInterval = 72.600006f;
    /// <summary>
    /// With no targets yet, generation starts at most this far back: a first query at 100 begins
    /// from 70, not from 0.
    /// </summary>
    private const float CatchUpSeconds = 30;
    private const float FacesHisRunAboveSpeed = 4;
    private const float GoalLine = 45, Touchline = 32;

    /// <summary>Somewhat later a float no longer grows by the interval.</summary>
    private const float EndOfTime = 1e6f;

    public readonly List<RotationAccelerationChange> sections = [];
    public readonly List<RotationTarget> rotationTargets = new(200);
    public AnimationPlayerNode? DebugNode;

    /// <param name="ang">Minus infinity for no first section.</param>
    public RotationTimeline(float ang, float vel, float acc, float stopTime)
    {
        if (!float.IsNegativeInfinity(ang))
            sections.Add(new(0, ang, vel, acc, PlayerMovementLogicSourceType.DefaultInitialisationValue));
        Stop = stopTime;
    }

    public float Start => sections.Count == 0 ? 0 : sections[0].StartTime;
    public float Stop { get; set; }

    public Quaternion GetRotationAtTime(AnimationPlayerNode node, float time) => GetRotationForPlayer(node, true, time);

    public Quaternion GetRotationForPlayer(AnimationPlayerNode node, bool usePrecomputedList, float time)
    {
        // Without the list the heading is worked out for this moment alone, with no limit on how
        // fast he turns.
        if (!usePrecomputedList)
            return Headings.Facing(GetRotationTargetForPlayer(time, node) * Headings.DegreesPerRadian);

        GenerateTargetsToTime(time, node);
        int later = FirstTargetAfter(time);
        // No later target exists when generation refused the time, as it does for NaN or one from
        // EndOfTime on; the unlimited heading then answers.
        return later == rotationTargets.Count ? GetRotationForPlayer(node, false, time) : OnTheWayTo(later, time);
    }

    /// <param name="stop">0 leaves it as it is.</param>
    public void addSection(float ang, float vel, float acc, float t, PlayerMovementLogicSourceType source, float stop)
    {
        // Goes first, so that the new section replaces one starting at the same time and is
        // compared with the section before that.
        sections.DropLastStartingAt(t);
        if (!IsContinuation(ang, vel, acc, t))
            sections.Put(new RotationAccelerationChange(t, ang, vel, acc, source), RotationAccelerationChangeComparer.Shared);
        if (stop != 0)
            Stop = stop;
    }

    /// <summary>
    /// A target exactly at the time stays: of 0.33, 0.66 and 0.99, a cut at 0.66 removes the first.
    /// </summary>
    public void ChopStart(float time)
    {
        int old = 0;
        while (old < rotationTargets.Count && rotationTargets[old].Time < time)
            old++;
        rotationTargets.RemoveRange(0, old);
    }

    /// <summary>A turn on screen goes on from where it is seen; towards its new target alone it would jerk.</summary>
    public void ChopEnd(float time)
    {
        Stop = MathF.Min(Stop, time);
        float now = VisualEngineManager.ShownTime;
        int kept = FirstTargetAfter(time);
        // Needed when the cut takes away the target he is turning to now, and read before the
        // removal because the blend uses that target. With targets at 0.66, 0.99 and 1.32, a cut
        // at 0.8 while 0.8 is shown keeps the first and adds the seen heading at 0.8; the next
        // target is then worked out for 1.13.
        Quaternion? seen = kept <= FirstTargetAfter(now) ? SeenAt(now) : null;
        rotationTargets.RemoveRange(kept, rotationTargets.Count - kept);
        // A kept target at or after the shown time rules the addition out, which keeps the list in
        // order.
        if (seen is { } facing && (kept == 0 || rotationTargets[^1].Time < now))
            rotationTargets.Add(new RotationTarget(Headings.Of(facing), now));
    }

    public void DumpTimeline() => sections.Clear();

    /// <summary>
    /// Gives the index of the first target later than the time, which is also the number of targets
    /// at or before it; one exactly at the time is not later.
    /// </summary>
    private int FirstTargetAfter(float time)
    {
        int later = rotationTargets.Count;
        while (later > 0 && rotationTargets[later - 1].Time > time)
            later--;
        return later;
    }

    /// <summary>None where no targets tell it. After an earlier cut in the same frame, the last one does.</summary>
    private Quaternion? SeenAt(float now)
    {
        int next = FirstTargetAfter(now);
        if (next == 0)
            return null;
        if (next < rotationTargets.Count)
            return OnTheWayTo(next, now);
        // Exact equality works here because ChopEnd stores the shown time unchanged in the target
        // it adds.
        return rotationTargets[^1].Time == now ? rotationTargets[^1].Rotation : null;
    }

    private Quaternion OnTheWayTo(int target, float time)
    {
        // For the first target both ends are the same, so he holds its heading until then.
        RotationTarget from = rotationTargets[Math.Max(target - 1, 0)], to = rotationTargets[target];
        return Rotations.Blend(from.Rotation, to.Rotation, Spans.Progress(from.Time, to.Time, time));
    }

    /// <summary>
    /// Compares exactly, so a section that differs by mere rounding is still added.
    /// </summary>
    private bool IsContinuation(float ang, float vel, float acc, float t) =>
        sections is [.., var last] && last.StartTime <= t && last.vel == vel && last.acc == acc && last.GetAngleAtTime(t) == ang;

    /// <summary>Goes beyond a time that falls exactly on a target, where he would else snap to the unlimited heading.</summary>
    private void GenerateTargetsToTime(float time, AnimationPlayerNode node)
    {
        // Written as a negation so that NaN is turned away too.
        if (!(time < EndOfTime))
            return;
        float lastTargetTime = rotationTargets.Count > 0 ? rotationTargets[^1].Time : MathF.Max(time - CatchUpSeconds, 0);
        while (lastTargetTime <= time)
        {
            // From an empty list, a query at 0.5 adds targets at 0.33 and 0.66. The first has none
            // before it and so is taken without a limit.
            lastTargetTime += TargetInterval;
            float heading = GetRotationTargetForPlayer(lastTargetTime, node) * Headings.DegreesPerRadian;
            var target = new RotationTarget(heading, lastTargetTime);
            rotationTargets.Add(rotationTargets.Count > 0 ? LimitTurn(rotationTargets[^1].Rotation, target) : target);
        }
    }

    private static RotationTarget LimitTurn(Quaternion from, RotationTarget target)
    {
        // A quaternion and its negative are the same rotation, hence Abs; rounding can lift the
        // product above 1, where Acos gives NaN, hence Min.
        float alike = MathF.Min(1, MathF.Abs(Quaternion.Dot(from, target.Rotation)));
        float turn = alike > 0.999999f ? 0 : 2 * MathF.Acos(alike) * Headings.DegreesPerRadian;
        if (!(turn > maxChangePerInterval))
            return target;
        // A wanted turn of 180 degrees gets a share of 72.6 / 180, about 0.4, so reaching a steady
        // target takes three intervals.
        Quaternion limited = Rotations.Blend(from, target.Rotation, maxChangePerInterval / turn);
        return target with { Rotation = limited, Angle = Headings.Of(limited) };
    }

    /// <summary>
    /// Gives radians. The order of the cases decides: a fast runner faces his run even with the
    /// ball, and the man on the ball faces the pitch before any wish to face the ball is asked
    /// about.
    /// </summary>
    private static float GetRotationTargetForPlayer(float time, AnimationPlayerNode node)
    {
        Vector3 velocity = node.GetRunVelocity(time);
        if (velocity.LengthSquared() > FacesHisRunAboveSpeed * FacesHisRunAboveSpeed)
            return RotationHelpers.GetRotationFromVelocity(velocity);
        if (VisualEngineManager.instance?.m_HoldBallManager.GetPlayerOnBall(time)?.animationPlayerNode == node)
            return GetRotationFacingIntoPitch(time, node);
        if (VisualEngineManager.DoWeCareAboutFacingBall?.Invoke(time) == true)
            return GetRotationToFaceBall(time, node);
        return GetRotatonToFaceMoveDir(time, node);
    }

    /// <summary>
    /// Beyond one line he looks straight back across it: from (10, 0, 34) towards (10, 0, 0).
    /// Inside the pitch, or beyond both lines at a corner, he looks to the centre.
    /// </summary>
    private static float GetRotationFacingIntoPitch(float time, AnimationPlayerNode node)
    {
        Vector3 place = node.GetRunPosition(time);
        Vector3 aim = (MathF.Abs(place.Z) > Touchline, MathF.Abs(place.X) > GoalLine) switch
        {
            (true, false) => new Vector3(place.X, 0, 0),
            (false, true) => new Vector3(0, 0, place.Z),
            _ => Vector3.Zero,
        };
        return RotationHelpers.GetRotationBetween(place, aim);
    }

    private static float GetRotationToFaceBall(float time, AnimationPlayerNode node)
    {
        BallTimeline ball = VisualEngineManager.instance!.GetBallTimeline();
        // At time 0 the centre stands in for the ball's place, and the ball's timeline is not
        // asked.
        Vector3 aim = time == 0 ? Vector3.Zero : ball.GetPosition(time, considerBlending: false, considerHolding: false);
        return RotationHelpers.GetRotationBetween(node.GetRunPosition(time), aim);
    }

    /// <summary>
    /// The direction is taken from his place now to his place half a second later.
    /// </summary>
    private static float GetRotatonToFaceMoveDir(float time, AnimationPlayerNode node) =>
        RotationHelpers.GetRotationBetween(node.GetRunPosition(time), node.GetRunPosition(time + 0.5f));

    /// <summary>
    /// Angle and Rotation hold the same heading, so a change to one must be made to the other, as
    /// LimitTurn does; blending reads Rotation.
    /// </summary>
    public struct RotationTarget(float angleDegrees, float time)
    {
        public float Angle = angleDegrees;
        public Quaternion Rotation = Headings.Facing(angleDegrees);
        public float Time = time;

        public override readonly string ToString() =>
            $"Rot Target  Angle: {Angle}  Rotation: {Headings.Of(Rotation)}  Time: {Time}";
    }
}
