namespace Zavo;

/// <summary>The text keys of a special ability and its English name.</summary>
public sealed record AbilityInfo(string Title, string Description, string NonTranslatedTitle);
