namespace ME;

public class MatchEngineConstants : Component
{
    public static class Rotation
    {
        public const float k_MaxDeviation = 0.17453294f;
        public const float k_MaxAngularVelocity = 60;
    }

    public static class Input
    {
        public static class Joystick
        {
            public const float k_EndTime = 2;
        }

        public static class Tackle
        {
            public const float k_StateDuration = 0.01f;
            public const float k_FailUnresponsiveTime = 2;
        }
    }
}
