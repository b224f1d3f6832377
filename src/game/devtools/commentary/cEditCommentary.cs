namespace ME;

/// <summary>A line as its author keeps it: the bits that must hold, those that are looked at, and the words.</summary>
public sealed class cEditCommentary(int flags, int mask, string key, string text)
{
    public int flags = flags, mask = mask;

    public string key { get; } = key;
    public string text { get; } = text;

    public bool IsOff => (mask & 1) != 0;
}
