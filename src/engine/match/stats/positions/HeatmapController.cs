/*
 * Collects where the ball and each player have been, in one HeatmapData grid each. Positions come
 * in through the two Add methods, and player grids are made on first use. The shared Instance is
 * dropped at match start and by Cleanup, so callers should fetch it anew rather than keep it.
 * GetRadiusCoords and GetRadiusValues describe the spot around a place, and their entries
 * correspond by index.
 */
namespace ME;

/// <summary>The heat maps of a match: the ball's, and one for each player.</summary>
public sealed class HeatmapController
{
    /// <summary>
    /// Multiplied out, a grid has 180 by 128 cells and a spot a radius of 10 cells.
    /// </summary>
    private const int multiplier = 2, heatmapWidth = 90, heatmapHeight = 64, radius = 5;

    internal static HeatmapController? instance;

    private readonly Dictionary<int, HeatmapData> homePlayers = [], awayPlayers = [];
    private readonly Dictionary<int, float[]> radiusValueStore = [];
    private readonly HeatmapData ballPositionMap = NewMap();

    public bool SampleOncePerFrame;

    public static HeatmapController Instance => instance ??= new HeatmapController();

    public static int GetHeatmapWidth() => heatmapWidth * multiplier;
    public static int GetHeatmapHeight() => heatmapHeight * multiplier;
    public static int Radius() => radius * multiplier;

    public static void OnMatchStart() => instance = null;

    public void AddBallPositionToHeatmap(Vector3 point) => ballPositionMap.AddDataPoint(point, Radius());

    public void AddPlayerPositionToHeatmap(TeamID team, int player, v3d point)
    {
        if (GetHeatmapData(team) is not { } maps)
            return;
        if (!maps.TryGetValue(player, out HeatmapData? map))
            maps[player] = map = NewMap();
        // The last two components change places, because Vector3 points here carry the across
        // coordinate in z.
        map.AddDataPoint(new Vector3(point.vx, point.vz, point.vy), Radius());
    }

    /// <summary>
    /// Any team other than home or away gives null, and its positions are dropped.
    /// </summary>
    public Dictionary<int, HeatmapData>? GetHeatmapData(TeamID team) =>
        team == TeamID.HOME ? homePlayers : team == TeamID.AWAY ? awayPlayers : null;

    public HeatmapData GetBallData() => ballPositionMap;

    /// <summary>The cells that one place warms, counted from it, column by column.</summary>
    public static IEnumerable<(int X, int Y)> GetRadiusCoords(int radius) =>
        from x in Enumerable.Range(-radius, 2 * radius)
        from y in Enumerable.Range(-radius, 2 * radius)
        select (x, y);

    /// <summary>How much it warms each of them: a cone.</summary>
    public float[] GetRadiusValues(int radius) =>
        radiusValueStore.TryGetValue(radius, out float[]? cone) ? cone : radiusValueStore[radius] = CalculateRadius(radius);

    /// <summary>
    /// Cleans each grid before letting go of the instance, whereas OnMatchStart only lets go.
    /// </summary>
    public void Cleanup()
    {
        foreach (HeatmapData map in homePlayers.Values.Concat(awayPlayers.Values).Append(ballPositionMap))
            map.Cleanup();
        instance = null;
    }

    /// <summary>
    /// The order follows GetRadiusCoords. For radius 10 the centre gets 1, the cell (3, 4) at
    /// distance 5 gets 0.5, and corners beyond the radius get 0.
    /// </summary>
    private static float[] CalculateRadius(int radius) =>
        [.. GetRadiusCoords(radius).Select(cell => MathF.Max(0, radius - new Vector2(cell.X, cell.Y).Length()) / radius)];

    /// <summary>
    /// The last argument is half the size, 45 by 32, matching the pitch borders in
    /// PitchAreaCalculator.
    /// </summary>
    private static HeatmapData NewMap() =>
        new(GetHeatmapWidth(), GetHeatmapHeight(), Vector2.Zero, new Vector2(heatmapWidth, heatmapHeight) / 2);
}
