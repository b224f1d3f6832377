namespace Server;

/// <summary>A position is a set of bits: the keeper, then five lines of left, centre and right.</summary>
public static class Positions
{
    public const int Keeper = 1;
    public const int LeftBack = 2, CentreBack = 4, RightBack = 8;
    public const int DefensiveMidfielder = 32, Midfielder = 256, AttackingMidfielder = 2048;
    public const int LeftWinger = 1024, RightWinger = 4096;
    public const int LeftForward = 8192, Striker = 16384, RightForward = 32768;

    private static readonly Dictionary<string, int> ShortNames = new()
    {
        ["GK"] = Keeper,
        ["LB"] = LeftBack, ["CB"] = CentreBack, ["RB"] = RightBack,
        ["DM"] = DefensiveMidfielder, ["CM"] = Midfielder, ["AM"] = AttackingMidfielder,
        ["LW"] = LeftWinger, ["RW"] = RightWinger,
        ["LF"] = LeftForward, ["ST"] = Striker, ["RF"] = RightForward,
    };

    /// <summary>The eleven of each formation the client offers, in its slot order.</summary>
    private static readonly string[] Formations =
    [
        "GK RB CB CB LB RW CM CM LW ST ST",
        "GK CB CB RB LB DM RW LW AM ST ST",
        "GK CB CB RB LB CM CM AM RW LW ST",
        "GK CB CB RB LB DM DM RW LW ST ST",
        "GK CB CB RB LB RW CM LW RF LF ST",
        "GK RB CB LB RW CM CM LW RF LF ST",
        "GK CB CB CB RB DM LB AM AM ST ST",
        "GK CB CB CB RB DM LB RW AM LW ST",
    ];

    private const string Bench = "GK CB CM RW ST";

    private static readonly Dictionary<int, int[]> AbilitiesByPosition = new()
    {
        [Keeper] = [13, 20, 24, 22, 27],
        [CentreBack] = [4, 23, 8, 26, 18, 5, 7, 28],
        [LeftBack] = [4, 23, 8, 26, 18, 2, 6, 5, 7, 25, 28],
        [RightBack] = [4, 23, 8, 26, 18, 2, 6, 5, 7, 25, 28],
        [DefensiveMidfielder] = [4, 23, 8, 18, 2, 5, 1, 9, 17, 10, 11, 7, 28],
        [Midfielder] = [18, 2, 5, 1, 9, 17, 10, 11, 12, 7, 28],
        [AttackingMidfielder] = [2, 5, 1, 9, 17, 10, 11, 16, 15, 7, 28, 19],
        [LeftWinger] = [2, 5, 1, 9, 17, 10, 11, 16, 15, 7, 28, 6, 25, 3, 19],
        [RightWinger] = [2, 5, 1, 9, 17, 10, 11, 16, 15, 7, 28, 6, 25, 3, 19],
        [Striker] = [2, 1, 9, 11, 16, 15, 14, 28, 3, 19],
        [LeftForward] = [2, 1, 9, 11, 16, 15, 14, 28, 6, 25, 3, 19],
        [RightForward] = [2, 1, 9, 11, 16, 15, 14, 28, 6, 25, 3, 19],
    };

    private static readonly int[] InterchangeableGroups =
        [LeftBack | 16, RightBack | 64, 128 | LeftWinger | LeftForward, 512 | RightWinger | RightForward];

    /// <summary>Only these have an effect in a match.</summary>
    private static readonly int[] ActiveAbilities = [1, 2, 3, 5, 6, 8, 9, 12, 13, 15, 18, 23];

    public static bool IsFormation(int number) => number >= 0 && number < Formations.Length;

    /// <summary>The positions of a line-up's sixteen slots.</summary>
    public static int[] LineUp(int formation) =>
        [.. $"{Formations[formation]} {Bench}".Split(' ').Select(name => ShortNames[name])];

    public static int[] Abilities(int position) =>
        [.. AbilitiesByPosition.GetValueOrDefault(position, []).Intersect(ActiveAbilities)];

    /// <summary>Whether one can stand in for the other: the position lists of the client put these together.</summary>
    public static bool AreAlike(int position, int other) =>
        position == other || InterchangeableGroups.Any(group => (group & position) != 0 && (group & other) != 0);

    /// <summary>How far off somebody plays: nobody stands in for a keeper gladly, and few for a line two further on.</summary>
    public static int Distance(int position, int wanted) =>
        AreAlike(position, wanted) ? 0
        : position == Keeper || wanted == Keeper ? 100
        : 1 + Math.Abs(Line(position) - Line(wanted));

    private static int Line(int position) => (int.Log2(position) + 2) / 3;
}
