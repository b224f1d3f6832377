namespace ME.Data;

/// <summary>One side's figures. Arrays are indexed by match number, so slot 0 is empty.</summary>
public sealed class cTeamStats
{
    private const int Eleven = 11;
    private const float FirstRating = 6;

    public byte score;

    /// <summary>0 to 2; both sides add up to 2.</summary>
    public float poss;

    public float realPoss;
    public byte pass, cpass, shot, shotot, shotBlocked, touch;
    public List<int> scorerIDs = [];
    public List<cScorerInfo>?[] scorerInfo = new List<cScorerInfo>?[19];
    public byte corner, yc, rc;
    public List<int> ycIDs = [];
    public List<float>?[] ycInfo = new List<float>?[19];
    public List<int> rcIDs = [];
    public float[] rcInfo = new float[19];
    public List<int> injIDs = [];
    public List<cInjInfo>?[] injInfo = new List<cInjInfo>?[19];
    public List<cSubStats> sub = [];
    public byte shootout;
    public List<int>? playerStatsIDs;
    public cPlayerStats[] playerStats = null!;
    public int expectedGoals;
    public float distanceRun;
    public int offsides, aerialDuelSuccess;
    public int[] areasOfPlay = new int[3];
    public int fouls;
    public List<Vector3> shotPositions = [];
    public int[] areasOfAttack = new int[6];

    /// <summary>How a man has played so far. Who never left the bench has no rating.</summary>
    public float? RatingOf(int number)
    {
        if (number > Eleven && !sub.Exists(change => change.playerOn == number))
            return null;
        float performance = playerStats[number].performance;
        return performance < 0 ? FirstRating : performance;
    }
}
