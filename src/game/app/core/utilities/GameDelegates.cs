namespace Zavo;

public sealed class GameDelegates : BaseDelegates<GameDelegates>
{
    public Func<int, int>? GetClubDataID, GetNationalityFromCountry, GetPlayerCountryID;
    public Func<int, bool>? DoWeHaveCountryData;
}
