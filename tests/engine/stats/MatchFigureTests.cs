namespace Engine.Tests.Stats;

public sealed class MatchFigureTests
{
    [Fact]
    public void A_booking_is_one_foul_and_nobody_is_charged_who_does_not_play()
    {
        _ = new HeadlessMatch(FixtureMaker.Make(1));
        var sheet = new TeamEventData(TeamID.HOME);
        sheet.SetFoulLost(4, IncidentType.YellowCard);
        sheet.SetPlayerInjuredSomeone(0);
        sheet.AddPenaltyFaced(-1);

        StatsFromMatch offender = Assert.Single(sheet.GetStatsFromMatch());
        Assert.Equal((1, 1, 0), (offender.foulsConceded, sheet.GetYellowCards(4), sheet.GetWarnings(4)));
        Assert.Equal(cMatch.instance.HomeTeam.playerCache[4].attributes.id, offender.playerID);
        Assert.True(sheet.DidPlayerTakePartInMatch(4));
    }

    [Fact]
    public void Who_is_switched_off_has_no_share_in_the_count_of_duels()
    {
        _ = new HeadlessMatch(FixtureMaker.Make(1));
        var sheet = new TeamEventData(TeamID.HOME);
        sheet.SetFoulLost(4, IncidentType.Warning);
        sheet.SetFoulLost(7, IncidentType.Warning);
        sheet.SetFoulLost(7, IncidentType.Warning);

        Assert.Equal(3, sheet.GetStatsForTackles(static _ => true).Sum(static figure => figure.total));
        Assert.Equal(1, sheet.GetStatsForTackles(static player => player != 7).Sum(static figure => figure.total));
    }

    /// <summary>Without a pass before it, a goal names its scorer twice.</summary>
    [Theory]
    [InlineData(7, 1)]
    [InlineData(9, 0)]
    public void Nobody_sets_up_his_own_goal(int assister, int assists)
    {
        _ = new HeadlessMatch(FixtureMaker.Make(1));
        var sheet = new TeamEventData(TeamID.HOME);
        sheet.ParseEventData(new ScoreEvent(v3d.zero, v3d.zero, false, TeamID.HOME, 9, 60, assister, TeamID.HOME));
        Assert.Equal((1, assists), (sheet.GetGoalsScored(9), sheet.GetAssists(assister)));
    }

    [Theory]
    [InlineData("Jean,Marc", "J. Ferrault,M. Ferrault")]
    [InlineData("Jean,Marc,Julien", "Jean Ferrault,M. Ferrault,Julien Ferrault")]
    [InlineData("Jean,Jean,", "J. Ferrault,J. Ferrault,Ferrault")]
    public void Namesakes_of_a_side_are_told_apart(string forenames, string called)
    {
        _ = new HeadlessMatch(FixtureMaker.Make(1));
        PlayerDictionary squad = cMatch.instance.HomeTeam.playerCache;
        string[] names = forenames.Split(',');
        foreach ((int i, string forename) in names.Index())
            (squad[i + 2].playerSetup.foreName, squad[i + 2].playerSetup.surName) = (forename, "Ferrault");

        Assert.Equal(called, string.Join(',', names.Select(static (_, i) => NameOf(i + 2))));
        Assert.Equal(squad[8].playerSetup.surName, NameOf(8));

        static string NameOf(int number) => MatchEventManager.Instance.GetSurname(TeamID.HOME, number);
    }

    [Theory]
    [InlineData(engineStates.THROW_IN_PREPARE, 4)]
    [InlineData(engineStates.SECOND_HALF_END, 0)]
    [InlineData(engineStates.MATCH_END, 0)]
    [InlineData(engineStates.MATCH_END_DEPART, 0)]
    public void Possession_counts_the_waits_before_restarts_but_ends_with_the_final_whistle(int code, float seconds)
    {
        var bench = new PitchBench();
        float counted = 0;
        MatchdayData.instance.PossessionBarUIHandler.Register(held => counted += held.Time);
        bench.Match.GenerateUIEvents(new cState
        {
            time = 10, nextStateTime = 14, teams = bench.Match.stateHistory[0].teams, engineStateVal = code,
            engineStateInfo = new ESI(), teamInPlay = TeamID.AWAY, playerOnBall = 9,
        });
        Assert.Equal(seconds * cTimescale.TIMER_SCALE, counted);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void The_figures_add_up_to_the_result_and_the_home_side_always_attacks_left(int seed)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(seed));
        game.Play();

