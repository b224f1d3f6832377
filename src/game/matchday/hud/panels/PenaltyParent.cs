namespace Zavo;

/// <summary>The marks of a shoot-out. It follows the picture, which is up to ten seconds behind the engine.</summary>
public sealed class PenaltyParent : HudComponent
{
    private const int FixedKicks = 5;

    private static readonly Colour green = new(0, 1, 0), red = new(1, 0, 0);
    private static readonly Colour suddenDeathGreen = Look.Good, suddenDeathRed = Look.Bad;

    private readonly Text endgameScore = new("", Look.Small with { Figures = true }) { Name = "EndgameScore", Align = 0.5f };
    private readonly Text curPenScore = new("", Look.Figure with { Figures = true }) { Name = "PenScore", Align = 0.5f };
    private readonly Side home = new("Home"), away = new("Away");
    private (int Player, TeamID Team) lastKick = (-1, TeamID.UNDEFINED);
    private bool isClosed;

    public static PenaltyParent? Instance => Scenes.FindFirst<PenaltyParent>();

    /// <summary>It has been opened.</summary>
    public bool init { get; private set; }

    public Widget Build()
    {
        Widget panel = new Panel(MatchOverlayLayout.Glass)
        {
            Name = "PenaltyPanel", Anchor = Anchor.BottomCentre, Margin = 48, Padding = (32, 16), IgnoresPointer = true,
            Content =
            [
                new Row
                {
                    Gap = 32, ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Column { Gap = 8, Content = [home.Line, away.Line] },
                        new Column { Gap = 0, MinWidth = 150, Content = [curPenScore, endgameScore] },
                    ],
                },
            ],
        }.Hidden();
        panel.Add(this);
        SeController.instance.OnStateShown += Follow;
        new MatchdayUIController_Shootout(this).InitListener();
        return panel;
    }

    public void InitPenaltyParent(int homeScore, int awayScore, string homeTeamName, string awayTeamName)
    {
        (endgameScore.Value, curPenScore.Value) = (Writing.SpacedScore(homeScore, awayScore), Writing.SpacedScore(0, 0));
        (home.Name.Value, away.Name.Value, init) = (homeTeamName, awayTeamName, true);
        ClubBadge.Show(home.Icon, TeamID.HOME);
        ClubBadge.Show(away.Icon, TeamID.AWAY);
        Object.SetActive(true);
    }

    public void SetPenTaken(TeamID team, bool scored, int playerOnBall)
    {
        if (lastKick == (playerOnBall, team))
            return;
        lastKick = (playerOnBall, team);
        Side side = team == TeamID.HOME ? home : away;
        if (side.Kicks < FixedKicks)
            ((Panel)side.Marks.Children[side.Kicks]).Fill = scored ? green : red;
        else
            side.Marks.AddChild(Mark(scored ? suddenDeathGreen : suddenDeathRed));
        // Told apart without their colours too.
        side.Marks.Children[side.Kicks++].AddChild(
            new Icon(scored ? Icons.Check : Icons.Close, Look.GroundTop) { Anchor = Anchor.Centre, Width = 22, Height = 22 });
        side.Score += scored ? 1 : 0;
        SetPenScore();
    }

    public void SetPenScore() => curPenScore.Value = Writing.SpacedScore(home.Score, away.Score);

    public void Close()
    {
        isClosed = true;
        Object.SetActive(false);
    }

    /// <summary>The overview covers it for a while.</summary>
    public void SetCovered(bool isCovered) => Object.SetActive(init && !isClosed && !isCovered);

    private static Panel Mark(Colour colour) => new(colour) { Name = "Mark", Width = 32, Height = 32, Corner = 16 };

    private void Follow(cState state)
    {
        if (state.engineStateVal == engineStates.SHOOTOUT_CELEBRATE)
            Close();
        else if (!init && state.engineStateVal is >= engineStates.SHOOTOUT_PREPARE and < engineStates.SHOOTOUT_END)
        {
            cMatchStats stats = cMatch.instance.matchStats;
            InitPenaltyParent(stats.teams[TeamID.HOME].score, stats.teams[TeamID.AWAY].score,
                Fixture.homeTeam.Name!, Fixture.awayTeam.Name!);
        }
    }

    private sealed class Side
    {
        public readonly Image Icon = new() { Name = "Icon", Width = 40, Height = 40, WaitsForPicture = true };
        public readonly Text Name = new("", Look.BodyStrong) { Name = "TeamName", Width = 300 };
        public readonly Row Marks = new()
        {
            Name = "Marks", Gap = 8, Content = [.. Enumerable.Range(0, FixedKicks).Select(static _ => Mark(Look.Line))],
        };
        public int Kicks, Score;

        public Side(string name) =>
            Line = new Row
            {
                Name = name, Gap = 16, Height = 44, ContentAnchor = Anchor.MiddleLeft, Content = [Icon, Name, Marks]
            };

        public Row Line { get; }
    }
}
