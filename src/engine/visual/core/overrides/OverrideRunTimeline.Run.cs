/*
 * Describes one clip's path as sections of constant ownership, and the blends at its ends. The
 * section in force at a time gives place and velocity. The timeline asks for the variants with
 * blends: while blending in, the place comes from the path drawn out beyond its ends, and while
 * blending out it is mixed with the simulated one. New sections are announced through the parent
 * timeline.
 */
namespace VisualEngine;

public sealed partial class OverrideRunTimeline
{
    public sealed class Run(
        OverrideRunTimeline parent, float startTime, float endTime, float eventTime, PlayerMovementLogicSourceType source)
        : OverrideSpan<RunBlend>(startTime, endTime, eventTime, source)
    {
        public readonly OverrideRunTimeline ParentTimeline = parent;
        public readonly List<RunAccelerationChange> Sections = [];
        public float AnimStartTime = startTime;
        public float AnimEndTime = endTime;
        public ActionEvent? AssociatedActionEvent;

        /// <summary>
        /// Where he was at the last update when AddRun planned this run, or null if there was none.
        /// PositionBetween leads the bridge through it.
        /// </summary>
        internal (float Time, Vector3 Place)? SeenWhenPlanned;

        /// <summary>How many times too fast the path before the span is, when its clip had to hurry.</summary>
        internal float Hurry = 1;

        public void AddSection(
            PlayerMovementLogicSourceType source, float time, Vector3 position, Vector3 velocity, Vector3 acceleration)
        {
            var section = new RunAccelerationChange(source, source, null, new RunEntry(time, position, velocity, acceleration));
            Sections.Put(section, RunAccelerationChangeComparer.Shared);
            // Raised for each section with that section's time, which need not be the run's start.
            ParentTimeline.OnTimelineChanged?.Invoke(time);
        }

        /// <param name="curve">Not used: all runs blend alike, whatever their clip's fade.</param>
        public RunBlend AddBlendIn(float startTime, float endTime, Curve? curve = null) =>
            BlendIn = new RunBlend(BlendType.BlendIn, startTime, endTime);

        /// <inheritdoc cref="AddBlendIn"/>
        public RunBlend AddBlendOut(float startTime, float endTime, Curve? curve = null) =>
            BlendOut = new RunBlend(BlendType.BlendOut, startTime, endTime);

        public Vector3 GetPositionAtTime(float time)
        {
            if (Sections.Count == 0)
                return Vector3.Zero;
            int index = Sections.IndexAt(time);
            // Before the first section he stands at its starting point; only GetProjectedPosition
            // draws the path out.
            return index < 0 ? Sections[0].PositionAtApplication : Sections[index].EvaluatePosition(time);
        }

        public Vector3 GetVelocityAtTime(float time)
        {
            if (Sections.Count == 0)
                return Vector3.Zero;
            int index = Sections.IndexAt(time);
            // Not zero before the first section, as GetProjectedPosition needs this velocity to
            // reach backwards.
            return index < 0 ? Sections[0].VelocityAfterApplication : Sections[index].EvaluateVelocity(time);
        }

        public Vector3 GetPositionAtTimeWithBlends(float time, Vector3 basePosition)
        {
            // The base is left out here, because the timeline's Blend lays the result over it by
            // the run's weight.
            if (IsDuringBlendIn(time))
                return RunBlend.GetProjectedPosition(time, this);
            Vector3 own = GetPositionAtTime(time);
            return IsDuringBlendOut(time) ? BlendOut!.GetPosition(time, own, basePosition) : own;
        }

        public Vector3 GetVelocityAtTimeWithBlends(float time, Vector3 baseVelocity)
        {
            Vector3 own = GetVelocityAtTime(time);
            if (IsDuringBlendIn(time))
                return BlendIn!.GetVelocity(time, own, baseVelocity);
            return IsDuringBlendOut(time) ? BlendOut!.GetVelocity(time, own, baseVelocity) : own;
        }

        public override string ToString() =>
            $"Run - Start:{StartTime:F3}, End:{EndTime:F3}  SecCount:{Sections.Count}  Source:{Source}";
    }

    public sealed class RunBlend(BlendType type, float startTime, float endTime)
        : OverrideBlend(type, startTime, endTime, CurveOf(type))
    {
        private const float LongestProjectionSeconds = 0.75f;

        /// <summary>A clip's path is drawn out beyond its ends, so that he is blended towards a moving point.</summary>
        public static Vector3 GetProjectedPosition(float time, Run run)
        {
            // At the clip's own pace: drawn out at the hurried one, the point would come from far away.
            if (time < run.StartTime)
                time = run.StartTime - (run.StartTime - time) / run.Hurry;
            // With a start of 10 and a Hurry of 2, a time of 9.6 has become 9.8 by now.
            Vector3 own = run.GetPositionAtTime(time);
            // Only paths from root motion are drawn out; others hold their first place until they
            // begin.
            if (run.Source != PlayerMovementLogicSourceType.ApplyRootMotionData || run.Sections.Count == 0)
                return own;
            float first = run.Sections[0].StartTime, last = run.Sections[^1].StartTime;
            // The time is already divided by Hurry, so the limit is too: at a Hurry of 2 it is
            // 0.375 s of the clip, which is still 0.75 s of the match.
            if (time < first)
                return own - run.GetVelocityAtTime(time) * MathF.Min(first - time, LongestProjectionSeconds / run.Hurry);
            // Both the span's end and the last section's start have to be past. The seconds count
            // from the latter, up to 0.75.
            if (time > run.EndTime && time > last)
                return own + run.GetVelocityAtTime(time) * MathF.Min(time - last, LongestProjectionSeconds);
            return own;
        }

        /// <summary>
        /// The curve gives the clip's share: 1 is its own place, 0 the base. A blend out therefore
        /// needs a falling curve. The clamp keeps a curve that overshoots from throwing him beyond
        /// either place.
        /// </summary>
        public Vector3 GetPosition(float time, Vector3 blendTarget, Vector3 basePosition) =>
            Vector3.Lerp(basePosition, blendTarget, Spans.Clamp01(Curve.Evaluate(GetNormalisedTime(time))));

        public Vector3 GetVelocity(float time, Vector3 blendTarget, Vector3 baseVelocity) =>
            GetPosition(time, blendTarget, baseVelocity);

        public Curve GetCurveUsingType() => CurveOf(Type);

        /// <summary>
        /// Static, as the base constructor's arguments call it before the object exists. The engine
        /// variables have to be there by then.
        /// </summary>
        private static Curve CurveOf(BlendType type) => type == BlendType.BlendIn
            ? VisualEngineVariables.Instance.RunPositionBlendInCurve
            : VisualEngineVariables.Instance.RunPositionBlendOutCurve;
    }
}
