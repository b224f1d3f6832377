namespace VisualEngine;

/// <summary>The visual engine logs and draws by the same rules as the simulation.</summary>
public abstract class Debug : ME.Debug;