        MatchEventManager log = MatchEventManager.Instance;
        foreach ((TeamID side, TeamID other, int forwards) in new[]
        {
            (TeamID.HOME, TeamID.AWAY, -1), (TeamID.AWAY, TeamID.HOME, 1)
        })
        {
            cTeamStats result = game.Stats.teams[side];
            StatsForMenuDisplay shots = log.GetEventData(side).GetStatsForShots(static _ => true);
            int ownGoals = log.GetEventData(other).GetStatsFromMatch().Sum(static player => player.ownGoals);
            Assert.Equal(result.score, shots.statsFilterCategory["Goal"] + ownGoals);
            Assert.Equal(result.shot - result.shotot,
                shots.statsFilterCategory["OffTarget"] + shots.statsFilterCategory["Blocked"]);
            Assert.Equal(result.cpass, log.GetEventData(side).GetStatsForPasses(static _ => true)[0].total);
            Assert.All(log.AllEvents.OfType<ShotEvent>().Where(shot => shot.Team == side),
                shot => Assert.True(shot.GetCorrectPosition(shot.ShooterPosition).X * forwards > 0));
            Assert.InRange(PlayerPositionRecorder.Instance.GetClosestPositionToAtTime(side, 1, 90).X * -forwards, 20, 47);
            Assert.InRange(PlayerPositionRecorder.Instance.GetPlayerDistanceMoved(side, 6), game.Time, 9 * game.Time);
        }
    }

    [Theory]
    [InlineData(0.5f, 0, 10.4f, 0, 10f)]   // places are logged by whole metres along the pitch
    [InlineData(0, 0, 0, 7.5f, 10.607f)]   // and what lies across it weighs more
    [InlineData(0, 0, 9.4f, 0, null)]
    public void A_dribble_counts_from_ten_logged_metres_on(float x, float y, float toX, float toY, float? metres)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(1));
        game.Step(1);
        (cMatch match, MatchEventManager log) = (cMatch.instance, MatchEventManager.Instance);
        match.ball.move(new v3d(x, y, 0));
        log.Dribbles.StartDribble(9, TeamID.HOME, match.time);
        match.ball.move(new v3d(toX, toY, 0));
        log.Dribbles.EndDribble(match.time);

        Assert.Equal(metres ?? 0, log.GetEventData(TeamID.HOME).GetDribbleDistance(9), 0.01f);
        Assert.Equal(metres == null, log.GetAllEventsOfType(MatchEventType.Dribble).Count == 0);
    }

    [Fact]
    public void A_clean_up_forgets_every_moment_and_only_the_full_one_the_totals()
    {
        new HeadlessMatch(FixtureMaker.Make(1)).Play();
        MatchEventManager log = MatchEventManager.Instance;
        (float Run, float InPlay) before = Totals();
        Assert.True(before is { Run: > 0, InPlay: > 0 });

        log.CleanupAfterManyMatches();
        Assert.Empty(log.AllEvents);
        Assert.Empty(TouchesMoniter.Instance.GetMatchTouchesSequential());
        Assert.Empty(BallPositionRecorder.Instance.GetPositionsInTimeRange(0, float.MaxValue));
        Assert.False(PlayerPositionRecorder.Instance.DoesPlayerExist(TeamID.HOME, 6));
        Assert.Equal(before, Totals());

        log.ForceCleanup();
        Assert.NotSame(log, MatchEventManager.Instance);
        Assert.Equal((0, 0), Totals());

        static (float Run, float InPlay) Totals() => (PlayerPositionRecorder.Instance.GetPlayerDistanceMoved(TeamID.HOME, 6),
            BallPositionRecorder.Instance.GetBallsTimeInPlay);
    }

    /// <summary>The bars over the pitch, the result page and the statistics screen each keep their own count.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(5)]
    public void Whoever_counts_comes_to_the_same_figures(int forcedFouls)
    {
        for (int seed = 1; seed <= 12; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            SeController.instance.debugForceFouls[0] = SeController.instance.debugForceFouls[1] = forcedFouls;
            var told = new Dictionary<(TeamID Side, string Figure), int>();
            MatchdayData hub = MatchdayData.instance;
            hub.ShotTakenUIHandler.Register(shot =>
            {
                Tell(shot.Team, "shots");
                Tell(shot.Team, shot.Blocked ? "blocked" : shot.OnTarget ? "on target" : "off target");
            });
            hub.CornerGivenUIHandler.Register(corner => Tell(corner.Team, "corners"));
            hub.CardShownUIHandler.Register(card => Tell(card.Team, card.IsRedCard ? "red cards" : "yellow cards"));
            game.Play();

            foreach (TeamID side in (TeamID[])[TeamID.HOME, TeamID.AWAY])
            {
                cTeamStats result = game.Stats.teams[side];
                Assert.Equal(
                    $"{seed} {side}: {result.shot} {result.shotot} {result.shotBlocked} {result.corner} {result.yc} {result.rc}",
                    $"{seed} {side}: {Told("shots")} {Told("on target")} {Told("blocked")} {Told("corners")} "
                    + $"{Told("yellow cards")} {Told("red cards")}");
                StatsForMenuDisplay shots = MatchEventManager.Instance.GetEventData(side).GetStatsForShots(static _ => true);
                Assert.Equal($"{seed} {result.shot}", $"{seed} {shots.total}");

                int Told(string figure) => told.GetValueOrDefault((side, figure));
            }

            void Tell(TeamID side, string figure) => told[(side, figure)] = told.GetValueOrDefault((side, figure)) + 1;
        }
    }
}
