using Engine.Tests.TeamPlay;

namespace Engine.Tests.Core;

/// <summary>Nothing but the fixture and the inputs decides a match.</summary>
public class FairPlayTests
{
    /// <summary>
    /// Whoever changes the simulation on purpose pins them anew in <see cref="PlayVersion"/>; on another system they must hold as
    /// they are.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_seed_gives_its_match_everywhere(int seed) =>
        Assert.Equal(PlayVersion.Hashes.Split(' ')[seed - 1], $"{Play(seed):x16}");

    [Fact]
    public void The_last_division_of_the_user_does_not_reach_two_computer_sides()
    {
        foreach (int seed in Enumerable.Range(1, 12))
        {
            cMatch.CurrentQevDivision = 1;
            ulong top = Play(seed);
            cMatch.CurrentQevDivision = 10;
            Assert.Equal(top, Play(seed));
        }
    }

    /// <summary>
    /// Host and both games play an online match each on its own machine, where the user has another side and division.
    /// </summary>
    [Theory]
    [InlineData(57, false)]
    [InlineData(40, true)]
    [InlineData(3, true)]
    [InlineData(14, true)]
    public void A_match_that_nobody_steers_is_the_same_for_whoever_looks_on(int seed, bool isUneven)
    {
        cMatch.CurrentQevDivision = 10;
        ulong host = Play(seed, isUneven: isUneven);
        cMatch.CurrentQevDivision = 9;
        ulong home = Play(seed, TeamID.HOME, isUneven);
        cMatch.CurrentQevDivision = 2;
        Assert.Equal((host, host), (home, Play(seed, TeamID.AWAY, isUneven)));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(1, -2)]
    [InlineData(-1, 2)]
    [InlineData(-1, -2)]
    public void An_ability_shot_goes_to_the_side_that_was_meant(int end, float side)
    {
        var game = new StandingMatch();
        cPlayer shooter = (end > 0 ? game.Attackers : game.Defenders).teamPos[9];
        var aim = new v3d(45 * end, side, 1);
        float Mean(Func<cPlayer, v3d, SwipeKickShoot.ShotData> shoot) =>
            Enumerable.Range(0, 50).Average(_ => shoot(shooter, aim).Aim.vy);

        Assert.True(Mean(Qev_SpecialAbilitiesData.PowerShotData) * side > 0);
        Assert.True(Mean(Qev_SpecialAbilitiesData.CurledShotData) * side > 0);
    }

    [Theory]
    [InlineData(true, 0.05f)]
    [InlineData(false, -0.2f)]
    public void A_good_pass_raises_confidence_and_a_bad_one_lowers_it(bool arrived, float change)
    {
        cPlayer passer = new StandingMatch().Attackers.teamPos[7];
        float before = passer.confidence.get(0.001f);
        passer.form.AddWinOrLoss(passer.type, arrived, cConfidenceConstants.pass, cFormConstants.pass);
        Assert.Equal(before + change, passer.confidence.get(0.001f), 0.01f);
    }

    [Fact]
    public void Instructions_count_as_changed_by_their_values()
    {
        cSquad squad = new StandingMatch().Match.squads[TeamID.HOME];
        cTactics.Instructions current = new(), wanted = new();
        Assert.Equal(-1, squad.getChangesFromInstructionData(current, wanted));

        wanted.copy(current);
        wanted.plyrinst[3] = 1;
        Assert.NotEqual(-1, squad.getChangesFromInstructionData(current, wanted));
    }

    [Fact]
    public void A_wall_that_is_built_again_holds_each_man_once()
    {
        var game = new StandingMatch();
        List<int>? wall = null;
        game.Defenders.buildWall(new v3d(25, 3, 0), ref wall, cTeam.freeKickTypes.DIRECT);
        List<int> saved = wall!;
        game.Defenders.buildWall(new v3d(25, 3, 0), ref wall, cTeam.freeKickTypes.DIRECT);
        Assert.Equal((4, 4), (saved.Count, wall!.Count));
    }

    [Fact]
    public void A_pass_out_of_a_fifty_fifty_leaves_at_the_pace_of_a_pass()
    {
        var game = new StandingMatch();
        (cPlayer ours, cPlayer theirs) = (game.Match.UserTeam.teamPos[7], game.Match.UserTeam.otherTeam.teamPos[7]);
        ours.team.isBot = false;
        StandingMatch.Place(ours, 0, 0);
        game.PutBall(0, 0);
        var pass = new MatchInputPass(game.Match.time, ours, new() { target = new v3d(10, 0, 0), power = 1 }, playerNum: -1);

        ours.Post5050(new cActionFiftyFifty(ours, theirs, v3d.zero), pass, pass);

        Assert.InRange(v3d.length(game.Match.ball.getVelocity(0.01f)), 10, 40);
    }

    [Fact]
    public void A_shot_out_of_a_fifty_fifty_before_the_empty_goal_scores()
    {
        var game = new StandingMatch();
        cPlayer ours = game.Match.UserTeam.teamPos[9], theirs = ours.team.otherTeam.teamPos[4];
        ours.team.isBot = false;
        float end = ours.team.goalDirection;
        StandingMatch.Place(ours, 41 * end, 0);
        StandingMatch.Place(theirs, 40 * end, 1);
        StandingMatch.Place(ours.team.otherTeam.teamPos[1], 0, 30);
        game.PutBall(41 * end, 0);
        (game.Match.playerOnBall, game.Match.teamVal) = (ours.playerNum, ours.team.homeAway);
        var shot = new MatchInputShoot(game.Match.time, ours, new())
        {
            MyRawInput = new RawInput { Power = 1, AnalogStick = new(-end, 0) }
        };

        cPlayResult result = ours.Post5050(new cActionFiftyFifty(ours, theirs, v3d.zero), shot, shot);

        Assert.Equal((engineStates.GOAL, actions.SHOOT), (result.engineStateVal, result.action));
        Assert.InRange(result.t, 0, 0.45f);
    }

