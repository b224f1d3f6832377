namespace Zavo;

/// <summary>A badge or nameplate on offer.</summary>
public sealed class CosmeticGenericData : CosmeticData
{
    public JToken? MetaData { get; set; }
}
