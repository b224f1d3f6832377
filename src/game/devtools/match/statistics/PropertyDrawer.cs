/*
 * Folds and unfolds a content under a toggle, and can grey the whole section out. Build makes the
 * widget tree and puts the component on it; SetupDrawer then finds the parts by their names and
 * ties the toggle to Fold. From there the toggle's value drives the folding, also when Enable and
 * Disable change it.
 */
namespace Zavo;

/// <summary>A section of a developers' panel that folds at its top bar.</summary>
public sealed class PropertyDrawer : Component
{
    private const float DisabledOpacity = 0.6f;

    /// <summary>
    /// Read by SetupDrawer alone, so a later change has no effect until that runs again.
    /// </summary>
    public bool expandedInitially = true;

    private Toggle topBar = null!;
    private SceneObject rightArrow = null!, downArrow = null!;
    /// <summary>
    /// Also tells whether SetupDrawer has run: Enable and Disable call it first while this is null.
    /// </summary>
    private Widget? canvasGroup;
    private bool lastEnableOnState;

    /// <summary>
    /// Looked up once and then kept. The name must match the one that Build gives, as must the
    /// paths of the other parts.
    /// </summary>
    public SceneObject ContentsBox => field ??= Object.Find("Contents")!;

    public Text TopBarText => field ??= Object.Find<Text>("TopBar/Name")!;

    public TextField TopBarInput => field ??= Object.Find<TextField>("TopBar/Field")!;

    /// <summary>The children that the drawer looks for, around a content.</summary>
    public static Widget Build(string name, Widget content)
    {
        var drawer = new Column
        {
            Name = name, Gap = 4,
            Content =
            [
                new Toggle
                {
                    Name = "TopBar", MinHeight = 48,
                    Content =
                    [
                        new Icon(Icons.Right) { Name = "RightArrow", Anchor = Anchor.MiddleLeft }.Hidden(),
                        new Icon(Icons.Down) { Name = "DownArrow", Anchor = Anchor.MiddleLeft },
                        new Text(name, DebugWords.Small) { Name = "Name", Anchor = Anchor.MiddleLeft, Margin = (28, 0, 0, 0) },
                        new TextField
                        {
                            Name = "Field", Anchor = Anchor.MiddleRight, Width = 160, Height = 40, Margin = (0, 0, 96, 0),
                        },
                    ],
                },
                new Widget { Name = "Contents", Content = [content] },
            ],
        };
        // Added last, because OnCreated looks for the children by name and needs them in place.
        drawer.Add<PropertyDrawer>();
        return drawer;
    }

    public void SetupDrawer()
    {
        topBar = Object.Find<Toggle>("TopBar")!;
        (rightArrow, downArrow) = (Object.Find("TopBar/RightArrow")!, Object.Find("TopBar/DownArrow")!);
        // The toggle takes the present state of the contents before Changed is set, so the last
        // assignment below is a change only where expandedInitially differs from it.
        topBar.SetQuietly(ContentsBox.ActiveSelf);
        canvasGroup = (Widget)Object;
        topBar.Changed = isOn =>
        {
            if (isOn)
                Expand();
            else
                Collapse();
        };
        topBar.Value = expandedInitially;
    }

    public void Collapse() => Fold(isFolded: true);

    public void Expand() => Fold(isFolded: false);

    public void Enable()
    {
        if (canvasGroup == null)
            SetupDrawer();
        (canvasGroup!.Opacity, canvasGroup.Interactable) = (1, true);
        topBar.Value = lastEnableOnState;
    }

    public void Disable()
    {
        if (canvasGroup == null)
            SetupDrawer();
        (canvasGroup!.Opacity, canvasGroup.Interactable) = (DisabledOpacity, false);
        // Must be read before the toggle is set to false, or Enable would have no open state to
        // bring back.
        lastEnableOnState = topBar.Value;
        topBar.Value = false;
    }

    protected override void OnCreated() => SetupDrawer();

    private void Fold(bool isFolded)
    {
        ContentsBox.SetActive(!isFolded);
        rightArrow.SetActive(isFolded);
        downArrow.SetActive(!isFolded);
    }
}
