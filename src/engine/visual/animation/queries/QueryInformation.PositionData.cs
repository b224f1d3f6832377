namespace VisualEngine;

public sealed partial class QueryInformation
{
    /// <summary>Samples at steady steps away from the contact; the first of each list is the contact itself.</summary>
    public sealed class PositionData
    {
        public const float k_Interval = 0.1f;
        public const int k_TotalSteps = 12;
        public const float k_TimeBefore = 1.2f;
        public const float k_TimeAfter = 1.2f;

        public Vector3 PositionAtContact;
        public Vector3 PositionAtContactXZ;
        public readonly List<Vector3> PositionsBeforeContact = [];
        public readonly List<Vector3> PositionsAfterContact = [];
        public Quaternion RotationAtContact;
        public readonly List<Quaternion> RotationsBeforeContact = [];
        public readonly List<Quaternion> RotationsAfterContact = [];

        public Vector3 GetPositionRelativeToContactTime(float seconds)
        {
            if (seconds == 0)
                return PositionAtContactXZ;
            List<Vector3> samples = seconds < 0 ? PositionsBeforeContact : PositionsAfterContact;
            if (IsBeyondSamples(seconds))
                return samples[^1];
            (int outer, float inwards) = Between(seconds);
            return Vector3.Lerp(samples[outer], samples[outer - 1], inwards);
        }

        public Quaternion GetRotationRelativeToContactTime(float seconds)
        {
            if (seconds == 0)
                return RotationAtContact;
            List<Quaternion> samples = seconds < 0 ? RotationsBeforeContact : RotationsAfterContact;
            if (IsBeyondSamples(seconds))
                return samples[^1];
            (int outer, float inwards) = Between(seconds);
            return Rotations.Blend(samples[outer], samples[outer - 1], inwards);
        }

        internal void Begin(Vector3 position)
        {
            (PositionAtContact, PositionAtContactXZ) = (position, position with { Y = 0 });
            Restart(PositionsBeforeContact, position);
            Restart(PositionsAfterContact, position);
        }

        internal void Begin(Vector3 position, Quaternion rotation)
        {
            Begin(position);
            RotationAtContact = float.IsNaN(rotation.X) ? Quaternion.Identity : rotation;
            Restart(RotationsBeforeContact, RotationAtContact);
            Restart(RotationsAfterContact, RotationAtContact);
        }

        private static void Restart<T>(List<T> samples, T first)
        {
            samples.Clear();
            samples.Add(first);
        }

        private static bool IsBeyondSamples(float seconds) => seconds <= -k_TimeBefore || seconds >= k_TimeAfter;

        private static (int Outer, float Inwards) Between(float seconds)
        {
            float steps = MathF.Abs(seconds) / k_Interval;
            int outer = Math.Clamp((int)MathF.Ceiling(steps), 1, k_TotalSteps);
            return (outer, Math.Clamp(outer - steps, 0, 1));
        }
    }
}
