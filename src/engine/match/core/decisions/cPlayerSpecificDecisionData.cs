/*
 * Holds the positions, flags and scores worked out for a player, and offers static helpers that
 * build up a score through a ref. The helpers change the score whether or not explanations are on;
 * with Current set they also log the term.
 */
namespace ME;

/// <summary>What a decision found out about one player.</summary>
public partial class cPlayerSpecificDecisionData
{
    public cPlayer? player;
    public v3d kickerPosition = v3d.vNull;
    public v3d targetPosition = v3d.vNull;
    public v3d kickerPreKickPosition = v3d.vNull;
    public v3d targetPreKickPosition = v3d.vNull;
    public bool alongGround = true;
    public bool isBestScore;
    public bool isValidScore;
    public float startingScore;
    public float radius;
    public cSpaceBallRunOffsetData? runOffsetData;
    public v3d[]? ballPoints;
    public int ballPointCount;

    public static void AddScoreValue(ref float score, string description, float value)
    {
        score += value;
        Current?.scoreValues.Add((description, value));
    }

    /// <summary>
    /// Logs the factor, not the change it made: 0.5 on a score of 4 leaves 2 and records 0.5, in
    /// the same list as added terms.
    /// </summary>
    public static void MultiplyScoreValue(ref float score, string description, float value)
    {
        score *= value;
        Current?.scoreValues.Add((description, value));
    }

    /// <summary>
    /// The weight is worked into the factor first, so the logged value is the weighted one.
    /// </summary>
    public static void ShrinkScoreValue(ref float score, string description, float value, float weight) =>
        MultiplyScoreValue(ref score, description, cGameutil.ApplyWeight(weight, value));

    /// <summary>
    /// Returns the value untouched, so a call can wrap a term inside a larger expression.
    /// </summary>
    public static float AddAverageValue(string description, float value)
    {
        Current?.averageValues.Add((description, value));
        return value;
    }
}
