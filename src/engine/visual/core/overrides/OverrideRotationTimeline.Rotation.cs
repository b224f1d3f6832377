/*
 * Describes one turn as sections of angular movement, with a blend at either end. HeadingAt finds
 * the section in force and gives its angle in degrees, from which GetRotationAtTime makes a
 * facing. The owning timeline reads HeadingAt and mixes the turns itself.
 */
namespace VisualEngine;

public sealed partial class OverrideRotationTimeline
{
    public sealed class Rotation(float startTime, float endTime, float eventTime, PlayerMovementLogicSourceType source)
        : OverrideSpan<RotationBlend>(startTime, endTime, eventTime, source)
    {
        public readonly List<RotationAccelerationChange> Sections = [];

        public void AddSection(float t, float ang, float vel, float acc, PlayerMovementLogicSourceType sourceType,
            float stop = 0) =>
            Sections.Put(new RotationAccelerationChange(t, ang, vel, acc, sourceType), RotationAccelerationChangeComparer.Shared);

        /// <summary>
        /// Replaces a blend in that was set before.
        /// </summary>
        public RotationBlend AddBlendIn(float startTime, float endTime, Curve curve) =>
            BlendIn = new RotationBlend(BlendType.BlendIn, startTime, endTime, curve);

        public RotationBlend AddBlendOut(float startTime, float endTime, Curve curve) =>
            BlendOut = new RotationBlend(BlendType.BlendOut, startTime, endTime, curve);

        public Quaternion GetRotationAtTime(float time) => Headings.Facing(HeadingAt(time));

        /// <summary>
        /// Gives the turn's own facing, as the timeline does the blending on headings.
        /// </summary>
        public Quaternion GetRotationAtTimeWithBlends(float time, Quaternion basePlayerRotation) => GetRotationAtTime(time);

        public override string ToString() =>
            $"Rotation - Start:{StartTime:F3}, End:{EndTime:F3}  SecCount:{Sections.Count}  Source:{Source}";

        internal float HeadingAt(float time)
        {
            if (Sections.Count == 0)
                return 0;
            int index = Sections.IndexAt(time);
            // Before the first section its starting angle holds. Sections count in radians,
            // callers in degrees: an angle of pi / 2 comes out as 90.
            return (index < 0 ? Sections[0].ang : Sections[index].GetAngleAtTime(time)) * Headings.DegreesPerRadian;
        }
    }

    public sealed class RotationBlend(BlendType type, float startTime, float endTime, Curve curve)
        : OverrideBlend(type, startTime, endTime, curve)
    {
        /// <summary>
        /// Goes by the type alone, whatever curve the constructor was given.
        /// </summary>
        public Curve GetCurveUsingType() => Type == BlendType.BlendIn
            ? VisualEngineVariables.Instance.AnimationBlendInCurve
            : VisualEngineVariables.Instance.AnimationBlendOutCurve;
    }
}
