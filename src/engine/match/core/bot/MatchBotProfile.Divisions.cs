/*
 * Builds the computer side's profile for a division from a table. Each row pairs a setter with ten
 * values, and ForDivision runs all the setters on a new profile with the value of the wanted
 * column. A field is added to the table by a row with ten values; a shorter row would throw for
 * the divisions it lacks.
 */
namespace ME;

public partial class MatchBotProfile
{
    /// <summary>One row a field, one column a division, the strongest first.</summary>
    private static readonly (Action<MEBotProfileData, float> set, float[] byDivision)[] divisions =
    [
        ((p, v) => p.MODDED_CROSS_WEIGHT = v,        [1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f]),
        ((p, v) => p.MODDED_CLEAR_WEIGHT = v,        [1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 5f]),
        ((p, v) => p.MODDED_PASS_WEIGHT = v,         [2.5f, 2.5f, 2.5f, 2.5f, 2.5f, 2.5f, 2.5f, 2.5f, 2f, 1f]),
        ((p, v) => p.MODDED_LONGBALL_WEIGHT = v,     [10f, 10f, 10f, 10f, 10f, 10f, 10f, 10f, 10f, 3f]),
        ((p, v) => p.MODDED_SPACEBALL_WEIGHT = v,    [1.1f, 1.1f, 1.1f, 1.1f, 1.1f, 1.1f, 1.1f, 1.1f, 1.1f, 1f]),
        ((p, v) => p.MODDED_THROUGH_BALL_WEIGHT = v, [1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 0.5f]),
        ((p, v) => p.MODDED_DRIBBLE_WEIGHT = v,      [1f, 1f, 1f, 1f, 1f, 1f, 1f, 1f, 1.2f, 3f]),
        ((p, v) => p.MODDED_SHOOT_WEIGHT = v,        [1.2f, 1.2f, 1.2f, 1.2f, 1.2f, 1.2f, 1.2f, 1.2f, 1f, 0.2f]),
        ((p, v) => p.TimeBetweenTackles = v,         [0.25f, 0.7f, 0.8f, 0.9f, 1f, 1.1f, 1.2f, 1.3f, 1.5f, 10f]),
        ((p, v) => p.TackleAttemptBoost = v,         [1f, 0.9f, 0.8f, 0.65f, 0.4f, 0.25f, 0.15f, 0.05f, 0.05f, 0f]),
        ((p, v) => p.TackleSuccessBoost = v,         [1f, 0.9f, 0.8f, 0.65f, 0.4f, 0.25f, 0.15f, 0.05f, 0.05f, 0f]),
        ((p, v) => p.OppTackleSuccessBoost = v,      [-0.1f, -0.1f, -0.1f, 0f, 0f, 0f, 0f, 0f, 0f, 1f]),
        ((p, v) => p.SaveBallReachBoost = v,         [0.5f, 0.4f, 0.3f, 0.25f, 0.15f, 0.05f, 0f, 0f, 0f, -0.25f]),
        ((p, v) => p.ThreatLevelBoost = v,           [1f, 0.8f, 0.8f, 0.55f, 0.4f, 0.25f, 0.15f, 0.05f, 0.05f, 0f]),
        ((p, v) => p.TimeToSprint = v,               [0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1f, 99f]),
        ((p, v) => p.MaxRadiusError = v,             [0.45f, 0.4f, 0.35f, 0.3f, 0.25f, 0.2f, 0.15f, 0.1f, 0.05f, 0f]),
        ((p, v) => p.ShotAccuracyBoost = v,          [0.4f, 0.35f, 0.3f, 0.25f, 0.2f, 0.15f, 0.1f, 0.05f, 0f, -10000f]),
        ((p, v) => p.ShotTargetBoost = v,            [0.4f, 0.35f, 0.3f, 0.25f, 0.2f, 0.15f, 0.1f, 0.05f, 0f, -10000f]),
    ];

    /// <summary>Division 1 is the strongest, and stands in for any that does not exist.</summary>
    public static MEBotProfileData ForDivision(int division)
    {
        // So 0 and 11 both give the values of division 1.
        if (division is < 1 or > 10)
            division = 1;
        // A new object each time, because SuitTwoComputerSides writes into the profile it holds.
        // Fields without a row keep their defaults, such as 0 for MODDED_HOLD_WEIGHT and
        // OppTackleAttemptBoost.
        var profile = new MEBotProfileData();
        // Division 9 reads index 8: a dribble weight of 1.2, 1.5 between tackles and a sprint
        // after 1.
        foreach ((Action<MEBotProfileData, float> set, float[] byDivision) in divisions)
            set(profile, byDivision[division - 1]);
        return profile;
    }
}
