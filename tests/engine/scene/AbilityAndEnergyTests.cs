/*
 * Plays matches without a picture to check special abilities and sprint energy: what a charge
 * costs, which ability is chosen, and that frame rate and rollbacks leave the outcome alone. Some
 * tests step the match themselves. Those with a user join Hands to a callback that steps the
 * match, and then drive GameLoop.Step, which runs it. They call GameLoop.Reset when the user's
 * part is over. The ledger of charges and uses is reached through the static
 * SeController.instance, so it is read before another match is made.
 */
using Zavo;
using PlayerData = ME.Data.PlayerData;
using static ME.Qev_SpecialAbilitiesData;

namespace Engine.Tests.Scene;

public class AbilityAndEnergyTests
{
    private const float Frame = 1 / 30f;

    [Fact]
    public void A_drilled_pass_is_hit_harder_and_costs_one_charge_however_often_it_is_undone()
    {
        const int drilled = (int)SpecialAbilityType.DrilledPass, charges = 2;
        List<float> drilledSpeeds = [], plainSpeeds = [];
        // Drilled passes depend on how a match goes, so seeds are tried until three have been
        // seen, and after 20 seeds the count is checked as it stands.
        for (int seed = 1; seed <= 20 && drilledSpeeds.Count < 3; seed++)
        {
            FixtureInformation fixture = FixtureMaker.Make(seed);
            foreach (PlayerData player in fixture.Data.home.players.Skip(2))
                player.SpecialAbilities.InitFixedPlayerAbilities(
                    player.SpecialAbilities.PlayerAbilities = new() { [drilled] = charges });
            var game = new HeadlessMatch(fixture);
            using var seen = new Spectator(game);
            for (int frame = 1; !game.IsOver; frame++)
            {
                // Every two seconds of play the match is rolled back, so passes already worked out
                // can be undone and made again.
                if (frame % 60 == 0)
                    game.Match.RollbackDueToSwitchingToPlayerNeededInFuture();
                game.Step(Frame);
            }

            List<Spectator.Touch> passes = seen.Touches.FindAll(touch => touch.Player.team.homeAway == TeamID.HOME
                && touch.Deed is PassMEEvent or PassSpaceMEEvent && touch.State.engineStateVal == engineStates.PLAYER_IN_CONTROL);
            // The passes the spectator saw are set against the ledger. A player with two charges
            // who was seen to drill one pass must have one left; had an undone pass been charged
            // as well, there would be fewer.
            foreach (cPlayer player in game.Match.HomeTeam.playerCache.Values.Where(player => player.playerNum > 1))
                Assert.Equal(charges - passes.Count(pass => pass.Player == player && pass.Deed.SpecialAbilityID == drilled),
                    SeController.instance.Abilities.ChargesLeft(player, drilled));
            foreach (Spectator.Touch pass in passes)
                (pass.Deed.SpecialAbilityID == drilled ? drilledSpeeds : plainSpeeds).Add(v3d.length(pass.Flight.kickVelocity));
        }
        Assert.True(drilledSpeeds.Count >= 3, $"only {drilledSpeeds.Count} drilled passes");
        // The slowest drilled pass is held against the average plain one, so a single weak drilled
        // pass is enough to fail.
        Assert.True(drilledSpeeds.Min() > 1.3f * plainSpeeds.Average(),
            $"{drilledSpeeds.Min()} m/s against {plainSpeeds.Average()}");
    }

    [Theory]
    [InlineData(0, 0, SpecialAbilityType.None)]
    [InlineData(0, 1, SpecialAbilityType.CurledShot)]
    [InlineData(1, 0, SpecialAbilityType.PowerShot)]
    public void An_ability_without_charges_is_left_aside(int powerShots, int curledShots, SpecialAbilityType chosen)
    {
        FixtureInformation fixture = FixtureMaker.Make(1);
        PlayerData data = fixture.Data.home.players[10];
        data.SpecialAbilities.InitFixedPlayerAbilities(data.SpecialAbilities.PlayerAbilities = new()
        {
            [(int)SpecialAbilityType.PowerShot] = powerShots, [(int)SpecialAbilityType.CurledShot] = curledShots
        });
        cPlayer player = new HeadlessMatch(fixture).Match.HomeTeam.playerCache.Values.First(player => player.playerSetup == data);
        // One answer could be right by luck, so the question is put 20 times and must give the
        // same answer each time.
        for (int i = 0; i < 20; i++)
            Assert.Equal(chosen, player.GetAbilityToUse(InputType.GroundShot));
    }

