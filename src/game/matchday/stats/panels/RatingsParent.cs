namespace Zavo;

/// <summary>Both squads with their ratings, fitness, goals, cards and changes.</summary>
public sealed class RatingsParent : Column
{
    private const string EMPTY_STAT_STRING = "-";

    private readonly Column homeTeam = new() { Gap = 0 }, awayTeam = new() { Gap = 0 };
    private readonly ScrollView playerScroll;
    private readonly Dictionary<(TeamID Side, int Slot), RatingsTableElement> rows = [];
    private List<int> homePlayerIds = [], awayPlayerIds = [];

    public RatingsParent()
    {
        (Anchor, Width, Height, Gap) = (Anchor.Centre, 1500, 700, 2 * Look.Step);
        eventsMan = new RatingsEventManager(UpdateStatsFromEvent);
        Content =
        [
            new Text(Translation.GetText("menu-ratings"), Look.Section) { Name = "Header", Align = 0.5f },
            playerScroll = new ScrollView
            {
                Grow = 1, Scrolled = new Grid { Columns = 2, Content = [Box(homeTeam), Box(awayTeam)] }
            },
        ];

        static Panel Box(Column side) => new() { Padding = (Look.Padding, 2 * Look.Step), Content = [side] };
    }

    public static RatingsParent? Instance => Scenes.Find(nameof(RatingsParent)) as RatingsParent;

    public RatingsEventManager eventsMan { get; }
    public bool HasRatingsBeenSetUp => rows.Count > 0;

    private static cMatchStats Stats => cMatch.instance.matchStats;

    public void InitPlayerStatsView(FixtureInformation fixInfo)
    {
        homePlayerIds = AddRows(homeTeam, TeamID.HOME, fixInfo.Data.home);
        awayPlayerIds = AddRows(awayTeam, TeamID.AWAY, fixInfo.Data.away);
        ForceScrollToTop();
    }

    public void SetIdLists(List<int> homeIds, List<int> awayIds) => (homePlayerIds, awayPlayerIds) = (homeIds, awayIds);

    public void UpdatePlayerStats()
    {
        if (!HasRatingsBeenSetUp)
            InitPlayerStatsView(SeController.instance.fixtureInfo!);
        foreach (((TeamID side, int slot), RatingsTableElement row) in rows)
            Refresh(row, Stats.teams[side], slot);
        eventsMan.PerformRatingsCheck();
    }

    public void UpdateStatsFromEvent(RatingsChangeEvent ce)
    {
        List<int> ids = ce.team == TeamID.HOME ? homePlayerIds : awayPlayerIds;
        int slot = ce.myType == RatingsEventType.Injury ? ids.IndexOf(ce.player) + 1 : ce.player;
        if (!rows.TryGetValue((ce.team, slot), out RatingsTableElement? row))
            return;
        Refresh(row, Stats.teams[ce.team], slot);
        switch (ce.myType)
        {
            case RatingsEventType.Goal:
                RatingsTableElement.Show(row.goals, int.TryParse(row.goals.Value, out int before) ? before + 1 : 1);
                break;
            case RatingsEventType.OwnGoal:
                RatingsTableElement.Show(row.ownGoals, MatchEventManager.Instance.GetOwnGoalData(ce.team, slot));
                break;
            case RatingsEventType.Assist:
                RatingsTableElement.Show(row.assists, MatchEventManager.Instance.GetAssistsData(ce.team, slot));
                break;
            case RatingsEventType.Injury:
                row.SetInjured(true);
                break;
            case RatingsEventType.YellowCard or RatingsEventType.RedCard:
                SetPlayerStatsCardimage(row, Stats.teams[ce.team].playerStats[slot]);
                break;
        }
    }

    public void ForceScrollToTop() => playerScroll.ScrollPosition = 0;

    private List<int> AddRows(Column column, TeamID side, FixtureInformation.TeamData team)
    {
        column.AddChild(new Text(team.name, Look.BodyStrong) { Margin = (0, 0, 0, Look.Step) });
        List<int> ids = [];
        for (int slot = 1; slot < Math.Min(team.players.Length, Stats.teams[side].playerStats.Length); slot++)
        {
            if (team.players[slot] is not { } player)
                break;
            ids.Add(player.id);
            rows[(side, slot)] = column.AddChild(
                new RatingsTableElement(slot == TacticsConstants.OnThePitch) { Name = $"{side} {slot}" });
            rows[(side, slot)].playerName.Value = player.NameAmong(team.players);
        }
        return ids;
    }

    private static void Refresh(RatingsTableElement row, cTeamStats side, int slot)
    {
        cSubStats? on = side.sub.Find(change => change.playerOn == slot), off = side.sub.Find(change => change.playerOff == slot);
        cPlayerStats player = side.playerStats[slot];
        (row.ratingStarText.Value, row.ratingStarText.Colour) = side.RatingOf(slot) is { } rating
            ? (rating.ToString("F1", Writing.Culture), MatchdayHelpers.getColourForText(rating))
            : (EMPTY_STAT_STRING, Colour.White);
        RatingsTableElement.Show(row.subTimeOn, Minute(on));
        RatingsTableElement.Show(row.subTimeOff, Minute(off));
        row.SetFitness(player.fitness);

        static int Minute(cSubStats? change) => change == null ? 0 : Math.Max(1, (int)MathF.Ceiling(change.time / 60));
    }

    private static void SetPlayerStatsCardimage(RatingsTableElement row, cPlayerStats player)
    {
        if (player.yellowCards + player.redCards == 0)
            return;
        row.card.SetActive(true);
        row.card.IsSecond = player.yellowCards == 2;
        row.card.Kind = player.redCards > 0 && !row.card.IsSecond ? UIMatchEventType.RedCard : UIMatchEventType.YellowCard;
        row.playerName.Colour = player.redCards > 0 || row.card.IsSecond ? StatsColourStore.redCard : StatsColourStore.yellowCard;
    }
}
