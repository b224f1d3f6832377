namespace Zavo;

/// <summary>Counts a balance up by what a pack held.</summary>
public sealed class CurrencyCounterEffect : Component
{
    private const float FullSeconds = 5;

    private bool isCounting;

    /// <summary>After the pack.</summary>
    public long originalBalance { get; set; }

    public long currencyFromPack { get; set; }
    public float timerCurrent { get; set; } = 3;

    private Text userBalance => Object.Find<Text>("Left/Amount")!;

    public void BeginTheCountEffect() => isCounting = true;

    protected override void OnUpdate()
    {
        if (!isCounting)
            return;
        timerCurrent -= Clock.Delta;
        if (timerCurrent <= 0)
        {
            userBalance.Value = Helpers.FormatNumberString(originalBalance);
            isCounting = false;
            return;
        }
        // It runs at twice the clock.
        timerCurrent -= Clock.Delta;
        long before = originalBalance - currencyFromPack;
        float share = Math.Clamp(1 - timerCurrent / FullSeconds, 0, 1);
        userBalance.Value = Helpers.FormatNumberString((long)(before + currencyFromPack * share));
    }
}
