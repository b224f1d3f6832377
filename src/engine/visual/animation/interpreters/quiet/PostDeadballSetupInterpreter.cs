namespace VisualEngine;

/// <summary>Players get to a set piece by their runs alone.</summary>
internal sealed class PostDeadballSetupInterpreter : QuietInterpreter;