    [Fact]
    public void A_match_full_of_abilities_is_the_same_at_any_frame_rate_and_through_rollbacks()
    {
        (ulong hash, int uses) = Play(Frame, rollbackEvery: int.MaxValue);
        // Without this check the comparisons below could pass on matches in which hardly any
        // ability was used.
        Assert.True(uses >= 5, $"only {uses} abilities were used");
        Assert.Equal((hash, uses), Play(1 / 144f, rollbackEvery: int.MaxValue));
        Assert.Equal((hash, uses), Play(Frame, rollbackEvery: 17));

        static (ulong, int) Play(float frameSeconds, int rollbackEvery)
        {
            FixtureInformation fixture = FixtureMaker.Make(4);
            // The first two players of each squad are left without abilities; the others get one
            // charge of each attacking ability.
            foreach (PlayerData player in fixture.Data.home.players.Skip(2).Concat(fixture.Data.away.players.Skip(2)))
            {
                player.SpecialAbilities.PlayerAbilities = AttackingSpecialAbilities.ToDictionary(ability => ability, _ => 1);
                player.SpecialAbilities.InitFixedPlayerAbilities(player.SpecialAbilities.PlayerAbilities);
            }
            var game = new HeadlessMatch(fixture);
            for (int frame = 1; !game.IsOver; frame++)
            {
                // With int.MaxValue the remainder is never zero within a match, so nothing is
                // rolled back; with 17 it happens on every seventeenth frame.
                if (frame % rollbackEvery == 0)
                    game.Match.PlayAnew();
                game.Step(frameSeconds);
            }
            return (game.Hash, SeController.instance.Abilities.Uses.Count);
        }
    }

    /// <summary>Without a picture there are no ability buttons, so this does what their presses hand to the match.</summary>
    [Fact]
    public void Abilities_that_are_pressed_give_the_same_match_at_every_frame_rate()
    {
        (ulong hash, string uses) = Play(30);
        // The uses are joined with one on each line, so the number of lines is the number of uses.
        Assert.True(uses.Split('\n').Length >= 8, uses);
        Assert.Equal((hash, uses), Play(144));

        static (ulong, string) Play(int framesPerSecond)
        {
            // Presses are made on this fixed tick and not on a frame, so they fall at the same
            // match times at 30 and at 144 frames a second.
            const float tick = 0.1f;
            FixtureInformation fixture = FixtureMaker.Make(4);
            foreach (PlayerData player in fixture.Data.home.players.Skip(2))
            {
                player.SpecialAbilities.PlayerAbilities = Enumerable.Range(1, 23).ToDictionary(ability => ability, _ => 3);
                player.SpecialAbilities.InitFixedPlayerAbilities(player.SpecialAbilities.PlayerAbilities);
            }
            var game = new HeadlessMatch(fixture);
            int ticks = 0, frame = 1, pressed = 0;
            // Both runs start from the same seed, so the frame rate is the only thing that differs
            // between them.
            Chance.Seed(1);
            Hands.Join(() =>
            {
                // Plays the whole frames that end before this tick does. At 144 frames a second
                // the first tick takes frames 1 to 14, as 14 / 144 is 0.097 and frame 15 would end
                // at 0.104.
                for (ticks++; (float)frame / framesPerSecond < ticks * tick; frame++)
                    game.StepTo((float)frame / framesPerSecond);
                // The remainder brings the match exactly to the tick, so both frame rates stand at
                // the same time when a button is pressed.
                game.StepTo(ticks * tick);
            });
            while (!game.IsOver)
            {
                GameLoop.Step(tick);
                // A restart waits for the user, so it is taken at once. In open play an ability is
                // pressed every 20 ticks, which is two seconds: the six attacking ones in turn
                // with the ball, the super tackle without it.
                if (Hands.Restart != null)
                    Hands.Tap(Hands.Restart == FixedRollbackType.Penalty ? Hands.Shoot : Hands.Pass);
                else if (ticks % 20 == 0 && Hands.Moment == AnalogInputActions.ActionState.OpenPlay
                    && Hands.Steered is { } player)
                    Press(player, Hands.HasBall ? pressed++ % 6 : 6, game.Time);
            }
            GameLoop.Reset();
            return (game.Hash, string.Join('\n', SeController.instance.Abilities.Uses));
        }

        static void Press(cPlayer player, int ability, float time)
        {
            // The passes and shots go through their buttons alone, the boosts are only switched on
            // in the ledger with the current time, and the super tackle needs both.
            AbilityLedger ledger = SeController.instance.Abilities;
            switch (ability)
            {
                case 0: AnalogInputButtonPass.instance!.PerformDrilledPass(); break;
                case 1: ledger.SwitchOn(player, SpecialAbilityType.DribbleBoost, time); break;
                case 2: AnalogInputButtonShoot.instance!.PerformCurledShot(); break;
                case 3: AnalogInputButtonPass.instance!.PerformHollywoodBall(); break;
                case 4: ledger.SwitchOn(player, SpecialAbilityType.SuperSprint, time); break;
                case 5: AnalogInputButtonShoot.instance!.PerformPowerShot(); break;
                default:
                    AnalogInputButtonTackle.instance!.PerfromSuperTackle();
                    ledger.SwitchOn(player, SpecialAbilityType.SuperTackle, time);
                    break;
            }
        }
    }

