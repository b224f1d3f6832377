namespace Engine.Tests.Stats;

public sealed class HeatmapTests
{
    private static readonly HeatmapVisual greys = new([new(Colour.White, Colour.Black, 0)]);

    private readonly HeatmapData map = new(180, 128, Vector2.Zero, new Vector2(45, 32));

    [Theory]
    [InlineData(0f, 0f, 91, 65)]
    [InlineData(-45f, -32f, 1, 1)]
    [InlineData(-50f, 40f, 0, 127)]
    [InlineData(44.7f, -40f, 179, 0)]
    public void No_place_is_lost(float x, float z, int column, int row) =>
        Assert.Equal((column, row), map.WorldPosToCoords(new Vector3(x, 0, z)));

    [Fact]
    public void A_place_warms_a_cone_whose_colours_stay_however_often_it_is_looked_at()
    {
        for (int look = 0; look < 5; look++)
            map.RenderHeatmap(greys);
        map.AddDataPoint(Vector3.Zero, 10);

        Assert.Equal([0.9f, 0.9f, 0.1f, 0f], [map[91, 65], map[90, 65], map[100, 65], map[81, 65]]);
        Assert.InRange(map.RenderHeatmap(greys).Pixels[(65 * 180 + 90) * 4], 127, 128);
    }

    [Theory]
    [InlineData(1.5f, 2f)]
    [InlineData(2.5f, 2f)] // the next is too far off
    [InlineData(4.5f, 5f)]
    [InlineData(5f, null)]
    public void A_player_is_found_at_the_nearest_record(float asked, float? found)
    {
        var store = new PlayerPositionStore();
        foreach (float time in (float[])[1, 2, 5, 6])
            store.AddPlayerPosition(new v3d(0.9f, 0, 0), time);

        Assert.Equal(found, store.GetClosestPositionToTime(asked)?.Time);
        Assert.Equal(0, store.DistanceMoved);
    }
}
