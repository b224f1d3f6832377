/*
 * Covers the small rules around players and tactics: attribute changes, short names, ability
 * charges, comparing instructions, and turning positions, colour texts and times into roles,
 * colours and section indexes. Each test builds its own objects and needs no hosted match. Numbers
 * that stand for roles or abilities are fixed here as expected results, so renumbering them breaks
 * these tests.
 */
using System.Globalization;
using static ME.Data.PlayerPosition;

namespace Engine.Tests.Data;

public sealed class PlayerAndTacticsTests
{
    [Fact]
    public void A_changed_attribute_goes_back_to_what_it_was_first()
    {
        var pace = new PlayerData.Attribute(12);
        pace.MultiplyValue(1.5f, 20);
        // 12 times 1.5 is 18, and doubling goes past the limit of 20 passed in, so the value stops
        // there. unmoddedValue must still be 12, not the 18 in between, or RevertValue could not
        // get back to the start.
        pace.MultiplyValue(2, 20);
        Assert.Equal((20f, 12f), (pace.value, pace.unmoddedValue));

        pace.RevertValue();
        Assert.Equal((12f, false), (pace.value, pace.modded));
    }

    [Fact]
    public void Attributes_out_of_range_are_reported_each()
    {
        using var log = new LoggedLines();
        var player = new PlayerData();
        player.AssertAttributeValues();
        player.pace.value = 21;
        // Comparisons with NaN are false, so a check written as "below the minimum or above the
        // maximum" would let it pass. The untouched player above adds no error, which leaves one
        // for 21 and one for NaN.
        player.passing.value = float.NaN;
        player.AssertAttributeValues();
        Assert.Equal(["modded attribute value invalid", "modded attribute value invalid"], log.Errors);
    }

    [Theory]
    [InlineData("Ana", "Lind", null, "A. Lind")]
    [InlineData("", "Lind", null, "Lind")]
    [InlineData("Ana", "Lind", "Ali", "Ali")]
    public void The_short_name_is_made_from_the_names_unless_given(string forename, string surname,
        string? given, string expected)
    {
        var player = new PlayerData { foreName = forename, surName = surname };
        if (given != null)
            player.shortName = given;
        Assert.Equal(expected, player.shortName);
    }

    [Fact]
    public void Abilities_are_sorted_by_kind_and_run_out()
    {
        var abilities = new SpecialAbilityContainer();
        // The abilities go in as 18, 8, 1, but the attacking ones come out as 1, 18. The fixed
        // abilities are set up before the two lists that are read below.
        foreach (int ability in (int[])[18, 8, 1])
            abilities.SetPlayerAbility(ability, 2);
        abilities.InitFixedPlayerAbilities(abilities.PlayerAbilities);
        abilities.InitAttackingAbilities();
        abilities.InitDefensiveAbilities();
        Assert.Equal([1, 18], abilities.PlayerAttackingAbilties);
        Assert.Equal([8], abilities.PlayerDefensiveAbilities);

        // Three uses of two charges end at 0, not -1, and the initial count stays 2. An ability
        // the player lacks can be decremented without effect and reads as 0.
        for (int i = 0; i < 3; i++)
            abilities.DecrementAbility(18);
        abilities.DecrementAbility(99);
        Assert.Equal((0, 2, 0),
            (abilities.GetChargesForAbility(18), abilities.GetInitialChargesForAbility(18), abilities.GetChargesForAbility(99)));
    }

    [Fact]
    public void Instructions_are_equal_after_copying_until_something_that_counts_changes()
    {
        var from = new cTactics.Instructions { formationid = 4, mentality = new(5) };
        var to = new cTactics.Instructions();
        Assert.False(to.equal(from));

        to.copy(from);
        Assert.True(to.equal(from));
        // The work rate is ignored by equal but counts in equalWithoutFormationCheck; with
        // formationid it is the other way round.
        to.workrateid = new(3);
        Assert.True(to.equal(from));
        Assert.False(to.equalWithoutFormationCheck(from));

        to.workrateid = from.workrateid;
        to.formationid = 1;
        Assert.False(to.equal(from));
        Assert.True(to.equalWithoutFormationCheck(from));

        // copy must not share the role array, or this change would reach the copy as well and the
        // two would still be equal.
        from.playerRoles[3] = new(1);
        Assert.Equal(0, to.playerRoles[3].value);
        Assert.False(to.equalWithoutFormationCheck(from));
    }

    /// <summary>
    /// Positions are flags, and the combination decides: FC alone gives 40, with AMC 43 and with FL
    /// 44. GK wins over DC, and no position at all gives 0.
    /// </summary>
    [Theory]
    [InlineData(GK | DC, 1)]
    [InlineData(DL, 13)]
    [InlineData(DR, 11)]
    [InlineData(DL | DML, 14)]
    [InlineData(DC, 10)]
    [InlineData(DC | DMR, 11)]
    [InlineData(DMC | MC, 20)]
    [InlineData(AMC | FC, 43)]
    [InlineData(AMC | MC, 28)]
    [InlineData(AML | ML, 27)]
    [InlineData(ML, 25)]
    [InlineData(FC, 40)]
    [InlineData(FL | FC, 44)]
    [InlineData((PlayerPosition)0, 0)]
    public void Positions_give_a_default_role(PlayerPosition positions, int role) =>
        Assert.Equal(role, MatchdayHelpers.GetPlayerDescriptionFromPosition((int)positions));

    /// <summary>
    /// Six digits give an opaque colour, and a fourth pair is the alpha, so 80 in hex becomes 128.
    /// Text that cannot be read, such as one with a leading #, gives opaque black instead of an
    /// exception.
    /// </summary>
    [Theory]
    [InlineData("FF0000", 255, 0, 0, 255)]
    [InlineData("00FF0080", 0, 255, 0, 128)]
    [InlineData("null", 0, 0, 0, 255)]
    [InlineData("1", 170, 170, 170, 255)]
    [InlineData("#FF0000", 0, 0, 0, 255)]
    public void Colour_texts_from_elsewhere_never_fail(string text, byte r, byte g, byte b, byte a) =>
        Assert.Equal(new Colour32(r, g, b, a), MatchdayHelpers.HexToColour(text).ToBytes());

    private struct Section : SearchableStartTime
    {
        public float StartTime { get; set; }
    }

    /// <summary>
    /// The answer is the index of the last section that starts at or before the time, or -1 when
    /// the list is empty or the time lies before the first of several. A lone section is found even
    /// for an earlier time: 5 at time 2 gives 0.
    /// </summary>
    [Theory]
    [InlineData("", 4, -1)]
    [InlineData("5", 2, 0)]
    [InlineData("0 10 20", -1, -1)]
    [InlineData("0 10 20", 5, 0)]
    [InlineData("0 10 20", 10, 1)]
    [InlineData("0 10 20", 25, 2)]
    [InlineData("0 10 10 10 20", 15, 3)]
    [InlineData("0 10 10 10 20", 10, 3)] // of several that start together the last counts
    public void The_section_in_force_is_found(string starts, float time, int index)
    {
        var sections = starts.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(start => new Section { StartTime = float.Parse(start, CultureInfo.InvariantCulture) }).ToList();
        Assert.Equal(index, SearchHelpers.BinarySearch.FindBeforeOrAtTime(sections, sections.Count, time));
    }
}
