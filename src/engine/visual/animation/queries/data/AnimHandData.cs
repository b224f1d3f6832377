/*
 * Tells which hand a clip uses; read for entries of type HandUsed.
 */
namespace VisualEngine;

public sealed class AnimHandData : QueryData
{
    public HandUsed HandUsed;
    public float TimeDropped;

    public override string GetDataTypeName() => $"Hand Used: {HandUsed}({TimeDropped})";
}
