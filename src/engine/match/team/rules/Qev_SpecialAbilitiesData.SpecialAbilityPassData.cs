namespace ME;

public static partial class Qev_SpecialAbilitiesData
{
    /// <summary>How a pass ability strikes the ball; the angle is in radians.</summary>
    public class SpecialAbilityPassData(cRange speedRange, v3d curl, bool alongGround, float angle)
    {
        public cRange SpeedRange = speedRange;
        public v3d Curl = curl;
        public bool AlongGround = alongGround;
        public float Angle = angle;
    }
}
