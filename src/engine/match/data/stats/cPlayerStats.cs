namespace ME.Data;

public sealed class cPlayerStats
{
    public int assists, passes, successfulPasses, shots, shotsOnTarget, yellowCards, redCards;
    public float fitness = 100;

    /// <summary>3 to 10; -1 until the player was rated.</summary>
    public float performance = -1;

    public float distanceRun;
    public int finalThirdPasses, throughBalls, longBalls, crosses, touches, goalsScored;
    public int penalties, shotsInBox, shotsOutsideBox, freekicks, expectedGoals, expectedAssists, keyPasses, chancesCreated,
        offsides, dribbles;
    public int tackles, intercepts;
    public int fouls, blocks, fouled, aerialDuels, aerialDuelSuccess, interceptions;
    public int ownGoals;
    public int defensiveErrors, clearances, saves, oneOnOnes, crossesCaught, punches, distribution;
    public int cleanSheets, penaltiesSaved;
}
