/*
 * Holds a single flag for a clip and keeps the base class's label.
 */
namespace VisualEngine;

public sealed class MiscFlagData : QueryData
{
    public MiscFlag MyData;
}
