/*
 * Checks how kit colours are read from text, measured against each other and shared out among
 * guests, keepers and officials, and how nationality texts are matched. Most tests pass plain
 * values to static helpers and compare the answer. Those that use a KitData instance must fill it
 * first, because its colours are read from what was set. One test runs over sixty generated
 * fixtures instead of chosen examples.
 */
using Assets.Character;

namespace Engine.Tests.Characters;

public class KitColourTests
{
    /// <summary>
    /// The expected figures are rounded to one decimal, which the tolerance of 0.06 allows for. Red
    /// and blue lie further apart than black and white, so brightness alone cannot give these
    /// results.
    /// </summary>
    [Theory]
    [InlineData("000000", "FFFFFF", 100)]
    [InlineData("FF0000", "0000FF", 176.3)]
    [InlineData("FF0000", "00FF00", 170.6)]
    public void Colours_differ_as_the_eye_has_it(string first, string second, double difference) =>
        Assert.Equal(difference, KitData.HexColorDelta(first, second), 0.06);

    /// <summary>
    /// In the first two rows both guest kits are red and the result is neither: black against a
    /// white home side, white against a nearly black one. In the third, blue stays because it is
    /// further from red (176.3) than green is (170.6). In the last, red meets red and the second
    /// kit is worn.
    /// </summary>
    [Theory]
    [InlineData("FFFFFF", "FF0000", "FF0000", "000000", false)]
    [InlineData("101010", "FF0000", "FF0000", "FFFFFF", false)]
    [InlineData("FF0000", "0000FF", "00FF00", "0000FF", true)]
    [InlineData("FF0000", "FF0000", "0000FF", "0000FF", false)]
    public void Guests_change_only_when_it_clearly_helps(string home, string first, string second, string worn, bool isFirst)
    {
        var kits = new KitData();
        kits.SetFixtureKits(home, home, first, first, second, second);
        Assert.Equal((worn, isFirst), (KitData.ColorToHex(kits.awayColour1), kits.isAwayUsingHomeKit));
    }

    [Fact]
    public void Keepers_and_referee_take_the_greatest_contrast()
    {
        (Colour red, Colour blue) = (new(1, 0, 0), new(0, 0, 1));
        // Both calls get the same pair of colours, yet the two keepers must come out different
        // from each other.
        Assert.Equal("B8FF00", KitData.ColorToHex(KitData.GetHomeKeeperColor(red, blue)));
        Assert.Equal("00FFC5", KitData.ColorToHex(KitData.GetAwayKeeperColor(red, blue)));
        Assert.Equal((0, 2), (KitData.GetRefereeKit(red, blue), KitData.GetRefereeKit(Colour.White, Colour.Black)));

        var kits = new KitData();
        kits.PopulateWithVornData("FFFFFF", null, "000000", "null");
        Assert.Equal(default, kits.GetColourUsingPlayerType(CharacterData.Type.LINESMAN, 0)[KitData.PRIMARY]);
        // Called for its effect only: the linesman has the default colour before the referee has
        // been asked for, and a real one afterwards, so the order of these three lines matters.
        kits.GetColourUsingPlayerType(CharacterData.Type.REFEREE, 0);
        Assert.Equal(new Colour(1, 0, 0.68f), kits.GetColourUsingPlayerType(CharacterData.Type.LINESMAN, 0)[KitData.PRIMARY]);
        Assert.Equal(ClubKitStyle.Stripes, kits.awayKitStyle);
        Assert.Null(kits.GetKitPatternTexture(CharacterData.Type.AWAY_PLAYER, 0));
    }

    [Fact]
    public void In_no_fixture_is_a_keeper_or_the_referee_dressed_like_anybody_else()
    {
        foreach (FixtureInformation fixture in Enumerable.Range(1, 60).Select(static seed => FixtureMaker.Make(seed)))
        {
            var kits = new FixtureKits(fixture);
            List<Colour> worn = [.. KitLook.Of(fixture.Data.home).ShirtColours, .. KitLook.Of(fixture.Data.away).ShirtColours];
            foreach (Colour own in (Colour[])[kits.Referee, kits.HomeKeeper, kits.AwayKeeper])
            {
                Assert.All(worn, other => Assert.True(KitData.ColorDelta(own, other) > 40, $"{own} beside {other}"));
                // Each colour joins the list once it has passed, so the home keeper is also held
                // against the referee, and the away keeper against both.
                worn.Add(own);
            }
        }
    }

    /// <summary>
    /// In the third row the six characters are read in pairs: a space and F give 0F, 0 and a space
    /// give 00, then 10. Where no alpha is given it becomes FF, and null gives opaque black.
    /// </summary>
    [Theory]
    [InlineData("FF000080", "#FF000080")]
    [InlineData("F", "#AAAAAAFF")]
    [InlineData(" F0 10", "#0F0010FF")]
    [InlineData(null, "#000000FF")]
    public void Hex_texts_are_read_leniently(string? text, string colour) =>
        Assert.Equal(colour, ColorExtensions.HexToColour(text).ToHex());

    /// <summary>
    /// The trailing space belongs to the text that matches, so trimming the input would turn the
    /// first two rows around; letter case counts as well.
    /// </summary>
    [Theory]
    [InlineData("Jordanian ", Nationality.Jordanian)]
    [InlineData("Jordanian", Nationality.Unknown)]
    [InlineData("Guinea-Bissau", Nationality.GuineaBissau)]
    [InlineData("Solomon Islands", (Nationality)180)]
    [InlineData("english", Nationality.Unknown)]
    public void Nationalities_match_exactly(string text, Nationality nationality) =>
        Assert.Equal(nationality, NationalityData.ConvertToNationalityEnum(text));
}
