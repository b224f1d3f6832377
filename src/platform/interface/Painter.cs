namespace Platform;

/// <summary>The surface that the interface is drawn on.</summary>
public abstract partial class Painter;
