namespace ME;

/// <summary>One kind of incident in the commentary editor, with the names of its bits.</summary>
public sealed record cCommEdit(string name, List<string> flagButtons, cEditCommentary[] stringArray)
{
    /// <summary>The lines that are on, those with equal conditions together, as the match chooses from them.</summary>
    public List<cNewComm> Grouped() =>
    [
        .. stringArray.Where(line => !line.IsOff).GroupBy(line => (line.flags, line.mask))
            .Select(group => new cNewComm(group.Key.flags, group.Key.mask, [.. group.Select(line => line.key)])),
    ];
}
