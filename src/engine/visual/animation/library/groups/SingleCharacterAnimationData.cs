namespace VisualEngine;

/// <summary>One character of clips that play together: his clip in the catalogue, and where he stands from the first.</summary>
public readonly record struct SingleCharacterAnimationData(
    int AnimationIndex, float AnimationStartTimeOffset, float AngleRangeCenter, float AngleRangeWidth,
    float MinDistance, float MaxDistance);
