/*
 * Describes a shot of the user as plain data. ShotInput says who shoots, at which part of the goal
 * and how hard; ShotData carries that input on together with aim, curl, power and ability.
 * SideSteering fills the input, asks CalculateShot for the data and passes them to the match as a
 * penalty, free kick or shot in play.
 */
namespace ME;

/// <summary>Where a shot of the user goes, how hard and with how much curl.</summary>
public static partial class SwipeKickShoot
{
    /// <summary>
    /// Counts from -1, so Left is 0 and TopRight is 7. An input whose target is not set therefore
    /// means Left and not None.
    /// </summary>
    public enum eShotTarget { None = -1, Left, BottomLeft, BottomMiddle, BottomRight, Right, TopLeft, TopMiddle, TopRight }

    public enum eShotType { Straight, Bending, Chipped, Volley, Header }

    public enum ShotAbilityType { None, AcrobatShot, CurledShot, PowerShot }

    /// <summary>
    /// A struct, so fields that a caller leaves out are zero, false or null; SideSteering sets only
    /// target, player and power.
    /// </summary>
    public struct ShotInput
    {
        public eShotTarget ShotTarget;
        public Vector3 ColliderHitPos;
        public v3d LineCurvature;
        public cPlayer PlayerShooting;
        public v3d ContactPoint;

        /// <summary>0 to 1.</summary>
        public float PowerScale;
        public bool Lob;
        public bool ForceGround;
        public bool ForceOnTarget;

        /// <summary>Per cent on top of the hardest shot.</summary>
        public float PowerShotValue;
        public float BotShotAccuracyBoost;
    }

    public struct ShotData
    {
        public ShotInput Input;
        public eShotType Type;

        /// <summary>The point on the goal line that the ball is struck at.</summary>
        public v3d Aim;
        public v3d Curl;
        public float Power;
        public ShotAbilityType ShotAbilityType;
        public int SpecialAbilityID;
    }

    public static float GetSwipePowerScale(Vector3 start, Vector3 end) => throw new NotImplementedException();

    public static ShotData CalculateShot(ShotInput input, DeterministicRandom? chance = null) => throw new NotImplementedException();

    public static ShotData CalculatePowerShot(ShotInput input, DeterministicRandom? chance = null) => throw new NotImplementedException();

    public static ShotData CalculateCurledShot(ShotInput input, DeterministicRandom? chance = null) => throw new NotImplementedException();

    public static float GetPower(ShotData data) => throw new NotImplementedException();

    public static v3d GetAim(ShotData data, DeterministicRandom? chance = null) => throw new NotImplementedException();

    public static v3d GetCurl(ShotData data) => throw new NotImplementedException();

    /// <summary>
    /// The same answer for any data; the Type field is not read.
    /// </summary>
    public static eShotType GetShotType(ShotData data) => eShotType.Straight;
}
