/*
 * Describes a tackle by outcome and type, Avoided and Normal unless set.
 */
namespace VisualEngine;

public sealed class TackleMetaData : QueryData
{
    public TackleOutcome Outcome;
    public TackleType Type;

    public override string GetDataTypeName() => $"Outcome: {Outcome} Type:{Type}";
}
