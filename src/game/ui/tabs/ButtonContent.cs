namespace Zavo;

/// <summary>What a made tab is called; the name is also its key among the tabs.</summary>
public record ButtonContent(string ButtonName);
