/*
 * Lists the match's heat maps as buttons and paints the chosen one over a pitch. Layout builds the
 * hidden page and has to run before Open or Close. The first successful lookup through Instance
 * adds the buttons, and pressing one sends its data and palette to RenderHeatmap.
 */
namespace Zavo;

/// <summary>A button for each heat map of the match, and the picture of the one that was pressed last.</summary>
public sealed class DebugHeatmapRenderer : Component
{
    private static readonly HeatmapVisual BallVisual = Palette("#3DDC97", "#FFE066", "#FF5D3D"),
        HomeVisual = Palette("#B9F24A", "#FFC857", "#FF5D3D"), AwayVisual = Palette("#5AB0FF", "#C78BFF", "#FF5DA2");

    private static DebugHeatmapRenderer? instance;

    private readonly Image heatmapDisplay = new() { Name = "heatmapDisplay", KeepsAspect = false, WaitsForPicture = true };
    private readonly Column buttonParent = new() { Name = "buttonParent", Gap = 4 };
    private Widget heatmapCanvasGroup = null!;

    public static DebugHeatmapRenderer? Instance
    {
        get
        {
            if (instance.Exists())
                return instance;
            instance = Scenes.FindFirst<DebugHeatmapRenderer>(includeHidden: false);
            // Runs when an instance has just been found, not on later reads, which return above;
            // otherwise the buttons would be added again at each access.
            instance?.GenerateButtons();
            return instance;
        }
    }

    public void Open() => heatmapCanvasGroup.ShowUIGroup();

    public void Close() => heatmapCanvasGroup.DisableUIGroup();

    public void RenderHeatmap(HeatmapData hdata, HeatmapVisual visual)
    {
        heatmapDisplay.Picture = hdata.RenderHeatmap(visual);
        heatmapDisplay.Repaint();
    }

    /// <summary>For the players who have a map by now.</summary>
    public void GenerateButtons()
    {
        // The ball's data is asked for at each press, while the player buttons below keep the data
        // object they were made with.
        AddButton("Ball Heatmap", static () => HeatmapController.Instance.GetBallData(), BallVisual);
        foreach ((int number, HeatmapData data) in HeatmapController.Instance.GetHeatmapData(TeamID.HOME)!)
            AddButton($"Home {number} Heatmap", () => data, HomeVisual);
        foreach ((int number, HeatmapData data) in HeatmapController.Instance.GetHeatmapData(TeamID.AWAY)!)
            AddButton($"Away {number} Heatmap", () => data, AwayVisual);
    }

    internal Widget Layout()
    {
        // Starts invisible and without input until Open shows the group.
        heatmapCanvasGroup = new Row
        {
            Name = "Heat maps", Gap = 24, Opacity = 0, Interactable = false,
            Content =
            [
                new Widget
                {
                    Width = PitchDrawing.Metres.X * 10, Height = PitchDrawing.Metres.Y * 10, Anchor = Anchor.TopLeft,
                    Content = [new PitchMarkings(), heatmapDisplay],
                },
                new ScrollView { Grow = 1, Scrolled = buttonParent },
            ],
        };
        heatmapCanvasGroup.Add(this);
        return heatmapCanvasGroup;
    }

    /// <summary>
    /// Calling map inside the click puts off both the lookup and the painting until the button is
    /// pressed.
    /// </summary>
    private void AddButton(string words, Func<HeatmapData> map, HeatmapVisual visual) =>
        buttonParent.AddChild(new Button(words, clicked: () => RenderHeatmap(map(), visual)).MakeSmall());

    /// <summary>
    /// The bands run from hot through warm to cool, and each begins with the colour the one before
    /// ended in, so there is no hard edge between them. The two digits added to the hex code are
    /// the alpha: "#3DDC97" with "70" becomes "#3DDC9770", and "00" lets the pitch show through.
    /// </summary>
    private static HeatmapVisual Palette(string cool, string warm, string hot) => new(
    [
        new(Colour.Hex(hot + "F0"), Colour.Hex(warm + "C8"), 0.5f),
        new(Colour.Hex(warm + "C8"), Colour.Hex(cool + "70"), 0.25f),
        new(Colour.Hex(cool + "70"), Colour.Hex(cool + "00"), 0),
    ], Colour.Hex(cool + "00"));
}
