namespace Zavo;

/// <summary>Shown in place of the game while the server is being looked after or a season changes.</summary>
public sealed partial class MaintenanceModeScreen : BaseScreenUI;
