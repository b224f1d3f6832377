/*
 * Describes a throw-in clip by its step and distance, Throw and Mid unless set.
 */
namespace VisualEngine;

public sealed class ThrowInData : QueryData
{
    public ThrowInStep ThrowInStep = ThrowInStep.Throw;
    public ThrowInDistance Distance = ThrowInDistance.Mid;

    public override string GetDataTypeName() => $"ThrowIn Stance: {ThrowInStep}, ThrowIn Distance: {Distance}";
}
