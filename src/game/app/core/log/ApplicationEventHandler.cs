namespace Zavo;

/// <summary>Lets a match stand still while the game doesn't have the focus.</summary>
public sealed class ApplicationEventHandler : DontDestroySingleton<ApplicationEventHandler>;
