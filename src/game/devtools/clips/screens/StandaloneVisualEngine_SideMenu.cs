/*
 * Offers two buttons that open the clip list and the metadata panel through their Instance
 * properties. VEMetadataEditor calls Open here when it is closed, to bring the menu back.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>Opens the list of clips and the notes of the current one.</summary>
public sealed class StandaloneVisualEngine_SideMenu : Column
{
    private const string ObjectName = "ClipMenu";

    public readonly Button Load, Metadata;

    public StandaloneVisualEngine_SideMenu()
    {
        Name = ObjectName;
        (Anchor, Margin, Gap) = (Anchor.TopLeft, 24, 12);
        Content =
        [
            new Button("Load", clicked: static () => StandaloneVEEditor_loading.Instance!.Open()) { Name = "Load" }.As(out Load),
            new Button("Metadata", clicked: static () => VEMetadataEditor.Instance!.Open()) { Name = "Metadata" }
                .As(out Metadata),
        ];
    }

    /// <summary>
    /// Looked up by name at each use, so it is null when no such object is found.
    /// </summary>
    public static StandaloneVisualEngine_SideMenu? Instance => Scenes.Find(ObjectName) as StandaloneVisualEngine_SideMenu;

    public void Open() => SetActive(true);

    public void Close() => SetActive(false);
}
