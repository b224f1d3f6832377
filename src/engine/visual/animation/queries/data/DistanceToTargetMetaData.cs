/*
 * Gives the distances a clip suits, 1 to 2 unless set, with both ends counted as inside.
 */
namespace VisualEngine;

public sealed class DistanceToTargetMetaData : QueryData
{
    public float MinDistance = 1;
    public float MaxDistance = 2;

    public bool IsBetween(float value) => MinDistance <= value && value <= MaxDistance;

    public override string GetDataTypeName() => $"Distance to target {MinDistance} to {MaxDistance}";
}
