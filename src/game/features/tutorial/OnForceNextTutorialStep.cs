namespace Zavo;

/// <summary>Goes on as if the tutorial's own button were pressed.</summary>
public sealed class OnForceNextTutorialStep : EventBase;
