namespace Zavo;

/// <summary>Schedules of small leagues, as [matchday][match][home, away]. Every caller gets the same table.</summary>
public static class FixtureData
{
    private static readonly int[][][] fiveTeams =
        [[[0, 1], [2, 3]], [[3, 0], [4, 2]], [[4, 0], [1, 3]], [[0, 2], [1, 4]], [[2, 1], [3, 4]]];

    private static readonly Dictionary<(int Teams, int Meetings), int[][][]> tables = new (int Teams, int Meetings)[]
    {
        (2, 2), (4, 1), (4, 2), (5, 2), (8, 2), (8, 4), (10, 2), (12, 2), (14, 2), (16, 2), (18, 2), (20, 2), (22, 2), (24, 2),
        (10, 3), (12, 3), (10, 4),
    }.ToDictionary(static size => size, static size => Schedule(size.Teams, size.Meetings));

    /// <param name="numrounds">How often two teams meet.</param>
    public static int[][][] GetFixtureArray(int numteams, int numrounds)
    {
        if (tables.TryGetValue((numteams, numrounds), out int[][][]? table))
            return table;
        Debug.LogError(FormattableString.Invariant(
            $"getfixturearray() - could not get a valid fixture data for {numteams} teams playing {numrounds} rounds!"));
        return tables[numrounds switch { 1 => (4, 1), 3 or 4 => (10, numrounds), _ => (20, 2) }];
    }

    private static int[][][] Schedule(int teams, int meetings)
    {
        IEnumerable<int> days = Enumerable.Range(1, teams - 1);
        int[][][] first = teams switch
        {
            5 => fiveTeams,
            22 => [.. days.Select(day => Berger(teams, day))],
            <= 4 => [.. days.Select(day => Rotation(teams, day))],
            _ => [.. days.Select(day => Rotation(teams, day <= 2 ? 3 - day : day))],
        };
        IEnumerable<int[][]> back = (teams == 22 ? Enumerable.Reverse(first) : first)
            .Select(static day => day.Select(static match => Pair(match[0], match[1], false)).ToArray());
        return [.. Enumerable.Range(0, meetings).SelectMany(meeting => meeting % 2 == 0 ? first : back)];
    }

    /// <summary>The last team stays where it is and the others go round it.</summary>
    private static int[][] Rotation(int teams, int day)
    {
        int last = teams - 1, pivot = (day - 2 + last) % last;
        bool isLastAtHome = day % 2 == 0;
        IEnumerable<int> distances = Enumerable.Range(1, teams / 2 - 1).OrderBy(d => d % 2 == day % 2 ? d : teams - d);
        int[][] others = [.. distances.Select(d => Pair((pivot + d) % last, (pivot - d + last) % last, d % 2 == 1))];
        return isLastAtHome ? [[last, pivot], .. others] : [.. others, [pivot, last]];
    }

    private static int[][] Berger(int teams, int day)
    {
        int last = teams - 1, pivot = (day - 1) * teams / 2 % last;
        return
        [
            Pair(last, pivot, day % 2 == 0),
            .. Enumerable.Range(1, teams / 2 - 1).Select(d => Pair((pivot + d) % last, (pivot - d + last) % last, true)),
        ];
    }

    private static int[] Pair(int one, int other, bool isOneAtHome) => isOneAtHome ? [one, other] : [other, one];
}
