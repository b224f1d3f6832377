namespace VisualEngine;

public sealed class TurnAnimation(AnimationMetaDataScriptableObject turnMetadata, float angleOfTurn)
{
    public readonly AnimationMetaDataScriptableObject TurnMetadata = turnMetadata;

    /// <summary>Degrees.</summary>
    public readonly float AngleOfTurn = angleOfTurn;
}
