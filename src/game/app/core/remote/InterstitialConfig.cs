namespace Zavo;

/// <summary>After how many matches of a run, and then how often, there is an advert between two pages.</summary>
public sealed class InterstitialConfig
{
    public int Trigger = 1;
    public int Frequency = 1;
}
