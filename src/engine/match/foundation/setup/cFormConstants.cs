/*
 * Holds the weights by which match events move a player's form, as positive amounts that carry no
 * sign of their own. A pair is read by index, 0 for the failure and 1 for the success, so
 * keeperCatchBall gives 0.5 for a failed catch and 0.8 for a good one.
 */
namespace ME;

/// <summary>How much events count towards a player's form. Pairs hold the weight of a failure, then of a success.</summary>
public static class cFormConstants
{
    public static readonly float shotOnTarget = 0.2f;
    public static readonly float shotNotOnTarget = 0.1f;
    public static readonly float shotEasyMiss = 1.0f;
    public static readonly float keeperChargeSuccess = 0.3f;
    public static readonly float[] keeperCatchBall = [0.5f, 0.8f];
    public static readonly float[] keeperDeflectBall = [0.5f, 0.8f];
    public static readonly float[] defenderTackle = [0.5f, 0.6f];
    public static readonly float[] dodgedTackle = [0.1f, 0.6f];
    public static readonly float tackle = 0.25f;
    public static readonly float tackled = 0.15f;
    public static readonly float avoidedTackle = 0.1f;
    public static readonly float missedTackle = 0.1f;
    public static readonly float[] pass = [0.1f, 0.15f];
    public static readonly float[] spaceBall = [0.1f, 0.15f];
    public static readonly float[] longBall = [0.05f, 0.15f];
}
