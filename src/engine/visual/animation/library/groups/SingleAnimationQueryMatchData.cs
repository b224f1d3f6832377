namespace VisualEngine;

public record struct SingleAnimationQueryMatchData(
    AnimationMetaData AnimationData, float StartTimeOffset, float AngleRangeCenter, float AngleRangeWidth,
    float MinDistance, float MaxDistance);
