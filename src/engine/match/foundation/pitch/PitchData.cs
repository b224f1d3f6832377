namespace ME;

/// <summary>The pitch and its marks, in metres. A goal direction above 0 means that a side attacks the goal at x = 45.</summary>
public static partial class PitchData
{
    public static class Dimensions
    {
        public static class Pitch
        {
            public const float Length = 90;
            public const float HalfLength = 45;
            public const float ThirdLength = 30;
            public const float QuarterLength = 22.5f;
            public const float SixthLength = 15;
            public const float LengthMinusThird = 60;
            public const float HalfLengthMinusThird = 15;
            public const float HalfLengthWithBallRadius = 45.11f;
            public const float Width = 64;
            public const float HalfWidth = 32;
            public const float ThirdWidth = 21.333334f;
            public const float QuarterWidth = 16;
            public const float HalfWidthWithBallRadius = 32.11f;
        }

        public static class Goal
        {
            public const float Width = 7.32f;
            public const float CrossbarHeight = 2.44f;
            public const float Depth = 1.95f;
        }

        public static class PenaltyArea
        {
            public const float Length = 16.5f;
            public const float Width = 40.3f;
            public const float HalfWidth = 20.15f;

            // In one side's frame: x runs from 0 at its own goal line to 90 at the opponents'.
            public static readonly Box YOUR_PENALTY_AREA_BOUNDS = new(new(8.25f, 0, 0), new(8.25f, 20.15f, 0));
            public static readonly Box OPP_PENALTY_AREA_BOUNDS = new(new(81.75f, 0, 0), new(8.25f, 20.15f, 0));
            public static readonly Box PENALTY_AREA_RUN_BOUNDS = new(new(81.75f, 0, 0), new(8.25f, 12.65f, 0));

            /// <summary>Whether a position lies in the area that a side with this goal direction attacks.</summary>
            public static bool IsPointInside(v3d position, float goalDir, float widthMultiplier = 1)
            {
                float along = position.vx * goalDir;
                return along > Pitch.HalfLength - Length && along < Pitch.HalfLength
                    && MathF.Abs(position.vy * goalDir) < widthMultiplier * HalfWidth;
            }
        }

        public static class SixYardBox
        {
            public const float Length = 5.5f;
            public const float Width = 18.3f;
            public const float HalfWidth = 9.15f;

            public static bool IsPointInside(v3d position, float goalDir, float widthMultiplier = 1)
            {
                float along = goalDir > 0 ? position.vx : -position.vx;
                return along > Pitch.HalfLength - Length && along < Pitch.HalfLength
                    && MathF.Abs(position.vy) < widthMultiplier * HalfWidth;
            }
        }

        /// <summary>A box by its centre and half its size.</summary>
        public readonly struct Box(Vector3 centre, Vector3 extents)
        {
            public readonly Vector3 Centre = centre;
            public readonly Vector3 Extents = extents;

            public bool Contains(Vector3 point)
            {
                Vector3 offset = Vector3.Abs(point - Centre);
                return offset.X <= Extents.X && offset.Y <= Extents.Y && offset.Z <= Extents.Z;
            }
        }
    }
}
