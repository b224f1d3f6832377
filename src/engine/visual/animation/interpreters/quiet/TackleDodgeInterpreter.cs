namespace VisualEngine;

/// <summary>The tackle's event gives the dodging man his clip.</summary>
internal sealed class TackleDodgeInterpreter : QuietInterpreter;
