namespace ME;

/// <summary>The score of one decision; -1 means not scored. The labels of its terms only help a reader of the code.</summary>
public class cDecisionScoreData
{
    public float score = -1f;
    public float finalScore;
    public float scoreWeight;

    public void AddExtraScore(ref float score, string description, float value) => score += value;
    public void MultiplyExtraScore(ref float score, string description, float value) => score *= value;

    public void Reset()
    {
        score = -1f;
        finalScore = 0f;
        scoreWeight = 0f;
    }
}
