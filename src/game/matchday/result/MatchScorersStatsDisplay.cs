namespace Zavo;

/// <summary>Who scored for each side, with a ball for every goal.</summary>
public sealed class MatchScorersStatsDisplay : Row
{
    private readonly Column HomeParent = new() { Name = "HomeScorers", Grow = 1, Gap = 2, ContentAnchor = Anchor.TopLeft };
    private readonly Column AwayParent = new() { Name = "AwayScorers", Grow = 1, Gap = 2, ContentAnchor = Anchor.TopRight };

    public MatchScorersStatsDisplay() => Content = [HomeParent, AwayParent];

    /// <summary>From the match's own record, so that the list adds up to the score, own goals included.</summary>
    public void PopulateData()
    {
        cMatch match = cMatch.instance;
        foreach (TeamID side in (TeamID[])[TeamID.HOME, TeamID.AWAY])
        {
            cTeamStats stats = match.matchStats.teams[side];
            var scorers =
                from number in stats.scorerIDs
                from goal in stats.scorerInfo[number]!
                group goal by (Number: number, IsOwn: goal.goalType == (int)goalTypes.OWN_GOAL);
            foreach (var goals in scorers)
            {
                cTeam team = goals.Key.IsOwn ? match.teams[side].otherTeam : match.teams[side];
                string name = team.playerCache.TryGetValue(goals.Key.Number, out cPlayer? man)
                    ? man.playerSetup.NameAmong(team.playerCache.Values.Select(static player => player.playerSetup))
                    : "null";
                AddScorer(goals.Key.IsOwn ? $"{name} ({Translation.GetText("match-goal-own")})" : name,
                    side == TeamID.HOME, goals.Count());
            }
        }
        SetActive(HomeParent.Children.Count + AwayParent.Children.Count > 0);
    }

    public void AddScorer(string name, bool isHome, int goalsScored)
    {
        Widget[] parts =
        [
            new Text(name, Look.Small with { Colour = Look.Ink }) { Name = "Scorer", Margin = (4, 0) },
            .. Enumerable.Range(0, goalsScored)
            .Select(static _ => new Icon(Icons.Ball, Look.Quiet) { Name = "Ball", Width = 24, Height = 24 }),
        ];
        (isHome ? HomeParent : AwayParent).AddChild(
            new Row { Gap = 4, ContentAnchor = Anchor.MiddleLeft, Content = isHome ? parts : [.. Enumerable.Reverse(parts)] });
    }
}
