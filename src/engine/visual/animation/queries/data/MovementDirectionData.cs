/*
 * Stores a clip's movement as a direction and a separate distance, both zero unless set.
 */
namespace VisualEngine;

public sealed class MovementDirectionData : QueryData
{
    public Vector3 m_directionMoved;
    public float m_distanceMoved;

    public override string GetDataTypeName() => $"Movement Direction: {m_directionMoved} dist: {m_distanceMoved}";
}
