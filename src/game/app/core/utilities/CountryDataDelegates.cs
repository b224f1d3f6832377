namespace Zavo;

public sealed class CountryDataDelegates : BaseDelegates<CountryDataDelegates>
{
    public Func<int, string>? GetCountryDataCode;
    public Func<string, int>? GetCountryIDFromCode;
}
