/*
 * Shows one key-value pair of the sampled event's metadata as a row, whose button removes the pair
 * by index and has the editor refresh.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class MetadataUIElement : Row
{
    public readonly TextField KeyInput, DataInput;
    public readonly Button Delete;
    /// <summary>
    /// Stays -1 until InitMetadata, an index that RemoveMetadataElement ignores.
    /// </summary>
    public int index = -1;

    public MetadataUIElement()
    {
        Gap = 12;
        Content =
        [
            new TextField { Name = "KeyInput", Width = 200 }.As(out KeyInput),
            new TextField { Name = "DataInput", Grow = 1 }.As(out DataInput),
            new Button("Delete", clicked: Remove) { Name = "Delete" }.As(out Delete),
        ];
    }

    public void InitMetadata(string key, string value, int index) =>
        (KeyInput.Value, DataInput.Value, this.index) = (key, value, index);

    /// <summary>The rows are numbered anew, or the next press would delete a wrong one.</summary>
    private void Remove()
    {
        // Without a sampled event nothing is removed, but the refresh still runs.
        VEPlayerSerializer.EventSampled?.metadata.Metadata.RemoveMetadataElement(index);
        VEMetadataEditor.Instance!.RefreshMetadata();
    }
}
