namespace Zavo;

/// <summary>Each amount is the old balance minus the new one, so a gain is negative.</summary>
public sealed class CurrencyValueChanged(long creditsChanged, long cashChanged) : EventBase
{
    public readonly long creditsChanged = creditsChanged;
    public readonly long cashChanged = cashChanged;
}
