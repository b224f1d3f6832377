/*
 * Wraps the profile data that the bot plays by. The decision weights pass through Noisy at each
 * reading, while times, boosts and the radius error are handed out as they stand. PassInBotData
 * exchanges the whole data object, and later readings follow it at once.
 */
namespace ME;

/// <summary>The profile of the match bot. Its decision weights come with a little noise, anew at each reading.</summary>
public partial class MatchBotProfile
{
    /// <summary>
    /// Added and not multiplied: a weight of 1 reads as about 0.9 to 1.1, and a weight of 0 can
    /// come out negative.
    /// </summary>
    private const float MinNoiseVal = -0.1f, MaxNoiseVal = 0.1f;

    public MEBotProfileData MyData = new();

    /// <summary>
    /// Two readings can differ, so keep the value in a local where one decision uses it twice. Each
    /// reading also takes a draw from the shared noise.
    /// </summary>
    public float MODDED_CROSS_WEIGHT => Noisy(MyData.MODDED_CROSS_WEIGHT);
    public float MODDED_CLEAR_WEIGHT => Noisy(MyData.MODDED_CLEAR_WEIGHT);
    public float MODDED_CLEAR_PANIC_WEIGHT => Noisy(MyData.MODDED_CLEAR_PANIC_WEIGHT);
    public float MODDED_PASS_WEIGHT => Noisy(MyData.MODDED_PASS_WEIGHT);
    public float MODDED_BACKPASS_WEIGHT => Noisy(MyData.MODDED_BACKPASS_WEIGHT);
    public float MODDED_LONGBALL_WEIGHT => Noisy(MyData.MODDED_LONGBALL_WEIGHT);
    public float MODDED_SPACEBALL_WEIGHT => Noisy(MyData.MODDED_SPACEBALL_WEIGHT);
    public float MODDED_THROUGH_BALL_WEIGHT => Noisy(MyData.MODDED_THROUGH_BALL_WEIGHT);
    public float MODDED_HOLD_WEIGHT => Noisy(MyData.MODDED_HOLD_WEIGHT);
    public float MODDED_STANDOFF_WEIGHT => Noisy(MyData.MODDED_STANDOFF_WEIGHT);
    public float MODDED_CATCH_WEIGHT => Noisy(MyData.MODDED_CATCH_WEIGHT);
    public float MODDED_PUNCH_WEIGHT => Noisy(MyData.MODDED_PUNCH_WEIGHT);
    public float MODDED_DRIBBLE_WEIGHT => Noisy(MyData.MODDED_DRIBBLE_WEIGHT);
    public float MODDED_SHOOT_WEIGHT => Noisy(MyData.MODDED_SHOOT_WEIGHT);

    public float TimeBetweenTackles => MyData.TimeBetweenTackles;
    public float TimeToSprint => MyData.TimeToSprint;
    public float TackleAttemptBoost => MyData.TackleAttemptBoost;
    public float TackleSuccessBoost => MyData.TackleSuccessBoost;
    public float OppTackleAttemptBoost => MyData.OppTackleAttemptBoost;
    public float OppTackleSuccessBoost => MyData.OppTackleSuccessBoost;
    public float SaveBallReachBoost => MyData.SaveBallReachBoost;
    public float ThreatLevelBoost => MyData.ThreatLevelBoost;
    public float MaxRadiusError => MyData.MaxRadiusError;
    public float ShotAccuracyBoost => MyData.ShotAccuracyBoost;
    public float ShotTargetBoost => MyData.ShotTargetBoost;

    /// <summary>
    /// Keeps the caller's object and no copy, so changes on either side are seen by both.
    /// </summary>
    public void PassInBotData(MEBotProfileData data) => MyData = data;

    /// <summary>The handicaps balance a match against a person; between two computer sides they would favour one.</summary>
    public void SuitTwoComputerSides()
    {
        // Changes the held object in place, so call it after PassInBotData, which would bring
        // other boosts back. Decision weights, times and MaxRadiusError stay.
        MyData.TackleAttemptBoost = MyData.TackleSuccessBoost = 0;
        MyData.OppTackleAttemptBoost = MyData.OppTackleSuccessBoost = 0;
        MyData.SaveBallReachBoost = MyData.ThreatLevelBoost = 0;
        MyData.ShotAccuracyBoost = MyData.ShotTargetBoost = 0;
    }

    private static float Noisy(float weight) => weight + DeterministicRandoms.Noise.minMax(MinNoiseVal, MaxNoiseVal);
}
