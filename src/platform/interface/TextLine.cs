namespace Platform;

/// <summary>
/// One line of a laid out text: which characters it shows, where its baseline is, and whether it ends in an ellipsis.
/// </summary>
public readonly record struct TextLine(int Start, int End, float Baseline, float Width, bool IsCut);
