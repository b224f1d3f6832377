namespace Zavo;

/// <summary>What the first choice of quality looks at.</summary>
public sealed record Machine(string GraphicsName, int GraphicsMegabytes, int MemoryMegabytes, int Processors)
{
    /// <summary>A desktop's graphics share the machine's memory as far as the game can tell.</summary>
    public static Machine Current
    {
        get
        {
            int memory = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
            return new Machine("", memory, memory, Environment.ProcessorCount);
        }
    }
}
