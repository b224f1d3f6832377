/*
 * Lists the metadata pairs of the clip in VEPlayerSerializer.EventSampled, one MetadataUIElement
 * to a pair. RefreshMetadata rebuilds the rows from scratch; it runs when the panel is opened,
 * when a pair is added and when OnEventSet is raised. Closing the panel hides it and opens the
 * side menu.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>What was noted about the current clip.</summary>
public sealed class VEMetadataEditor : Panel
{
    private const string ObjectName = "ClipMetadata";

    public readonly Button Close, AddNewMetadata;
    public readonly Column metadataParent;
    public readonly List<MetadataUIElement> UiElements = [];

    public VEMetadataEditor() : base(Look.Surface.WithAlpha(0.94f))
    {
        Name = ObjectName;
        (Anchor, Width, Margin, Padding, Floats) = (Anchor.RightEdge, 700, (24, 24, 24, 190), 20, true);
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
                            new Button("Add", clicked: AddPair) { Name = "AddNewMetadata" }.As(out AddNewMetadata),
                            new Button("Close", clicked: Hide) { Name = "Close" }.As(out Close),
                        ],
                    },
                    new ScrollView { Name = "Pairs", Grow = 1, Scrolled = new Column { Gap = 8 }.As(out metadataParent) },
                ],
            },
        ];
    }

    public static VEMetadataEditor? Instance => Scenes.Find(ObjectName) as VEMetadataEditor;

    public void Open()
    {
        SetActive(true);
        RefreshMetadata();
    }

    public void RefreshMetadata()
    {
        if (!IsAlive)
        {
            // The static event still holds this handler after the panel is destroyed, so the first
            // call on a dead panel takes it off.
            VEPlayerSerializer.OnEventSet -= RefreshMetadata;
            return;
        }
        // Destroyed before the list is cleared, since afterwards nothing here would lead to the
        // old rows.
        UiElements.ForEach(static shown => shown.Destroy());
        UiElements.Clear();
        if (VEPlayerSerializer.EventSampled?.metadata.Metadata is not { } pairs)
            return;
        for (int i = 0; i < pairs.Count; i++)
        {
            // The list was emptied above, so the row just added has the same index i as its pair.
            UiElements.Add(metadataParent.AddChild(new MetadataUIElement()));
            UiElements[i].InitMetadata(pairs.Keys![i], pairs.Values![i], i);
        }
    }

    protected override void OnOpened() => VEPlayerSerializer.OnEventSet += RefreshMetadata;

    private void AddPair()
    {
        // Without a clip no pair is added, and the refresh leaves the panel empty.
        VEPlayerSerializer.EventSampled?.metadata.AddMetadata("", "");
        RefreshMetadata();
    }

    private void Hide()
    {
        SetActive(false);
        StandaloneVisualEngine_SideMenu.Instance!.Open();
    }
}
