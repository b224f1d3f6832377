namespace VisualEngine;

/// <summary>Both men go off and on by their runs alone.</summary>
internal sealed class SubActionInterpreter : QuietInterpreter;
