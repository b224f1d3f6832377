namespace VisualEngine;

public sealed class DistanceToTargetQueryData
{
    private float m_distance;

    public void SetDistance(float distance) => m_distance = distance;

    public float GetModifierValue(in AnimationMetaData metadata) =>
        metadata.GetQueryData<DistanceToTargetMetaData>(QueryDataType.DistanceToTarget)?.IsBetween(m_distance) == true ? 50 : 0;
}
