namespace ME;

/// <summary>What a decision found out about one player. The labels of the terms only help a reader of the code.</summary>
public class cPlayerSpecificDecisionData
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

    public static void AddScoreValue(ref float score, string description, float value) => score += value;
    public static void MultiplyScoreValue(ref float score, string description, float value) => score *= value;
    public static void ShrinkScoreValue(ref float score, string description, float value, float weight) =>
        score *= cGameutil.ApplyWeight(weight, value);
    public static float AddAverageValue(string description, float value) => value;
}
