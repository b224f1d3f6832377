/*
 * Checks the values a match is set up with: period times, corner and kick settings, editable
 * values, weights by skill, the injury catalogue and the memory switches. Most are tables or
 * defaults, so the checks read them from freshly made objects and compare counts, order and
 * limits. An edit to a table that changes these numbers needs the expected ones changed with it.
 */
namespace Engine.Tests.Foundation;

public class SetupTests
{
    /// <summary>
    /// Minutes become seconds: 3 minutes give halves of 90. Extra time adds two halves of 60 to the
    /// end, even for a match of no length.
    /// </summary>
    [Theory]
    [InlineData(3, 90, 180, 240, 300)]
    [InlineData(0, 0, 0, 60, 120)]
    public void Periods_follow_from_the_length_of_the_match(float minutes, float half, float full,
        float extraHalf, float extraFull)
    {
        cPeriods periods = new(minutes, 2);
        Assert.Equal((half, full, extraHalf, extraFull),
            (periods.halfTime, periods.fullTime, periods.etHalfTime, periods.etFullTime));
    }

    [Fact]
    public void Corners_know_a_place_for_everybody()
    {
        cMatchSetup setup = new();
        Assert.Equal(3, setup.corners.Count);
        // Range takes a start and a count, so these are the players 2 to 11 in that order; number
        // 1 has no place in a corner.
        Assert.All(setup.corners,
            corner => Assert.Equal(Enumerable.Range(2, 10), corner.players.Select(player => player.playerNum)));
        Assert.All(setup.corners.SelectMany(corner => corner.players), player => Assert.Equal(3, player.pos.Count));
        Assert.Equal(11, setup.cornerDefencePos.Count);
        Assert.Equal((15f, 24.75f, 20f, 35f),
            (setup.kick.pass.min, setup.kick.pass.max, setup.kick.shoot.min, setup.kick.shoot.max));
    }

    [Fact]
    public void An_overridden_value_goes_back_to_its_first()
    {
        EditableFloat value = new(5);
        // Reverting a value that was never changed must leave it alone.
        value.RevertValue();
        Assert.Equal(5, value.Value);
        value.ModifyValue(6);
        // A second change must not replace the remembered value, or the revert would give 6
        // instead of 5.
        value.ModifyValue(7);
        value.RevertValue();
        Assert.Equal((5, false), (value.Value, value.IsModifiedByMatchEditor));
    }

    /// <summary>
    /// The weight runs straight between three points: skill 0.1 gives 0.8, 0.4 gives 1 and 0.8
    /// gives 1.2. So 0.25, half way to the middle, gives 0.9 and 0.6 gives 1.1. Skills outside 0.1
    /// to 0.8 are held at the nearer limit.
    /// </summary>
    [Theory]
    [InlineData(0, 0.8f)]
    [InlineData(0.4f, 1)]
    [InlineData(0.25f, 0.9f)]
    [InlineData(0.6f, 1.1f)]
    [InlineData(1, 1.2f)]
    public void Skill_moves_a_weight_between_its_limits(float skill, float expected)
    {
        cMatchSetup.PersonalWeightFactors factors = new();
        factors.SetResultLimits(0.8f, 1.2f);
        factors.SetAttributeLimits(0.1f, 0.4f, 0.8f);
        Assert.Equal(expected, cMatchSetup.GetPersonalWeight(skill, factors), 5);
    }

    [Fact]
    public void Injuries_come_in_the_order_of_the_catalogue()
    {
        cInjuries injuries = new() { soccerEngine = new cSoccerEngine { rand = new DeterministicRandom(1) } };
        int[] keys = injuries.filter((_, _) => true, 0).ToArray();
        Assert.Equal(95, keys.Length);
        Assert.Equal(keys.Order(), keys);
        // The counts for severities 1 to 5 add up to the 95 entries above, so a new injury changes
        // both numbers.
        Assert.Equal([17, 8, 13, 28, 29],
            Enumerable.Range(1, 5).Select(severity => injuries.filter(injuries.testInj, severity).Count));
        Assert.Equal(2, injuries.getDuration(injuries.data[112]));
        Assert.Equal(3, injuries.getDuration(injuries.data[146]));
        // This duration is drawn from a range, so only its limits are checked, while the two above
        // are fixed.
        Assert.InRange(injuries.getDuration(injuries.data[130]), 57, 83);
        Assert.True(injuries.isInjuryRecordState(408));
        Assert.False(injuries.isInjuryRecordState(406));
    }

    [Fact]
    public void A_switch_nobody_registered_answers_with_its_default()
    {
        // GetValues returns the values in ascending order, so the result can be compared with a
        // sorted list.
        MemoryOption.Type[] on = Enum.GetValues<MemoryOption.Type>().Where(MemoryOptions.GetMemoryOptionEnabled).ToArray();
        Assert.Equal([5, 6, 7, 9], on.Select(type => (int)type));
    }
}
