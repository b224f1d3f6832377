namespace Zavo;

public sealed class AppDelegates : BaseDelegates<AppDelegates>
{
    public Func<float, Colour>? GetFitnessTextColor;
}

public sealed class ClubDelegates : BaseDelegates<ClubDelegates>
{
    public Func<int, int>? GetAssociationID;
}

public sealed class CountryDataDelegates : BaseDelegates<CountryDataDelegates>
{
    public Func<int, string>? GetCountryDataCode;
    public Func<string, int>? GetCountryIDFromCode;
}

public sealed class GameDelegates : BaseDelegates<GameDelegates>
{
    public Func<int, int>? GetClubDataID, GetNationalityFromCountry, GetPlayerCountryID;
    public Func<int, bool>? DoWeHaveCountryData;
}
