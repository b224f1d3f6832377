/*
 * Shows one saved clip as a row with its name, its size and buttons to load or delete it.
 * InitButton sets the name that both buttons read when they are clicked, and a deletion ends by
 * refreshing the list that StandaloneVEEditor_loading shows.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class StandaloneVE_LoadingUIElement : Row
{
    public readonly Button Load, Delete;
    public readonly Text saveName;
    public string loading = "";

    public StandaloneVE_LoadingUIElement(string toLoad)
    {
        Gap = 12;
        Content =
        [
            new Text("", Look.Small) { Name = "saveName", Grow = 1, MaxLines = 2 }.As(out saveName),
            new Button("Load", clicked: () => ClipPlayerStage.Try(() => VisualEngineStandalonePlayer.Instance!.LoadClip(loading)))
            {
                Name = $"Load {toLoad}",
            }.As(out Load),
            new Button("Delete", clicked: DeleteClip) { Name = $"Delete {toLoad}" }.As(out Delete),
        ];
        InitButton(toLoad);
    }

    /// <summary>
    /// Calling this again points both buttons at another clip, but their Name keeps the one given
    /// at construction.
    /// </summary>
    public void InitButton(string toLoad) =>
        (loading, saveName.Value) = (toLoad, $"{toLoad} Size: {VEPlayerSerializer.GetFileSize(toLoad)}kb");

    private void DeleteClip()
    {
        ClipPlayerStage.Try(() => VEPlayerSerializer.DeleteData(loading));
        StandaloneVEEditor_loading.Instance!.Refresh();
    }
}
