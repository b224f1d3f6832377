/*
 * Plays whole matches without a picture and checks how substitutions and changes of tactics are
 * asked for, carried out and booked. Exchange swaps two entries of a side's line-up and hands the
 * tactics back to the match; PlayUntil then steps the game until a condition holds, with rollbacks
 * on the way if wanted. The results are read from the match statistics, the state history and the
 * logged errors. Some tests put their own function into the shared MatchdayData to see what the
 * computer asks for.
 */
namespace Engine.Tests.Core;

public sealed class SubstitutionTests : IDisposable
{
    /// <summary>
    /// Indexes into the line-up, which count from zero; shirt numbers are one higher, so these two
    /// wear 1 and 12.
    /// </summary>
    private const int Keeper = 0, SpareKeeper = 11;

    private readonly LoggedLines log = new();

    /// <summary>
    /// The switch is static and has to be on before a test makes its match; xUnit runs this
    /// constructor anew for each test.
    /// </summary>
    public SubstitutionTests() => MatchFeaturePlaceholder.UseTactics = true;

    /// <summary>
    /// Both switches outlive the instance and would otherwise leak into the tests that run next.
    /// </summary>
    public void Dispose()
    {
        MatchFeaturePlaceholder.UseTactics = MatchFeaturePlaceholder.UseHalfTime = false;
        log.Dispose();
    }

    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    public void Changes_come_at_the_same_moment_and_count_once_whatever_is_rolled_back(int seed)
    {
        (ulong hash, string subs) = Play(seed, 0);

        Assert.Equal("13 for 9, 14 for 4, 12 for 1", subs);
        // The run without rollbacks is the yardstick: undoing and replaying every 0.7 seconds must
        // lead to the same hash and the same bookings.
        Assert.Equal((hash, subs), Play(seed, 0.7f));
        Assert.Empty(log.Errors);

        static (ulong, string) Play(int seed, float rollbackSeconds)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));

            // The second is asked for while the first is being made.
            foreach ((float at, int off, int on) in new[] { (40f, 8, 12), (45f, 3, 13), (120f, Keeper, SpareKeeper) })
            {
                PlayUntil(game, () => game.Time >= at, rollbackSeconds);
                Exchange(game.Match, TeamID.HOME, off, on);
            }
            PlayUntil(game, () => game.IsOver, rollbackSeconds);
            // The change of keeper has to reach the team as well as the event manager, which keep
            // their own account of who played.
            Assert.Equal(SpareKeeper + 1, game.Match.HomeTeam.getKeeperNum());
            Assert.True(MatchEventManager.Instance.DidPlayerTakePartInMatch(TeamID.HOME, SpareKeeper + 1));
            return (game.Hash, SubsOf(game));
        }
    }

    /// <summary>
    /// The line-up is indexed by player and holds his place. In the second row 8 gives his place to
    /// 12 and 3 to 13, then 12 passes his on to 14. So index 12, number 13, stays on the bench, and
    /// 15 is booked for 9.
    /// </summary>
    [Theory]
    // Another formation may give the newcomers other places than those of the men they replace.
    [InlineData("13 for 9, 14 for 4", 8, 12, 3, 13, 12, 13)]
    // The first newcomer is sent back for another before play stops.
    [InlineData("14 for 4, 15 for 9", 8, 12, 3, 13, 12, 14)]
    public void Each_of_two_changes_at_one_stop_is_booked_with_the_right_man(string subs, params int[] exchanges)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(2));
        PlayUntil(game, () => game.Time >= 40);
        // The flat list is cut into pairs and applied in order, with no step between, so that all
        // are waiting when play stops.
        foreach (int[] pair in exchanges.Chunk(2))
            Exchange(game.Match, TeamID.HOME, pair[0], pair[1]);
        // Play goes no further than the first booking, so both changes must have been booked by
        // the same step.
        PlayUntil(game, () => game.Stats.teams[TeamID.HOME].sub.Count > 0);

        Assert.Equal(subs, SubsOf(game));
    }

    [Fact]
    public void A_new_order_of_the_bench_stops_play_only_once()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(3));
        PlayUntil(game, () => game.Time >= 40);
        // Both indexes lie beyond the first eleven, so nobody on the pitch is affected.
        Exchange(game.Match, TeamID.HOME, 13, 14);
        PlayUntil(game, () => game.Match.engineStateVal == engineStates.TACTICS_PREPARE);
        // Six more seconds give a change that was wrongly left pending the time to stop play
        // again, which the history would show.
        float resumed = game.Time + 6;
        PlayUntil(game, () => game.Time >= resumed);

        Assert.False(game.Match.getTeamTactics(TeamID.HOME).pending);
        Assert.Single(game.Match.stateHistory, state => state.engineStateVal == engineStates.TACTICS_PREPARE);
    }

    [Fact]
    public void A_new_formation_may_send_the_eleven_to_other_places()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(3));
        PlayUntil(game, () => game.Time >= 40);
        cTactics tactics = game.Match.getTeamTactics(TeamID.HOME);
        // This is the array inside the tactics, not a copy, so the swap below changes what is
        // handed to the match.
        int[] slots = tactics.lineUp;
        (slots[1], slots[5], slots[8]) = (slots[5], slots[8], slots[1]);
        tactics.inst.formationid = 4;
        // A copy, so that nothing written to the tactics' own array later can alter what is
        // expected.
        int[] wanted = [.. slots];
        Assert.True(game.Match.setTeamTactics(tactics, TeamID.HOME).success);
        PlayUntil(game, () => game.Match.engineStateVal == engineStates.TACTICS_PREPARE);
        float resumed = game.Time + 10;
        PlayUntil(game, () => game.Time >= resumed);

        Assert.False(game.Match.getTeamTactics(TeamID.HOME).pending);
        Assert.Equal(wanted, game.Match.getTeamTactics(TeamID.HOME).lineUp);
        // The three who moved all belong to the eleven, so new places alone must not be booked as
        // substitutions.
        Assert.Empty(game.Stats.teams[TeamID.HOME].sub);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_change_at_half_time_needs_no_stop_and_counts_for_the_45th_minute()
    {
        // Set before the match is made, and switched off again by Dispose.
        MatchFeaturePlaceholder.UseHalfTime = true;
        var game = new HeadlessMatch(FixtureMaker.Make(3));
        TeamID side = game.Match.managedTeam;
        PlayUntil(game, () => game.Match.engineStateVal == engineStates.HALF_END_DEPART_END);
        // Asked for while the sides leave the pitch, so the change can be made before the next
        // kick-off without a stop.
        Exchange(game.Match, side, 8, 12);
        PlayUntil(game, () => game.Match.engineStateVal == engineStates.KICK_OFF, 0.3f);

        Assert.DoesNotContain(game.Match.stateHistory, state => game.Match.isSubState(state.engineStateVal));
        Assert.True(game.Match.teams[side].players.ContainsKey(13));
        // Bookings are in seconds, so the 45th minute is 2700. Assert.Single also makes sure that
        // the change is booked once, although there were rollbacks.
        Assert.Equal(45 * 60, Assert.Single(game.Stats.teams[side].sub).time);
    }

    [Fact]
    public void The_computer_thinks_of_a_change_only_late_on_the_clock()
    {
        var minutes = new List<float>();
        for (int seed = 1; seed <= 8; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            // Set again for each seed, because the function reads the clock of the match it was
            // made for.
            MatchdayData.instance.GetBestSubInMatch = (_, slot, _) =>
            {
                Assert.InRange(slot, 5, 10);
                minutes.Add(game.Match.stateHistory[game.Match.LiveStateIndex].clockTime * cTimescale.TIMER_SCALE / 60);
                return 0;
            };
            game.Play();
        }
        // Assert.All passes on an empty list, so there must be proof that the computer asked at
        // all.
        Assert.NotEmpty(minutes);
        Assert.All(minutes, minute => Assert.True(minute >= 58));
    }

    [Fact]
    public void The_computer_takes_off_its_most_tired_man_wherever_he_plays_by_now()
    {
        int asked = 0;
        for (int seed = 1; seed <= 4; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            cTeam side = game.Match.HomeTeam;
            PlayUntil(game, () => game.Time >= 40);
            cTactics tactics = game.Match.getTeamTactics(TeamID.HOME);
            // The entries are rotated among three players, so that a place no longer gives away
            // the number of the man in it.
            int[] slots = tactics.lineUp;
            (slots[5], slots[8], slots[9]) = (slots[8], slots[9], slots[5]);
            Assert.True(game.Match.setTeamTactics(tactics, TeamID.HOME).success);
            MatchdayData.instance.GetBestSubInMatch = (team, slot, _) =>
            {
                if (team != (int)TeamID.HOME)
                    return 0;
                asked++;
                // Places 5 to 10 are compared, and the one asked about must hold the lowest
                // fitness among them.
                Assert.Equal(Enumerable.Range(5, 6).Min(FitnessAt), FitnessAt(slot));
                return 0;
            };
            // Freshness is set again before each step, so that running cannot upset the order:
            // number 6 stays at 0.86 and number 11 at 0.91.
            for (; !game.IsOver; game.Step(1 / 30f))
            {
                foreach ((int number, cPlayer player) in side.playerCache)
                    player.freshness = 0.8f + 0.01f * number;
            }

            float FitnessAt(int slot)
            {
                // The line-up leads from man to place, so finding who holds a place takes a
                // search; the cache is keyed by shirt number, hence the one added.
                int man = Array.IndexOf(game.Match.getTeamTactics(TeamID.HOME).lineUp, slot);
                return MathF.Floor(side.playerCache[man + 1].getFitness());
            }
        }
        // The check sits inside the callback and would pass unnoticed if it were never called.
        Assert.True(asked > 0);
    }

    [Fact]
    public void The_computer_brings_on_fresh_players_for_itself_alone()
    {
        // Summed over all seeds, since a single match may well go by without a change.
        int changes = 0;
        for (int seed = 1; seed <= 8; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed, isHomePlayed: true));
            game.Play();
            Assert.Empty(game.Stats.teams[TeamID.HOME].sub);
            List<cSubStats> made = game.Stats.teams[TeamID.AWAY].sub;
            Assert.InRange(made.Count, 0, 3);
            // The man who came on must still be among the players at the end, and the one he
            // replaced must be gone.
            Assert.All(made, change => Assert.True(game.Match.AwayTeam.players.ContainsKey(change.playerOn)
                && !game.Match.AwayTeam.players.ContainsKey(change.playerOff)));
            changes += made.Count;
        }
        Assert.True(changes > 0);
        Assert.Empty(log.Errors);
    }

    private static string SubsOf(HeadlessMatch game) =>
        string.Join(", ", game.Stats.teams[TeamID.HOME].sub.Select(sub => $"{sub.playerOn} for {sub.playerOff}"));

    /// <summary>
    /// Swapping the two entries gives each man the other's place; the match must accept the tactics
    /// or the test ends here.
    /// </summary>
    private static void Exchange(cMatch match, TeamID side, int one, int other)
    {
        cTactics tactics = match.getTeamTactics(side);
        (tactics.lineUp[one], tactics.lineUp[other]) = (tactics.lineUp[other], tactics.lineUp[one]);
        Assert.True(match.setTeamTactics(tactics, side).success);
    }

    private static void PlayUntil(HeadlessMatch game, Func<bool> reached, float rollbackSeconds = 0)
    {
        // The condition is tested before each step, so nothing is played if it already holds. The
        // limit of 1000 below ends a match that never gets there.
        for (float next = game.Time; !reached(); game.Step(1 / 30f))
        {
            Assert.True(game.Time < 1000);
            if (rollbackSeconds == 0 || game.Time < next)
                continue;
            // The first rollback comes at once, as next starts at the present time; later ones
            // follow at the given spacing, at most one per step.
            game.Match.Rollbacks.AddRollback(game.Time, MatchRollback.Reason.INPUT, TeamID.UNDEFINED);
            next += rollbackSeconds;
        }
    }
}
