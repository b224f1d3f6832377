namespace Zavo;

/// <summary>A pack won in a match, with a time of its own or without.</summary>
public sealed class BaseTimePack
{
    public string? PackID;
    public long PackOpenTime = -1, ExpirationTime = -1;

    public bool IsTimedPack() => PackOpenTime >= 0;

    public bool IsExtraSlotPack() => ExpirationTime >= 0;

    public override string ToString() => $"BaseTimePack.PackID: {PackID}";
}
