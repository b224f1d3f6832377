namespace ME;

/// <summary>Where the next touch takes the ball.</summary>
public partial class cPlayer
{
    public const int TOTAL_DRIBBLE_INTENTS = 10;

    private const float Degree = meConst.DEG_TO_RAD;

    [NotCarried] internal readonly v3d[] dribbleDirections = new v3d[TOTAL_DRIBBLE_INTENTS];

    /// <summary>The best direction and length of the next touch.</summary>
    public DribbleDirection FindBestDribble(ref float dribbleScore, eDribbleIntent intent, float interval) =>
        new TouchSearch(this, intent, interval).Find(ref dribbleScore);

    public DribbleDirection findBestControl(float interval)
    {
        float unused = 0;
        return FindBestDribble(ref unused, eDribbleIntent.ADVANCE, interval);
    }

    public bool isOnGround(float interval) =>
        getIndyType(interval) is indyTypes.SLIDING or indyTypes.FALLING or indyTypes.INJURED;

    /// <summary>0 at <paramref name="close"/> or nearer, 1 at <paramref name="far"/> or beyond.</summary>
    public static float CalculateDistanceScore(float dist, float close, float far) =>
        Math.Clamp((dist - close) / (far - close), 0, 1);

    /// <summary>A tie goes to the longer touch.</summary>
    internal static DribbleKickOption CalculateBestKickOption(DribbleKickOption close, DribbleKickOption average,
        DribbleKickOption far)
    {
        if (close.kickScore > average.kickScore)
            return close.kickScore > far.kickScore ? close : far;
        return average.kickScore > far.kickScore ? average : far;
    }
}
