namespace Desktop;

/// <summary>
/// One row of the movement table: a spread for each family, the limits that the whole must keep, and the worst cases.
/// </summary>
internal sealed class TableRow(string title, float step, params (double Share, float Limit)[] limits)
{
    private const int WorstCases = 5;

    private readonly SortedDictionary<string, Spread> families = new(StringComparer.Ordinal);
    private readonly Spread all = new(step);
    private readonly List<(float Value, Sighting Where)> worst = [];

    /// <summary>For a row that counts faults and has no spread: how many it allows in a match.</summary>
    public int? AllowedInMatch { get; init; }

    public long Count => all.Count;

    public void Add(float value, in Sighting where) => Add([value], where);

    public void Add(ReadOnlySpan<float> values, in Sighting where)
    {
        if (!families.TryGetValue(where.Family, out Spread? family))
            families[where.Family] = family = new Spread(step);
        float most = 0;
        foreach (float value in values)
        {
            family.Add(value);
            all.Add(value);
            most = MathF.Max(most, value);
        }
        if (most > 0 && (worst.Count < WorstCases || most > worst[^1].Value))
            KeepAmongWorst(most, where);
    }

    /// <summary>Gives the number of limits missed. A spread without measurements has proved nothing and misses all.</summary>
    public int Print(int matches)
    {
        int missed = 0;
        Console.WriteLine(title);
        if (AllowedInMatch is { } allowed)
            Judge($"{all.Count} in {matches} matches, at most {allowed} a match", all.Count <= allowed * matches);
        foreach ((double share, float limit) in limits)
            Judge($"{share * 100:0.#} % within {all.At(share):0.###}, limit {limit}", all.Count > 0 && all.At(share) <= limit);
        foreach ((string name, Spread family) in families)
        {
            string figures = string.Concat(limits.Select(limit => $"{family.At(limit.Share),9:0.000}"));
            Console.WriteLine($"      {name,-42}{family.Count,10}{figures}   most {family.Most:0.###}");
        }
        foreach ((float value, Sighting where) in worst)
            Console.WriteLine($"    {value,8:0.###}  {where}");
        Console.WriteLine();
        return missed;

        void Judge(string words, bool isKept)
        {
            Console.WriteLine($"  {(isKept ? "kept  " : "MISSED")} {words}");
            missed += isKept ? 0 : 1;
        }
    }

    private void KeepAmongWorst(float value, Sighting where)
    {
        if (worst.Exists(known => known.Where.IsSameMoment(where) && known.Value >= value))
            return;
        worst.RemoveAll(known => known.Where.IsSameMoment(where));
        worst.Insert(worst.Count(known => known.Value >= value), (value, where));
        if (worst.Count > WorstCases)
            worst.RemoveAt(WorstCases);
    }
}
