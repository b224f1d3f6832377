namespace VisualEngine;

/// <summary>The distance range holds the least in x and the most in y.</summary>
public readonly record struct SingleCharacterAnimationDataEditor(
    AnimationMetaDataScriptableObject AnimationMetaData, float AnimationStartTimeOffset, float AngleRangeCenter,
    float AngleRangeWidth, Vector2 DistanceRange);
