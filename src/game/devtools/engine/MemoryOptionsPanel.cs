namespace Zavo;

/// <summary>
/// The switches that trade parts of a match's show for memory. A second panel adds its rows again, yet the first one's go on
/// answering.
/// </summary>
public sealed class MemoryOptionsPanel : Panel
{
    private readonly Column rows = new() { Gap = 4 };

    public MemoryOptionsPanel()
    {
        Name = "MemoryOptions";
        Anchor = Anchor.Centre;
        (Width, Padding, Floats) = (640, 24, true);
        Content = [rows];
        CreateMemoryOptionRow(MemoryOption.Type.SIMPLE_PLAYER_VISUALS, false);
        CreateMemoryOptionRow(MemoryOption.Type.DISABLE_KIT_TEXT, false);
        CreateMemoryOptionRow(MemoryOption.Type.DISABLE_AM, false);
        CreateMemoryOptionRow(MemoryOption.Type.DISABLE_STATS, false);
        CreateMemoryOptionRow(MemoryOption.Type.LOWEST_GRAPHICS_QUALITY, true);
    }

    public void CreateMemoryOptionRow(MemoryOption.Type type, bool defaultValue)
    {
        var option = new MemoryOption { type = type, enabled = defaultValue };
        MemoryOptions.memoryOptions.Add(option);
        rows.AddChild(new Toggle(MemoryOption.GetTypeName(type), defaultValue, isOn => option.enabled = isOn)
        {
            Name = $"{type}",
        });
    }
}
