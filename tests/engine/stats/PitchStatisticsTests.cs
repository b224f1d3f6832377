namespace Engine.Tests.Stats;

public class PitchStatisticsTests
{
    [Theory]
    [InlineData(0f, 0f, 0f, 0f)]
    [InlineData(-44.5f, 10.25f, -44f, 10.25f)]
    [InlineData(12.345f, 6.789f, 12f, 6.78f)]
    [InlineData(42.1f, 0f, 41f, 0f)]
    [InlineData(-47.5f, 0f, -47f, 0f)]
    public void A_packed_place_comes_back_to_the_metre_along_and_the_centimetre_across(float x, float z, float backX, float backZ)
    {
        var back = StatsPositionConverter.UnconvertPosition(StatsPositionConverter.ConvertPosition(new Vector3(x, -1f, z)));
        Assert.Equal(backX, back.X);
        Assert.Equal(backZ, back.Z, 0.001f);
    }

    [Theory]
    [InlineData(35f, -25f, 38f, 2f, 1, true)]
    [InlineData(35f, -25f, 38f, 2f, -1, false)] // the wrong end
    [InlineData(35f, -5f, 38f, 2f, 1, false)]   // not from the wing
    [InlineData(10f, -25f, 38f, 2f, 1, false)]  // from midfield
    [InlineData(35f, -25f, 28f, 2f, 1, false)]  // outside the box
    public void A_cross_goes_from_the_wing_into_the_box(float x, float z, float toX, float toZ, int direction, bool cross) =>
        Assert.Equal(cross, CrossEvent.leadsIntoBox(new Vector3(x, 0f, z), new Vector3(toX, 0f, toZ), direction));

    [Theory]
    [InlineData(10f, 5f, true, 1)]
    [InlineData(10f, -5f, true, -1)]
    [InlineData(10f, 0f, true, 0)]    // on the line
    [InlineData(0f, 5f, false, 1)]    // level with the passer
    [InlineData(20f, -5f, false, -1)] // level with the receiver
    public void A_defender_is_passed_on_one_side_between_passer_and_receiver(float x, float z, bool isInRange, int side)
    {
        (Vector3 from, Vector3 to, Vector3 defender) = (Vector3.Zero, new Vector3(20f, 0f, 0f), new Vector3(x, 0f, z));
        Assert.Equal(isInRange, PassEvent.IsPositionInRangeOfPass(from, to, defender));
        Assert.Equal(side, MathF.Sign(PassEvent.getSideOfLine(from, to, defender)));
    }
}
