namespace VisualEngine.StandalonePlayer;

/// <summary>Opens the list of clips and the notes of the current one.</summary>
public sealed class StandaloneVisualEngine_SideMenu : Column
{
    public readonly Button Load, Metadata;

    public StandaloneVisualEngine_SideMenu()
    {
        Instance = this;
        Name = "SideMenu";
        (Anchor, Margin, Gap) = (Anchor.TopLeft, 24, 12);
        Content =
        [
            new Button("Load", clicked: static () => StandaloneVEEditor_loading.Instance!.Open()) { Name = "Load" }.As(out Load),
            new Button("Metadata", clicked: static () => VEMetadataEditor.Instance!.Open()) { Name = "Metadata" }
                .As(out Metadata),
        ];
    }

    [field: OutlivesMatch] public static StandaloneVisualEngine_SideMenu? Instance { get; private set; }

    public void Open() => SetActive(true);

    public void Close() => SetActive(false);
}
