namespace Zavo;

public sealed class PackCardFilters
{
    public List<int> CardType { get; set; } = [];
}
