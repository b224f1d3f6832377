using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>
/// Where a shot goes, how hard and with how much curl. A swipe's power draws from the match's own sequence, the aim from its
/// noise, so that a shot comes out the same again after a rollback.
/// </summary>
public static partial class SwipeKickShoot
{
    public enum eShotTarget { None = -1, Left, BottomLeft, BottomMiddle, BottomRight, Right, TopLeft, TopMiddle, TopRight }

    public enum eShotType { Straight, Bending, Chipped, Volley, Header }

    public enum ShotAbilityType { None, AcrobatShot, CurledShot, PowerShot }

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

    /// <summary>The power of a swipe by its length in the scene; now and then a swipe comes off perfectly.</summary>
    public static float GetSwipePowerScale(Vector3 start, Vector3 end)
    {
        DeterministicRandom chance = DeterministicRandoms.Match;
        float distance = Vector3.Distance(start, end);
        float power = Math.Clamp((distance - 7) / 18, 0, 1);
        power = chance.Float() < 0.05f ? 1 : Math.Clamp(power - 0.3f * chance.Float(), 0, 1);
        Log.Info(FormattableString.Invariant(
            $"Shot happening with power: {power:F3}  swipe distance: {distance:F3}  at time: {cMatch.instance?.time ?? 0:F3}"));
        return power;
    }

    public static ShotData CalculateShot(ShotInput input)
    {
        ShotData shot = new() { Input = input };
        shot.Power = GetPower(shot);
        shot.Aim = GetAim(shot);
        shot.Curl = GetCurl(shot);
        return shot;
    }

    public static ShotData CalculatePowerShot(ShotInput input)
    {
        ShotData shot = CalculateShot(input);
        shot.Power = ShotSpeeds.max * (1 + input.PowerShotValue / 100);
        shot.SpecialAbilityID = 1;
        return shot;
    }

    public static ShotData CalculateCurledShot(ShotInput input)
    {
        ShotData shot = CalculateShot(input);
        shot.Power *= 0.8f;
        shot.SpecialAbilityID = 9;
        return shot;
    }

    /// <summary>The sides of a goal go by the direction of play, not by the pitch.</summary>
    public static eShotTarget SideOf(v3d aim, cPlayer shooter) =>
        aim.vy * shooter.team.goalDirection < 0 ? eShotTarget.Left : eShotTarget.Right;

    /// <summary>A boost below this sends every shot past the goal.</summary>
    private const float SureMiss = -10;

    private static cRange ShotSpeeds => cSoccerEngine.instance.matchSetup.kick.shoot;

    private static float Finishing(in ShotInput input) => input.PlayerShooting.attributes.finishing.value;

    /// <summary>Metres a second.</summary>
    public static float GetPower(ShotData data)
    {
        float power = Math.Clamp(data.Input.PowerScale, 0, 1);
        float skill = Math.Clamp(Finishing(data.Input), 0, 1);
        return ShotSpeeds.min + (ShotSpeeds.max - ShotSpeeds.min) * Math.Clamp(0.7f * power + 0.1f + 0.2f * skill, 0, 1);
    }

    public static v3d GetCurl(ShotData data)
    {
        float lift = data.Input.Lob ? (0.2f + 0.8f * (1 - data.Input.PowerScale)) * 2.5f : 0;
        return new v3d(data.Input.LineCurvature.vx * 5, 0, lift);
    }

    public static v3d GetAim(ShotData data)
    {
        DeterministicRandom chance = DeterministicRandoms.Noise;
        ShotInput input = data.Input;
        float finishing = Finishing(input);
        bool onTarget = chance.Float() > 1 - Accuracy(input.PowerScale, finishing, input.BotShotAccuracyBoost);
        // Along the ground nothing flies over the bar.
        bool mustGoWide = input.ForceGround && input.BotShotAccuracyBoost < SureMiss;
        ShotTargetZone zone = onTarget
            ? ShotTargetZone.OnTarget(input.ShotTarget, Math.Clamp(finishing, 0, 1))
            : ShotTargetZone.Missing(input.ShotTarget, wide: chance.Float() < 0.33f || mustGoWide);
        Vector2 place = zone.GetRandomPosition(input.ShotTarget, input.ForceGround, finishing, input.PowerScale, chance);
        float direction = input.PlayerShooting.team.goalDirection;
        return new v3d(HalfLength * direction, place.X * direction, place.Y);
    }

    /// <summary>The chance of hitting the part of the goal aimed at. A shot at full power mostly flies past.</summary>
    public static float Accuracy(float powerScale, float finishing, float boost)
    {
        if (boost < SureMiss)
            return 0;
        float power = Math.Clamp(powerScale, 0, 1);
        float least = powerScale > 0.99f ? 0.1f : 0.95f - 0.25f * power;
        float most = powerScale > 0.99f ? 0.1f : 1 - 0.1f * power;
        return least + Math.Clamp(finishing + boost, 0, 1) * (most - least);
    }

    public static eShotType GetShotType(ShotData data) => eShotType.Straight;
}
