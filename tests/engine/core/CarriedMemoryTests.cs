namespace Engine.Tests.Core;

public sealed class CarriedMemoryTests : IDisposable
{
    private const int Yellow = 4;

    public void Dispose() => MatchFeaturePlaceholder.UseTactics = false;

    [Theory]
    [InlineData(3)]
    [InlineData(1003)]
    public void A_rollback_puts_back_what_a_match_of_two_computers_changes(int seed)
    {
        HeadlessMatch game = NewMatch(seed);
        var undone = new UndoneFuture(game);
        bool hasChanged = false;
        MatchFeaturePlaceholder.UseTactics = true;
        SeController.instance.debugForceFouls = [Yellow, Yellow];
        SeController.instance.debugForceInjuries = SeController.LotsOfInjuries;
        while (!game.IsOver)
        {
            game.Step(1 / 30f);
            if (!hasChanged && game.Time > 40)
                hasChanged = ChangeFormation(game.Match);
            undone.CompareNewKindOfState();
        }
        undone.AssertNothingLost();
    }

    [Theory]
    [InlineData(3)]
    [InlineData(1003)]
    public void A_rollback_puts_back_what_a_person_at_the_controls_changes(int seed)
    {
        HeadlessMatch game = NewMatch(seed);
        _ = new ClumsyOpponent();
        var undone = new UndoneFuture(game);
        new Scene.ScriptedPlayer(game, seed).Play(30, undone.CompareNewKindOfState);
        undone.AssertNothingLost();
    }

    [Fact]
    public void Whoever_sets_off_in_the_shown_state_is_no_longer_busy_with_what_was_planned_for_him()
    {
        HeadlessMatch game = NewMatch(3);
        cPlayer? busy = null;
        while (busy == null)
        {
            game.Step(1 / 30f);
            busy = game.Match.HomeTeam.players.Values.FirstOrDefault(IsPlannedFor);
        }
        game.Match.ForgetFutureOf(busy);
        Assert.False(IsPlannedFor(busy));

        bool IsPlannedFor(cPlayer player) => player.indyList.sections[^1].t >= game.Match.currentState!.nextStateTime;
    }

    [Fact]
    public void The_memory_of_a_state_that_is_over_serves_the_next()
    {
        HeadlessMatch game = NewMatch(3);
        HashSet<CarriedValues> used = [];
        int states = 0;
        for (; !game.IsOver; states = game.Match.stateCount)
        {
            game.Step(1 / 30f);
            used.UnionWith(game.Match.stateHistory.Select(state => state.carried).OfType<CarriedValues>());
        }
        Assert.InRange(used.Count, 1, states / 4);
    }

    /// <summary>Also one man comes on for another.</summary>
    private static bool ChangeFormation(cMatch match)
    {
        cTactics wish = match.getTeamTactics(TeamID.HOME);
        (wish.lineUp[8], wish.lineUp[12]) = (wish.lineUp[12], wish.lineUp[8]);
        wish.inst.formationid = 4;
        return match.setTeamTactics(wish, TeamID.HOME).success;
    }

    private static HeadlessMatch NewMatch(int seed) => new(FixtureMaker.Make(seed), minutes: 1);
}
