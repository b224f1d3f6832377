namespace VisualEngine;

public sealed class KickMetaData : QueryData
{
    public float KickDifficulty;
    public float KickEffort;
    public Foot KickFoot = Foot.Both;
    public KickContext KickContext;
    public float[] TimeDilation = [1, 1];

    /// <summary>The share of kicks for which the clip is considered at all; above 5 it always wins.</summary>
    public float KickRarity = 1;

    public override string GetDataTypeName() => $"Kick - Difficulty: {KickDifficulty} + Effort: {KickEffort}";
}
