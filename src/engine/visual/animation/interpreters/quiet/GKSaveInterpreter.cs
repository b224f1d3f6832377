namespace VisualEngine;

/// <summary>Saves come as the keeper's own events, so the dispatcher has no row for this.</summary>
internal sealed class GKSaveInterpreter : QuietInterpreter;