    [Fact]
    public void A_super_tackle_that_fails_gives_the_defender_back_to_the_stick()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(5), minutes: 10);
        Hands.Join(() => game.Step(Frame));
        // Being done with the tackle 0.1 s after it was made, while he is still the defender,
        // means that it failed. If that never happens, the match runs out and the message says
        // why.
        SuperTackle(game, () => !game.Match.RealtimeInputTackle && game.Time >= cPlayer.LastInputTackleTime + 0.1f,
            "every tackle was won");
        GameLoop.Reset();
        Assert.False(ModularMatchSections.isSuperTackle);
    }

    [Fact]
    public void A_super_tackle_that_is_undone_before_it_is_seen_is_made_again()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(5), minutes: 10);
        Hands.Join(() => game.Step(Frame));
        // The match is worked out ahead of what is shown, so a tackle can lie at or after the
        // current time. Only such a tackle can be undone before it is seen.
        SuperTackle(game, () => cPlayer.LastInputTackleTime >= game.Time, "no tackle was made ahead of the picture");
        float tackle = cPlayer.LastInputTackleTime;
        game.Match.PlayAnew();
        // A step of no length makes the match work out its future again without moving on, so the
        // tackle has to come back at the same time.
        game.Step(0);
        GameLoop.Reset();
        Assert.Equal(tackle, cPlayer.LastInputTackleTime);
    }

    /// <summary>Each defender whom the hands get asks for one, until one has been made as wanted.</summary>
    private static void SuperTackle(HeadlessMatch game, Func<bool> isAsWanted, string otherwise)
    {
        // Null means that no press is pending. The condition is not even asked then, so the time
        // of a tackle from before the first press cannot end the loop.
        cPlayer? tackler = null;
        while (tackler == null || !isAsWanted())
        {
            Assert.False(game.IsOver, otherwise);
            GameLoop.Step(Frame);
            bool defends = Hands.Moment == AnalogInputActions.ActionState.OpenPlay && !Hands.HasBall;
            // This defender has been asked already, so the loop only waits. When another one is
            // steered, or the side stops defending, the press is forgotten and the next defender
            // is asked afresh.
            if (defends && cPlayer.currentQevDefensive is { } defender && defender == tackler)
                continue;
            tackler = defends ? cPlayer.currentQevDefensive : null;
            if (tackler != null)
                AnalogInputButtonTackle.instance!.PerfromSuperTackle();
        }
    }

    [Fact]
    public void A_sprint_empties_the_bar_and_it_refills_once_the_ball_is_gone()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(5), minutes: 10);
        // Without tackles nobody stops the runner before his bar is empty.
        game.Match.EnableTackling = false;
        SideHandover handover = Hands.Join(() => game.Step(Frame));
        cPlayer? runner = null;
        // The pattern also holds while there is no runner yet, so the loop starts with null and
        // ends only with a player whose energy is exactly 0.
        while (runner is not { Energy_Qev_Start: 0 })
        {
            Assert.False(game.IsOver, "nobody ran out of breath");
            // The buttons are held anew before each step of the loop.
            Hands.Hold(Hands.Sprint);
            Hands.Hold(Hands.Tackle);
            GameLoop.Step(Frame);
            // The push made from his place is a circle round the centre plus a pull inwards that
            // grows with distance. At 10 m the pull is half as strong as the circling, at 20 m
            // equally strong, so he cannot drift off the pitch.
            runner = Hands.Controls.CurrentPlayer;
            // Round the centre spot, away from lines and keepers.
            if (runner?.GetPositionAbs(game.Time) is { } place)
                Hands.Push(new v3d(-place.vy, place.vx, 0) - place * (v3d.length(place) / 20));
        }

        GameLoop.Reset();
        // From here the side is no longer the user's and nobody holds the sprint. The match is
        // stepped directly, and the bar has 40 s to fill up to 1.
        handover.GiveBack();
        for (float emptyAt = game.Time; runner.Energy_Qev_Start < 1; game.Step(Frame))
            Assert.True(game.Time < emptyAt + 40, $"the bar stays at {runner.Energy_Qev_Start}");
    }
}
