namespace Engine.Tests.Core;

/// <summary>
/// After a rollback the next state is made again from what the one before has left. Whatever is then different was neither
/// put back nor filled anew.
/// </summary>
public sealed class CarriedMemoryTests : IDisposable
{
    /// <summary>Every moment of a match is generated, undone and made again at least once.</summary>
    private const float SecondsBetween = 4, SecondsUndone = 5;

    private const int Yellow = 4;

    private readonly HeadlessMatch game = new(FixtureMaker.Make(3), minutes: 1);
    private readonly SortedDictionary<string, string> lost = [];

    /// <summary>By then the sides have lined up.</summary>
    private float next = 10;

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
            RollBackNowAndThen();
        }
        AssertNothingLost();
    }

    [Fact]
    public void A_rollback_puts_back_what_a_person_at_the_controls_changes()
    {
        _ = new ClumsyOpponent();
        new Scene.ScriptedPlayer(game, seed: 3).Play(30, RollBackNowAndThen);
        AssertNothingLost();
    }

    private void AssertNothingLost()
    {
        Assert.True(lost.Count == 0,
            "Keep these in CarriedMemory, or mark them [NotCarried] or [WhenShown]:\n" + string.Join('\n', lost.Values));
    }

    private void RollBackNowAndThen()
    {
        if (game.Time < next || game.IsOver)
            return;
        next = game.Time + SecondsBetween;
        cMatch match = game.Match;
        (float ahead, int statesAhead) = (match.aheadTime, match.aheadStateCount);
        match.aheadStateCount = 0;
        match.OptimiseDribble = false;
        game.Step(0);
        float time = match.stateHistory[^1].nextStateTime;

        Dictionary<string, object?> before = ReadNextState();
        Generate(ahead + SecondsUndone);
        Dictionary<string, object?> after = ReadNextState();

        foreach (string way in before.Keys.Union(after.Keys))
        {
            (object? first, object? again) = (before.GetValueOrDefault(way), after.GetValueOrDefault(way));
            if (!Equals(first, again))
                lost.TryAdd(way.Split(' ')[0], $"{way}: {first} became {again} at {time}");
        }
        (match.aheadTime, match.aheadStateCount) = (ahead, statesAhead);
        match.OptimiseDribble = true;
        game.Step(0);

        Dictionary<string, object?> ReadNextState()
        {
            match.RollBackStates(time);
            Generate(time - game.Time + 0.001f);
            match.loadState(match.stateHistory[^1], isGenerating: true);
            return SimulationFields.Read(match);
        }

        void Generate(float seconds)
        {
            match.aheadTime = seconds;
            game.Step(0);
        }
    }
}
