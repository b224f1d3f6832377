/*
 * Condenses a match into a record of plain figures. Of is the way in: it takes scores and counts
 * from the match statistics, names from the fixture, and saves, fouls, offsides and restarts from
 * the MatchTally that followed the match. GoalsOf and FiguresOf do the work for one side at a
 * time, while SeverityOf and BestPlayer look up single facts. The figures are those at the moment
 * of the call, so a report made before the end shows an unfinished match.
 */
namespace ME;

/// <summary>A match in figures, as the command line and the result page tell it.</summary>
public sealed record MatchReport
{
    /// <summary>
    /// Side is the team the goal counts for; after an own goal, Scorer belongs to the other team.
    /// Kind is empty for an ordinary goal.
    /// </summary>
    public sealed record Goal(TeamID Side, int Minute, string Scorer, string Kind);

    public sealed record SideFigures
    {
        public string Name { get; init; } = "";
        public int Shots { get; init; }
        public int OnTarget { get; init; }
        public int Passes { get; init; }
        public int PassesArrived { get; init; }
        public int Possession { get; init; }
        public int Corners { get; init; }
        public int Saves { get; init; }
        public int Fouls { get; init; }
        public int Offsides { get; init; }
        public int YellowCards { get; init; }
        public int RedCards { get; init; }
        public int Injuries { get; init; }
    }

    public int Seed { get; init; }
    public int Home { get; init; }
    public int Away { get; init; }
    public string Hash { get; init; } = "";

    /// <summary>The end at which the home side scores: 1 or -1 on the x axis.</summary>
    public int HomeAttacks { get; init; }

    /// <summary>How long the computer needed; 0 for a match that was watched.</summary>
    public double Seconds { get; init; }

    /// <summary>
    /// Of leaves the errors and Seconds at their defaults. They are init-only, so a caller who
    /// knows them adds them with a with expression.
    /// </summary>
    public int Errors { get; init; }
    public string FirstError { get; init; } = "";
    /// <summary>
    /// Record equality compares lists by reference, so two reports with the same goals in separate
    /// lists are not equal.
    /// </summary>
    public List<Goal> Goals { get; init; } = [];
    public SideFigures HomeSide { get; init; } = new();
    public SideFigures AwaySide { get; init; } = new();
    /// <summary>One entry an injury: from 1, the lightest, to 5.</summary>
    public List<int> InjurySeverities { get; init; } = [];

    public string PlayerOfTheMatch { get; init; } = "";
    public Dictionary<string, int> Restarts { get; init; } = [];

    public static MatchReport Of(cMatch match, FixtureInformation fixture, MatchTally tally)
    {
        cMatchStats stats = match.matchStats;
        // The goals are sorted by minute with a stable sort, so within the same minute the home
        // side's come first. ToDictionary throws on a repeated key, so the tally's restart names
        // must stay distinct.
        return new MatchReport
        {
            Seed = fixture.Data.seed,
            Home = stats.teams[TeamID.HOME].score,
            Away = stats.teams[TeamID.AWAY].score,
            Hash = match.shownHash.Value.ToString("x16"),
            HomeAttacks = match.HomeTeam.goalDirection,
            Goals =
            [
                .. GoalsOf(fixture, stats, TeamID.HOME).Concat(GoalsOf(fixture, stats, TeamID.AWAY)).OrderBy(goal => goal.Minute)
            ],
            HomeSide = FiguresOf(fixture.Data.home, stats, tally, TeamID.HOME),
            AwaySide = FiguresOf(fixture.Data.away, stats, tally, TeamID.AWAY),
            InjurySeverities = [.. stats.teams.Values.SelectMany(team => team.injIDs.SelectMany(player => team.injInfo[player]!))
                .Select(injury => SeverityOf(match, injury))],
            PlayerOfTheMatch = BestPlayer(fixture, stats),
            Restarts = tally.AllRestarts().ToDictionary(restart => restart.Name, restart => restart.Count),
        };
    }

    /// <summary>The running minute of a full-length match, as newspapers count it.</summary>
    private static int MinuteOf(float matchSecond) => Math.Min((int)(matchSecond / 60) + 1, 90);

    private static IEnumerable<Goal> GoalsOf(FixtureInformation fixture, cMatchStats stats, TeamID side)
    {
        cTeamStats team = stats.teams[side];
        foreach (int number in team.scorerIDs)
            foreach (cScorerInfo goal in team.scorerInfo[number]!)
            {
                bool isOwnGoal = goal.goalType == (int)goalTypes.OWN_GOAL;
                // This reads as (side is home) != isOwnGoal. An own goal counted for the home side
                // gives true != true, so the scorer's number is looked up among the away players.
                FixtureInformation.TeamData scorers = side == TeamID.HOME != isOwnGoal ? fixture.Data.home : fixture.Data.away;
                string kind = isOwnGoal ? "own goal" : goal.goalType == (int)goalTypes.PENALTY ? "penalty" : "";
                // The time is in seconds: 125 becomes minute 3, and everything from 5340 on
                // becomes minute 90, extra time included.
                yield return new Goal(side, MinuteOf(goal.time), scorers.players[number].shortName, kind);
            }
    }

    private static SideFigures FiguresOf(FixtureInformation.TeamData team, cMatchStats match, MatchTally tally, TeamID side)
    {
        // The tally's arrays have two places indexed by the side's numeric value, so this works
        // only for HOME and AWAY.
        cTeamStats stats = match.teams[side];
        return new SideFigures
        {
            Name = team.name,
            Shots = stats.shot,
            OnTarget = stats.shotot,
            Passes = stats.pass,
            PassesArrived = stats.cpass,
            Possession = PossessionOf(match, side),
            Corners = stats.corner,
            Saves = tally.Saves[(int)side],
            Fouls = tally.Fouls[(int)side],
            Offsides = tally.Offsides[(int)side],
            YellowCards = stats.yc,
            RedCards = stats.rc,
            Injuries = stats.injIDs.Count,
        };
    }

    /// <summary>
    /// The percentage of the time on the ball. The share kept in <c>poss</c> exaggerates: it shows 55 % as 66 %.
    /// </summary>
    private static int PossessionOf(cMatchStats match, TeamID side)
    {
        float home = match.teams[TeamID.HOME].realPoss;
        float total = home + match.teams[TeamID.AWAY].realPoss;
        // Only the home share is rounded and the away side gets the rest, so the two add up to
        // 100. With 5 and 3 the home share is 62.5, which rounds to the even 62 and leaves 38.
        // Before anybody had the ball both get 50.
        int percent = total > 0 ? (int)MathF.Round(100 * home / total) : 50;
        return side == TeamID.HOME ? percent : 100 - percent;
    }

    /// <summary>
    /// An injury type missing from the engine's table gives 0, which lies below the real grades.
    /// </summary>
    private static int SeverityOf(cMatch match, cInjInfo injury) =>
        match.soccerEngine.injuries.data.TryGetValue(injury.injType, out cInjuries.cInjuredPart? part) ? part.severity : 0;

    private static string BestPlayer(FixtureInformation fixture, cMatchStats stats)
    {
        int id = MatchdayHelpers.CalculateMOTD(MatchdayHelpers.ProcessMatchStats(fixture, stats));
        // Empty places in the squads are skipped, and an id that nobody has gives an empty name.
        return fixture.Data.home.players.Concat(fixture.Data.away.players)
            .FirstOrDefault(player => player?.id == id)?.shortName ?? "";
    }
}
