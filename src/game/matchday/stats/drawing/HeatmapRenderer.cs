namespace Zavo;

/// <summary>Lays the ball's heat map over the pitch, or those of the chosen players.</summary>
public sealed class HeatmapRenderer : Widget
{
    private const int RequestFrames = 11;
    private const float timeBetweenHeatmaps = 0.25f;

    private static readonly HeatmapVisual ballPositionVisual = Palette("#3DDC97", "#FFE066", "#FF5D3D"),
        homePlayerVisual = Palette("#B9F24A", "#FFC857", "#FF5D3D"), awayPlayerVisual = Palette("#5AB0FF", "#C78BFF", "#FF5DA2");

    private readonly StatsOverviewController screen;
    private readonly Image heatmapDisplay;
    private readonly HeatmapLoadIcon loadIcon = new();
    private readonly Dictionary<(TeamID Side, int Player), Image> positionHeatmaps = [];
    private int? framesSinceRequest;
    private double nextRefresh;

    public HeatmapRenderer(StatsOverviewController screen)
    {
        this.screen = screen;
        heatmapDisplay = NewImage("Ball");
        AddChild(loadIcon);
        Add(new EveryFrame(CountRequest));
    }

    public void DisplayBallHeatmapVisual()
    {
        heatmapDisplay.Picture = HeatmapController.Instance.GetBallData().RenderHeatmap(ballPositionVisual);
        heatmapDisplay.SetActive(true);
    }

    public void DoWeNeedToRenderHeatmapsCheck()
    {
        loadIcon.ShowIcon();
        framesSinceRequest ??= 0;
    }

    public void RenderPlayerHeatmaps()
    {
        foreach ((TeamID side, int player, HeatmapData map) in PlayerMaps())
        {
            Image image = CreateHeatmapForPlayer(player, side);
            image.SetActive(screen.ShouldPlayerBeRendererd(player, side));
            if (image.ActiveSelf)
                image.Picture = map.RenderHeatmap(VisualOf(side));
        }
        loadIcon.HideIcon();
    }

    public void CreateHeatmapsForPlayers()
    {
        foreach (TeamID side in MatchSides.Both)
            PlayerPositionRecorder.Instance.GetAllPlayersOnTeam(side).ForEach(player => CreateHeatmapForPlayer(player, side));
    }

    public Image CreateHeatmapForPlayer(int player, TeamID side) =>
        positionHeatmaps.GetValueOrDefault((side, player)) ?? (positionHeatmaps[(side, player)] = NewImage($"{side} | {player}"));

    /// <summary>A request goes too, or its maps would come up over the next view.</summary>
    public void CloseHeatmaps()
    {
        framesSinceRequest = null;
        foreach (SceneObject child in Children)
            child.SetActive(false);
    }

    public void Cleanup()
    {
        foreach (Image image in positionHeatmaps.Values)
            image.Destroy();
        positionHeatmaps.Clear();
    }

    /// <summary>Brings one map that has gained places up to date.</summary>
    public void HeatmapRefreshCheck()
    {
        if (Clock.Time < nextRefresh || !screen.AreStatsOpen())
            return;
        foreach ((TeamID side, int player, HeatmapData map) in PlayerMaps()
            .Where(static of => of.Map.DoWeNeedNewHeatmaps()).Take(1))
        {
            map.RenderHeatmap(VisualOf(side));
            CreateHeatmapForPlayer(player, side).Repaint();
            nextRefresh = Clock.Time + timeBetweenHeatmaps;
        }
    }

    private void CountRequest()
    {
        if (++framesSinceRequest != RequestFrames)
            return;
        framesSinceRequest = null;
        RenderPlayerHeatmaps();
    }

    private Image NewImage(string name)
    {
        Image image = AddChild(new Image { Name = name, KeepsAspect = false, WaitsForPicture = true });
        image.SetActive(false);
        return image;
    }

    private static IEnumerable<(TeamID Side, int Player, HeatmapData Map)> PlayerMaps() =>
        from side in MatchSides.Both
        from entry in HeatmapController.Instance.GetHeatmapData(side)!
        select (side, entry.Key, entry.Value);

    private static HeatmapVisual VisualOf(TeamID side) => side == TeamID.HOME ? homePlayerVisual : awayPlayerVisual;

    /// <summary>A stop is left half way to its high colour, so that colour lies twice as far as the next stop's.</summary>
    private static HeatmapVisual Palette(string coolHex, string warmHex, string hotHex)
    {
        Colour none = Colour.Hex(coolHex + "00"), cool = Colour.Hex(coolHex + "70"), warm = Colour.Hex(warmHex + "C8");
        return new HeatmapVisual(
        [
            new(Colour.Lerp(warm, Colour.Hex(hotHex + "F0"), 2), warm, 0.5f),
            new(Colour.Lerp(cool, warm, 2), cool, 0.25f),
            new(cool, none, 0),
        ], none);
    }
}
