namespace Zavo;

public sealed class SeasonResetData
{
    public MinorResetData? endSeasonData;
}
