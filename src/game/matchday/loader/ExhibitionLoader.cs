namespace Zavo;

/// <summary>A match of two made-up clubs. It needs neither an account nor a server, and nothing is booked.</summary>
internal sealed class ExhibitionLoader : MatchDayLoaderZavo
{
    private readonly Action leave;

    public ExhibitionLoader(FixtureInformation fixture, float minutes, Action leave) : base(minutes)
    {
        this.leave = leave;
        var view = new MatchdayFixture { competitionName = Translation.GetText("zavo-friendly") };
        view.SetFixtureInfo(fixture);
        view.SetStadium(fixture.Data.stadium, fixture.Data.capacity, fixture.Data.attendance);
        matchdayData.SetFixture(view);
        matchdayData.SetHomeTeam(fixture.Data.home);
        matchdayData.SetAwayTeam(fixture.Data.away);
        matchdayData.SetIsHomeTeam(!fixture.Data.home.isAI);
        matchdayData.SetMultiplayerMatchReady(true);
        RegisterMatchdayEvents();
    }

    protected override Task DressTeams()
    {
        foreach (MatchdayTeam team in (MatchdayTeam[])[Fixture.homeTeam, Fixture.awayTeam])
        {
            FixtureInformation.TeamData side = Fixture.CurrentFixture!.GetTeamData(team.teamID);
            var kit = new Kit
            {
                HomePrimaryColour = side.colour, HomeSecondaryColour = side.colourAway, HomeKitStyle = $"{side.kitStyle}"
            };
            Dress(team, side.name, kit, badgeID: 0, bannerID: 0);
        }
        return Task.CompletedTask;
    }

    protected override void LogMatchStart() { }

    protected override void AskToLeave() => leave();

    protected override void EndMatch(DelegateStructs.MatchEndData result) => Scene.StartRoutine(ShowResult(result));

    private IEnumerable<Wait> ShowResult(DelegateStructs.MatchEndData result)
    {
        yield return Wait.Until(static () => CutScenesController.instance?.IsCutscenePlaying != true);
        string score = Writing.Score(result.HomeScore, result.AwayScore);
        (byte home, byte away) = (result.MatchStats.teams[TeamID.HOME].shootout, result.MatchStats.teams[TeamID.AWAY].shootout);
        if (home != away)
            score += " " + InBrackets(home, away);
        var stats = new MatchStatsUI();
        var page = new Widget
        {
            Name = "Result", Back = leave, Order = PostMatchScreen.AboveTheMatch,
            Content =
            [
                new MatchBackdrop(),
                new Column
                {
                    Gather = 0.5f, Gap = 40, ContentAnchor = Anchor.TopCentre,
                    Content =
                    [
                        new Text(string.Join("   ", Fixture.homeTeam.Name, score, Fixture.awayTeam.Name), Look.Title),
                        stats.Build(),
                    ],
                },
            ],
        };
        Scene.Object.Root.AddChild(page).Arrive();
        stats.DrawStats();
        stats.SetupContinueButton(leave);
    }
}
