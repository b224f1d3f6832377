namespace ME;

/// <summary>How strong the computer's side is. The decision weights multiply the engine's base weights.</summary>
public class MEBotProfileData
{
    public float MODDED_CROSS_WEIGHT;
    public float MODDED_CLEAR_WEIGHT;
    public float MODDED_CLEAR_PANIC_WEIGHT;
    public float MODDED_PASS_WEIGHT;
    public float MODDED_BACKPASS_WEIGHT;
    public float MODDED_LONGBALL_WEIGHT;
    public float MODDED_SPACEBALL_WEIGHT;
    public float MODDED_THROUGH_BALL_WEIGHT;
    public float MODDED_HOLD_WEIGHT;
    public float MODDED_STANDOFF_WEIGHT;
    public float MODDED_CATCH_WEIGHT;
    public float MODDED_PUNCH_WEIGHT;
    public float MODDED_DRIBBLE_WEIGHT;
    public float MODDED_SHOOT_WEIGHT;
    /// <summary>Seconds that a dribbler has the ball before a defender of the bot tackles him.</summary>
    public float TimeBetweenTackles = 1f;
    public float TackleAttemptBoost;
    public float TackleSuccessBoost;
    public float OppTackleAttemptBoost;
    public float OppTackleSuccessBoost;
    public float SaveBallReachBoost;
    public float ThreatLevelBoost;
    /// <summary>Seconds on the ball after which a dribbler of the bot sprints.</summary>
    public float TimeToSprint;
    public float MaxRadiusError = 10f;
    /// <summary>Below -10 every shot of the bot misses.</summary>
    public float ShotAccuracyBoost;
    public float ShotTargetBoost;
}
