namespace Zavo;

public sealed class SearchCountryCriteraSet(int countryCode) : EventBase
{
    /// <summary>0 for any.</summary>
    public readonly int CountryCode = countryCode;
}
