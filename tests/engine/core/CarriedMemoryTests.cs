namespace Engine.Tests.Core;

/// <summary>
/// The newest state is read, some more are generated and undone, and it is read again. Whatever is then different was not put
/// back.
/// </summary>
public sealed class CarriedMemoryTests : IDisposable
{
    private const float SecondsUndone = 5;

    private const int Yellow = 4;

    private readonly HeadlessMatch game = new(FixtureMaker.Make(3), minutes: 1);
    private readonly HashSet<(int, int)> kindsOfState = [];
    private readonly SortedDictionary<string, string> lost = [];
    private bool hasChanged;

    public void Dispose() => MatchFeaturePlaceholder.UseTactics = false;

    [Fact]
    public void A_rollback_puts_back_what_a_match_of_two_computers_changes()
    {
        MatchFeaturePlaceholder.UseTactics = true;
        SeController.instance.debugForceFouls = [Yellow, Yellow];
        SeController.instance.debugForceInjuries = SeController.LotsOfInjuries;
        while (!game.IsOver)
        {
            game.Step(1 / 30f);
            if (!hasChanged && game.Time > 40)
                hasChanged = ChangeFormation();
            RollBackEveryKindOfState();
        }
        AssertNothingLost();
    }

    [Fact]
    public void A_rollback_puts_back_what_a_person_at_the_controls_changes()
    {
        _ = new ClumsyOpponent();
        new Scene.ScriptedPlayer(game, seed: 5).Play(30, RollBackEveryKindOfState);
        AssertNothingLost();
    }

    [Fact]
    public void Whoever_sets_off_in_the_shown_state_is_no_longer_busy_with_what_was_planned_for_him()
    {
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
    private bool ChangeFormation()
    {
        cTactics wish = game.Match.getTeamTactics(TeamID.HOME);
        (wish.lineUp[8], wish.lineUp[12]) = (wish.lineUp[12], wish.lineUp[8]);
        wish.inst.formationid = 4;
        return game.Match.setTeamTactics(wish, TeamID.HOME).success;
    }

    private void AssertNothingLost()
    {
        Assert.True(lost.Count == 0,
            "Keep these in CarriedMemory, or mark them [NotCarried] or [WhenShown]:\n" + string.Join('\n', lost.Values));
    }

    private void RollBackEveryKindOfState()
    {
        cMatch match = game.Match;
        cState newest = match.stateHistory[^1];
        if (game.IsOver || !kindsOfState.Add((newest.engineStateVal, newest.nextEngineStateVal)))
            return;
        (float ahead, int statesAhead) = (match.aheadTime, match.aheadStateCount);
        match.aheadStateCount = 0;
        match.OptimiseDribble = false;

        float time = newest.nextStateTime;
        Dictionary<string, object?> untouched = ReadNewest();
        match.RollBackStates(time);
        NoteDifferences(untouched, ReadNewest(), " with nothing undone");

        GenerateUntil(time);
        (Dictionary<string, object?> now, Dictionary<string, object?> later) = ReadOn();
        GenerateUntil(time + SecondsUndone);
        match.RollBackStates(time);
        (Dictionary<string, object?> nowAgain, Dictionary<string, object?> laterAgain) = ReadOn();
        NoteDifferences(now, nowAgain, "");
        // What was rightly left as it is has been filled anew by then.
        NoteDifferences(later, laterAgain, " in the next state");

        (match.aheadTime, match.aheadStateCount) = (ahead, statesAhead);
        match.OptimiseDribble = true;
        game.Step(0);

        (Dictionary<string, object?>, Dictionary<string, object?>) ReadOn()
        {
            Dictionary<string, object?> atEnd = ReadNewest();
            GenerateUntil(time + 0.001f);
            return (atEnd, ReadNewest());
        }

        Dictionary<string, object?> ReadNewest()
        {
            Match.SimTime = match.stateHistory[^1].time;
            match.loadState(match.stateHistory[^1], isGenerating: true);
            // The match drops those that are over at its leisure.
            foreach (cPlayer player in match.persons.OfType<cPlayer>())
                player.decisionPersistentData.CleanupLocks(match.time);
            match.aheadTime = ahead;
            return SimulationFields.Read(match);
        }

        void GenerateUntil(float end)
        {
            match.aheadTime = end - game.Time;
            game.Step(0);
        }

        void NoteDifferences(Dictionary<string, object?> first, Dictionary<string, object?> again, string when)
        {
            foreach ((string way, object? value) in first)
                if (!again.Remove(way, out object? other) || !Equals(value, other))
                    lost.TryAdd(way.Split(' ')[0], $"{way}: {value} became {other} at {time}{when}");
            foreach ((string way, object? value) in again)
                lost.TryAdd(way.Split(' ')[0], $"{way}: nothing became {value} at {time}{when}");
        }
    }
}
