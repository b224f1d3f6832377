namespace Zavo;

/// <summary>Notes where the user was when the game lost the focus, got it back, or ended.</summary>
public sealed class ApplicationPauseQuitHandler : Component;
