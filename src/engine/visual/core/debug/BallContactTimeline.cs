namespace VisualEngine;

/// <summary>Marks an object for a developer; it does nothing.</summary>
public sealed class BallContactTimeline : Component;
