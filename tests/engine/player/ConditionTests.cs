/*
 * Checks what changes in a player during a match: freshness, speed, confidence, form rating,
 * dribble chain and energy. Most tests use home player 9 from a fresh PitchBench, set one or two
 * values and read the result. The energy tests build a bench of their own with a steered home side
 * and call updateWorkdone on the team. Leadership is set to 0 wherever confidence is read, which
 * fixes its resting level at 0.7.
 */
namespace Engine.Tests;

public class ConditionTests
{
    private readonly PitchBench bench = new();
    private readonly cPlayer player;

    public ConditionTests() => player = bench.HomePlayer(9);

    /// <summary>
    /// The attribute is divided by 20 and raised to the given power: 10 gives 0.5 to the power of
    /// 1.3, about 0.406.
    /// </summary>
    [Theory]
    [InlineData(20, 1)]
    [InlineData(10, 0.406f)]
    [InlineData(0, 0)]
    public void Skills_are_skewed(float given, float skill) => Assert.Equal(skill, cPlayer.skewAttribute(given, 1.3f), 3);

    /// <summary>
    /// Goes there and back: getFitness undoes the conversion for the first two rows, while an empty
    /// player comes back as 18.47 because his freshness stops at 0.2.
    /// </summary>
    [Theory]
    [InlineData(100, 1, 100)]
    [InlineData(78.5f, 0.85f, 78.5f)]
    [InlineData(0, 0.2f, 18.47f)] // nobody starts emptier than that
    public void Fitness_becomes_freshness(float fitness, float freshness, float shown)
    {
        player.freshness = player.fitnessToFreshness(fitness);
        Assert.Equal(freshness, player.freshness, 3);
        Assert.Equal(shown, player.getFitness(), 2);
    }

    [Fact]
    public void Tired_players_run_slower()
    {
        player.attributes.pace.value = 0;
        player.freshness = 0.2f;
        // Pace 0 gives 7.5 m/s when fresh and pace 1 gives 9; freshness 0.2 leaves 85.6 % of it.
        Assert.Equal(7.5f * 0.856f, player.maxSpeed(), 3);
        player.attributes.pace.value = player.freshness = 1;
        Assert.Equal(9, player.maxSpeed(), 3);
    }

    [Fact]
    public void Confidence_jumps_and_fades()
    {
        player.attributes.leadership.value = 0;
        Assert.Equal(0.7f, player.confidence.get(0), 3);
        // set adds to the level instead of replacing it: 0.7 becomes 0.9. After 60 s the extra 0.2
        // has shrunk by a factor of e, leaving about 0.774.
        player.confidence.set(0.2f);
        Assert.Equal(0.9f, player.confidence.get(0), 3);
        Assert.Equal(0.7f + 0.2f / MathF.E, player.confidence.get(60), 3);
        player.confidence.set(-2);
        // A drop of 2 would go far below zero, but the level stops at 0.2.
        Assert.Equal(0.2f, player.confidence.get(0), 3);
    }

    /// <summary>
    /// The last three numbers are changes, not totals: in success, in tries and in confidence. A
    /// failed pass adds tries without success and costs confidence.
    /// </summary>
    public static TheoryData<bool, float[], float[], float, float, float> Deeds => new()
    {
        { true, cConfidenceConstants.pass, cFormConstants.pass, 0.12f, 0.12f, 0.05f },
        { false, cConfidenceConstants.pass, cFormConstants.pass, 0, 0.1f, -0.2f },
        { true, cConfidenceConstants.keeperCatchBall, cFormConstants.keeperCatchBall, 0.64f, 0.64f, 0.1f },
    };

    [Theory]
    [MemberData(nameof(Deeds))]
    public void What_goes_well_raises_form_and_confidence(
        bool succeeded, float[] confidence, float[] form, float success, float tries,
        float trust)
    {
        player.attributes.leadership.value = 0;
        // Form does not start empty, so only the difference between before and after tells what
        // the deed added.
        var before = (cFormSection)player.form.formList.getSection(0);
        player.form.AddWinOrLoss(player.type, succeeded, confidence, form);
        var after = (cFormSection)player.form.formList.getSection(0);

        Assert.Equal(success, after.success - before.success, 4);
        Assert.Equal(tries, after.tries - before.tries, 4);
        Assert.Equal(0.7f + trust, player.confidence.get(0), 3);
    }

    /// <summary>
    /// The player is an outfield player, so a miss meant for keepers leaves his tries at the
    /// initial 2.5 and his confidence at 0.7.
    /// </summary>
    [Theory]
    [InlineData(formPlayerTypes.outfield, 1, 0.2f)]
    [InlineData(formPlayerTypes.keeper, 0, 0.7f)]
    public void An_easy_miss_hurts_only_whom_it_concerns(formPlayerTypes concerned, float tries, float confidence)
    {
        player.attributes.leadership.value = 0;
        player.form.AddLoss(concerned, cConfidenceConstants.shotEasyMiss, cFormConstants.shotEasyMiss);
        Assert.Equal(2.5f + tries, ((cFormSection)player.form.formList.getSection(0)).tries, 4);
        Assert.Equal(confidence, player.confidence.get(0), 3);
    }

