namespace Zavo;

/// <summary>A second way into the game, for pictures and films: signs in and opens the first page without the launch flow.</summary>
public sealed class MarketingSceneInit : Component;
