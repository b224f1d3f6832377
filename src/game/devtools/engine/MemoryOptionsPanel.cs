namespace Zavo;

/// <summary>
/// The switches that trade parts of a match's show for memory. They hold for the whole run, so a panel that is opened again
/// shows them as they stand.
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
        MemoryOption? option = MemoryOptions.memoryOptions.Find(known => known.type == type);
        if (option == null)
            MemoryOptions.memoryOptions.Add(option = new MemoryOption { type = type, enabled = defaultValue });
        rows.AddChild(new Toggle(MemoryOption.GetTypeName(type), option.enabled, isOn => option.enabled = isOn)
        {
            Name = $"{type}",
        });
    }
}
