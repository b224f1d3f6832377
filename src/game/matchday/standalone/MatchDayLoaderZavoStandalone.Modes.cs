using ME.MatchdayEvent;

namespace Zavo;

// Which moments are shown, and how fast: a choice that only the match without menus offers.
public sealed partial class MatchDayLoaderZavoStandalone
{
    private const float BelowTheCards = 196;

    private static readonly Colour chosen = new(0.42352942f, 0.87058824f, 0.67058825f);
    private static readonly Colour other = new(0.3372549f, 0.3372549f, 0.3372549f);

    /// <summary>In the order of the modes.</summary>
    private static readonly string[] modeNames = ["All", "Short", "Extended"];

    private readonly Text speed = new("", Look.SmallStrong) { Name = "Speed", Anchor = Anchor.Centre };
    private Button[] modes = [];
    private int? shownSpeed;

    public override void OnControllerReadyForUI(ControllerReadyForUI e)
    {
        base.OnControllerReadyForUI(e);
        modes = [.. modeNames.Select(ModeButton)];
        Overlay!.AddChild(new Row
        {
            Name = "HighlightModes", Anchor = Anchor.TopRight, Margin = (0, BelowTheCards, MatchOverlayLayout.Inset, 0), Gap = 8,
            Content = [speed, .. modes],
        });
        speed.Add(new EveryFrame(FollowSpeed));
        events.AddListener<HighlightChange>(OnHighlightModeChange);
        OnHighlightModeChange(new HighlightChange(SeController.highlightMode));
    }

    public override void OnHighlightModeChange(HighlightChange e)
    {
        foreach ((int mode, Button button) in modes.Index())
            ((Panel)button.Find("Mark")!).Fill = mode == e.highlightMode ? chosen : other;
    }

    public override void OnSpeedChange(SpeedChange e) => speed.Value = $"X{e.speed}";

    public override void OnMatchControlsVisible(MatchControlsVisible e)
    {
        foreach (Button button in modes)
            button.Interactable = e.visible;
    }

    public override void OnShowCommentaryBar(ShowCommentaryBar e) => uiEvents.Emit(e);

    /// <summary>The controller announces no change of speed.</summary>
    private void FollowSpeed()
    {
        if (shownSpeed == Scene.speedLevel)
            return;
        shownSpeed = Scene.speedLevel;
        // A quick match has a level beyond the list.
        events.Emit(new SpeedChange(Scene.speedLevel, Scene.matchSpeeds.ElementAtOrDefault(Scene.speedLevel)));
    }

    private static Button ModeButton(string name, int mode) =>
        new(Translation.GetText($"match-moments-{name}".ToLowerInvariant()), clicked: () => Scene.highlightButton(mode))
        {
            Name = name, MinHeight = MatchOverlayLayout.BarHeight, Padding = (16, 0), Style = Look.SmallStrong,
            Content = [new Panel { Name = "Mark", IgnoresLayout = true, Anchor = Anchor.BottomEdge, Height = 6, Corner = 3 }],
        };
}
