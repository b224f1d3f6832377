using Assets.Character;
using ME.MatchdayEvent;

namespace Engine.Tests.Scene;

/// <summary>What the controller does that needs no scene.</summary>
public sealed class ControllerTests : IDisposable
{
    private readonly HeadlessMatch game = new(FixtureMaker.Make(2));

    private static SeController Scene => SeController.instance;

    [Theory]
    [InlineData(2, 1, 0, 0, true, 0, SeController.MatchResult.LOST)]
    [InlineData(1, 2, 0, 0, true, 1, SeController.MatchResult.WON)]
    [InlineData(1, 1, 3, 4, true, 1, SeController.MatchResult.DRAW)]
    [InlineData(1, 1, 0, 0, true, -1, SeController.MatchResult.DRAW)]
    [InlineData(2, 1, 0, 0, false, -1, SeController.MatchResult.LOST)]
    public void Only_the_winner_of_a_final_lifts_a_trophy_and_the_result_is_the_users(
        byte home, byte away, byte homeKicks, byte awayKicks, bool isFinal, int lifts, SeController.MatchResult ofTheGuest)
    {
        (cTeamStats hosts, cTeamStats guests) = (game.Stats.teams[TeamID.HOME], game.Stats.teams[TeamID.AWAY]);
        (hosts.score, guests.score, hosts.shootout, guests.shootout) = (home, away, homeKicks, awayKicks);
        MatchdayData.matchFixture!.finalCompetitionFixture = isFinal;
        Assert.Equal((lifts, ofTheGuest), (Scene.GetTrophyCutSceneTeam(), Scene.GetMatchResult()));
    }

    [Fact]
    public void Each_interval_is_closed_on_both_buses_with_the_flags_that_are_left()
    {
        List<(bool, bool)> heard = [];
        MatchdayData.instance.events.AddListener<TacticsClose>(e => heard.Add((e.halfTimeTacticsShown, e.extraTimeTacticsShown)));
        MatchdayData.instance.uiEvents.AddListener<TacticsClose>(
            e => heard.Add((e.halfTimeTacticsShown, e.extraTimeTacticsShown)));
        Scene.ballVisual = new SceneObject();
        Scene.halfTimeTacticsShown = Scene.extraTimeTacticsShown = Scene.matchPaused = true;
        Scene.EndCutsceneCheck();

        Assert.Equal([(true, true), (true, true), (false, true), (false, true)], heard);
        Assert.False(Scene.matchPaused);
    }

    [Fact]
    public void A_defender_who_spent_his_own_energy_recovers_once_he_is_let_go()
    {
        GameLoop.Reset();
        GameLoop.Step(0.5f);
        cPlayer defender = cPlayer.qevDefensive = game.Match.HomeTeam.players[3];
        defender.IndependentEnergyUse = true;
        defender.EnergyData.SetUsingEnergy(0, 1);
        Scene.UpdateIndependentPlayerEnergy();
        float left = defender.EnergyData.currentEnergyVal;
        Assert.InRange(left, 0.5f, 0.95f);

        Scene.time = 2;
        Scene.UpdateIndependentPlayerEnergy();
        Assert.Equal(left, defender.EnergyData.currentEnergyVal);

        cPlayer.qevDefensive = null;
        for (int frame = 0; frame < 20; frame++)
            Scene.UpdateIndependentPlayerEnergy();
        Assert.Equal((1f, false), (defender.EnergyData.currentEnergyVal, defender.IndependentEnergyUse));
    }

    [Fact]
    public void At_every_goal_one_crowd_cheers_and_the_other_slumps()
    {
        int framesOfJoy = 0;
        // Not every match has a goal.
        for (int seed = 1; framesOfJoy == 0; seed++)
        {
            var played = new HeadlessMatch(FixtureMaker.Make(seed));
            int[] actions = [1, 1];
            MatchStadiumDelegates.GetTeamAction = side => actions[(int)side];
            MatchStadiumDelegates.SetCrowdDisappointed = side => actions[(int)side] = 0;
            MatchStadiumDelegates.SetCrowdSitting = side => actions[(int)side] = 1;
            MatchStadiumDelegates.SetCrowdStanding = side => actions[(int)side] = 2;
            MatchStadiumDelegates.SetCrowdCheering = side => actions[(int)side] = 3;
            while (!played.IsOver)
            {
                played.Step(0.1f);
                played.Match.ball.currentPos = played.Match.ball.getPositionAbs(played.Time);
                Scene.UpdateCrowd();
                if (played.Match.currentState is { engineStateVal: engineStates.GOAL, goal.side: var side })
                {
                    Assert.Equal((3, 0), (actions[(int)side], actions[1 - (int)side]));
                    framesOfJoy++;
                }
                else
                    Assert.DoesNotContain(0, actions);
            }
        }
    }