    [Fact]
    public void An_acrobat_who_wins_a_fifty_fifty_passes_to_his_man_and_not_where_the_stick_points()
    {
        var game = new StandingMatch();
        cPlayer ours = game.Match.UserTeam.teamPos[7], receiver = game.Match.UserTeam.teamPos[9];
        ours.team.isBot = false;
        StandingMatch.Place(ours, 0, 0);
        StandingMatch.Place(receiver, 0, 12);
        game.PutBall(0, 0);
        var pass = new MatchInputPass(game.Match.time, ours, new() { power = 0.1f }, receiver.playerNum)
        {
            MyRawInput = new RawInput { Power = 1, AnalogStick = new(0, -1) },
            SpecialAbilityData = new(Qev_SpecialAbilitiesData.SpecialAbilityType.AcrobatPass),
        };

        ours.Post5050(new cActionFiftyFifty(ours, ours.team.otherTeam.teamPos[7], v3d.zero), pass, pass);

        v3d way = game.Match.ball.getVelocity(0.01f);
        Assert.True(way.vy > MathF.Abs(way.vx), $"The ball flies {way}.");
    }

    [Fact]
    public void A_challenge_is_expected_before_it_is_seen_and_both_men_are_booked_for_a_high_ball()
    {
        bool hasHigh = false, hasLow = false;
        for (int seed = 1; !hasHigh || !hasLow; seed++)
        {
            List<float> high = [];
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            float expected = -1;
            for (float last = -1; !game.IsOver; last = game.Match.currentState!.time)
            {
                if (SeController.instance.GetTimeToNext5050() is > 0 and var left)
                    expected = game.Time + left;
                game.Step(0.1f);
                cState state = game.Match.currentState!;
                if (state.time == last || state.nextEngineStateInfo?.GetBool("5050") != true)
                    continue;
                Assert.Equal(expected, state.time, 0.001f);
                if (game.Match.ball.getPositionAbs(state.time).vz >= 1)
                    high.Add(state.time);
                else
                    hasLow = true;
            }
            hasHigh |= high.Count > 0;
            Assert.All(high, time => Assert.Equal([true, false], MatchEventManager.Instance.AllEvents
                .OfType<ArialChallengeEvent>().Where(duel => duel.Time == time).Select(duel => duel.wonChallenge)));
        }
    }

    [Fact]
    public void Live_positions_are_those_of_the_shown_moment()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(4));
        while (game.Time < 40)
            game.Step(0.1f);
        cPlayer player = game.Match.HomeTeam.teamPos[7];
        v3d before = Follow();
        game.Step(0.1f);
        v3d after = Follow();
        Assert.InRange(v3d.dist(player.GetPositionAbs(game.Time), after), 0, 0.01f);
        Assert.Equal(v3d.dist(before, after) / 0.1f, player.GetPlayerCurrentSpeed(), 0.01f);

        v3d Follow()
        {
            SeController scene = SeController.instance;
            (SeController.FrameDeltaTime, scene.liveTime) = (0.1f, game.Time - game.Match.time);
            scene.UpdateLiveVectors();
            return player.livePosition;
        }
    }

    [Fact]
    public void A_touch_is_the_first_only_of_a_player_who_did_not_have_the_ball_before()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(11));
        HashSet<bool> seen = [];
        while (game.Time < 60)
        {
            game.Step(0.1f);
            if (game.Match.GetStateFromHistory(game.Time) is not { } before)
                continue;
            bool isFirst = (before.teamInPlay, before.playerOnBall) != (game.Match.teamVal, game.Match.playerOnBall);
            Assert.Equal(isFirst, game.Match.newPOB());
            seen.Add(isFirst);
        }
        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void An_exception_inside_a_state_ends_a_headless_match()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(4));
        cTeam.ProcessPlayerInControl = _ => throw new NotSupportedException();
        Assert.Throws<NotSupportedException>(() => game.Play());
    }

    private static ulong Play(int seed, TeamID? viewer = null, bool isUneven = false)
    {
        FixtureInformation fixture = FixtureMaker.Make(seed);
        if (isUneven)
            SetApart(fixture.Data.home, fixture.Data.away);
        var game = new HeadlessMatch(fixture);
        if (viewer is { } side)
        {
            SeController.instance.homeAway = side;
            MatchdayData.instance.SetIsHomeTeam(side == TeamID.HOME);
        }
        game.Play(0.25f);
        return game.Hash;
    }

    /// <summary>The strong have every kind of ability at its top, the weak none.</summary>
    private static void SetApart(FixtureInformation.TeamData strong, FixtureInformation.TeamData weak)
    {
        foreach (PlayerData player in strong.players.OfType<PlayerData>())
        {
            player.MultiplyAllAttributes(1.3f, 20);
            GiveAbilities(player, [1, 2, 3, 5, 6, 8, 9, 12, 15, 18, 23]);
        }
        foreach (PlayerData player in weak.players.OfType<PlayerData>())
        {
            player.MultiplyAllAttributes(0.7f, 20);
            GiveAbilities(player, []);
        }
    }

    private static void GiveAbilities(PlayerData player, int[] kinds)
    {
        var abilities = player.SpecialAbilities = new SpecialAbilityContainer();
        foreach (int kind in kinds)
            abilities.SetPlayerAbility(kind, 3);
        abilities.InitFixedPlayerAbilities(abilities.PlayerAbilities);
        abilities.InitAttackingAbilities();
        abilities.InitDefensiveAbilities();
    }
}
