/*
 * Checks that Validate on a MatchdayBase record applies the attributes on its fields and leaves
 * the text of the broken rule in ErrorMessage. Each case changes one field of a valid Squad, so a
 * single rule is broken at a time.
 */
using ME.Data.ValidationAttributes;

namespace Engine.Tests.Data;

public class ValidatorTests
{
    /// <summary>
    /// The starting values sit exactly on their limits, so the unchanged case shows that the limits
    /// themselves are allowed.
    /// </summary>
    private sealed class Squad : MatchdayBase
    {
        [ContainsAtLeast(2)] public object? Men = new int[2];
        [ContainsAtLeast(1)] public int[]? Kits = [1];
        [StringLength(5)] public string Name = "abcde";
    }

    private static readonly int[] one = [1];

    /// <summary>
    /// A null text means that the record is valid. The last case expects a refusal with an empty
    /// message, which is why the two are kept apart.
    /// </summary>
    public static TheoryData<Action<object>, string?> Squads => new()
    {
        { static _ => { }, null },
        { static squad => ((Squad)squad).Men = one, "Object: Men\nMust contain AT LEAST (2) item(s)" },
        { static squad => ((Squad)squad).Men = 3, "Item: Men\nMust be Array, List, or String to use attribute properly" },
        { static squad => ((Squad)squad).Kits = [], "Object: Kits\nMust contain AT LEAST (1) item(s)" },
        { static squad => ((Squad)squad).Kits = null, "Object: Kits\nMust contain AT LEAST (1) item(s)" },
        { static squad => ((Squad)squad).Name = "abcdef", "" },
    };

    [Theory]
    [MemberData(nameof(Squads))]
    public void A_record_tells_which_rule_it_breaks(Action<object> change, string? error)
    {
        var squad = new Squad();
        change(squad);

        Assert.Equal(error == null, squad.Validate());
        Assert.Equal(error ?? "", squad.ErrorMessage);
    }
}
