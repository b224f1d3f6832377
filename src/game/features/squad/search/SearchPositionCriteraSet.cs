namespace Zavo;

public sealed class SearchPositionCriteraSet(List<int> positions, bool allPositionsSelected) : EventBase
{
    public readonly List<int> PositionCritera = positions;
    public readonly bool AllPositionsSelected = allPositionsSelected;
}
