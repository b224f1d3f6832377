namespace ME;

/// <summary>One figure of the statistics screen: a count for each player, for each category, and in all.</summary>
public sealed class StatsForMenuDisplay
{
    /// <summary>By a name, a kind of pass or a scorer's number.</summary>
    public readonly Dictionary<object, int> statsFilterCategory = [];

    public Dictionary<int, int> stats = [];
    public int total;

    public StatsForMenuDisplay(params object[] categories)
    {
        foreach (object category in categories)
            statsFilterCategory[category] = 0;
    }

    public int GetStat(int id) => stats.GetValueOrDefault(id);

    internal void Add(int player, int amount = 1)
    {
        stats[player] = GetStat(player) + amount;
        total += amount;
    }

    internal void AddCategory(object category) =>
        statsFilterCategory[category] = statsFilterCategory.GetValueOrDefault(category) + 1;
}