    /// <summary>
    /// The rating moves away from 6 in proportion to the time played, up to 3000 s: a full gain of
    /// 3 becomes 1.5 after 1500 s and 0.18 after 180 s.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 3000, 6)] // as it began
    [InlineData(7.5f, 7.5f, 3000, 9)]
    [InlineData(7.5f, 7.5f, 1500, 7.5f)]
    [InlineData(7.5f, 7.5f, 180, 6.18f)] // in a match of three minutes it moves little
    [InlineData(0, 7.5f, 3000, 3)]
    public void The_share_of_success_becomes_the_rating(float successes, float tries, float secondsPlayed, float rating)
    {
        player.form.adjust(successes, tries, 0);
        Assert.Equal(rating, player.form.get(player.startTime + secondsPlayed), 3);
    }

    /// <summary>
    /// Each goal adds one and each own goal takes one away, within limits: 6 + 5 stops at 10 and 6
    /// - 4 at 3. Asking at the start time keeps the base at 6.
    /// </summary>
    [Theory]
    [InlineData(formAddonTypes.GOAL, 3, 9)]
    [InlineData(formAddonTypes.GOAL, 5, 10)]
    [InlineData(formAddonTypes.OWN_GOAL, 1, 5)]
    [InlineData(formAddonTypes.OWN_GOAL, 4, 3)]
    public void Goals_count_on_top_of_the_rating(formAddonTypes kind, int goals, float rating)
    {
        for (int i = 0; i < goals; i++)
            player.form.updateAddons(kind);
        Assert.Equal(rating, player.form.get(player.startTime), 3);
    }

    [Theory]
    [InlineData(cPlayer.eDribbleIntent.ADVANCE, 0.5f)]
    [InlineData(cPlayer.eDribbleIntent.TAKE_ON, 1)]
    public void Dribbling_on_wears_off(cPlayer.eDribbleIntent intent, float chain)
    {
        player.IncreaseDribbleChain(intent, 3);
        Assert.Equal(chain, player.dribbleChain, 3);
        // One unit of time takes 0.1 off the chain, whatever intent built it up.
        player.UpdateDribbleChain(1);
        Assert.Equal(chain - 0.1f, player.dribbleChain, 3);
    }

    [Theory]
    [InlineData(TeamID.HOME)]
    [InlineData(TeamID.AWAY)]
    public void Whoever_fights_for_the_ball_on_the_users_side_regains_no_energy(TeamID winner)
    {
        // Hides the field of the same name, because this test needs a home side steered by a user.
        // All the players used must come from this bench.
        var bench = new PitchBench(homeIsSteered: true);
        cPlayer lastOnBall = bench.HomePlayer(9);
        cPlayer fighter = bench.Stand(bench.HomePlayer(6), 10), opponent = bench.Stand(bench.AwayPlayer(6), 11);
        bench.Match.fiftyFiftyState = true;
        bench.Match.nextTeamInPlay = winner;
        // Whichever side is to win the ball, the home player in the duel must stay at exactly 0.5,
        // while his teammate outside it recovers.
        bench.Match.nextPlayerOnBall = (winner == TeamID.HOME ? fighter : opponent).playerNum;
        lastOnBall.Energy_Qev_End = fighter.Energy_Qev_End = 0.5f;

        bench.Home.updateWorkdone(1);

        Assert.Equal(0.5f, fighter.Energy_Qev_End);
        Assert.InRange(lastOnBall.Energy_Qev_End, 0.501f, 1);
    }

    [Fact]
    public void Whoever_stands_before_a_keeper_with_the_ball_regains_energy()
    {
        var bench = new PitchBench(homeIsSteered: true);
        cPlayer shooter = bench.Stand(bench.HomePlayer(9), 35), keeper = bench.Stand(bench.AwayPlayer(1), 40);
        bench.Match.fiftyFiftyState = true;
        bench.Match.teamVal = bench.Match.nextTeamInPlay = TeamID.AWAY;
        // The keeper both has the ball and keeps it, so there is no duel although fiftyFiftyState
        // is set, and the shooter in front of him may recover.
        bench.Match.playerOnBall = bench.Match.nextPlayerOnBall = keeper.playerNum;
        shooter.Energy_Qev_End = 0.5f;

        bench.Home.updateWorkdone(1);

        Assert.InRange(shooter.Energy_Qev_End, 0.501f, 1);
    }

    [Fact]
    public void A_state_put_back_gives_the_player_back()
    {
        cPlayerState state = player.saveState(null);
        player.standOff = true;
        player.dribbleChain = 0.7f;
        player.teamPos = 4;
        player.loadState(state);
        // The expected values are those from before the changes; 9 is the position the player had
        // on the bench.
        Assert.Equal((false, 0, 9), (player.standOff, player.dribbleChain, player.teamPos));
    }
}
