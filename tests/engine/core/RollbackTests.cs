using System.Reflection;

namespace Engine.Tests.Core;

/// <summary>A rollback that brings nothing new leads into the same match, however often and at whatever frame rate.</summary>
public class RollbackTests
{
    private static readonly FieldInfo[] stateFields =
        [.. typeof(cState).GetFields().Where(field => field.FieldType.IsValueType && field.Name is not (nameof(cState.timelineID)
            or nameof(cState.liveUpdated) or nameof(cState.uiEventsSent)))];

    [Theory]
    [InlineData(1, 30, false)]
    [InlineData(5, 60, false)]
    [InlineData(213, 144, true)]
    public void Rollbacks_that_change_nothing_change_nothing(int seed, int framesPerSecond, bool isQuick)
    {
        (ulong hash, List<cState> shown, List<string> log) = Play(seed, 1 / 30f, 0, false);
        (ulong hashAfterRollbacks, List<cState> shownAfterRollbacks, List<string> logAfterRollbacks) =
            Play(seed, 1f / framesPerSecond, 100, isQuick);
        Assert.Equal("", FirstDifference(shown, shownAfterRollbacks));
        Assert.Equal(hash, hashAfterRollbacks);
        Assert.Equal(log, logAfterRollbacks);
    }

    private static (ulong, List<cState>, List<string>) Play(int seed, float frame, int rollbacks, bool isQuick)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(seed));
        if (isQuick)
        {
            SeController.highlightMode = SeController.HIGHLIGHT_NONE;
            game.Match.aheadTime = cMatch.AHEAD_TIME_QUICK_PLAY;
        }
        // Kept as the picture keeps them, which drops repetitions.
        var told = new List<MEEvent>();
        MEEventManager.OnMEEventGenerated += told.Add;
        SeController.instance.OnRollback += time => told.RemoveAll(
            action => action.StartTime > time || action.StartTime == time && action.EventType != MEEventType.Tackle);
        var chance = new Random(seed);
        var shown = new List<cState>();
        float next = rollbacks > 0 ? 0 : float.MaxValue;
        while (!game.IsOver && game.Time < 1000)
        {
            if (game.Time >= next)
            {
                var reason = chance.Next(2) == 0 ? MatchRollback.Reason.INPUT : MatchRollback.Reason.TACKLE;
                game.Match.Rollbacks.AddRollback(game.Time + 3 * chance.NextSingle(), reason, TeamID.UNDEFINED);
                next = game.Time + 2 * 200 * chance.NextSingle() / rollbacks;
            }
            game.Step(frame);
            shown.AddRange(
                game.Match.stateHistory.Where(
                    state => state.liveUpdated && state.stateCount > (shown.Count == 0 ? 0 : shown[^1].stateCount)));
        }
        Assert.True(game.IsOver);
        return (game.Hash, shown,
            [.. MatchEventManager.Instance.AllEvents.Select(
                entry => $"{entry.Time} {entry.EventType} by {entry.Team} {entry.PlayerOnBall}"),
            .. told.Select(action => action.ToString()).Distinct().Order()]);
    }

    /// <summary>Names what to look for when a value is not saved, restored or cut.</summary>
    private static string FirstDifference(List<cState> expected, List<cState> found)
    {
        foreach ((cState one, cState other) in expected.Zip(found))
            foreach (FieldInfo field in stateFields)
                if (!Equals(field.GetValue(one), field.GetValue(other)))
                    return $"{field.Name} of state {one}: {field.GetValue(one)}, after a rollback {field.GetValue(other)}";
        return "";
    }
}
