namespace ME;

/// <summary>How events change a player's confidence. Pairs hold the change for failure, then for success.</summary>
public static class cConfidenceConstants
{
    public static readonly float shotOnTarget = 0.2f;
    public static readonly float shotNotOnTarget = 0.1f;
    public static readonly float shotEasyMiss = -0.5f;
    public static readonly float keeperChargeSuccess = 0.1f;
    public static readonly float[] keeperCatchBall = [-0.1f, 0.1f];
    public static readonly float[] keeperDeflectBall = [-0.1f, 0.1f];
    public static readonly float[] defenderTackle = [-0.1f, 0.1f];
    public static readonly float tackle = 0.1f;
    public static readonly float tackled = -0.1f;
    public static readonly float[] dodgedTackle = [-0.1f, 0.1f];
    public static readonly float avoidedTackle = 0.05f;
    public static readonly float missedTackle = -0.05f;
    public static readonly float[] pass = [-0.2f, 0.05f];
    public static readonly float[] spaceBall = [-0.2f, 0.2f];
    public static readonly float[] longBall = [-0.2f, 0.2f];

    /// <summary>Where every player starts and what he returns to.</summary>
    public static readonly float baseLevel = 0.7f;

    /// <summary>Seconds.</summary>
    public static readonly float halfLife = 60;
}
