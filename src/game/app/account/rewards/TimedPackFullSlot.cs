namespace Zavo;

/// <summary>The pack held back while every place for timed packs is taken.</summary>
public sealed class TimedPackFullSlot
{
    /// <summary>0 for none.</summary>
    public int PackID;

    public long ExpirationTime;
}
