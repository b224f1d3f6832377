namespace Zavo;

public sealed class Maintenance
{
    public bool Enabled { get; set; }

    /// <summary>The key of a text for the maintenance page.</summary>
    public string? Reason { get; set; }
}
