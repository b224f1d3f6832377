namespace VisualEngine;

/// <summary>A stoppage has no movement of its own.</summary>
internal sealed class DeadballInterpreter : QuietInterpreter;
