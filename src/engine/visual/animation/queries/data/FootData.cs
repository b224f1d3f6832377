/*
 * Records the foot a clip uses, Both when its JSON names none.
 */
namespace VisualEngine;

public sealed class FootData : QueryData
{
    public Foot m_footUsed = Foot.Both;

    public override string GetDataTypeName() => $"Foot used: {m_footUsed}";
}