    [Fact]
    public void Other_matches_scores_come_at_their_minute_and_only_with_the_switch_on()
    {
        var panel = new Widget();
        (PageSlots.Instance.LiveScoresPanel, PageSlots.Instance.MakeLiveScoreRow) = (panel, () => new Widget
        {
            Content = [new Widget { Name = "Score", Content = [new Text("") { Name = "HomeScore" }] }],
        });
        Scene.seAllGames = [new() { homeClubID = 7, homeClubName = "Arden", awayClubName = "Brook" }];
        Scene.seLiveScores =
            [new() { homeClubID = 7, eventTime = 10, homeScore = 1 }, new() { homeClubID = 7, eventTime = 70, homeScore = 2 }];
        Scene.seLiveTable =
            [new() { clubName = "Brook" }, new() { clubName = "Cray" }, new() { clubName = Scene.fixtureInfo!.Data.home.name }];
        Scene.DrawAllCurrentGamesPlayed();
        Assert.Empty(panel.Children);

        MatchdayConstants.LIVE_SCORES_ENABLED = true;
        Scene.DrawAllCurrentGamesPlayed();
        Scene.AddStartGameDrawPoints();
        Assert.Equal([1, 0, 1], Scene.seLiveTable.Select(row => row.currentPoints));
        foreach ((int minute, float time,
            string score) in ((int, float, string)[])[(9, 540, "0"), (10, 600, "1"), (10, 4200, "2")])
        {
            Scene.UpdateLiveScore(minute, time);
            Assert.Equal(score, panel.Find<Text>("7/Score/HomeScore")!.Value);
        }
    }

    [Fact]
    public void The_mirror_keeps_a_value_that_came_before_its_set_up()
    {
        var mirror = new MEVariableMirror();
        mirror.AddMirrorVariable("IsNextSave", true, typeof(bool));
        mirror.AddMirrorVariable("IsNextSave", 3, typeof(int));
        Assert.Equal((true, false),
            (mirror.GetMirrorVariable("IsNextSave").GetVariable(), mirror.GetMirrorVariable("IsNextGoal").GetVariable()));
        Assert.Equal(typeof(bool), mirror.GetTypeofMirror("IsNextSave"));
    }

    [Fact]
    public void A_pool_hands_out_what_was_freed_before_it_makes_more()
    {
        var parent = new SceneObject();
        var pool = new GameObjectPool(() => new SceneObject(), parent, 0);
        SceneObject first = pool.GetFreeObject();
        first.LocalScale = Vector3.One;
        pool.GetFreeObject();
        pool.FreeAllObjects();
        Assert.Equal((Vector3.Zero, "Free Arrow"), (first.LocalScale, first.Name));
        Assert.Same(first, pool.GetFreeObject());
        Assert.Equal(2, parent.Children.Count);
    }

    [Fact]
    public void Kit_styles_go_there_and_back_and_the_older_ones_are_plain()
    {
        foreach (ClubKitStyle style in Enum.GetValues<ClubKitStyle>())
        {
            Assert.Equal($"{style}", $"{KitStyles.ConvertToMatchdayKitStyle(style)}");
            Assert.Equal(style, KitStyles.ConvertFromMatchdayKitStyle(KitStyles.ConvertToMatchdayKitStyle(style)));
        }
        Assert.Equal(ClubKitStyle.Block, KitStyles.ConvertFromMatchdayKitStyle(MatchdayKitStyle.verticalStripes));
    }

    public void Dispose()
    {
        MatchdayConstants.LIVE_SCORES_ENABLED = false;
        MatchStatics.Reset();
    }
}
