namespace VisualEngine;

public sealed class TurnAnimationStore : Component
{
    [ME.OutlivesMatch]
    private static TurnAnimationStore? instance;

    public List<TurnAnimation> Turns = [];

    public static TurnAnimationStore? Instance =>
        instance.Exists() ? instance : instance = Scenes.FindFirst<TurnAnimationStore>();

    /// <summary>The turn nearest to an angle in degrees. A length limit of 0 or less admits all.</summary>
    public QueryPotentialResult GetAnimationForTurn(float angle, float lengthLimit)
    {
        var result = new QueryPotentialResult(default, new QueryWeights()) { m_mirrorResult = angle < 0, m_weight = 10 };
        float bestDifference = 999999;
        foreach (TurnAnimation turn in Turns)
        {
            AnimationMetaData record = turn.TurnMetadata.AnimationMetaData;
            if (lengthLimit > 0 && record.LengthAfterInputContact > lengthLimit)
                continue;
            float difference = MathF.Abs(turn.AngleOfTurn - MathF.Abs(angle));
            if (difference < bestDifference)
                (bestDifference, result.m_metadata) = (difference, record);
        }
        return result;
    }
}
