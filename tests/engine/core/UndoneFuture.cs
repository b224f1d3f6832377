/*
 * Looks for fields that a rollback fails to restore, by comparing readings from SimulationFields.
 * A test calls CompareNewKindOfState as the game goes on and AssertNothingLost at the end. Each
 * comparison borrows the running match, changes how far it generates ahead, and puts that back
 * before the game continues. Differences gather in one list, with one entry per field.
 */
namespace Engine.Tests.Core;

/// <summary>
/// The newest state is read, some more are generated and undone, and it is read again. Whatever is then different was not put
/// back.
/// </summary>
public sealed class UndoneFuture(HeadlessMatch game)
{
    private const float SecondsUndone = 5;

    /// <summary>
    /// Pairs of a state and the one to follow it; each pair is compared only once, because the
    /// readings are costly.
    /// </summary>
    private readonly HashSet<(int, int)> kindsOfState = [];
    /// <summary>
    /// Keyed by field and filled with TryAdd, so a field that differs in a thousand objects is
    /// reported once, by its first case.
    /// </summary>
    private readonly SortedDictionary<string, string> lost = [];

    public void AssertNothingLost()
    {
        Assert.True(lost.Count == 0,
            "Keep these in CarriedMemory, or mark them [NotCarried] or [WhenShown]:\n" + string.Join('\n', lost.Values));
    }

    public void CompareNewKindOfState()
    {
        cMatch match = game.Match;
        cState newest = match.stateHistory[^1];
        if (game.IsOver || !kindsOfState.Add((newest.engineStateVal, newest.nextEngineStateVal)))
            return;
        (float ahead, int statesAhead) = (match.aheadTime, match.aheadStateCount);
        // With no states asked for in advance, aheadTime alone decides how far generation goes.
        match.aheadStateCount = 0;
        match.OptimiseDribble = false;

        float time = newest.nextStateTime;
        // Loading and rolling back to the end of the newest state undoes nothing, so a difference
        // here comes from the rollback itself.
        Dictionary<WayToValue, object?> untouched = ReadNewest();
        match.RollBackStates(time);
        NoteDifferences(untouched, ReadNewest(), " with nothing undone");

        // Whoever wakes before the next state begins does so only once.
        while (match.updater.events[^1] is cPersonEvent)
            match.RunNext();
        (Dictionary<WayToValue, object?> now, Dictionary<WayToValue, object?> later) = ReadOn();
        // Five seconds of further states are made only to be thrown away by the rollback that
        // follows.
        GenerateUntil(time + SecondsUndone);
        match.RollBackStates(time);
        (Dictionary<WayToValue, object?> nowAgain, Dictionary<WayToValue, object?> laterAgain) = ReadOn();
        NoteDifferences(now, nowAgain, "");
        // What was rightly left as it is has been filled anew by then.
        NoteDifferences(later, laterAgain, " in the next state");

        (match.aheadTime, match.aheadStateCount) = (ahead, statesAhead);
        match.OptimiseDribble = true;
        // A step of no length lets the match generate up to its restored limits without moving the
        // game's clock.
        game.Step(0);

        (Dictionary<WayToValue, object?>, Dictionary<WayToValue, object?>) ReadOn()
        {
            Dictionary<WayToValue, object?> atEnd = ReadNewest();
            // Just past the end of the newest state, which is enough for the next one to begin.
            GenerateUntil(time + 0.001f);
            return (atEnd, ReadNewest());
        }

        Dictionary<WayToValue, object?> ReadNewest()
        {
            // Each reading starts from the newest state loaded afresh, so that both sides of a
            // comparison are taken at the same moment.
            Match.SimTime = match.stateHistory[^1].time;
            match.loadState(match.stateHistory[^1], isGenerating: true);
            // The match drops those that are over at its leisure.
            foreach (cPlayer player in match.persons.OfType<cPlayer>())
                player.decisionPersistentData.CleanupLocks(match.time);
            // GenerateUntil alters this, so it gets the same value before each reading and cannot
            // pass for a difference.
            match.aheadTime = ahead;
            return SimulationFields.Read(match);
        }

        void GenerateUntil(float end)
        {
            // The limit counts from the game's present time, so the wanted end has to be turned
            // into a distance.
            match.aheadTime = end - game.Time;
            game.Step(0);
        }

        void NoteDifferences(Dictionary<WayToValue, object?> first, Dictionary<WayToValue, object?> again, string when)
        {
            // Remove takes out each way found in both readings; what is left for the second loop
            // exists only in the later one.
            foreach ((WayToValue way, object? value) in first)
                if (!again.Remove(way, out object? other) || !Equals(value, other))
                    lost.TryAdd(way.Field, $"{way}: {value} became {other} at {time}{when}");
            foreach ((WayToValue way, object? value) in again)
                lost.TryAdd(way.Field, $"{way}: nothing became {value} at {time}{when}");
        }
    }
}
