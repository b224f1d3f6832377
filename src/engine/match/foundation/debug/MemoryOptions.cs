namespace ME;

public static class MemoryOptions
{
    /// <summary>Filled by developer panels; the first entry of a kind answers for it.</summary>
    public static readonly List<MemoryOption> memoryOptions = [];

    public static bool GetMemoryOptionEnabled(MemoryOption.Type type)
    {
        foreach (MemoryOption option in memoryOptions)
        {
            if (option.type == type)
                return option.enabled;
        }
        return MemoryOption.GetDefault(type);
    }
}
