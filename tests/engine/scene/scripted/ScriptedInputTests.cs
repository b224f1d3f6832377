/*
 * Plays scripted matches to their end and checks what the presses led to. The first test goes from
 * seed to seed until each kind of press and restart has been played; the second plays one seed at
 * 30, 60 and 144 frames per second and compares presses and hashes. A ScriptedMatch has finished
 * its match when its constructor returns, so the tests only read results.
 */
using static Engine.Tests.Scene.Verdicts;

namespace Engine.Tests.Scene;

/// <summary>Somebody who presses all the time, in every situation.</summary>
public class ScriptedInputTests
{
    private const int MostMatches = 6;

    /// <summary>
    /// These are the strings that Press.Name can give, and a restart's name goes before the kind: a
    /// pass from a kick-off ticks off KickOff, not Pass.
    /// </summary>
    private static readonly string[] EveryKind =
        [.. Enum.GetNames<Press.Kinds>(), .. Enum.GetNames<FixedRollbackType>().Except([nameof(FixedRollbackType.Unknown)])];

    [Fact]
    public void Each_input_shows_its_effect_and_the_log_holds_what_was_seen()
    {
        HashSet<string> missing = [.. EveryKind];
        // Two matches mostly bring every kind.
        for (int seed = 1; seed <= 2 || missing.Count > 0; seed++)
        {
            Assert.True(seed <= MostMatches, $"never played: {string.Join(", ", missing)}");
            var match = new ScriptedMatch(seed, framesPerSecond: 30);
            List<Verdict> verdicts = match.Verdicts.All, played = verdicts.FindAll(verdict => verdict.Outcome == Outcome.Played);

            Assert.Empty(match.Errors);
            Assert.Empty(
                verdicts.Where(verdict => verdict.Outcome is Outcome.Lost or Outcome.Wrong).Select(verdict => $"{verdict}"));
            Assert.Empty(match.Verdicts.Unasked);
            Assert.Empty(match.Verdicts.Jumps);
            Assert.InRange(played.Count, 120, verdicts.Count);
            // The median: of 120 sorted delays, the one at index 60 may be half a second at most.
            Assert.InRange(played.Select(verdict => verdict.Seconds).Order().ElementAt(played.Count / 2), 0, 0.5f);
            Assert.Empty(new Notebook(match.Seen).DifferencesFrom(match.Game));
            missing.ExceptWith(played.Select(verdict => verdict.Press.Name));
        }
    }

    /// <summary>Seed 9 plays a ball into space by what is known of the men; in seed 55 a frame falls on a throw-in.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(9)]
    [InlineData(55)]
    public void The_same_inputs_give_the_same_match_at_every_frame_rate(int seed)
    {
        var slow = new ScriptedMatch(seed, framesPerSecond: 30, minutes: 2);
        Assert.Contains(slow.Script.Presses, press => press.Kind == Press.Kinds.Defend);
        foreach (int framesPerSecond in (int[])[60, 144])
        {
            var fast = new ScriptedMatch(seed, framesPerSecond, minutes: 2);
            Assert.Equal(slow.Script.Presses.Select(press => $"{press}"), fast.Script.Presses.Select(press => $"{press}"));
            Assert.Equal(slow.Game.Hash, fast.Game.Hash);
        }
    }
}
