using System.Globalization;

namespace Zavo;

/// <summary>What the first start looks at to choose the picture's quality and the language.</summary>
public sealed record Machine(string GraphicsName, int GraphicsMegabytes, int MemoryMegabytes, int Processors)
{
    /// <summary>
    /// A good one that speaks English, until the program that is played puts its own here: scenes and tests show the same on
    /// every machine.
    /// </summary>
    public static Machine Current { get; set; } = new("", GraphicsMegabytes: 8_000, MemoryMegabytes: 8_000, Processors: 8);

    /// <summary>By its English name.</summary>
    public string Language { get; private init; } = "English";

    /// <summary>A desktop's graphics share the machine's memory as far as the game can tell.</summary>
    public static Machine Find()
    {
        int memory = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        CultureInfo culture = CultureInfo.CurrentUICulture;
        bool hasRegion = !culture.IsNeutralCulture && culture.Parent.Name.Length > 0;
        return new Machine("", memory, memory, Environment.ProcessorCount)
        {
            Language = (hasRegion ? culture.Parent : culture).EnglishName,
        };
    }
}
