/*
 * Lists the clip files in a side panel, filtered by the search text. Open shows the panel and
 * calls Refresh, which replaces all rows with one for each matching name; a change in the search
 * field calls it too. Close hides the panel and opens the side menu.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>The clips on this machine.</summary>
public sealed class StandaloneVEEditor_loading : Panel
{
    private const string ObjectName = "ClipList";

    public readonly List<StandaloneVE_LoadingUIElement> ObjectsICouldLoad = [];
    public readonly Column LoadingParent;
    public readonly Button CloseBtn;
    public readonly TextField SearchField;

    public StandaloneVEEditor_loading() : base(Look.Surface.WithAlpha(0.94f))
    {
        Name = ObjectName;
        (Anchor, Width, Margin, Padding, Floats) = (Anchor.LeftEdge, 700, (24, 24, 24, 190), 20, true);
        Content =
        [
            new Column
            {
                Gap = 12,
                Content =
                [
                    new Row
                    {
                        Gap = 12,
                        Content =
                        [
                            new TextField("", "Search") { Name = "SearchField", Grow = 1, Changed = _ => Refresh() }
                                .As(out SearchField),
                            new Button("Close", clicked: Close) { Name = "CloseBtn" }.As(out CloseBtn),
                        ],
                    },
                    new ScrollView { Name = "Clips", Grow = 1, Scrolled = new Column { Gap = 8 }.As(out LoadingParent) },
                ],
            },
        ];
    }

    /// <summary>
    /// Found by name, so the constructor must set Name to ObjectName; it is null when the object
    /// found is not this panel.
    /// </summary>
    public static StandaloneVEEditor_loading? Instance => Scenes.Find(ObjectName) as StandaloneVEEditor_loading;

    public void Open()
    {
        SetActive(true);
        Refresh();
    }

    public void Refresh()
    {
        // The rows are destroyed before the list is cleared, because the list is what leads to
        // them.
        ObjectsICouldLoad.ForEach(static shown => shown.Destroy());
        ObjectsICouldLoad.Clear();
        foreach (string name in VEPlayerSerializer.GetAllFiles())
        {
            // Upper and lower case differ here, and an empty search matches every name.
            if (name.Contains(SearchField.Value, StringComparison.Ordinal))
                ObjectsICouldLoad.Add(LoadingParent.AddChild(new StandaloneVE_LoadingUIElement(name)));
        }
    }

    public void Close()
    {
        SetActive(false);
        StandaloneVisualEngine_SideMenu.Instance!.Open();
    }
}
