namespace ME;

public sealed class MemoryBlob
{
    public required string Name;

    /// <summary>How often the object was tracked, and how often the record went on to another one.</summary>
    public int Total = 1, Reallocated;
}
